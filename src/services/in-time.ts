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

/** A task that others wait for, though not for longer than that. Only the latest one counts. */
export function awaitedTask() {
  let running: Promise<unknown> | undefined;
  return {
    getRunning: () => running,
    track<Answer>(task: Promise<Answer>): Promise<Answer> {
      const own = inTime(
        task.catch(() => undefined),
        undefined,
      ).finally(() => {
        if (running === own) running = undefined;
      });
      running = own;
      return task;
    },
  };
}
