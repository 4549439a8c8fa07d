import { request } from '../request/request';
import { crossBrandDeepLink } from '../web/cross-brand';
import { loadGoogleMapsApi } from '../web/google-maps';
import { nuviTicketsActions } from '../web/id-verify';
import { recaptchaRequest } from '../web/recaptcha';
import { nuviCarAndDriverActions } from './car-and-driver';
import { cleanDataByStoreKey, cleanLocationByIdState, cleanMessages, cleanSolrStateByType } from './clean';
import { getCouponDetails } from './content';
import {
  composeFiltersUiShape,
  saveFilteredArrays,
  setFiltersUiByKey,
  setNextFiltersUiByKey,
  setSortFilteredItemsByValue,
  toggleSegmentsUiByKey,
} from './filters';
import { nuviProfileActions } from './profile';
import { nuviRentalTicketActions } from './rental-ticket';
import { nuviReplacementActions } from './replacement';
import { nuviReservationActions } from './reservations';
import { getAllHours, setSolrHoursInitialDate } from './solr';
import { deleteNuviState, setNuviState } from './nuvi-state';
import { nuviTripsActions } from './trips';

/** Everything that changes the library's state, for `dispatch`. */
export const actions = {
  cleanDataByStoreKey,
  cleanLocationByIdState,
  cleanMessages,
  cleanSolrStateByType,
  content: { getCouponDetails },
  crossBrandDeepLink,
  loadGoogleMapsApi,
  tickets: nuviTicketsActions,
  profile: nuviProfileActions,
  reservations: nuviReservationActions,
  composeFiltersUiShape,
  saveFilteredArrays,
  setFiltersUiByKey,
  setNextFiltersUiByKey,
  toggleSegmentsUiByKey,
  setSortFilteredItemsByValue,
  request,
  recaptchaRequest,
  carAndDriver: nuviCarAndDriverActions,
  setNuviState,
  deleteNuviState,
  solr: { getAllHours, setSolrHoursInitialDate },
  rentalTicket: nuviRentalTicketActions,
  replacement: nuviReplacementActions,
  trips: nuviTripsActions,
};
