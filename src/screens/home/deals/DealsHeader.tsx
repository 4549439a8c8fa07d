import { Header } from '@/design-system';
import { tx } from '@/localization';

export interface DealsHeaderProps {
  onPressBack: () => void;
  testID: string;
}

export function DealsHeader({ onPressBack, testID }: DealsHeaderProps) {
  return (
    <Header
      title={tx('deals_page_title')}
      leftIconProps={{
        name: 'chevronLeft',
        buttonAccessibilityLabel: 'Go Back Button',
        buttonAccessibilityHint: 'Navigates to the previous screen',
        onPress: onPressBack,
      }}
      testID={testID}
    />
  );
}
