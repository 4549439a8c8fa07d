import type { CallTable } from '../core/call';

export const startUpCalls: CallTable = {};
