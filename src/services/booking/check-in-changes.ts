import type { ExtraSelection } from '@/client-library/records';
import {
  commitCheckInReservationDetails,
  commitProtectionAddon,
  undoUpgradeCarClassCheckIn,
  upgradeCarClassCheckIn,
} from '../calls/check-in';
import { getCurrentSession } from '../calls/session';
import { sendOnce } from '../lost-answer';

// What a renter changes while checking in. It costs money, so what the screen shows has to be what the server has.

/** Takes the upgrade that the ticket offers, or gives it back. */
export const setUpgraded = (toUpgraded: boolean) =>
  sendOnce({
    name: toUpgraded ? 'upgrade at check-in' : 'undo of the upgrade at check-in',
    send: toUpgraded ? upgradeCarClassCheckIn : undoUpgradeCarClassCheckIn,
    ask: options => getCurrentSession(true, options),
    // Without a ticket the check-in has ended, and nothing is known.
    isDone: ({ check_in }) =>
      check_in?.ticket !== undefined &&
      Boolean(check_in.ticket.next_upgrade_car_class?.undo_upgrade_car_class_code) === toUpgraded,
  });

/** Moves the arrival to a time of the clock at the branch. */
export const moveArrival = (time: string) =>
  sendOnce({
    name: 'arrival time at check-in',
    send: options => commitCheckInReservationDetails(time, options),
    ask: options => getCurrentSession(true, options),
    isDone: ({ check_in }) => check_in?.ticket?.pickup_time === time,
  });

/** Accepts a protection, or declines it with the quantity 0. */
export const chooseProtection = (choice: Pick<ExtraSelection, 'code' | 'quantity'>) =>
  sendOnce({
    name: `protection ${choice.code} at check-in`,
    send: options => commitProtectionAddon({ extras: [choice] }, options),
    ask: options => getCurrentSession(true, options),
    isDone: ({ check_in, tovo }) => {
      const [rate] = check_in?.ticket?.car_class_details?.vehicle_rates ?? [];
      const protection = rate?.extras.insurance?.find(({ code }) => code === choice.code);
      if (choice.quantity > 0) return protection?.selected_quantity === choice.quantity;
      const declined = tovo.check_in?.declined_protections ?? [];
      return !protection?.selected_quantity && declined.some(({ code }) => code === choice.code);
    },
  });
