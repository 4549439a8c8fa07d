// Filled next.
/** Stands in for a screen that failed to draw. */
export function ErrorBoundaryMessage(_props: { onRetry: () => void }) {
  return null;
}
