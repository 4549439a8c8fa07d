// Filled next.
import { STATE } from '../constants';
import type { LoyaltyTermsAnswer, PrepayTermsAnswer, SupportContacts, TaxesAnswer } from '../records';
import type { ServiceArgsWith } from '../request/types';
import { get } from './entry';
import { pendingWith } from './pending';

/** Terms, taxes and whom to call. */
export const tovoContentServices = {
  partnerRewardProgramsSurcharge: get('content/partnerRewardProgramsSurcharge', {
    statePath: STATE.TOVO.CONTENT.PARTNER_REWARD_PROGRAMS_SURCHARGE,
    trimRespProp: 'partner_reward_programs_surcharge',
  }),
  privacy: get('content/privacy', { statePath: STATE.TOVO.CONTENT.PRIVACY }),
  supportContact: pendingWith<ServiceArgsWith<{ country: string }>, SupportContacts>(),
  taxes: get<TaxesAnswer>('content/taxes', { statePath: STATE.TOVO.CONTENT.TAXES }),
  termsLoyalty: get<LoyaltyTermsAnswer>('content/terms/loyalty', {
    statePath: STATE.TOVO.CONTENT.TERMS.LOYALTY,
  }),
  termsOfUse: pendingWith<ServiceArgsWith<{ country: string }>, unknown>(),
  termsPrepay: get<PrepayTermsAnswer>('content/terms/prepay', { statePath: STATE.TOVO.CONTENT.TERMS.PREPAY }),
};
