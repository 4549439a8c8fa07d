/*
 * Holds the test IDs and the styles of the identity page.
 */
import { StyleSheet } from 'react-native';

import { IconSize, Padding, Spacing } from '@/design-system/theme';

/**
 * The disclaimer is rendered only while the phone is chosen, so finding its ID also shows which
 * option is active.
 */
export const ConfirmIdentityTestIDs = {
  continueButton: 'ConfirmIdentityContinueButton',
  phoneDisclaimer: 'ConfirmIdentityPhoneDisclaimer',
} as const;

/**
 * The indent of address is a sum of theme values and so follows a change of icon size or gap.
 */
export const styles = StyleSheet.create({
  content: { gap: Spacing.medium, paddingVertical: Padding.large, paddingHorizontal: Padding.xxSmall },
  heading: { gap: Spacing.nano },
  options: { gap: Spacing.small },
  /** Below the title of its option, which stands behind the icon. */
  address: { marginLeft: IconSize.large + Spacing.nano },
  disclaimer: { marginTop: Spacing.nano },
});
