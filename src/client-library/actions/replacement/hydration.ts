import type { Thunk } from '../../store/types';
import { getDefaultDateTimeObj, getPRAXTimeStamp } from '../../utils/dates';
import { fillForm } from '../form';
import type { HydrationSource } from '../hydration-source';
import { sessionFor } from '../hydration-source';
import { getSelectCarClassState, selectCarClassState } from './car-class';
import {
  confirmState,
  driverSearchFields,
  getDriverConfirmState,
  getSearchByDriverLicenseState,
} from './driver';
import { extras, getExtrasState } from './extras';
import { followUp, getFollowUpState } from './follow-up';
import { deliveryAddressFields, getLocationSubmitPickupDeliveryAddressState } from './location';
import { getPaymentConfirmState, paymentFields } from './payment';
import { getPickupLocationState, getPickupTimeState, pickupLocationState, pickupTimeState } from './pickup';

/**
 * Fills the whole flow from the session, or from the given one. Steps that it says nothing of stay as they are, but for
 * the pick-up time and the extras. Nothing of another search, address or card is mixed into the new one.
 */
export function hydrateUiReplacementState(source: HydrationSource = {}): Thunk {
  return (dispatch, getState) => {
    const state = getState();
    const session = sessionFor(state, source);

    const search = getSearchByDriverLicenseState(session);
    if (search) dispatch(fillForm(driverSearchFields, search));
    const details = getDriverConfirmState(session, state);
    if (details) dispatch(confirmState.set(null, details));
    const branch = getPickupLocationState(session);
    if (branch) dispatch(pickupLocationState.set(null, branch));
    const call = getFollowUpState(session);
    if (call) dispatch(followUp.state.set(null, call));
    const address = getLocationSubmitPickupDeliveryAddressState(session);
    if (address) dispatch(fillForm(deliveryAddressFields, address));
    const timestamp = getPickupTimeState(session) ?? getPRAXTimeStamp(getDefaultDateTimeObj());
    dispatch(pickupTimeState.set('timestamp', { timestamp }));
    const carClass = getSelectCarClassState(session);
    if (carClass) dispatch(selectCarClassState.set('charged_car_class', carClass));
    dispatch(extras.state.set(null, getExtrasState(session)));
    const card = getPaymentConfirmState(session);
    if (card) dispatch(fillForm(paymentFields, card));
  };
}
