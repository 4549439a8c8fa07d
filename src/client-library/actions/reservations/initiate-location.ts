import { STATE } from '../../constants';
import type { ExchangeType, RentalLocation } from '../../records';
import { request } from '../../request/request';
import { solrServices } from '../../services/solr';
import type { SetStateAction } from '../../store/actions';
import { batchActions } from '../../store/batch-actions';
import { below } from '../../store/key-path';
import type { State } from '../../store/state';
import { readPlain, readStored } from '../../store/state';
import type { Thunk } from '../../store/types';
import { getRentersAgeOptions } from '../../utils/reservation-details';
import { deleteNuviState, setNuviState } from '../nuvi-state';
import { write } from '../slice';
import { initiatePaths } from './initiate-paths';
import { claimLegs, legsOf } from './legs';

/** People wait no longer for what can also come later. */
const LONGEST_LOAD_MS = 3000;

/**
 * Loads what a booking needs to know of a location, then writes it, also when the load failed. A leg that was set
 * again or cleared in the meantime is left alone.
 */
export function setLocation(location: RentalLocation, exchangeType?: ExchangeType): Thunk<Promise<unknown>> {
  return async (dispatch, getState) => {
    const legsLeft = claimLegs(legsOf(exchangeType));
    const load = missingData(location, getState());
    if (load) await Promise.race([dispatch(load), new Promise(goOn => setTimeout(goOn, LONGEST_LOAD_MS))]);

    const legs = legsLeft();
    if (legs.length === 0) return undefined;
    return dispatch(batchActions(...locationActions(location, legs, getState())));
  };
}

/** Without a return branch nobody knows whether the rental is one-way, so that is forgotten too. */
export function clearLocations(exchangeType?: ExchangeType): Thunk {
  return (dispatch, getState) => {
    const legs = legsOf(exchangeType);
    claimLegs(legs);
    const isOneWay = legs.includes('return') && readPlain(getState(), initiatePaths.one_way_rental);
    dispatch(
      write(
        ...(isOneWay ? [deleteNuviState(initiatePaths.one_way_rental)] : []),
        ...legs.flatMap(leg => [
          deleteNuviState(initiatePaths[`${leg}_location`]),
          deleteNuviState(initiatePaths[`${leg}_location_id`]),
        ]),
      ),
    );
  };
}

/** The ages of a city's country or the hours of a branch, unless they are there. */
function missingData(
  { id, type, address }: RentalLocation,
  state: State,
): Thunk<Promise<unknown>> | undefined {
  if (type === 'CITY') {
    const country = address?.country_code;
    if (!country || readStored(state, below(STATE.SOLR.RENTER_AGE, country))) return undefined;
    return request({ service: solrServices.renterAge, data: { endpoint: { country } } });
  }
  if (readStored(state, below(STATE.SOLR.HOURS, id))) return undefined;
  // Somebody has asked for them, and waited as long as they want to.
  const running = readPlain(state, STATE.FETCHING.SOLR_SERVICES) ?? [];
  if (running.some(call => call.startsWith(`hours/${id}?`))) return undefined;
  const from = readPlain(state, STATE.DATA.SOLR_HOURS_INITIAL_DATE);
  return request({
    service: solrServices.hours,
    data: { endpoint: { peopleSoftId: id }, ...(from && { params: { from } }) },
  });
}

function locationActions(
  location: RentalLocation,
  legs: readonly ExchangeType[],
  state: State,
): SetStateAction[] {
  return [
    ...oneWayAction(location, legs, state),
    ...legs.flatMap(leg => [
      setNuviState(initiatePaths[`${leg}_location`], location),
      setNuviState(initiatePaths[`${leg}_location_id`], location.id),
      ...(leg === 'pickup' ? renterAgeAction(location, state) : []),
    ]),
  ];
}

function oneWayAction(
  { id, type }: RentalLocation,
  [leg, otherLeg]: readonly ExchangeType[],
  state: State,
): SetStateAction[] {
  const other = leg === 'pickup' ? initiatePaths.return_location_id : initiatePaths.pickup_location_id;
  const isOneWay = !otherLeg && id !== readPlain(state, other);
  const isNews = type !== 'CITY' && isOneWay !== readPlain(state, initiatePaths.one_way_rental);
  return isNews ? [setNuviState(initiatePaths.one_way_rental, isOneWay)] : [];
}

/** The location's usual age, when the renter's own is not among those that it offers. */
function renterAgeAction(location: RentalLocation, state: State): SetStateAction[] {
  const options = getRentersAgeOptions(location, readStored(state, STATE.SOLR.RENTER_AGE)) ?? [];
  const age = asNumber(readPlain(state, initiatePaths.renter_age));
  if (age && options.some(({ value }) => asNumber(value) === age)) return [];
  const usual = options.find(({ selected }) => selected);
  return usual ? [setNuviState(initiatePaths.renter_age, usual.value)] : [];
}

/** Ages come as numbers and as texts. */
const asNumber = (age: number | string | undefined) => Number.parseInt(String(age), 10);
