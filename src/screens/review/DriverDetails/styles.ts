/*
 * Holds the test IDs and the styles that the driver details components share. The IDs are
 * constants used by both components and tests, so the two cannot drift apart; the styles take
 * colours and spacing from the theme.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const DriverDetailsTestIDs = {
  container: 'driverDetails',
  firstName: 'driverDetailsFirstName',
  lastName: 'driverDetailsLastName',
  driverName: 'driverDetailsName',
  phoneNumber: 'driverDetailsPhoneNumber',
  emailAddress: 'driverDetailsEmailAddress',
  persistInfo: 'driverDetailsPersistInfo',
} as const;

/**
 * FooterActions gives the continue ID to the saving button in both of its layouts, so a test finds
 * it whether or not a card is needed.
 */
export const DriverDetailsFooterActionsTestIds = {
  continue: 'driverDetailsContinue',
  continueToPayment: 'driverDetailsContinueToPayment',
} as const;

export const AccountOnProfileModalTestIDs = {
  restart: 'accountOnProfileRestart',
  continue: 'accountOnProfileContinue',
} as const;

export const promotionalUpdatesTestIds = {
  checkbox: 'promotionalUpdatesCheckbox',
  privacyPolicy: 'promotionalUpdatesPrivacyPolicy',
} as const;

/**
 * Sets the colour only. Each style that spreads it adds a width for the side on which its line is
 * drawn.
 */
const line = { borderColor: Colors.secondary4 };

/**
 * The row centres its children, so the divider, having no height of its own, needs alignSelf to
 * stretch. The text's flex lets it wrap in the width that is left.
 */
export const bannerStyle = StyleSheet.create({
  banner: {
    ...line,
    width: '100%',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxxSmall },
  /** In the shape of the picture. */
  logo: { width: 96, height: 18 },
  divider: { ...line, alignSelf: 'stretch', borderLeftWidth: Strokes.hairline },
  text: { flex: 1 },
});

export const styles = StyleSheet.create({
  content: { paddingBottom: Padding.xxSmall },
  fields: { gap: Spacing.xSmall, padding: Padding.xxSmall },
  name: { gap: Spacing.quark },
  email: { gap: Spacing.nano },
  persist: { paddingHorizontal: Padding.xxSmall, paddingVertical: Padding.nano },
  footer: { gap: Spacing.xxSmall },
  modalDivider: { ...line, borderTopWidth: Strokes.hairline, marginBottom: Spacing.small },
  options: { gap: Spacing.xxxSmall, padding: Padding.xxSmall },
});
