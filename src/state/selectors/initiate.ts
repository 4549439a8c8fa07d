import type {
  Branch,
  ClockText,
  CommitDriver,
  Policy,
  RentalLocation,
  ResInitiateRecord,
} from '@/client-library/records';
import { isNonEmptyObject } from '@/client-library/utils/records';
import type { DateTimeField } from '../app-ui-state';
import { ChargeTypeConsts } from '../constants/booking';
import { Filters } from '../constants/filters';
import type { VehicleCategoryEntry } from '../formatters/vehicle-categories';
import type { Selector } from '../selecting';
import { below, createSelector, key, listAt, plainAt, recordAt, toPlain, valueAt } from '../selecting';
import { selectHasMember } from '../session-gate';
import { selectLocationPolicy } from './content';
import type { DateTimeStrings } from './date-time-strings';
import { dateTimeStringsAt } from './date-time-strings';
import { getMemberAge } from './profile-session';
import {
  selectInitiateRequestPickupLocation,
  selectInitiateRequestPickupLocationId,
  selectInitiateRequestPickupTime,
  selectInitiateRequestReturnLocation,
  selectInitiateRequestReturnLocationId,
  selectInitiateRequestReturnTime,
  selectReservationChargeType,
  selectSessionPickupLocationDetails,
  selectSessionReturnLocationDetails,
} from './reservation-session';
import { forUser } from './user-locale';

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
/** What the pick-up branch wants everybody to know before they book there, such as road works. */
export const selectPickupBranchNotice: Selector<Policy | undefined> = state =>
  selectNoticeOfPickup(state)(state);
const selectNoticeOfPickup = createSelector([selectInitiatePickupLocationId], id =>
  selectLocationPolicy(id ?? '', 'URG'),
);
/** Of the pick-up branch, as its record tells it or else the search; the user's own before one is chosen. */
export const selectPickupCountry: Selector<string> = forUser((state, region) => {
  const details = below(key('nuvi.tovo.location.by_id'), selectInitiatePickupLocationId(state) ?? '');
  return (
    valueAt(below(below(below(details, 'location'), 'address'), 'country_code'))(state) ??
    selectSearchedCountry(state) ??
    region
  );
});
const selectSearchedCountry = valueAt(
  key('nuvi.ui.reservations.initiate.pickup_location.address.country_code'),
);
const selectBookedAirlines = valueAt(key('nuvi.session.prax.reservation.pickup_location.airline_details'));
/** Those that fly to the pick-up branch. While a reservation is changed, only the session has that branch's record. */
export const selectPickupAirlines: Selector<Branch['airline_details']> = createSelector(
  [
    state => {
      const details = below(key('nuvi.tovo.location.by_id'), selectInitiatePickupLocationId(state) ?? '');
      return (
        valueAt(below(below(details, 'location'), 'airline_details'))(state) ?? selectBookedAirlines(state)
      );
    },
  ],
  airlines => toPlain<Branch['airline_details']>(airlines) ?? [],
);
export const selectInitiatePickupTime = valueAt(key('nuvi.ui.reservations.initiate.pickup_time'));
/** "YYYY-MM-DD"; empty when none is chosen. */
export const selectInitiatePickupDate: Selector<string> = state => dateOf(selectInitiatePickupTime(state));
export const selectInitiateReturnLocation: Selector<Partial<RentalLocation>> = recordAt(
  key('nuvi.ui.reservations.initiate.return_location'),
);
export const selectInitiateReturnLocationId = valueAt(
  key('nuvi.ui.reservations.initiate.return_location_id'),
);
export const selectInitiateReturnTime = valueAt(key('nuvi.ui.reservations.initiate.return_time'));
export const selectInitiateReturnDate: Selector<string> = state => dateOf(selectInitiateReturnTime(state));

const dateOf = (time: ClockText | undefined): string => time?.split('T')[0] ?? '';

/** The members of `DateTimeStrings` by their place. */
type DateTimeList = [formattedDate: string, time: string, rawTime: ClockText, date: string];

const listStrings = ({ formattedDate, time, rawTime, date }: DateTimeStrings): DateTimeList => [
  formattedDate,
  time,
  rawTime,
  date,
];

export const selectPickupDateTimeStrings: Selector<DateTimeList> = createSelector(
  [dateTimeStringsAt(key('nuvi.ui.reservations.initiate.pickup_time'))],
  listStrings,
);
export const selectReturnDateTimeStrings: Selector<DateTimeList> = createSelector(
  [dateTimeStringsAt(key('nuvi.ui.reservations.initiate.return_time'))],
  listStrings,
);
/** Nothing until one is chosen. */
export const selectInitiateRenterAge = valueAt(key('nuvi.ui.reservations.initiate.renter_age'));
export const selectInitiateIsOneWayRental = valueAt(key('nuvi.ui.reservations.initiate.one_way_rental'));
export const selectInitiateAdditionalInfo = plainAt(
  key('nuvi.ui.reservations.initiate.additional_information'),
);

const nobody: CommitDriver = {
  email_address: '',
  first_name: '',
  last_name: '',
  phone: { phone_number: '', country_code: '', phone_type: '' },
};
const selectCommittedDriver = plainAt(key('nuvi.ui.reservations.commit.driver_info'));

/** Empty texts until the user has entered somebody. */
export const selectDriverProfileInfo: Selector<CommitDriver> = state =>
  selectCommittedDriver(state) ?? nobody;
/** The booking in the session is being changed. */
export const selectModifyReservation = valueAt(key('nuvi.session.tovo.reservation.modify'), false);
/**
 * Guests choose an age, members are not asked. The server takes it by the value of the entry that covers it. Undefined
 * for guests, for members without one, and for who changes a booking: what was agreed for it stays.
 */
export const selectMembersAgeEntry: Selector<number | undefined> = state => {
  if (!selectHasMember(state) || selectModifyReservation(state)) return undefined;
  const age = getMemberAge(state);
  if (age === undefined) return undefined;
  return age < 25 ? age : age < 30 ? 25 : 30;
};
const selectIsNewCardCollected = valueAt(
  key('nuvi.session.prax.reservation.collect_new_payment_card_in_modify'),
  false,
);
/** Whether a card has to be entered before the booking, or its change, can be sent. */
export const selectNeedsCard: Selector<boolean> = state =>
  selectReservationChargeType(state) === ChargeTypeConsts.PREPAY &&
  (!selectModifyReservation(state) || selectIsNewCardCollected(state));
export const selectCurrentDateTimeOption = valueAt<DateTimeField | null>(
  key('app.reservation.selectedDateTimeOption'),
);
/** The classes that the filter at the booking's start leaves. */
export const selectVehicleFilterCodes: Selector<string[]> = createSelector(
  [
    listAt<Partial<VehicleCategoryEntry>>(
      below(below(below(key('nuvi.ui.filters'), Filters.ldtVehicleFilter), 'items'), 'filtered'),
    ),
  ],
  entries => entries.flatMap(({ topCategoryCodes }) => topCategoryCodes ?? []),
);

// What another booking proposes: the user's own choice first, then what the session remembers

export const selectAnotherResPickupLocationId: Selector<string | undefined> = state =>
  selectInitiatePickupLocationId(state) ?? selectInitiateRequestPickupLocationId(state);
export const selectAnotherResReturnLocationId: Selector<string | undefined> = state =>
  selectInitiateReturnLocationId(state) ?? selectInitiateRequestReturnLocationId(state);

const selectBookedPickupTime = valueAt(key('nuvi.session.prax.reservation.pickup_time'));
const selectBookedReturnTime = valueAt(key('nuvi.session.prax.reservation.return_time'));

export const selectAnotherResPickupTime: Selector<ClockText | undefined> = state =>
  selectInitiatePickupTime(state) ?? selectInitiateRequestPickupTime(state) ?? selectBookedPickupTime(state);
export const selectAnotherResReturnTime: Selector<ClockText | undefined> = state =>
  selectInitiateReturnTime(state) ?? selectInitiateRequestReturnTime(state) ?? selectBookedReturnTime(state);

type AnyLocation = Partial<RentalLocation> | Partial<Branch>;

/** The chosen branch or else the remembered one, when it holds anything. */
const firstLocation =
  (
    chosen: Selector<AnyLocation>,
    remembered: Selector<AnyLocation | undefined>,
    ofSession: Selector<AnyLocation>,
  ): Selector<AnyLocation> =>
  state =>
    [chosen(state), remembered(state)].find(isNonEmptyObject) ?? ofSession(state);

export const selectAnotherResPickupLocation = firstLocation(
  selectInitiatePickupLocation,
  selectInitiateRequestPickupLocation,
  selectSessionPickupLocationDetails,
);
export const selectAnotherResReturnLocation = firstLocation(
  selectInitiateReturnLocation,
  selectInitiateRequestReturnLocation,
  selectSessionReturnLocationDetails,
);
