// Filled next.
/** Starts recording, if the user allows it, and waits a short while for the session. */
export async function initSessionReplayManager(): Promise<void> {}

/** Starts, resumes or pauses recording after the user's choice. */
export async function updateDataTrackingStatusForReplayManager(_isAllowed: boolean): Promise<void> {}

export function sendNewPageName(_name: string): void {}

export function sendEnvironmentEvent(): void {}

/** Where the company can watch the session; empty while nothing is recorded. */
export function getReplayURL(): string {
  return '';
}
