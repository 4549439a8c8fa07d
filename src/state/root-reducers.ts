import type { Reducer } from '@/client-library';
import { dashboardInfoReducer, modalsReducer, toastsReducer } from './app-slices';
import * as account from './slices/account';
import * as booking from './slices/booking';
import * as location from './slices/location';

/**
 * Every action is offered to them in this order, and the first that changes the tree ends its way. So the cases of all
 * slices need names of their own.
 */
export const rootReducers: readonly Reducer[] = [
  modalsReducer,
  booking.reservationReducer,
  toastsReducer,
  location.locationReducer,
  booking.passengerTermsReducer,
  booking.extraInfoReducer,
  booking.airlineFilterReducer,
  booking.vehicleReducer,
  location.mapReducer,
  account.phoneReducer,
  account.checkInReducer,
  booking.adobeSliceReducer,
  account.profileTimeoutReducer,
  booking.deliveryCollectionReducer,
  dashboardInfoReducer,
  account.confirmModifyReducer,
  account.localNotificationReducer,
  booking.dealsReducer,
  account.deeplinkReducer,
  account.enrollmentReducer,
  location.navigationReducer,
  location.locationFilterReducer,
  booking.redemptionPointsReducer,
  booking.hasSeenRedeemModalReducer,
  booking.hasSeenExpiredPointsModalReducer,
  account.joinedKPlusFromReducer,
  account.updatedTermsAndConditionsAcceptedReducer,
  booking.vehicleFilterReducer,
  booking.wholeBookingReducer,
];
