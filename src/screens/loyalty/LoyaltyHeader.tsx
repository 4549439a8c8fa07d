/*
 * Draws a title bar whose left button goes back. A caller may change the icon, but the action and
 * the spoken label and hint stay the same.
 */
import { Header, type IconName } from '@/design-system';
import { navigateBack } from '@/navigation';

export interface LoyaltyHeaderProps {
  title: string;
  /** "chevronLeft" when absent. */
  icon?: IconName;
}

export const LoyaltyHeader = ({ title, icon = 'chevronLeft' }: LoyaltyHeaderProps) => (
  <Header
    title={title}
    leftIconProps={{
      name: icon,
      buttonAccessibilityLabel: 'Go Back Button',
      buttonAccessibilityHint: 'Navigates to the previous screen',
      onPress: navigateBack,
    }}
  />
);
