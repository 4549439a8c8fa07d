/** How long people wait for what the app asks on the side. */
export const LONGEST_WAIT_MS = 10_000;

/** How long they wait for what only adds to a page. */
export const SHORT_WAIT_MS = 3000;

/** Waits a moment for what only adds to a page. It can still come later. */
export const briefly = <Answer>(task: Promise<Answer>): Promise<Answer | undefined> =>
  inTime(task, undefined, SHORT_WAIT_MS);

/** What a task completes with, or `otherwise` when that takes too long. */
export async function inTime<Answer, Otherwise>(
  task: Promise<Answer>,
  otherwise: Otherwise,
  limitMs = LONGEST_WAIT_MS,
): Promise<Answer | Otherwise> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<Otherwise>(resolve => {
    timer = setTimeout(() => resolve(otherwise), limitMs);
  });
  try {
    return await Promise.race([task, patience]);
  } finally {
    clearTimeout(timer);
  }
}
