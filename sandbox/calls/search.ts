import type { CallTable } from '../core/call';

export const searchCalls: CallTable = {};
