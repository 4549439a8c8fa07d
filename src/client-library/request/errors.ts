// Filled next.
import type { ServiceMessage } from '../records';

/** Codes of calls that no server answered. The last two are what asking further found out. */
export const ERRORS = {
  ERR_NETWORK: 'ERR_NETWORK',
  SPOTTY_CONNECTION_ERR_NETWORK: 'SPOTTY_CONNECTION_ERR_NETWORK',
  TOVO_UNREACHABLE_ERR_NETWORK: 'TOVO_UNREACHABLE_ERR_NETWORK',
} as const;

/** A failed HTTP call. */
export class ReqError extends Error {
  override readonly name = 'ReqError';

  constructor(
    readonly status: string | number | undefined,
    readonly body: unknown,
    readonly reqUrl: string,
    readonly exception: string | undefined,
    readonly cancelled: boolean,
    readonly httpErrorCode: string | undefined,
  ) {
    super();
  }
}

/** A failure in the form of a server's message. */
export function getFormattedMessages(
  message: string,
  exception: string | undefined,
  code: string | undefined,
  fetchingKey?: string,
  httpStatusCode?: string,
): ServiceMessage[];
export function getFormattedMessages() {
  return [];
}
