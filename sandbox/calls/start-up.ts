/*
 * Serves what the app loads around its start: countries, support numbers, terms, contracts and
 * deals. Most answers are fixed texts or look-ups in the data tables, and no handler here changes
 * the state. Calls of the API refuse with a message, while the page of a deal fails with a plain
 * HTTP status.
 */
import type {
  ContractDetailsAnswer,
  CountriesAnswer,
  CountryRegionsAnswer,
  DealsFeed,
  LoyaltyTermsAnswer,
  PrepayTermsAnswer,
  SupportContacts,
  SupportPhoneType,
  TaxesAnswer,
} from '../../src/client-library/records';
import type { CallContext, CallTable } from '../core/call';
import { HttpError, refusal } from '../core/call';
import { countries, countryRegions, findCountry } from '../data/countries';
import { dealsFeed, findDeal, hasDeals } from '../data/deals';
import { knownContract } from './contract-rules';

/**
 * Keys that begin with a slash give the whole path, as for the deals; the tests reach the others
 * below /kovara-kwt.
 */
export const startUpCalls: CallTable = {
  'GET session/current': { session: 'whole', answer: () => ({}) },
  'GET status': { answer: () => ({}) },
  // Without texts the app keeps those that it was built with.
  'GET mobile/dictionary/{tag}': { answer: () => ({ messages: [], version: '43' }) },
  'GET location/countries-sorted-by-name': { answer: (): CountriesAnswer => ({ countries }) },
  'GET location/countries/{code}/stateAndProvince': { answer: statesOrProvinces },
  'GET reservations/support/contact/{country}': { answer: supportContacts },
  'GET content/terms/loyalty': {
    // The version has to match the one that signing in accepts in sign-in.ts. Change both
    // together.
    answer: (): LoyaltyTermsAnswer => ({
      terms_and_conditions:
        '<h1>Kovara Plus</h1><p>A point for every pound. 1,000 points pay for a day.</p><p>Points are kept for three years.</p>',
      terms_and_conditions_version: '2',
    }),
  },
  'GET content/terms/prepay': {
    answer: (): PrepayTermsAnswer => ({
      prepay_terms_and_conditions:
        '<p>We charge your card when you book.</p><p>You can cancel until the pick-up; a fee may apply.</p>',
    }),
  },
  'GET content/taxes': {
    answer: (): TaxesAnswer => ({
      taxes_fees_and_surcharges:
        '<p><b>Airport fee</b>: what the airport charges for each rental.</p><p><b>Sales tax</b>: where the law asks for it.</p>',
    }),
  },
  'GET contract/details/{code}': {
    // knownContract does the refusing: the tests get different codes for an unknown contract and
    // for one that is unavailable.
    answer: ({ params }): ContractDetailsAnswer => ({
      contract_details: knownContract(params.code ?? '').details,
    }),
  },
  'GET /bin/ecom/deals.{country}.json': {
    // Tells just whether the country has deals; the address with a language as well gives the
    // deals themselves.
    answer: ({ params }): Pick<DealsFeed, 'dealsEnabled'> => ({
      dealsEnabled: hasDeals(params.country ?? ''),
    }),
  },
  'GET /bin/ecom/deals.{country}.{language}.json': {
    // The language in the address has no influence on the feed.
    answer: ({ params, origin }): DealsFeed => dealsFeed(params.country ?? '', origin),
  },
  'GET /{language}/car-rental/deals/{sender}/{cid}.data.json': { answer: dealPage },
};

/** In the order of their numbers: "0800 100 001" and so on. */
const supportLines: SupportPhoneType[] = [
  'CONTACT_US',
  'DISABILITIES',
  'ROADSIDE_ASSISTANCE',
  'KPLUS',
  'DNR',
  'FORGOT_PASSWORD',
  'FRICTIONLESS_CANCEL_MODIFY_HELP',
  'FRICTIONLESS_CANCEL_RES',
  'FRICTIONLESS_ABANDON_MODIFY',
];

function statesOrProvinces({ params }: CallContext): CountryRegionsAnswer {
  // The look-up also takes "USA", so the code need not be written as the table's own country_code.
  const country = findCountry(params.code ?? '');
  if (!country) throw refusal('SANDBOX_REFUSED', `There is no country "${params.code}".`);
  // A country without regions is no error; its list is empty.
  return { region_lists: countryRegions(country) };
}

function supportContacts({ params, origin }: CallContext): SupportContacts {
  // A country that is not in the table keeps the code it was asked with and still gets numbers and
  // links.
  const country = findCountry(params.country ?? '')?.country_code ?? params.country ?? '';
  // The one country without support numbers. It also gets no links, so the app must cope without
  // them. The test uses the code from the table, so other spellings that findCountry knows end
  // here too.
  if (country === 'AE') return { support_phone_numbers: [] };

  const site = `${origin}/web/${country.toLowerCase()}`;
  // The number comes from the position in the list: CONTACT_US, at index 0, gets 0800 100 001 and
  // the ninth type 0800 100 009. Moving an entry therefore changes numbers, and the fixed zeros
  // leave room for one digit.
  return {
    support_phone_numbers: supportLines.map((type, index) => ({
      phone_type: type,
      phone_number: `0800 100 00${index + 1}`,
      priority: 1,
    })),
    terms_url: `${site}/terms.html`,
    privacy_policy_url: `${site}/privacy.html`,
  };
}

function dealPage({ params, origin }: CallContext) {
  const promotion = findDeal(params.cid ?? '', origin);
  // This address belongs to the web site, so a missing deal is a 404 and not a refusal with a
  // message code.
  if (!promotion) throw new HttpError(404, 'The web site has no such deal.');
  return { promotion };
}
