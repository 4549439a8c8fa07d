/*
 * Gives the session parse in plain milliseconds; other rows count in it as SP.
 */
import { inMilliseconds, parseSession } from '../measure';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'session parse (SP)', unit: 'ms', measure: () => inMilliseconds(parseSession) },
];
