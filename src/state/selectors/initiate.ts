// Filled next.
import type { Branch, CommitDriver, RentalLocation, ResInitiateRecord } from '@/client-library/records';
import type { Selector } from '@/foundation/selecting';
import { key, plainAt, recordAt, valueAt } from '@/foundation/selecting';
import { unfilled } from '@/foundation/unfilled';
import type { DateTimeField } from '../app-ui-state';

// What a booking starts from, as the user fills it in

export const selectInitiateReservation: Selector<ResInitiateRecord> = recordAt(
  key('nuvi.ui.reservations.initiate'),
);
export const selectInitiatePickupLocation: Selector<Partial<RentalLocation>> = recordAt(
  key('nuvi.ui.reservations.initiate.pickup_location'),
);
export const selectInitiatePickupLocationId = valueAt(
  key('nuvi.ui.reservations.initiate.pickup_location_id'),
);
export const selectInitiatePickupTime = valueAt(key('nuvi.ui.reservations.initiate.pickup_time'));
/** "YYYY-MM-DD"; empty when none is chosen. */
export const selectInitiatePickupDate: Selector<string> = unfilled();
export const selectInitiateReturnLocation: Selector<Partial<RentalLocation>> = recordAt(
  key('nuvi.ui.reservations.initiate.return_location'),
);
export const selectInitiateReturnLocationId = valueAt(
  key('nuvi.ui.reservations.initiate.return_location_id'),
);
export const selectInitiateReturnTime = valueAt(key('nuvi.ui.reservations.initiate.return_time'));
export const selectInitiateReturnDate: Selector<string> = unfilled();

/** The members of `DateTimeStrings` by their place. */
export type DateTimeList = [formattedDate: string, time: string, rawTime: string, date: string];

export const selectPickupDateTimeStrings: Selector<DateTimeList> = unfilled();
export const selectReturnDateTimeStrings: Selector<DateTimeList> = unfilled();
export const selectInitiateIsOneWayRental = valueAt(key('nuvi.ui.reservations.initiate.one_way_rental'));
export const selectInitiateAdditionalInfo = plainAt(
  key('nuvi.ui.reservations.initiate.additional_information'),
);
/** Empty texts until the user has entered somebody. */
export const selectDriverProfileInfo: Selector<CommitDriver> = unfilled();
/** The booking in the session is being changed. */
export const selectModifyReservation = valueAt(key('nuvi.session.tovo.reservation.modify'), false);
export const selectCurrentDateTimeOption = valueAt<DateTimeField | null>(
  key('app.reservation.selectedDateTimeOption'),
);
/** The classes that the filter at the booking's start leaves. */
export const selectVehicleFilterCodes: Selector<string[]> = unfilled();

// What another booking proposes: the user's own choice first, then what the session remembers

export const selectAnotherResPickupLocationId: Selector<string | undefined> = unfilled();
export const selectAnotherResReturnLocationId: Selector<string | undefined> = unfilled();
export const selectAnotherResPickupTime: Selector<string | undefined> = unfilled();
export const selectAnotherResReturnTime: Selector<string | undefined> = unfilled();
export const selectAnotherResPickupLocation: Selector<Partial<RentalLocation> | Partial<Branch>> = unfilled();
export const selectAnotherResReturnLocation: Selector<Partial<RentalLocation> | Partial<Branch>> = unfilled();
