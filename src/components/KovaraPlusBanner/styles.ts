/*
 * Holds the test ids and styles of the points banner, apart from the component so that tests can
 * import the ids alone.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing } from '@/design-system/theme';

/**
 * textButton and textWithoutButton stand for alternatives in the right part; a test can tell from
 * the one it finds whether the member has a button.
 */
export const SolvaneClubBannerIds = {
  banner: 'solvaneClubBanner',
  arrowLabel: 'solvaneClubBannerArrowLabel',
  rightPart: 'solvaneClubBannerRightPart',
  redeemedBlock: 'solvaneClubBannerRedeemedBlock',
  textButton: 'solvaneClubBannerTextButton',
  textWithoutButton: 'solvaneClubBannerTextWithoutButton',
} as const;

/**
 * A colour without a width draws nothing, so each style that spreads this adds the borders it
 * wants.
 */
const line = { borderColor: Colors.primaryWhite };

/**
 * stacked is applied after row and changes direction and alignment, while gap and padding stay.
 */
export const styles = StyleSheet.create({
  label: { padding: Padding.nano },
  banner: { width: '100%', overflow: 'hidden', backgroundColor: Colors.primary1 },
  /** As high as the banner, which grows with its texts. */
  pattern: { height: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
  },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  balance: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.xxxSmall },
  divider: { ...line, borderRightWidth: StyleSheet.hairlineWidth },
  /** In the shape of the picture, and large enough to be read. */
  logo: { width: 72, height: 14 },
  fill: { flex: 1 },
  button: { minHeight: Sizes.xxLarge, justifyContent: 'center', alignItems: 'center' },
  buttonLabel: { textAlign: 'center' },
  line: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
  },
  lined: { ...line, borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: StyleSheet.hairlineWidth },
});
