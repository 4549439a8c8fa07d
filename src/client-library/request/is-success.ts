import { isArrayNotEmpty } from '../utils/records';
import type { Answered, RequestResult } from './types';

/** A call succeeded when it completed without messages. Only then its answer holds what it promises. */
export function isSuccess<Answer>(result: RequestResult<Answer>): result is Answered<Answer> {
  return !isArrayNotEmpty((result as RequestResult<Answer> | null | undefined)?.messages);
}
