import { CONFIG } from '../config/config';
import { tovoStatusServices } from '../services/status';
import { isNonEmptyObject } from '../utils/records';
import { ERRORS } from './errors';
import { sendRequest } from './send-request';
import type { ServiceDescriptor } from './types';

/** The latest probe, while it asks the mobile API. */
let asking: AbortController | undefined;

/** Whether the app said whom to ask about the network. */
export function canProbe(): boolean {
  const { ERROR_HANDLING_AVOID_STATUS_CALL, HEALTH_CHECK_URL, HEALTH_CHECK_REQ } = CONFIG;
  return !ERROR_HANDLING_AVOID_STATUS_CALL && (HEALTH_CHECK_URL !== '' || isNonEmptyObject(HEALTH_CHECK_REQ));
}

/**
 * Finds out why a call got no answer: a poor connection, or a mobile API that can't be reached. Completes with nothing
 * when the phone is offline, and when a newer probe took over.
 */
export async function probeNetwork(): Promise<keyof typeof ERRORS | undefined> {
  asking?.abort();
  const own = new AbortController();
  asking = own;

  const isApiThere = await answers({ ...tovoStatusServices.status(), signal: own.signal });
  if (own.signal.aborted) return undefined;
  asking = undefined;
  if (isApiThere) return ERRORS.SPOTTY_CONNECTION_ERR_NETWORK;
  return (await answers(healthCheck())) ? ERRORS.TOVO_UNREACHABLE_ERR_NETWORK : undefined;
}

async function answers(descriptor: ServiceDescriptor): Promise<boolean> {
  try {
    await sendRequest(descriptor);
    return true;
  } catch {
    return false;
  }
}

function healthCheck(): ServiceDescriptor {
  const { HEALTH_CHECK_REQ, HEALTH_CHECK_URL } = CONFIG;
  if (isNonEmptyObject(HEALTH_CHECK_REQ)) return { origin: '', endpoint: '', ...HEALTH_CHECK_REQ };
  return { method: 'HEAD', origin: `${HEALTH_CHECK_URL}?cache=${Date.now()}`, endpoint: '' };
}
