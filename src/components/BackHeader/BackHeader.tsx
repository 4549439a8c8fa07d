import { Header } from '@/design-system';
import { navigateBack } from '@/navigation';

export interface BackHeaderProps {
  title: string;
  /** Goes back one screen when absent. */
  onPressBack?: () => void;
  testID?: string;
}

/** The header of a screen that only leads back. */
export const BackHeader = ({ title, onPressBack = navigateBack, testID }: BackHeaderProps) => (
  <Header
    title={title}
    leftIconProps={{
      name: 'chevronLeft',
      buttonAccessibilityLabel: 'Go Back Button',
      buttonAccessibilityHint: 'Navigates to the previous screen',
      onPress: () => onPressBack(),
    }}
    testID={testID}
  />
);
