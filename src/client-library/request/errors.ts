import { CONFIG } from '../config/config';
import type { ServiceMessage } from '../records';

/** Codes of calls that no server answered. The last two are what asking further found out. */
export const ERRORS = {
  ERR_NETWORK: 'ERR_NETWORK',
  SPOTTY_CONNECTION_ERR_NETWORK: 'SPOTTY_CONNECTION_ERR_NETWORK',
  TOVO_UNREACHABLE_ERR_NETWORK: 'TOVO_UNREACHABLE_ERR_NETWORK',
} as const;

/** A failed HTTP call. Its message can be shown. */
export class ReqError extends Error {
  override readonly name = 'ReqError';
  readonly status: string | undefined;

  constructor(
    status: string | number | undefined,
    readonly body: unknown,
    readonly reqUrl: string,
    /** The HTTP client's own text. */
    readonly exception: string | undefined,
    readonly cancelled: boolean,
    readonly httpErrorCode: string | undefined,
  ) {
    const statusText = typeof status === 'number' ? String(status) : status;
    super(cancelled ? exception : CONFIG.ERROR_STATUS[statusText ?? ''] || CONFIG.ERROR_DEFAULT);
    this.status = statusText;
  }
}

/** A failure in the form of a server's message. */
export function getFormattedMessages(
  message: string,
  exception: string | undefined,
  code = '',
  fetchingKey = '',
  httpStatusCode = '',
): [ServiceMessage] {
  return [
    {
      priority: 'ERROR',
      display_as: '',
      message: CONFIG.ERROR_MESSAGES[code] || message,
      exception,
      code,
      fetchingKey,
      httpStatusCode,
    },
  ];
}
