// Filled next.
import type { ServiceArgsWith } from '../request/types';
import { plain, postBody } from './entry';
import { pendingWith } from './pending';

export const tovoPrepServices = {
  initiate: plain('POST', 'prep/initiate'),
  searchProfile: postBody('prep/searchProfile'),
  driverConfirm: plain('POST', 'prep/driver/confirm'),
  updateNonLoyaltyProfile: postBody('prep/updateNonLoyaltyProfile'),
  updateLoyaltyProfile: pendingWith<ServiceArgsWith<{ loyalty: string }>, unknown>(),
  createProfile: postBody('prep/createProfile'),
  submitPayment: postBody('prep/submitPayment'),
  clearPaymentDetails: plain('POST', 'prep/clearPaymentDetails'),
  submit: postBody('prep/submit'),
  associateDriver: plain('POST', 'prep/driver/associate'),
  ackYoungFee: plain('POST', 'prep/driver/ackYoungFee'),
};
