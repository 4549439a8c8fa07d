import { STATE } from '../constants';
import type { ServiceArgs } from '../request/types';
import { below } from '../store/key-path';
import { get } from './entry';

export const tovoReferenceServices = {
  partnerRewards: (args: ServiceArgs & { params: { countryCode: string } }) =>
    get('reference/partnerRewards', {
      statePath: below(STATE.TOVO.REFERENCE.PARTNER_REWARDS, args.params.countryCode),
    })(args),
  securityQuestions: get('reference/securityquestions', {
    statePath: STATE.TOVO.REFERENCE.SECURITY_QUESTIONS,
  }),
};
