import { StyleSheet } from 'react-native';

import { Colors, Spacing } from '../../theme';

export const HeaderTestID = 'Header';
export const TitleTestID = 'Title';
export const LeftIconTestID = 'LeftIconTestID';
export const RightIconTestID = 'RightIconTestID';

export const iconColor = Colors.primaryWhite;

export const headerStyles = StyleSheet.create({
  insetArea: { backgroundColor: Colors.primary1 },
  container: {
    backgroundColor: Colors.primary1,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingBottom: Spacing.xSmall,
  },
  leftElement: {
    position: 'absolute',
    top: 0,
    left: Spacing.xxSmall,
    flexDirection: 'row',
    alignItems: 'center',
  },
  rightElement: {
    position: 'absolute',
    top: 0,
    right: Spacing.xxSmall,
    flexDirection: 'row',
    alignItems: 'center',
  },
  titleContainer: { alignItems: 'center', justifyContent: 'center', maxWidth: '55%' },
  /** All that is free between two icons. */
  wideTitle: { maxWidth: '75%' },
  leftIconLabel: { marginLeft: Spacing.nano },
  rightIconLabel: { marginRight: Spacing.nano },
});
