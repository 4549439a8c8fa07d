/*
 * Draws a help icon in a fixed size and colour and opens nothing itself: the press handler and the
 * test id both come from the caller, while the accessibility label reuses the title text of the
 * prepay modal.
 */
import { StyleSheet } from 'react-native';

import { IconButton } from '@/design-system';
import { Colors, IconSize, Padding } from '@/design-system/theme';
import { tx } from '@/localization';

interface PaymentHelpButtonProps {
  onPress: () => void;
  testID: string;
}

/** Asks what paying now and paying later mean. */
export const PaymentHelpButton = ({ onPress, testID }: PaymentHelpButtonProps) => (
  <IconButton
    name="help"
    size={IconSize.large}
    color={Colors.primary1}
    buttonAccessibilityLabel={tx('choose_your_rate_modal_title')}
    viewStyle={styles.button}
    testID={testID}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: { paddingVertical: Padding.xxxSmall, paddingHorizontal: Padding.xxSmall },
});
