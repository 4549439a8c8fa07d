// Filled next.
/** An announcement that fills the screen. */
export function PromotionModal() {
  return null;
}
