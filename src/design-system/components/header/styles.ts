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
  /** The title takes what the sides leave. */
  titleInRow: { flex: 1, maxWidth: '100%' },
  leftInRow: { position: 'relative', left: 0, marginLeft: Spacing.xxSmall, alignSelf: 'flex-start' },
  rightInRow: { position: 'relative', right: 0, marginRight: Spacing.xxSmall, alignSelf: 'flex-start' },
  leftIconLabel: { marginLeft: Spacing.nano },
  rightIconLabel: { marginRight: Spacing.nano },
});

/** How many times larger a title and a label may be that stand side by side. Larger still, they would meet. */
export const LARGEST_IN_ROW = 1.5;
