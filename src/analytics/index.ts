export { AnalyticsAction, AnalyticsActionValues } from './actions';
export { trackActionForAdobe, trackActionForModal, trackStateForModal } from './tracker';
export type { ActionTemplate, TrackActionOptions } from './tracker';
