/*
 * Gathers the helpers of many modules into the single object `utils`, through which apps reach
 * them. It holds hardly any logic: nearly every member is the imported function itself, so its
 * behaviour is changed in its own module. The member names are what apps call, and some differ
 * from the names inside the library: `request` is `sendRequest`, and `setTickCallBack` is spelled
 * unlike `setTickCallback`. The timer functions are taken from `Timeout` once, when the module
 * loads, so replacing them on `Timeout` later does not change what `utils` offers.
 */
import { getFormattedMessages } from '../request/errors';
import { sendRequest } from '../request/send-request';
import { Timeout } from '../request/session-timer';
import { createScriptTag, generateBrowserTabId } from '../web/page';
import {
  isLocationAvailableByDate,
  isLocationAvailableByDateTime,
  isLocationAvailableByTime,
  isTimeInRange,
} from './branch-hours';
import { getCountryFieldRules } from './country-rules';
import {
  getCurrentDateTimeObj,
  getDateTimeLocale,
  getDateTimeObj,
  getDateTimeObjFromDateParts,
  getDateTimeObjFromTs,
  getDefaultDateTimeObj,
  getMaskedPRAXDate,
  getMonthsArray,
  getPRAXTimeStamp,
  getUTCTime,
  parsePRAXDate,
  setDateTimeConfig,
  setDefaultTime,
} from './dates';
import { debounce } from './debounce';
import { getKilometersBetweenPoints, getRegionForCoordinates, getSearchRadiusForRegion } from './geography';
import { getNuviConstants } from './nuvi-constants';
import {
  filterObjectsByKeyValues,
  filterObjectsByMultipleKeyValues,
  get,
  getObjFromStrPairs,
  getQsFromObj,
  isArrayNotEmpty,
  isObjectEmpty,
  sortArrayOfObjectsByKey,
  sortArrayOfObjectsByKeyPath,
} from './records';
import {
  getContractDetails,
  getCouponsDetails,
  getRentersAgeOptions,
  getVehicleSelectLabelByCode,
} from './reservation-details';
import { getFormattedReservationExtras, getVehicleRatesFromReservation } from './reservation-extras';
import { getReservationDeepLinkParams, getReservationDeepLinkQs } from './reservation-link';
import { removePrecedingAndTraillingSpaces } from './texts';
import { getTimeFrames, getTimeWithMeridiem } from './time-frames';
import { formatTimeStamp } from './time-stamp';
import { types } from './types';
import { getUidByPrefix, resetUidByPrefix, uid } from './uid';
import { mergeVehicleData, reshapeVehicleCategoriesData } from './vehicle-categories';

// They work on the one timer of the library, so they can be called by themselves.
const { setCustomTimeout, setTickCallback, _stopTimer: stopSessionTimeoutTimer } = Timeout;

/** Helpers for apps. */
export const utils = {
  // Dates
  getCurrentDateTimeObj,
  getDateTimeLocale,
  getDateTimeObjFromDateParts,
  getDateTimeObjFromTs,
  getMaskedPRAXDate,
  getPRAXTimeStamp,
  setDefaultTime,
  getDefaultDateTimeObj,
  setDateTimeConfig,
  parsePRAXDate,
  getDateTimeObj,
  getMonthsArray,
  getUTCTime,

  // Calls and the session timer
  getFormattedMessages,
  request: sendRequest,
  setCustomTimeout,
  setTickCallBack: setTickCallback,
  // A function rather than a plain member, because `Timeout.initialValue` is then read at the time
  // of the call. A plain member would keep the value from the moment this object was built and
  // miss any later change. Unlike the timer functions around it, which are passed on as they are,
  // this one needs `Timeout` itself at each call.
  getInitialTimeout: () => Timeout.initialValue,
  stopSessionTimeoutTimer,

  // Branch hours
  isTimeInRange,
  isLocationAvailableByTime,
  isLocationAvailableByDate,
  isLocationAvailableByDateTime,
  getTimeFrames,
  getTimeWithMeridiem,
  formatTimeStamp,

  // Bookings
  getContractDetails,
  getCouponsDetails,
  getFormattedReservationExtras,
  getRentersAgeOptions,
  getReservationDeepLinkParams,
  getReservationDeepLinkQs,
  getVehicleRatesFromReservation,
  getVehicleSelectLabelByCode,

  // Records, lists and texts
  filterObjectsByKeyValues,
  filterObjectsByMultipleKeyValues,
  isArrayNotEmpty,
  sortArrayOfObjectsByKey,
  sortArrayOfObjectsByKeyPath,
  get,
  getObjFromStrPairs,
  getQsFromObj,
  isObjectEmpty,
  types,
  removePrecedingAndTraillingSpaces,

  // Web pages
  createScriptTag,
  generateBrowserTabId,

  // The rest
  getKilometersBetweenPoints,
  getRegionForCoordinates,
  getSearchRadiusForRegion,
  uid,
  getUidByPrefix,
  resetUidByPrefix,
  reshapeVehicleCategoriesData,
  mergeVehicleData,
  getCountryFieldRules,
  debounce,
  getNuviConstants,
};
