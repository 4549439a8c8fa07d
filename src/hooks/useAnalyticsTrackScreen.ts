// Filled next.
/** Reports each change of route, once the app has started. */
export function useAnalyticsTrackScreen(_isReady: boolean): void {}
