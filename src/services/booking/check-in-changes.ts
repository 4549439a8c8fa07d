import { undoUpgradeCarClassCheckIn, upgradeCarClassCheckIn } from '../calls/check-in';
import { getCurrentSession } from '../calls/session';
import { sendOnce } from '../lost-answer';

/** Takes the upgrade that the ticket of a check-in offers, or gives it back. It costs money, so it counts once. */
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
