// Browsers know no interval, but a style sheet lets them snap to the rows themselves.
export const snapToRows = (spaceBefore: number) => ({
  style: { scrollSnapType: 'y mandatory', scrollPaddingTop: spaceBefore },
});

export const snappingRow = { scrollSnapAlign: 'start' };

/** Painted once, and then only moved. */
export const followingRows = { willChange: 'transform' };
