/*
 * Holds the test IDs and the styles that the profile's sections share. Heavy lines divide sections
 * and hairlines divide the cells within them.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const ProfileScreenTestIds = { screen: 'ProfileScreen' } as const;
export const MemberDetailsSectionTestIds = {
  section: 'MemberDetailsSection',
  edit: 'MemberDetailsSectionEdit',
  card: 'MemberDetailsSectionCard',
} as const;
export const DriversLicenseSectionTestIds = {
  section: 'DriversLicenseSection',
  edit: 'DriversLicenseSectionEdit',
} as const;
export const CTASectionTestIds = {
  changePassword: 'CTASectionChangePassword',
  deleteAccount: 'CTASectionDeleteAccount',
} as const;
/**
 * Every cell uses the same IDs, so a screen with several cells has to be searched with the queries
 * that return all matches.
 */
export const ProfileInfoCellTestIds = {
  cell: 'ProfileInfoCell',
  subText1: 'ProfileInfoCellSubText1',
  subText2: 'ProfileInfoCellSubText2',
} as const;

/**
 * In the actions style the vertical padding wins over the general one, which then counts only for
 * left and right. The texts take the free width and push a chevron to the right edge.
 */
export const styles = StyleSheet.create({
  section: { borderBottomWidth: Strokes.heavy, borderBottomColor: Colors.secondary3 },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    marginHorizontal: Spacing.xxSmall,
    paddingVertical: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
  },
  texts: { flex: 1, gap: Spacing.quark },
  actions: {
    alignItems: 'center',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    paddingVertical: Padding.small,
  },
});
