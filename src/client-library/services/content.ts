/*
 * Describes the calls that fetch terms, taxes and contacts, and names the place in the state where
 * each answer is kept. Texts that depend on a country are kept under that country, so that one
 * doesn't overwrite another.
 */
import { STATE } from '../constants';
import type { LoyaltyTermsAnswer, PrepayTermsAnswer, SupportContacts, TaxesAnswer } from '../records';
import type { ServiceArgsWith } from '../request/types';
import { below } from '../store/key-path';
import { get, path } from './entry';

type OfCountry = ServiceArgsWith<{ country: string }>;

/** Terms, taxes and whom to call. */
export const tovoContentServices = {
  partnerRewardProgramsSurcharge: get('content/partnerRewardProgramsSurcharge', {
    statePath: STATE.TOVO.CONTENT.PARTNER_REWARD_PROGRAMS_SURCHARGE,
    trimRespProp: 'partner_reward_programs_surcharge',
  }),
  privacy: get('content/privacy', { statePath: STATE.TOVO.CONTENT.PRIVACY }),
  // Path and place depend on the country, so the entry is built anew for each call and called at
  // once with the same arguments. The path gets the country encoded, the state key gets it as it
  // is.
  supportContact: (args: OfCountry) =>
    get<SupportContacts>(path`reservations/support/contact/${args.endpoint.country}`, {
      statePath: below(STATE.TOVO.CONTENT.SUPPORT.CONTACT, args.endpoint.country),
    })(args),
  taxes: get<TaxesAnswer>('content/taxes', { statePath: STATE.TOVO.CONTENT.TAXES }),
  termsLoyalty: get<LoyaltyTermsAnswer>('content/terms/loyalty', {
    statePath: STATE.TOVO.CONTENT.TERMS.LOYALTY,
  }),
  // Reads the country without a check, which is why the type demands `endpoint`.
  termsOfUse: (args: OfCountry) =>
    get(path`content/termsOfUse/${args.endpoint.country}`, {
      statePath: below(STATE.TOVO.CONTENT.TERMS_OF_USE, args.endpoint.country),
    })(args),
  termsPrepay: get<PrepayTermsAnswer>('content/terms/prepay', { statePath: STATE.TOVO.CONTENT.TERMS.PREPAY }),
};
