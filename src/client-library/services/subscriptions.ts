import { STATE } from '../constants';
import { get, post, postBody } from './entry';

export const tovoSubscriptionsServices = {
  optInExtras: post('subscription/optInExtras'),
  optOutExtras: post('subscription/optOutExtras'),
  retrieve: get('subscription/retrieve', { statePath: STATE.TOVO.SUBSCRIPTION.DETAILS }),
  createIndividual: postBody('subscription/createIndividual'),
};
