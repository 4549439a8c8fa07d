import type { Branch, LookupRental, SessionAnswer } from '@/client-library/records';
import { isSuccess } from '@/client-library/request/is-success';
import {
  findSavedBookings,
  forgetBookings,
  isPickedUp,
  type FailedRetrieve,
} from '@/components/ActiveRental/find-saved-bookings';
import { findSavedRental } from '@/components/ActiveRental/find-saved-rental';
import { kmLogError, LogType } from '@/foundation/log';
import { getSavedRentalDetail, saveRentalLocally, type SavedRentalDetail } from '@/foundation/saved-rentals';
import { KNotification } from '@/notifications';
import { clearRetrievedTrips } from '@/services/booking/reservation';
import { fetchLocationDetails, searchByRentalAgreementNumber } from '@/services/calls/booking';
import { quietly, type CallOptions } from '@/services/request';
import { getSavedReservations } from '@/services/saved-reservations';
import { setDashboardForceLoading } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { isCMStarted } from '@/state/selectors/app-ui';

/** For who looks at the trips already: no loader, and no message when the network is missing. */
export const unseen: CallOptions = { skipShowNetworkErrorModal: true, opts: { cancelFetching: true } };

/** Has reminders sent for what was loaded. */
type Remind = () => void;

/**
 * Loads the bookings and the rental that are kept on the phone. Their reminders wait for those of the member, who first
 * takes back all that are still to come. What a first answer leads to comes quietly: somebody may leave a wait by then.
 */
export async function refreshGuestTrips(
  remindersOfMember: Promise<void>,
  options?: CallOptions,
): Promise<void> {
  const run = async (load: (options?: CallOptions) => Promise<Remind | undefined>) => {
    const remind = await load(options);
    await remindersOfMember;
    remind?.();
  };
  await Promise.all([run(loadSavedReservations), run(loadSavedRental)]);
}

async function loadSavedReservations(options?: CallOptions): Promise<Remind | undefined> {
  if (getSavedReservations().length === 0) {
    clearRetrievedTrips();
    return undefined;
  }

  const showLoader = (isShown: boolean) => {
    if (!options?.opts?.cancelFetching) setDashboardForceLoading(isShown);
  };
  showLoader(true);
  try {
    const trips = await findSavedBookings(options);
    const opened = trips.failed_retrieves?.find(isPickedUp);
    if (opened) return await turnIntoRental(opened.trip, { ...options, ...quietly });
    return () => {
      KNotification.handleUnauthCheckInAlert(trips);
      KNotification.handleUnauthAirportGeofence(trips);
    };
  } catch (error) {
    kmLogError(LogType.Service, 'Something went wrong while requesting unauth saved trips', error);
    return undefined;
  } finally {
    showLoader(false);
  }
}

/** The car of a booking was picked up: from now on the rental is kept in its place. */
async function turnIntoRental(
  booking: FailedRetrieve['trip'],
  options?: CallOptions,
): Promise<Remind | undefined> {
  try {
    const answer = await searchByRentalAgreementNumber(
      {
        trip_identifier: booking.confirmation_number,
        first_name: booking.customer_first_name,
        last_name: booking.customer_last_name,
      },
      true,
      options,
    );
    const found = await withBranch(isSuccess(answer) ? answer : undefined, options);
    if (!found) return undefined;
    const { rental_agreement_identifier: confirmationNumber = '', renter } = found.rental;
    const { first_name: firstName = '', last_name: lastName = '' } = renter ?? {};
    saveRentalLocally({ confirmationNumber, firstName, lastName });
    forgetBookings([booking.confirmation_number]);
    return () => remindOfReturn(found, { confirmationNumber, firstName });
  } catch (error) {
    kmLogError(LogType.Service, 'Something went wrong while requesting rental from saved reservation', error);
    return undefined;
  }
}

async function loadSavedRental(options?: CallOptions): Promise<Remind | undefined> {
  // Whoever changes a return works with the rental that was looked up.
  if (isCMStarted(globalState())) return undefined;
  const saved = getSavedRentalDetail();

  try {
    const found = await withBranch(await findSavedRental(options), { ...options, ...quietly });
    return found && saved && (() => remindOfReturn(found, saved));
  } catch (error) {
    kmLogError(LogType.Service, 'Something went wrong while requesting unauth saved rental', error);
    return undefined;
  }
}

interface FoundRental {
  rental: Partial<LookupRental>;
  /** Where the car goes back to. */
  branch?: Branch;
}

async function withBranch(answer?: SessionAnswer, options?: CallOptions): Promise<FoundRental | undefined> {
  const rental = answer?.session?.rental?.lookup_rentals?.[0];
  if (!rental) return undefined;
  const branchId = rental.length_of_rental?.receiving_location?.branch;
  return { rental, branch: branchId ? (await fetchLocationDetails(branchId, options)).location : undefined };
}

function remindOfReturn(
  { rental, branch }: FoundRental,
  { confirmationNumber, firstName }: Pick<SavedRentalDetail, 'confirmationNumber' | 'firstName'>,
): void {
  void KNotification.setUpCMReturnReminder({
    return_time: rental.length_of_rental?.estimated_return_date_time,
    confirmation_number: confirmationNumber,
    name: firstName,
    locationTimezoneID: branch?.time_zone_id,
  });
  if (branch) KNotification.setupUnauthAfterHourReturnGeofence(rental, branch);
}
