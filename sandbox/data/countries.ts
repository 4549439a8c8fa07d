/*
 * Lists the countries with their rules for licences, dates and addresses, and the states or
 * provinces of some of them. Each entry goes through country, which turns a few short rules into
 * the full record and fills in defaults. The regions table has two uses: countryRegions reads the
 * names from it, and country checks it to tell whether addresses need a subdivision. Because the
 * list is built while the module loads, regions and weekendSpecial have to be defined before it.
 */
import type { Country, CountryRegion, DateRule } from '../../src/client-library/records';

/** The country of a code with two or three letters. */
export function findCountry(code: string): Country | undefined {
  // Both codes are compared as they stand, in capitals: "GB" and "GBR" find the same record, "gb"
  // finds none.
  return countries.find(country => country.country_code === code || country.country_iso3_code === code);
}

/** States or provinces of a country; none where addresses don't need them. */
export function countryRegions({ country_code }: Country): CountryRegion[] {
  // A country without an entry gives an empty list, not an error. Order follows the table.
  return Object.entries(regions[country_code] ?? {}).map(([code, name]) => ({
    country_subdivision_code: code,
    country_subdivision_name: name,
  }));
}

/**
 * Keyed by the two-letter country code. Subdivision codes are unique just within their country: PE
 * is Prince Edward Island under CA and Pernambuco under BR. Adding a country here also switches on
 * enable_country_sub_division in its record.
 */
const regions: Record<string, Record<string, string>> = {
  US: {
    AL: 'Alabama',
    AK: 'Alaska',
    AZ: 'Arizona',
    AR: 'Arkansas',
    CA: 'California',
    CO: 'Colorado',
    CT: 'Connecticut',
    DE: 'Delaware',
    DC: 'District of Columbia',
    FL: 'Florida',
    GA: 'Georgia',
    HI: 'Hawaii',
    ID: 'Idaho',
    IL: 'Illinois',
    IN: 'Indiana',
    IA: 'Iowa',
    KS: 'Kansas',
    KY: 'Kentucky',
    LA: 'Louisiana',
    ME: 'Maine',
    MD: 'Maryland',
    MA: 'Massachusetts',
    MI: 'Michigan',
    MN: 'Minnesota',
    MS: 'Mississippi',
    MO: 'Missouri',
    MT: 'Montana',
    NE: 'Nebraska',
    NV: 'Nevada',
    NH: 'New Hampshire',
    NJ: 'New Jersey',
    NM: 'New Mexico',
    NY: 'New York',
    NC: 'North Carolina',
    ND: 'North Dakota',
    OH: 'Ohio',
    OK: 'Oklahoma',
    OR: 'Oregon',
    PA: 'Pennsylvania',
    RI: 'Rhode Island',
    SC: 'South Carolina',
    SD: 'South Dakota',
    TN: 'Tennessee',
    TX: 'Texas',
    UT: 'Utah',
    VT: 'Vermont',
    VA: 'Virginia',
    WA: 'Washington',
    WV: 'West Virginia',
    WI: 'Wisconsin',
    WY: 'Wyoming',
  },
  CA: {
    AB: 'Alberta',
    BC: 'British Columbia',
    MB: 'Manitoba',
    NB: 'New Brunswick',
    NL: 'Newfoundland and Labrador',
    NS: 'Nova Scotia',
    NT: 'Northwest Territories',
    NU: 'Nunavut',
    ON: 'Ontario',
    PE: 'Prince Edward Island',
    QC: 'Quebec',
    SK: 'Saskatchewan',
    YT: 'Yukon',
  },
  GB: { ESX: 'Essex', KEN: 'Kent', YOR: 'York' },
  MX: { JAL: 'Jalisco', ROO: 'Quintana Roo', YUC: 'Yucatán' },
  BR: { BA: 'Bahia', PE: 'Pernambuco', SP: 'São Paulo' },
};

/**
 * The number is that of a contract in contracts.ts and has to change together with it. GB and US
 * share this one object.
 */
const weekendSpecial = { contract_number: 'WKND1', contract_sub_type: 'WEEKEND_SPECIAL' };

/** In the order of their names. */
export const countries: Country[] = [
  country('AX', 'ALA', 'Åland Islands', '+358', 'EUR', { authority: 'Traficom' }),
  country('BR', 'BRA', 'Brazil', '+55', 'BRL'),
  country('CA', 'CAN', 'Canada', '+1', 'CAD', { licensesByState: true, expiryDate: 'MANDATORY' }),
  country('FR', 'FRA', 'France', '+33', 'EUR', { authority: 'Préfecture', expiryDate: 'MANDATORY' }),
  country('DE', 'DEU', 'Germany', '+49', 'EUR', { authority: 'Landratsamt', issueDate: 'MANDATORY' }),
  country('IE', 'IRL', 'Ireland', '+353', 'EUR', { authority: 'NDLS', expiryDate: 'MANDATORY' }),
  country('MX', 'MEX', 'Mexico', '+52', 'MXN'),
  country('ES', 'ESP', 'Spain', '+34', 'EUR', { authority: 'DGT', expiryDate: 'MANDATORY' }),
  country('AE', 'ARE', 'United Arab Emirates', '+971', 'AED', {
    authority: 'Traffic Department',
    issueDate: 'UNSUPPORTED',
    expiryDate: 'UNSUPPORTED',
    postalCodes: false,
  }),
  country('GB', 'GBR', 'United Kingdom', '+44', 'GBP', {
    authority: 'DVLA',
    issueDate: 'MANDATORY',
    expiryDate: 'MANDATORY',
    contracts: [weekendSpecial],
  }),
  country('US', 'USA', 'United States', '+1', 'USD', {
    licensesByState: true,
    issueDate: 'UNSUPPORTED',
    expiryDate: 'MANDATORY',
    contracts: [weekendSpecial],
  }),
];

interface CountryRules {
  /** Each state issues its own driver's licences. */
  licensesByState?: boolean;
  /** The one authority that issues them for the whole country. */
  authority?: string;
  /**
   * Left out, either date becomes OPTIONAL, as both do for BR.
   */
  issueDate?: DateRule;
  expiryDate?: DateRule;
  postalCodes?: boolean;
  contracts?: Country['contracts'];
}

/**
 * A country without special rules can leave out the last argument, as MX does; the empty default
 * lets the destructuring work and then each rule takes its own default.
 */
function country(
  code: string,
  threeLetters: string,
  name: string,
  dialingCode: string,
  currency: string,
  {
    licensesByState,
    authority,
    issueDate = 'OPTIONAL',
    expiryDate = 'OPTIONAL',
    postalCodes = true,
    contracts = [],
  }: CountryRules = {},
): Country {
  // A named authority goes before licensesByState: GB becomes CENTRAL, US PROVINCIAL, and BR,
  // which has neither, gets undefined. Subdivisions depend on the regions table alone, so GB has
  // them although its licences come from one authority, while DE has none.
  return {
    country_code: code,
    country_iso3_code: threeLetters,
    country_name: name,
    country_content: {
      dialing_code: dialingCode,
      code,
      currency,
      issuing_authority_type: authority ? 'CENTRAL' : licensesByState ? 'PROVINCIAL' : undefined,
      issuing_authority_name: authority,
      license_issue_date: issueDate,
      license_expiry_date: expiryDate,
      postal_code_type: postalCodes ? 'POSTAL_CODE' : undefined,
      enable_country_sub_division: code in regions,
    },
    contracts,
  };
}
