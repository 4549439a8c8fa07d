/*
 * Holds the test ids and styles that the member's and the guest's banner share.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

/**
 * The literal values are part of the type through "as const", so a misspelt id fails to compile.
 */
export const WelcomeBannerTestIDs = {
  authWelcomeBanner: 'authWelcomeBanner',
  memberFirstName: 'memberFirstName',
  memberLoyaltyPoints: 'memberLoyaltyPoints',
  unAuthWelcomeBanner: 'unAuthWelcomeBanner',
  logo: 'logo',
  title: 'title',
  signInButton: 'signInButton',
} as const;

/**
 * Entries such as stacked and besideButton are additions, not whole styles. stacked has to come
 * after banner in a style array, as the later entry wins for flexDirection and alignItems.
 */
export const welcomeBannerStyle = StyleSheet.create({
  banner: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.xxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
    backgroundColor: Colors.primary1,
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  name: { flexShrink: 1 },
  points: { alignItems: 'flex-end' },
  besideButton: { flex: 1 },
  invitation: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxxSmall },
  invitationText: { flex: 1 },
  /** In the shape of the picture, and large enough to be read. */
  logo: { width: 80, height: 15 },
});
