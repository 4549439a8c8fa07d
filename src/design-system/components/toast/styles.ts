import { Dimensions, StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Spacing, Strokes } from '../../theme';
import type { ToastPosition } from './constants';

export const styles = StyleSheet.create({
  /** Across the parent; where it stands from top to bottom is `placement`. */
  layer: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  bar: {
    padding: Padding.xxSmall,
    borderRadius: BorderRadiuses.medium,
    backgroundColor: Colors.primaryBlack,
    elevation: Strokes.thin,
    boxShadow: `0 0 ${BorderRadiuses.medium}px rgb(0 0 0 / 10%)`,
  },
  content: { flexGrow: 1, paddingHorizontal: Padding.small, alignItems: 'center', justifyContent: 'center' },
});

/** Half the height of a toast's line and its padding. */
const HALF_BAR = Padding.xxSmall + 8.4;

export const placement: Record<ToastPosition, { top: number } | { bottom: number }> = {
  top: { top: Spacing.xxLarge },
  center: { top: Dimensions.get('screen').height * 0.5 - HALF_BAR },
  bottom: { bottom: Spacing.xxLarge },
};
