import type { CallTable } from '../core/call';
import { bookingCommitCalls } from './booking-commit';
import { bookingStartCalls } from './booking-start';
import { bookingVehicleCalls } from './booking-vehicle';

/** A booking from its first prices to its last change. */
export const bookingCalls: CallTable = {
  ...bookingStartCalls,
  ...bookingVehicleCalls,
  ...bookingCommitCalls,
};
