/*
 * Holds the test IDs and the layout of the form for editing member details and of its footer. The
 * sizes and colours come from the theme, and the negative margins are built from the same theme
 * values as the paddings and borders they have to cancel.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * The constant assertion keeps each ID as a literal type and makes the record read-only. The
 * submit button is the one entry whose value lacks the prefix of the page.
 */
export const EditMemberDetailsTestIDs = {
  nameHelp: 'editMemberDetailsNameHelp',
  memberNumberHelp: 'editMemberDetailsMemberNumberHelp',
  accountHelp: 'editMemberDetailsAccountHelp',
  email: 'editMemberDetailsEmailInput',
  preferredPhone: 'editMemberDetailsPreferredPhoneInput',
  preferredPhoneType: 'editMemberDetailsPreferredPhoneType',
  alternatePhone: 'editMemberDetailsAlternatePhoneInput',
  alternatePhoneType: 'editMemberDetailsAlternatePhoneType',
  country: 'editMemberDetailsCountry',
  streetAddress1: 'editMemberDetailsStreetAddress1Input',
  streetAddress2: 'editMemberDetailsStreetAddress2Input',
  city: 'editMemberDetailsCityInput',
  state: 'editMemberDetailsState',
  zipCode: 'editMemberDetailsZipCodeInput',
  handleSubmitButton: 'handleSubmitButton',
} as const;

export const EditMemberDetailsFooterTestIds = { privacyPolicy: 'editMemberDetailsPrivacyPolicy' } as const;

/**
 * Where a style has both a padding and a bottom padding, the bottom one wins for that edge and the
 * general one holds for the other three.
 */
export const styles = StyleSheet.create({
  fields: { gap: Spacing.xSmall, padding: Padding.xxSmall, paddingBottom: Padding.small },

  fact: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall },
  caption: { textTransform: 'uppercase' },
  factTexts: { flex: 1, gap: Spacing.quark },

  // The type of a phone, over the right end of its field and the border there.
  phoneType: { marginVertical: -Strokes.hairline, marginRight: -(Padding.nano + Strokes.hairline) },
  phoneTypeBelow: { minHeight: Spacing.xLarge, marginTop: -Spacing.nano },

  street: { gap: Spacing.nano },

  scan: {
    paddingVertical: Padding.xxSmall,
    borderTopWidth: Strokes.hairline,
    borderBottomWidth: Strokes.hairline,
    borderColor: Colors.secondary4,
  },

  footer: { padding: Padding.xxSmall, backgroundColor: Colors.secondary3 },
});
