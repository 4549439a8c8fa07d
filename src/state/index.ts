// What the floors above take from the state. Inside it, and in the foundation, modules import each other directly.
export * from './actions/commit-state-setters';
export * from './actions/reservation';
export * from './actions/resets';
export * from './actions/unfinished-flows';
export * from './actions/vehicle-class-filter';
export * from './actions/vehicle-list-filter';
export type * from './app-ui-state';
export * from './constants/action-keys';
export * from './constants/booking';
export * from './constants/filters';
export * from './constants/payment';
export * from './constants/screen-test-ids';
export * from './formatters/calendar-events';
export * from './formatters/charges';
export * from './formatters/reservation';
export * from './formatters/vehicle-categories';
export { initialAppState } from './initial-app-state';
export * from './selectors/app-ui';
export * from './selectors/check-in-session';
export * from './selectors/commit-state';
export * from './selectors/content';
export type { DateTimeStrings } from './selectors/date-time-strings';
export * from './selectors/fetching-status';
export * from './selectors/initiate';
export * from './selectors/profile-session';
export * from './selectors/reservation-session';
export * from './selectors/reservation-view';
export * from './selectors/trips';
export * from './slices/account';
export * from './slices/booking';
export * from './slices/location';

// Two names stand for two things each. These come from here; `AirlineCode` of ./actions/commit-state-setters and
// `selectVehicleClassDetails` of ./selectors/content have to be imported from there.
export { AirlineCode } from './constants/booking';
export { selectVehicleClassDetails } from './selectors/reservation-session';
