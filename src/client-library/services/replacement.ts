import { STATE } from '../constants';
import type { ReplacementPaymentMethod } from '../records';
import { below } from '../store/key-path';
import { path, plain, postBody } from './entry';

/** A car in place of the renter's own. */
export const tovoReplacementServices = {
  prepStart: plain('POST', 'replacement/prep/start'),
  searchByDriverLicense: postBody('replacement/driver/searchByDriverLicense'),
  driverConfirm: postBody('replacement/driver/confirm'),
  driverAssociate: plain('POST', 'replacement/driver/associate'),
  driverUpdate: plain('POST', 'replacement/driver/update'),
  pickupDate: postBody('replacement/pickupDate'),
  pickupLocation: postBody('replacement/pickupLocation'),
  navigateCustomLocation: postBody('replacement/navigate/customLocation'),
  navigateBranchLocation: postBody('replacement/navigate/branchLocation'),
  navigatePickupLocation: postBody('replacement/navigate/pickupLocation'),
  navigateFollowUp: postBody('replacement/navigate/followUp'),
  locationSubmit: postBody('replacement/location/submit'),
  followUpDateConfirm: postBody('replacement/followUpDate/confirm'),
  availableVehicles: plain('GET', 'replacement/availableVehicles', {
    statePath: STATE.TOVO.REPLACEMENT.AVAILABLE_VEHICLES,
  }),
  /** Takes the code of a class, or a record. */
  selectCarClass: postBody<unknown, unknown>('replacement/selectCarClass'),
  carClassCode: (data: { carClassCode: string }) => ({
    ...plain('GET', path`replacement/carClass/${data.carClassCode}`, {
      statePath: below(STATE.TOVO.REPLACEMENT.CAR_CLASS_DETAILS, data.carClassCode),
    })(),
    data,
  }),
  prepCommit: plain('POST', 'replacement/prep/commit'),
  modifyInitiate: plain('POST', 'replacement/modify/initiate'),
  checkinStart: plain('POST', 'replacement/checkIn/start'),
  protections: postBody('replacement/protections'),
  extras: postBody('replacement/extras'),
  paymentInitiate: postBody('replacement/payment/initiate', {
    statePath: STATE.TOVO.REPLACEMENT.PAYMENT.INITIATE.PATH,
  }),
  paymentRecordPaymentTransaction: postBody<{ payment_detail?: ReplacementPaymentMethod }>(
    'replacement/payment/recordPaymentTransaction',
  ),
  paymentConfirm: postBody('replacement/payment/confirm'),
  termsAndConditions: plain('GET', 'replacement/termsAndConditions', {
    statePath: STATE.TOVO.REPLACEMENT.TERMS_AND_CONDITIONS,
  }),
  checkInCommit: postBody('replacement/checkIn/commit'),
  upgradeCarClass: plain('POST', 'replacement/upgradeCarClass'),
  navigateCarSelect: plain('POST', 'replacement/navigate/carSelect'),
  navigateDateTime: plain('POST', 'replacement/navigate/dateTime'),
  navigateDashboard: plain('POST', 'replacement/navigate/dashboard'),
};
