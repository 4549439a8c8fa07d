// Filled next.
import { STATE } from '../constants';
import type { ServiceArgs } from '../request/types';
import { get } from './entry';
import { pendingWith } from './pending';

export const tovoReferenceServices = {
  partnerRewards: pendingWith<ServiceArgs & { params: { countryCode: string } }, unknown>(),
  securityQuestions: get('reference/securityquestions', {
    statePath: STATE.TOVO.REFERENCE.SECURITY_QUESTIONS,
  }),
};
