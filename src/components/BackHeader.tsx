import { Header } from '@/design-system';
import type { IconButtonProps } from '@/design-system/components/icon-button';
import { navigateBack } from '@/navigation';

interface BackHeaderProps {
  title: string;
  /** Goes back one screen when absent. */
  onPressBack?: () => void;
  testID?: string;
}

/** The header of a screen that only leads back. */
export const BackHeader = ({ title, onPressBack, testID }: BackHeaderProps) => (
  <Header title={title} leftIconProps={backArrow(onPressBack)} testID={testID} />
);

/** The arrow alone, for headers that can do more. */
export const backArrow = (onPress = navigateBack): IconButtonProps => ({
  name: 'chevronLeft',
  buttonAccessibilityLabel: 'Go Back Button',
  buttonAccessibilityHint: 'Navigates to the previous screen',
  onPress: () => onPress(),
});
