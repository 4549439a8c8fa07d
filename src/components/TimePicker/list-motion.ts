import type { ScrollViewProps, ViewStyle } from 'react-native';

import { ITEM_HEIGHT } from './constants';

interface Snapping {
  snapToInterval?: number;
  style?: ViewStyle;
}

/** Lets a list come to rest on a row. `spaceBefore` is that before its first row. */
export const snapToRows = (_spaceBefore: number): Snapping => ({ snapToInterval: ITEM_HEIGHT });

/** What the rows need for that. */
export const snappingRow: ViewStyle = {};

/** What the rows of a list need that follows another one. */
export const followingRows: ViewStyle = {};

/** Tells when people move a list themselves. It also moves with the focus, and by `scrollTo`. */
export const turnedByHand = (onTurn: (() => void) | undefined): ScrollViewProps => ({
  onScrollBeginDrag: onTurn,
});

/** For the page, below which the banners wait until they are due. */
export const clipped: ViewStyle = { overflow: 'hidden' };
