import { getRegionCode } from '@/foundation/locale';
import type { CallOptions } from './request';

/**
 * Something that is asked for until it has come. The function that it gives makes the call when that is still missing. It
 * waits for a try that is under way, which may bring it, and fails with what its own call has failed with. A call that
 * was answered with nothing gives false. So does this function while it has not come.
 */
export function openQuestion() {
  let running: Promise<unknown> | undefined;
  let hasCome = false;

  const tryNow = async (ask: () => Promise<unknown>, isStillWanted = () => true): Promise<boolean> => {
    if (running) {
      await running.catch(() => {});
      return tryNow(ask, isStillWanted);
    }
    if (hasCome || !isStillWanted()) return hasCome;
    running = ask();
    try {
      hasCome = (await running) !== false;
    } finally {
      running = undefined;
    }
    return hasCome;
  };
  return tryNow;
}

/** The same for what each country has of its own. It is asked for anew once the user has chosen another country. */
export function questionOfCountry(ask: (region: string, options?: CallOptions) => Promise<unknown>) {
  let latest: { region: string; tryNow: ReturnType<typeof openQuestion> } | undefined;
  return (options?: CallOptions): Promise<boolean> => {
    const region = getRegionCode();
    if (latest?.region !== region) latest = { region, tryNow: openQuestion() };
    return latest.tryNow(() => ask(region, options));
  };
}
