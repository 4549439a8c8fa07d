export const MIN_PROGRESS_VALUE = 0;
export const MAX_PROGRESS_VALUE = 100;

/** The outer band touches the sides of the gauge. */
export const getUpperArcRadius = (width: number, strokeWidth: number): number => (width - strokeWidth) / 2;

/** The inner band lies against the outer one. */
export const getArcRadius = (width: number, strokeWidth: number): number => (width - 3 * strokeWidth) / 2;

/** A half circle around the middle of the lower edge, from its left end over the top to its right end. */
export function getArc(width: number, radius: number): string {
  const center = width / 2;
  return `M${center - radius} ${center}A${radius} ${radius} 0 0 1 ${center + radius} ${center}`;
}

/** What of an arc is filled, as a length. Without a goal the progress is no number, and beyond the goal it is too much. */
export function getFilledLength(radius: number, progress: number): number {
  const share = Number.isFinite(progress) ? progress : MIN_PROGRESS_VALUE;
  const clamped = Math.min(Math.max(share, MIN_PROGRESS_VALUE), MAX_PROGRESS_VALUE);
  return (Math.PI * radius * clamped) / MAX_PROGRESS_VALUE;
}
