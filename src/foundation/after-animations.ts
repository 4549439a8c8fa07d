/** On a busy phone, no moment may be idle. */
const LONGEST_WAIT_MS = 1000;

/** For what would show on a page that is still sliding out of sight, and for what takes long and can wait. */
export const afterAnimations = (task: () => void): void =>
  void requestIdleCallback(task, { timeout: LONGEST_WAIT_MS });
