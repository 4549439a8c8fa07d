// Browsers know no interval, but a style sheet lets them snap to the rows themselves.
export const snapToRows = (spaceBefore: number) => ({
  style: { scrollSnapType: 'y mandatory', scrollPaddingTop: spaceBefore },
});

export const snappingRow = { scrollSnapAlign: 'start' };

/** Painted once, and then only moved. */
export const followingRows = { willChange: 'transform' };

export const turnedByHand = (onTurn: (() => void) | undefined) => ({ onTouchMove: onTurn, onWheel: onTurn });

// What is hidden below the page would scroll into it when it gets the focus.
export const clipped = { overflow: 'clip' };
