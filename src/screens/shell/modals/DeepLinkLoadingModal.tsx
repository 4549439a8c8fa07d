// Filled next.
/** Covers the app while a link is being resolved. */
export function DeepLinkLoadingModal() {
  return null;
}
