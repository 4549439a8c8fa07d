/*
 * Lays out the header as a coloured block: a row with a side area at each end and a title or an
 * input that takes the width between them, and a strip of thin progress tracks that share their
 * width equally.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const ReservationHeaderTestID = 'ReservationHeader';
export const ReservationHeaderInputTestID = 'ReservationHeaderInput';
export const RightIconID = 'ReservationHeaderRightIcon';
export const BarTestID = 'ProgressBar';

/**
 * The least width and height of a button. The row has it as its minimum height too, so it doesn't
 * get lower when neither side holds a button.
 */
const TOUCH = 48;

export const styles = StyleSheet.create({
  header: { backgroundColor: Colors.primary1, paddingBottom: Padding.xxxSmall },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH },
  title: { flex: 1, paddingVertical: Padding.nano },
  longTitle: { paddingBottom: Padding.xxSmall },
  input: { flex: 1 },
  // Equally wide, so that a title without a text button beside it stands in the middle.
  side: { minWidth: TOUCH + Spacing.nano },
  rightSide: { alignItems: 'flex-end' },
  button: {
    minWidth: TOUCH,
    minHeight: TOUCH,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Padding.xxSmall,
  },
  progress: { flexDirection: 'row', gap: Spacing.nano, paddingHorizontal: Padding.xxSmall },
  track: {
    flex: 1,
    height: 3,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  fill: { height: 3, borderRadius: 3, backgroundColor: Colors.primaryWhite },
});
