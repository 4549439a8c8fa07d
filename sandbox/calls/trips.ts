import type { CallTable } from '../core/call';

export const tripsCalls: CallTable = {};
