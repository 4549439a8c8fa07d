import { StyleSheet } from 'react-native';

import { Colors, IconSize, Spacing } from '../../theme';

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
    // A text without an icon stands as high as one beside an icon.
    minHeight: IconSize.large,
    flexDirection: 'row',
    alignItems: 'center',
  },
  rightElement: {
    position: 'absolute',
    top: 0,
    right: Spacing.xxSmall,
    minHeight: IconSize.large,
    flexDirection: 'row',
    alignItems: 'center',
  },
  titleContainer: { alignItems: 'center', justifyContent: 'center', maxWidth: '55%' },
  leftIconLabel: { marginLeft: Spacing.nano },
  rightIconLabel: { marginRight: Spacing.nano },
});
