import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing } from '@/design-system/theme';

export const SolvaneClubBannerIds = {
  banner: 'solvaneClubBanner',
  arrowLabel: 'solvaneClubBannerArrowLabel',
  rightPart: 'solvaneClubBannerRightPart',
  redeemedBlock: 'solvaneClubBannerRedeemedBlock',
  textButton: 'solvaneClubBannerTextButton',
  textWithoutButton: 'solvaneClubBannerTextWithoutButton',
} as const;

const line = { borderColor: Colors.primaryWhite };

export const styles = StyleSheet.create({
  label: { padding: Padding.nano },
  banner: { width: '100%', backgroundColor: Colors.primary1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
  },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  balance: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.xxxSmall },
  divider: { ...line, borderRightWidth: StyleSheet.hairlineWidth },
  logo: { width: 29, height: 40 },
  fill: { flex: 1 },
  button: { minHeight: Sizes.xxLarge, justifyContent: 'center', alignItems: 'center' },
  line: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
  },
  lined: { ...line, borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: StyleSheet.hairlineWidth },
});
