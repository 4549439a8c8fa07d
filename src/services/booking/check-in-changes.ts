import type { ClockText, ExtraSelection, TicketUpgrade } from '@/client-library/records';
import { globalState } from '@/state/global-store';
import { selectCheckInPickupTime, selectCheckInVehicleUpgrade } from '@/state/selectors/check-in-session';
import {
  commitCheckInReservationDetails,
  commitExtras,
  commitProtectionAddon,
  undoUpgradeCarClassCheckIn,
  upgradeCarClassCheckIn,
  type ExtrasChoice,
} from '../calls/check-in';
import { getCurrentSession } from '../calls/session';
import { mayStillHappen } from '../in-doubt';
import { sendOnce } from '../lost-answer';

// What a renter changes while checking in. It costs money, so what the screen shows has to be what the server has. After
// a lost answer it may have more. Each step settles that before it leads on, also when the renter was away meanwhile.

const UPGRADE = 'upgrade at check-in';
const ARRIVAL = 'arrival time at check-in';
const EXTRAS = 'extras at check-in';
const nameOf = (protection: string) => `protection ${protection} at check-in`;

const isTaken = (upgrade?: TicketUpgrade): boolean => Boolean(upgrade?.undo_upgrade_car_class_code);

/** Takes the upgrade that the ticket offers, or gives it back. */
export const setUpgraded = (toUpgraded: boolean) =>
  sendOnce({
    matter: 'booking',
    name: UPGRADE,
    send: toUpgraded ? upgradeCarClassCheckIn : undoUpgradeCarClassCheckIn,
    ask: options => getCurrentSession(true, options),
    // Without a ticket the check-in has ended, and nothing is known.
    isDone: ({ check_in }) =>
      check_in?.ticket !== undefined && isTaken(check_in.ticket.next_upgrade_car_class) === toUpgraded,
  });

/** Moves the arrival to a time of the clock at the branch. */
export const moveArrival = (time: ClockText) =>
  sendOnce({
    matter: 'booking',
    name: ARRIVAL,
    send: options => commitCheckInReservationDetails(time, options),
    ask: options => getCurrentSession(true, options),
    isDone: ({ check_in }) => check_in?.ticket?.pickup_time === time,
  });

/** Lets the car and the arrival at the server be those that the renter has seen. */
export async function settleCarAndArrival(): Promise<void> {
  const arrival = selectCheckInPickupTime(globalState());
  const isUpgraded = isTaken(selectCheckInVehicleUpgrade(globalState()));
  if (mayStillHappen(ARRIVAL)) await moveArrival(arrival);
  if (mayStillHappen(UPGRADE)) await setUpgraded(isUpgraded);
}

/** Accepts a protection, or declines it with the quantity 0. */
export const chooseProtection = (choice: Pick<ExtraSelection, 'code' | 'quantity'>) =>
  sendOnce({
    matter: 'booking',
    name: nameOf(choice.code),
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

/** Takes these extras, and no others. */
export const chooseExtras = (choice: ExtrasChoice) =>
  sendOnce({
    matter: 'booking',
    name: EXTRAS,
    send: options => commitExtras(choice, options),
    ask: options => getCurrentSession(true, options),
    isDone: ({ check_in }) => {
      const [rate] = check_in?.ticket?.car_class_details?.vehicle_rates ?? [];
      const { equipment = [], fuel = [] } = rate?.extras ?? {};
      const taken = new Map([...equipment, ...fuel].map(extra => [extra.code, extra.selected_quantity ?? 0]));
      return choice.extras.every(({ code, quantity }) => taken.get(code) === quantity);
    },
  });

/** Lets the server have these choices where it may have others. */
export async function settleProtections(
  choices: readonly Pick<ExtraSelection, 'code' | 'quantity'>[],
): Promise<void> {
  for (const choice of choices) if (mayStillHappen(nameOf(choice.code))) await chooseProtection(choice);
}
