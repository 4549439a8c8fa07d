// Filled next.
/** A notice to all customers, as long as there is one. */
export function InAppMessagingBanner() {
  return null;
}
