// What screens take from analytics. Its modules import each other directly.
export * from './action-values';
export * from './actions';
export * from './app-analytics';
export {
  addToNextTrackingOnly,
  getSignInType,
  initializeAdobeAnalytics,
  setSignInType,
  updateCampaignTracking,
} from './base-context';
export * from './consent';
export * from './context-keys';
export * from './crash-breadcrumbs';
export * from './data-collection';
export * from './error-tracking';
export * from './events';
export * from './helpers';
export * from './key-tables';
export * from './pages';
export * from './products-and-events';
export * from './reservation-contexts';
export * from './screens';
export * from './session-replay';
export * from './step-contexts';
export * from './surveys';
export * from './tracker';
export * from './tracking-maps';
export type * from './types';
export * from './view-tracking';
