// Filled next.
/** Starts the app, and tells when screens can show. */
export function useInitializers(): boolean {
  return true;
}
