/*
 * Holds the test ids and the styles that the payment option screen, its rows and the vehicle
 * picture share. Some styles are made to be laid over others, so their place in a style array
 * matters.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const selectPaymentOptionsTestIds = {
  helpIcon: 'selectPaymentOptionHelp',
  payNow: 'selectPaymentOptionPayNow',
  payLater: 'selectPaymentOptionPayLater',
  redeemPoints: 'selectPaymentOptionRedeemPoints',
} as const;

/**
 * The row puts stacked after texts, and pressed after option, since later entries win; the other
 * way round, large text would stay in a row. The reason takes at most 55% of texts, so 165 of a
 * width of 300, which leaves room for the name.
 */
export const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 240, height: 180, marginLeft: 0 },
  headline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: Padding.xxSmall,
    backgroundColor: Colors.secondary3,
  },
  headlineText: { flex: 1, paddingVertical: Padding.nano },
  option: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
  },
  border: { borderBottomWidth: 1, borderBottomColor: Colors.secondary4 },
  pressed: { backgroundColor: Colors.primary5 },
  texts: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.nano,
  },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  name: { flexShrink: 1, gap: Spacing.quark },
  price: { alignItems: 'flex-end', gap: Spacing.quark },
  reason: { maxWidth: '55%' },
  links: {
    borderTopWidth: 1,
    borderTopColor: Colors.secondary4,
    paddingVertical: Padding.nano,
    paddingHorizontal: Padding.xxSmall,
    gap: Spacing.quark,
  },
  link: { minHeight: 48, justifyContent: 'center', alignItems: 'flex-start' },
  linkText: { textAlign: 'left' },
});
