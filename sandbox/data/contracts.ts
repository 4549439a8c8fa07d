/*
 * Keeps the sample company accounts and promotions and finds them by code. Entries are built in
 * layers: plainDetails gives the defaults, corporate adds a discount, promotion changes type,
 * terms and discount, and single entries override the rest. Later spreads win, so their order
 * decides the result. contractDetails hands out just the record, while findContract also gives the
 * site rules and the discount function.
 */
import type { ContractDetails, ContractField, SiteRule } from '../../src/client-library/records';

/** A company account or promotion, and what it adds to a reservation besides its own record. */
export interface Contract {
  details: ContractDetails;
  /**
   * False from corporate, and so from promotion too; CORP1 and BILL1 override it in the table.
   */
  additionalBenefits: boolean;
  delivery?: SiteRule;
  collection?: SiteRule;
  /** How many days' price it takes off a rental with one of its cars. */
  daysOff: (days: number) => number;
}

/**
 * Codes are compared exactly, so "corp1" finds nothing. An undefined code finds nothing either,
 * since each contract has a number.
 */
export function findContract(code: string | undefined): Contract | undefined {
  return contracts.find(({ details }) => details.contract_number === code);
}

/** What the server tells about a code; nothing for codes that it doesn't know. */
export function contractDetails(code: string): ContractDetails | undefined {
  return findContract(code)?.details;
}

/**
 * The result counts days, not money, and may be a fraction: a tenth of five days takes off half a
 * day's price.
 */
const aTenth = (days: number) => days / 10;
const aFifth = (days: number) => days / 5;
/**
 * Rounds down, so just full groups of three count: 2 days give 0, 3 to 5 days give 1, and 6 days
 * give 2.
 */
const eachThirdDay = (days: number) => Math.floor(days / 3);

/**
 * Built while the module loads. The discount functions are constants and must stand above this
 * table, or corporate would throw when it reads them; the helpers below are hoisted.
 */
const contracts: Contract[] = [
  {
    ...corporate('CORP1', 'Acme Ltd', {
      contract_accepts_billing: true,
      terms_and_conditions: '<p>Acme Ltd pays for rentals on business.</p>',
      additional_information: [field(1, 'Cost centre', { required: true })],
    }),
    additionalBenefits: true,
    delivery: { type: 'STANDARD', restricted_site_details: [] },
    collection: {
      type: 'RESTRICTED',
      restricted_site_details: [
        depot('S1', 'North depot', '2 Dock Road', 'NP2 2BB'),
        depot('S2', 'South depot', '9 Quay', 'NP9 9CC'),
      ],
    },
  },
  {
    ...corporate('BILL1', 'Borealis Plc', {
      contract_accepts_billing: true,
      contract_billing_account: '700100',
    }),
    additionalBenefits: true,
  },
  promotion('PROMO1', 'Summer Sale', '<p>Lower prices on small cars, all summer.</p>'),
  corporate('TOUR1', 'Sunways', { contract_sub_type: 'TOUR', third_party_email_notify: true }),
  promotion('WKND1', 'Weekend Special', '<p>For rentals from Friday to Monday.</p>', {
    contract_sub_type: 'WEEKEND_SPECIAL',
    mob_descriptions: ['Pick up from Friday noon', 'Return by Monday noon', 'Small and medium cars'],
  }),
  { ...promotion('DEAL1', 'Three days for two', '<p>The third day is free.</p>'), daysOff: eachThirdDay },
  promotion('DEAL3', 'Alpine week', '<p>A week in the mountains, with winter tyres.</p>'),
  corporate('LOGIN1', 'Members Only Ltd'),
  corporate('OTHER1', 'Somebody Else Ltd'),
  corporate('PIN001', 'Secret Services Ltd'),
  corporate('FIELD1', 'Paperwork Ltd', {
    additional_information: [
      field(1, 'Project code', { required: true, validate_additional_info: true }),
      field(2, 'Department', {
        type: 'DROPDOWN',
        validate_additional_info: true,
        supported_values: [
          { display_text: 'Sales', value: 'SAL' },
          { display_text: 'Workshop', value: 'WRK' },
        ],
      }),
      field(3, 'Date of the order', { type: 'DATE' }),
      field(4, 'Order number'),
      field(5, 'Remarks'),
    ],
  }),
  corporate('PURP01', 'Work and Play Ltd'),
  corporate('TIME01', 'Slow Ltd'),
];

function corporate(code: string, name: string, more: Partial<ContractDetails> = {}): Contract {
  return { details: { ...plainDetails(code, name), ...more }, additionalBenefits: false, daysOff: aTenth };
}

/**
 * The literal type from "as const" keeps contract_type from widening to string. The fifth replaces
 * the tenth that corporate sets, and DEAL1 replaces it once more with eachThirdDay.
 */
function promotion(code: string, name: string, terms: string, more: Partial<ContractDetails> = {}): Contract {
  const details = { contract_type: 'PROMOTION', terms_and_conditions: terms, ...more } as const;
  return { ...corporate(code, name, details), daysOff: aFifth };
}

function plainDetails(code: string, name: string): ContractDetails {
  return {
    contract_number: code,
    contract_name: name,
    contract_type: 'CORPORATE',
    contract_accepts_billing: false,
    terms_and_conditions: `<p>Terms of ${name}</p>`,
    marketing_message_indicator: true,
    loyalty_sign_up_eligible: true,
    third_party_email_notify: false,
    additional_information: [],
  };
}

/**
 * Without further settings a field is optional free text. Its id is the sequence as a string, so a
 * number repeated within a contract would give two fields the same id.
 */
function field(sequence: number, name: string, more: Partial<ContractField> = {}): ContractField {
  return {
    id: String(sequence),
    sequence,
    name,
    helper_text: '',
    type: 'TEXT',
    required: false,
    validate_additional_info: false,
    supported_values: [],
    ...more,
  };
}

function depot(id: string, description: string, street: string, postal: string) {
  return {
    restricted_site_id: id,
    restricted_site_description: description,
    restricted_site_addresses: [street],
    restricted_site_city: 'Northport',
    restricted_site_state: '',
    restricted_site_postal_code: postal,
    restricted_site_country: 'GB',
  };
}
