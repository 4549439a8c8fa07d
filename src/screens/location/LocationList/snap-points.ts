/** Of a row, until one has been measured. */
export const approximateCardHeight = 80;

/** Of the bar at the top of the sheet. */
export const listHeaderHeight = 46;

interface SheetContent {
  /** Of the app's window. */
  windowHeight: number;
  /** The phone's own space at the lower edge. */
  edge: number;
  /** Of the title bar, which the open sheet leaves free. */
  titleHeight: number;
  cardHeight: number;
  /** What stands above the first row besides the sheet's own bar. */
  above: number;
  isEmpty: boolean;
}

/**
 * How high the sheet stands, in percent of the window: so that a row shows, and up to the title bar. Without any branch
 * there is one height.
 */
export function findSnapPoints(sheet: SheetContent): [low: number, open: number] {
  const percent = (height: number) => Math.round((100 * height) / sheet.windowHeight);
  if (sheet.isEmpty) return [30, 30];
  const open = percent(sheet.windowHeight - sheet.titleHeight);
  const low = percent(sheet.above) + percent(sheet.cardHeight + listHeaderHeight) + percent(sheet.edge);
  // Large letters can make a row as high as the screen.
  return [Math.min(low, open), open];
}
