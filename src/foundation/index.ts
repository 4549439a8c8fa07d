// What the floors above take from the foundation. Inside it, and in the state, modules import each other directly.
export * from './biometrics';
export * from './bot-protection';
export * from './client-config';
export * from './constants';
export * from './constants/error-codes';
export * from './dates';
export * from './device';
export * from './environments';
export * from './error-fields';
export * from './errors';
export * from './feature-flags';
export * from './images';
export * from './links';
export * from './locale';
export * from './log';
export * from './loyalty-selectors';
export * from './preferences';
export * from './promotion-modal';
export * from './request';
export * from './saved-rentals';
export * from './saved-reservations';
export * from './services/account';
export * from './services/booking';
export * from './session';
export * from './storage';
export * from './texts';
export * from './values';
export * from './web-pages';

export {
  asyncHideModal,
  hideModal,
  hideToast,
  setDashboardActiveRentalTicketNumber,
  setDashboardErrorMessage,
  setDashboardForceLoading,
  setGeofenceReturnLocation,
  setPromotionModalStateStatus,
  setTermsModalVisibility,
  setTOUModalNeedsToBeSeen,
  showModal,
  showToast,
  toggleModal,
  toggleToast,
} from './app-slices';
export { AppSites, brandColor, BrandSites, ServiceKeys } from './build-settings';
export { createSlice } from './create-slice';
export { globalDispatch, globalState } from './global-store';
export { fillPorts } from './ports';
export type { Ports } from './ports';
export { createSelector, key } from './selecting';
export type { Selector } from './selecting';
export { store } from './store';
export { useAppSelector } from './use-app-selector';
