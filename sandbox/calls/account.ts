import type { CallTable } from '../core/call';

export const accountCalls: CallTable = {};
