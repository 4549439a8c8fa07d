/** How long people wait for what the app asks on the side. */
const LONGEST_WAIT_MS = 10_000;

/** What a task completes with, or `otherwise` when that takes too long. */
export async function inTime<Answer, Otherwise>(
  task: Promise<Answer>,
  otherwise: Otherwise,
): Promise<Answer | Otherwise> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<Otherwise>(resolve => {
    timer = setTimeout(() => resolve(otherwise), LONGEST_WAIT_MS);
  });
  try {
    return await Promise.race([task, patience]);
  } finally {
    clearTimeout(timer);
  }
}
