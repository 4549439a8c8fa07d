import { path, plain, postBody } from './entry';

export const tovoPrepServices = {
  initiate: plain('POST', 'prep/initiate'),
  searchProfile: postBody('prep/searchProfile'),
  driverConfirm: plain('POST', 'prep/driver/confirm'),
  updateNonLoyaltyProfile: postBody('prep/updateNonLoyaltyProfile'),
  updateLoyaltyProfile: ({ endpoint, payload }: { endpoint: { loyalty: string }; payload?: object }) =>
    postBody(path`prep/${endpoint.loyalty}/updateLoyaltyProfile`)(payload),
  createProfile: postBody('prep/createProfile'),
  submitPayment: postBody('prep/submitPayment'),
  clearPaymentDetails: plain('POST', 'prep/clearPaymentDetails'),
  submit: postBody('prep/submit'),
  associateDriver: plain('POST', 'prep/driver/associate'),
  ackYoungFee: plain('POST', 'prep/driver/ackYoungFee'),
};
