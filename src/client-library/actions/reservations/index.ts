import { cleanNonSessionReservationState } from '../clean';
import { carClassState, selectCarClass, upgradeCarClass } from './car-class';
import {
  cancelSolvaneCheckoutVehicle,
  clearSolvaneCheckoutState,
  commitSolvaneCheckout,
  initiateSolvaneCheckout,
  listSolvaneCheckoutVehicle,
  selectSolvaneCheckoutVehicle,
  updateSolvaneCheckoutPaymentMethod,
  updateSolvaneCheckoutProducts,
} from './club-checkout';
import { commit, commitState } from './commit';
import {
  driverProfileModify,
  driverProfileState,
  searchProfileByDriverLicense,
  searchRenterByMembership,
} from './driver-profile';
import {
  checkRentalExtendEligibility,
  clearExtendRentalState,
  commitRentalExtend,
  initiateRentalExtend,
} from './extend-rental';
import { extrasState, extrasUpdate } from './extras';
import { hydrateUiReservationsState } from './hydration';
import { initiate, initiateState } from './initiate';
import { modifyAbort, modifyStart, oneClickModify } from './modify';
import { initVehicleSelectFilters } from './vehicle-filters';

/** A booking, from its first prices to its last change. */
export const nuviReservationActions = {
  cleanNonSessionReservationState,
  commit,
  extrasUpdate,
  initiate,
  initVehicleSelectFilters,
  modifyAbort,
  oneClickModify,
  modifyStart,
  selectCarClass,
  upgradeCarClass,
  searchProfileByDriverLicense,
  searchRenterByMembership,
  driverProfileModify,
  hydrateUiReservationsState,
  checkRentalExtendEligibility,
  initiateRentalExtend,
  commitRentalExtend,
  clearExtendRentalState,
  initiateSolvaneCheckout,
  selectSolvaneCheckoutVehicle,
  updateSolvaneCheckoutProducts,
  updateSolvaneCheckoutPaymentMethod,
  commitSolvaneCheckout,
  clearSolvaneCheckoutState,
  listSolvaneCheckoutVehicle,
  cancelSolvaneCheckoutVehicle,
  initiateState,
  carClassState,
  extrasState,
  commitState,
  driverProfileState,
};
