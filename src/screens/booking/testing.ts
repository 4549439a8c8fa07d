import { day } from '@/client-library/utils/day';
import {
  commitDriverPhoneInformation,
  setDriverEmail,
  setDriverFirstName,
  setDriverLastName,
  setRenterAge,
  setReservationDate,
  setReservationInitiateLocation,
  setReservationTimeString,
} from '@/services/booking/reservation';
import { fetchLocationDetails, retrieveReservation } from '@/services/calls/booking';
import { loginService } from '@/services/calls/session';
import { isApiError } from '@/services/errors';
import { getFormattedExtrasData } from '@/state/formatters/extras-sections';
import { globalState } from '@/state/global-store';
import { selectReservationSession } from '@/state/selectors/reservation-view';

/** When the trips of the tests begin. */
export const monday = day().add(2, 'week').day(1);

export interface Trip {
  from?: string;
  to?: string;
  age?: string;
}

/** Fills in a booking for three days, as its first screen does. */
export async function fillInTrip({ from = '1001', to = from, age = '30' }: Trip = {}): Promise<void> {
  for (const [side, id, date] of [
    ['pickup', from, monday],
    ['return', to, monday.add(3, 'day')],
  ] as const) {
    await setReservationInitiateLocation((await fetchLocationDetails(id)).location, side);
    setReservationDate(date.format('YYYY-MM-DD'), side);
    setReservationTimeString('10:00', side);
  }
  setRenterAge(age);
}

/** Names a guest to drive, another one for each number. */
export function enterDriver(index: number): void {
  setDriverFirstName('Gil');
  setDriverLastName(`Guest${index}`);
  setDriverEmail(`gil${index}@example.com`);
  commitDriverPhoneInformation('7700900123', 'GB', 'HOME');
}

export const signInAlice = () =>
  loginService({ username: 'alice@example.com', password: 'Secret123', remember_credentials: false });

/** Class, extras, total and driver of the booking in the session, as a page shows them. */
export function summary({ firstName, lastName }: { firstName?: string; lastName?: string }): string {
  const session = selectReservationSession(globalState());
  const extras = getFormattedExtrasData(session.formattedExtras).flatMap(({ data }) => data);
  const names = extras.map(({ name }) => name).join();
  return [session.carClassDetails?.name, names, session.reservationTotalAmount, firstName, lastName].join(
    ' ',
  );
}

/** The first word of what a screen said. */
export const numberOf = (said: string): string => said.split(' ')[0] ?? '';

/** What the server has of bookings of which a screen has said something: a number first, the driver's name last. */
export async function held(said: string[], summarize = summary): Promise<string[]> {
  const summaries: string[] = [];
  for (const entry of said) {
    const confirmationNumber = numberOf(entry);
    const [firstName = '', lastName = ''] = entry.split(' ').slice(-2);
    try {
      await retrieveReservation({ confirmationNumber, firstName, lastName });
      const { first_name, last_name } = selectReservationSession(globalState()).driverInfo;
      summaries.push(`${confirmationNumber} ${summarize({ firstName: first_name, lastName: last_name })}`);
    } catch (failure) {
      if (!isApiError(failure) || failure.code !== 'RENTAL60040') throw failure;
      summaries.push(`${confirmationNumber} is not there`);
    }
  }
  return summaries;
}
