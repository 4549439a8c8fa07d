/*
 * Holds the test ids and style sheets for the sign-in screen, its form and its error banner.
 * Spacing and colours come from the theme, while a few sizes are fixed numbers.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const SignInTestID = {
  form: 'SignInForm',
  joinNow: 'SignInJoinNow',
  completeEnrollment: 'SignInCompleteEnrollment',
} as const;

export const styles = StyleSheet.create({
  joinRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
  },
});

export const SignInFormTestID = {
  username: 'SignInFormUsername',
  password: 'SignInFormPassword',
  keepSignIn: 'SignInFormKeepSignIn',
  signIn: 'SignInFormSignIn',
} as const;

/**
 * The empty view needs a height above zero. The form adds it after its first layout, and at 0 the
 * card would stay where it was, so the change of layout would be lost.
 */
export const formStyles = StyleSheet.create({
  autofillEmptyView: { height: 1 },
  card: {
    alignItems: 'flex-start',
    gap: Spacing.small,
    paddingHorizontal: Padding.xSmall,
    paddingVertical: Padding.small,
  },
});

/** Brings the box to the height of its row. */
export const checkboxHitSlop = { top: 13.5, bottom: 13.5, left: Spacing.xxxSmall, right: Spacing.xxxSmall };

export const SignInErrorBannerTestID = {
  banner: 'SignInErrorBanner',
  forgotPassword: 'SignInErrorBannerForgotPassword',
  forgotUsername: 'SignInErrorBannerForgotUsername',
} as const;

/**
 * A title shrinks because React Native's default is not to, and a long one would run past the edge
 * of its row.
 */
export const signInBannerstyles = StyleSheet.create({
  banner: {
    width: '100%',
    gap: Spacing.quark,
    paddingHorizontal: Padding.xSmall,
    paddingVertical: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano, marginBottom: Spacing.quark },
  title: { flexShrink: 1 },
  // Apart from each other, so that a thumb meets the right one.
  link: { alignSelf: 'flex-start', marginVertical: Spacing.xxxSmall },
});
