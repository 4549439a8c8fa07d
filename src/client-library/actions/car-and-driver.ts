/*
 * Loads the session of a booking for a car with a driver, keeps its trip and traveller in the
 * state tree, and sends both back to the server. A successful session answer is written through
 * the two slices, which screens can also use to change single values. The sending thunks read the
 * state when they are dispatched, so changes must be written before that. In the state the
 * destination is simply the last of the extra stops: `setTrip` appends it there and
 * `prepareInitiatePayload` splits it off again, so these two have to change together.
 */
import { CAR_AND_DRIVER, NUVI, STATE } from '../constants';
import type {
  CdaBooking,
  CdaBookingType,
  CdaInitiateRecord,
  CdaLocation,
  CdaPassenger,
  CdaSession,
} from '../records';
import { isSuccess } from '../request/is-success';
import { request } from '../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../request/types';
import { cdaReservationsServices, cdaSessionServices } from '../services/cda';
import type { StateAction } from '../store/actions';
import { below } from '../store/key-path';
import { readPlain } from '../store/state';
import type { Thunk } from '../store/types';
import { isObjectEmpty } from '../utils/records';
import { deleteNuviState, setNuviState } from './nuvi-state';
import { makeSlice, write } from './slice';

const { INITIATE_PATH, INITIATE, TRAVELER_INFORMATION } = STATE.UI.CAR_AND_DRIVER;
const { PICKUP, EXTRA_STOPS, PASSENGERS, REQUESTED_DURATION, BOOKING_TYPE } = INITIATE;
const { PASSENGER } = TRAVELER_INFORMATION;

/**
 * Writing the whole traveller runs over this list, so a field that isn't in the constants would
 * not be reset by it.
 */
const PASSENGER_FIELDS = Object.values(CAR_AND_DRIVER.TRAVELER_INFORMATION);

/**
 * What `initiateState.set` takes for each member. The setters unpack a named property, not a bare
 * value. For a location, `uidKey` names the property that is compared with `uid`.
 */
interface CdaInitiateValues {
  /** By uid, or by place: 0 is the pick-up, 1 the first stop. */
  location: { location?: CdaLocation } & ({ uid: unknown; uidKey?: string } | { index: number });
  extra_stops: { stops?: CdaLocation[] };
  pickup_date_time: { timestamp?: string };
  requested_duration: { duration?: number };
  number_of_passengers: { passengers?: number };
  booking_type: { bookingType?: CdaBookingType };
}

/** The trip. It can't be cleared whole. */
const initiateState = makeSlice<
  CdaInitiateRecord,
  CdaInitiateValues,
  {
    /** `index` counts the stops: 0 is the first one. */
    location: { index: number };
    clear_locations: unknown;
  }
>({
  setWhole: setTrip,
  // The returned thunk only warns and dispatches nothing, so the trip stays as it is.
  clearWhole: () => () => console.warn('carAndDriver.initiate batch updates not supported yet'),
  members: {
    location: {
      set: setLocation,
      // The index goes straight into the list of stops, without the shift by one that
      // `setLocation` makes. With the stops shop and port, 1 removes port, which `setLocation`
      // reaches as 2.
      unset: ({ index }) => write(deleteNuviState(below(EXTRA_STOPS, index))),
    },
    clear_locations: {
      // Only places are emptied. The pick-up time, duration, passengers and booking type stay.
      unset: () => write(setNuviState(PICKUP.LOCATION, {}), setNuviState(EXTRA_STOPS, [])),
    },
    extra_stops: { set: ({ stops }) => write(setNuviState(EXTRA_STOPS, stops)) },
    pickup_date_time: { set: ({ timestamp }) => write(setNuviState(PICKUP.PICKUP_DATE_TIME, timestamp)) },
    requested_duration: { set: ({ duration }) => write(setNuviState(REQUESTED_DURATION, duration)) },
    number_of_passengers: { set: ({ passengers }) => write(setNuviState(PASSENGERS, passengers)) },
    booking_type: { set: ({ bookingType }) => write(setNuviState(BOOKING_TYPE, bookingType)) },
  },
});

/** Who travels. It can't be cleared whole. */
const travelerInfoState = makeSlice<CdaBooking, Record<keyof CdaPassenger, { value?: string }>>({
  // Each listed field is written, with an empty text where the passenger has none, so nothing of
  // an earlier traveller remains.
  setWhole: ({ passenger } = {}) =>
    write(...PASSENGER_FIELDS.map(field => setNuviState(below(PASSENGER, field), passenger?.[field] || ''))),
  clearWhole: () => () => console.warn('carAndDriver.travelerInfo.unset batch updates not supported yet'),
  members: {
    first_name: passengerField('first_name'),
    last_name: passengerField('last_name'),
    day_phone: passengerField('day_phone'),
    cell_phone: passengerField('cell_phone'),
    evening_phone: passengerField('evening_phone'),
    email_address: passengerField('email_address'),
  },
});

/** Loads the session, and fills trip and traveller from it. */
function getCdaSession(data?: ServiceArgs, opts?: RequestOpts): Thunk<Promise<RequestResult<CdaSession>>> {
  return async dispatch => {
    const result = await dispatch(request({ service: cdaSessionServices.current, data, opts }));
    // A refused answer skips this and goes back to the caller with the state untouched. On success
    // the state is filled before the promise resolves, so a caller that awaits it can read the
    // trip at once.
    if (isSuccess(result)) dispatch(hydrateCdaState(result));
    return result;
  };
}

/** Fills trip and traveller from a session. */
function hydrateCdaState({ vessa }: CdaSession): Thunk {
  return dispatch => {
    const booking = vessa?.booking;
    // Trip and traveller are checked apart, so a session may fill one without the other. Without a
    // pick-up the trip in the state is kept, not reset to its defaults.
    if (booking?.pickup) dispatch(initiateState.set(null, booking));
    // An empty passenger is skipped, because writing it would blank out the fields that are
    // already filled in.
    if (booking && !isObjectEmpty(booking.passenger)) dispatch(travelerInfoState.set(null, booking));
  };
}

/** What is sent of a trip: its last stop becomes the destination. Without a place the driver is told on the way. */
export function prepareInitiatePayload(trip: CdaInitiateRecord): CdaInitiateRecord {
  const stops = trip.extra_stops ?? [];
  const location = stops.at(-1);
  // Compared with null and the empty text because 0 is a valid latitude. Without stops `location`
  // is undefined, which also counts as no place.
  const hasPlace = location?.latitude != null && location.latitude !== '';
  return {
    ...trip,
    extra_stops: stops.slice(0, -1),
    dropoff: hasPlace ? { as_directed: false, location } : { as_directed: true },
    ...(trip.booking_type === 'POINT_TO_POINT' && { requested_duration: 0 }),
  };
}

export function prepareTravelerInfoPayload(passenger: CdaPassenger): {
  booker: CdaPassenger;
  passenger: CdaPassenger;
} {
  // The traveller is also sent as the one who books. The booker is a shallow copy, so the two are
  // separate objects.
  return { booker: { ...passenger }, passenger };
}

function initiate(data?: ServiceArgs, opts?: RequestOpts): Thunk<Promise<RequestResult<unknown>>> {
  return (dispatch, getState) => {
    const payload = prepareInitiatePayload(readPlain(getState(), INITIATE_PATH) ?? {});
    // The payload comes last and replaces one passed in by the caller, while other arguments such
    // as `params` go through.
    const args = { ...data, payload };
    return dispatch(request({ service: cdaReservationsServices.initiate, data: args, opts }));
  };
}

function travelerInformation(data?: ServiceArgs, opts?: RequestOpts): Thunk<Promise<RequestResult<unknown>>> {
  return (dispatch, getState) => {
    const payload = prepareTravelerInfoPayload(readPlain(getState(), PASSENGER) ?? {});
    const args = { ...data, payload };
    return dispatch(request({ service: cdaReservationsServices.travelerInformation, data: args, opts }));
  };
}

/** A car with a driver. */
export const nuviCarAndDriverActions = {
  getCdaSession,
  initiate,
  travelerInformation,
  hydrateCdaState,
  initiateState,
  travelerInfoState,
};

/** A cleared field stays, as an empty text. */
function passengerField(field: keyof CdaPassenger) {
  const path = below(PASSENGER, field);
  return {
    set: ({ value = '' }: { value?: string }) => write(setNuviState(path, value)),
    unset: () => write(setNuviState(path, '')),
  };
}

/** Replaces the whole trip. What the server leaves out gets its value from the start. */
function setTrip({
  pickup,
  extra_stops,
  dropoff,
  requested_duration = 0,
  number_of_passengers = 1,
  booking_type = 'POINT_TO_POINT',
}: CdaInitiateRecord = {}): Thunk {
  const destination = dropoff?.location;
  // A destination marked as directed isn't a place to drive to and is left out. Otherwise it goes
  // last: the stop shop and the destination port are stored as shop, port.
  const stops = [...(extra_stops ?? []), ...(destination && !destination.as_directed ? [destination] : [])];
  return write(
    setNuviState(PICKUP.LOCATION, pickup?.location || {}),
    setNuviState(EXTRA_STOPS, stops),
    setNuviState(REQUESTED_DURATION, requested_duration),
    setNuviState(BOOKING_TYPE, booking_type),
    setNuviState(PASSENGERS, number_of_passengers),
    ...(pickup?.pickup_date_time ? [setNuviState(PICKUP.PICKUP_DATE_TIME, pickup.pickup_date_time)] : []),
  );
}

function setLocation({ location = {}, ...place }: CdaInitiateValues['location']): Thunk {
  // A uid that is present but undefined falls through to the index. With neither of them nothing
  // is written.
  if ('uid' in place && place.uid !== undefined) return setLocationByUid(place, location);
  if (!('index' in place)) return write();
  return write(
    setNuviState(place.index === 0 ? PICKUP.LOCATION : below(EXTRA_STOPS, place.index - 1), location),
  );
}

/** Replaces the pick-up or the stop with this uid. A new one becomes the last stop. */
function setLocationByUid(
  { uid, uidKey = 'uid' }: { uid: unknown; uidKey?: string },
  location: CdaLocation,
): Thunk {
  return (dispatch, getState) => {
    // The pick-up lies outside the list of stops, so it is compared first. Without the return, its
    // uid would be missing from the list and the place would be added as a new stop too.
    if (readPlain(getState(), below(PICKUP.LOCATION, uidKey)) === uid) {
      dispatch(setNuviState(PICKUP.LOCATION, location));
      return;
    }
    dispatch<StateAction>({
      type: NUVI.UPDATE_NUVI_STATE_LIST_BY_UID,
      path: EXTRA_STOPS,
      value: location,
      uid,
      uidKey,
      replace: true,
    });
  };
}
