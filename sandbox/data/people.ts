/*
 * Describes renters and members as the sandbox stores them and creates the six sample members.
 * createMembers builds each one from three layers: personal defaults, the start values of
 * newMembership, and the facts given for that member, which win. Dates of cards and most licence
 * dates are counted from the day passed in, so the samples don't go stale. The result is keyed by
 * member number.
 */
import type { Address, CardType, LoyaltyData, LoyaltyTier, Phone } from '../../src/client-library/records';
import { addDays, yearsFrom } from './time';

/**
 * The kind tells cards from billing numbers in StoredPaymentMethod; check it before reading fields
 * that just one of them has, such as lastFour.
 */
export interface StoredCard {
  kind: 'card';
  /** `payment_reference_id` of the server's records. */
  id: string;
  instrumentId: string;
  alias?: string;
  type: CardType;
  lastFour: string;
  /** "2030-05" */
  expirationDate: string;
}

interface StoredBillingNumber {
  kind: 'billing';
  id: string;
  alias?: string;
  number: string;
}

export type StoredPaymentMethod = StoredCard | StoredBillingNumber;

export interface License {
  countryCode: string;
  /** Either who issues licences in the whole country, or the state. */
  issuingAuthority?: string;
  /**
   * Independent of the address: K4 lives in Florida and has a licence from Texas.
   */
  subdivisionCode?: string;
  number: string;
  issueDate?: string;
  expirationDate?: string;
  birthDate: string;
}

/** Names of countries and states are added when an address is answered. */
export type StoredAddress = Omit<Address, 'country_name' | 'country_subdivision_name'>;

/** What the company knows of somebody who rents. Answers mask what others should not read. */
export interface Person {
  firstName: string;
  lastName: string;
  email: string;
  phones: Phone[];
  address: StoredAddress;
  license: License;
}

export interface Member extends Person {
  /** "K1" */
  number: string;
  individualId: string;
  password: string;
  tier: LoyaltyTier;
  points: number;
  pointsStatus: LoyaltyData['points_balance_status_type'];
  /** Only when the points expire soon. */
  pointsExpireOn?: string;
  /**
   * Missing for K6, who is already Platinum.
   */
  nextTier?: { tier: LoyaltyTier; rentals: number; days: number };
  thisYear: { rentals: number; days: number };
  /** The company account that the member rents for. */
  contractNumber?: string;
  doNotRent: boolean;
  emailUpdateRequired: boolean;
  specialOffers: boolean;
  paymentMethods: StoredPaymentMethod[];
  /**
   * The id of one of the member's own paymentMethods. It can be missing even where there are some,
   * as for K3.
   */
  preferredPaymentId?: string;
}

export const SAMPLE_PASSWORD = 'Secret123';

/** What every member starts with. */
export function newMembership() {
  // A new object on each call, so members don't share one paymentMethods list. With "satisfies"
  // the values are checked against Member, yet the fields stay known as present; a Partial return
  // type would make them optional and the spread in createMembers would no longer give a full
  // Member.
  return {
    tier: 'Plus',
    points: 0,
    pointsStatus: 'Active',
    nextTier: { tier: 'Silver', rentals: 6, days: 20 },
    thisYear: { rentals: 0, days: 0 },
    doNotRent: false,
    emailUpdateRequired: false,
    specialOffers: false,
    paymentMethods: [],
  } satisfies Partial<Member>;
}

/**
 * Builds all records anew on each call, so a change to one set of members doesn't reach another.
 */
export function createMembers(today: string): Record<string, Member> {
  // The order of the spreads matters: what is given for a person comes last and beats both kinds
  // of defaults. That holds for undefined too, which is how K6 loses the nextTier of a new
  // membership. The default licence number joins first name, digits and KP, so K1 gets "ALICE1KP".
  // The ending matters, because findDriver looks for members just behind KP.
  const member = (person: Pick<Member, 'number' | 'firstName' | 'lastName'> & Partial<Member>): Member => ({
    individualId: `I-${person.number}`,
    email: `${person.firstName.toLowerCase()}@example.com`,
    password: SAMPLE_PASSWORD,
    phones: [{ phone_number: '07700900123', phone_type: 'MOBILE', priority: 1, country_code: 'GB' }],
    address: britishAddress('YOR', 'York', 'YO1 7HH'),
    license: britishLicense(`${person.firstName.toUpperCase()}${person.number.slice(1)}KP`, today),
    ...newMembership(),
    ...person,
  });
  // The expiry keeps year and month alone: for 2025-06-12, four years on gives "2029-06". Whatever
  // is passed in more replaces these values, as for K1-3, which expired a year ago.
  const card = (
    id: string,
    type: CardType,
    lastFour: string,
    more: Partial<StoredCard> = {},
  ): StoredCard => ({
    kind: 'card',
    id,
    instrumentId: `instrument-${id}`,
    type,
    lastFour,
    expirationDate: yearsFrom(today, 4).slice(0, 7),
    ...more,
  });

  const members = [
    member({
      number: 'K1',
      firstName: 'Alice',
      lastName: 'Jones',
      points: 5000,
      thisYear: { rentals: 2, days: 6 },
      paymentMethods: [
        card('K1-1', 'VISA', '1111'),
        card('K1-2', 'MASTERCARD', '4444'),
        card('K1-3', 'AMERICAN_EXPRESS', '0005', { expirationDate: yearsFrom(today, -1).slice(0, 7) }),
      ],
      preferredPaymentId: 'K1-1',
    }),
    member({
      number: 'K2',
      firstName: 'Ann',
      lastName: 'Lee',
      address: britishAddress('KEN', 'Canterbury', 'CT1 2HX'),
      tier: 'Silver',
      points: 12345,
      nextTier: { tier: 'Gold', rentals: 12, days: 40 },
      thisYear: { rentals: 9, days: 38 },
      paymentMethods: [
        card('K2-1', 'VISA', '1111'),
        card('K2-2', 'MASTERCARD', '4444', { alias: 'zeta' }),
        card('K2-3', 'DISCOVER', '1117', { alias: 'Alpha' }),
        card('K2-4', 'VISA', '4242', { alias: 'Mid' }),
        { kind: 'billing', id: 'K2-5', number: '70081234' },
      ],
      preferredPaymentId: 'K2-4',
    }),
    member({
      number: 'K3',
      firstName: 'Carl',
      lastName: 'Meyer',
      tier: 'Gold',
      points: 3000,
      nextTier: { tier: 'Platinum', rentals: 25, days: 85 },
      thisYear: { rentals: 14, days: 44 },
      contractNumber: 'CORP1',
      paymentMethods: [
        { kind: 'billing', id: 'K3-1', number: '55501' },
        { kind: 'billing', id: 'K3-2', number: '55502' },
      ],
    }),
    member({
      number: 'K4',
      firstName: 'Fay',
      lastName: 'Moreno',
      phones: [{ phone_number: '5550100123', phone_type: 'MOBILE', priority: 1, country_code: 'US' }],
      address: {
        street_addresses: ['12 Palm Avenue', ''],
        city: 'Tampa',
        country_subdivision_code: 'FL',
        postal: '33601',
        country_code: 'US',
      },
      license: {
        countryCode: 'US',
        subdivisionCode: 'TX',
        number: 'FAY4KP',
        expirationDate: yearsFrom(today, 3),
        birthDate: '1990-11-30',
      },
      points: 1500,
      pointsExpireOn: addDays(today, 20),
      paymentMethods: [card('K4-1', 'VISA', '1111')],
      preferredPaymentId: 'K4-1',
    }),
    member({
      number: 'K5',
      firstName: 'Dan',
      lastName: 'Ross',
      doNotRent: true,
      emailUpdateRequired: true,
    }),
    member({
      number: 'K6',
      firstName: 'Nina',
      lastName: 'Hill',
      tier: 'Platinum',
      nextTier: undefined,
      points: 20000,
      pointsStatus: 'Suspended',
      thisYear: { rentals: 31, days: 102 },
      emailUpdateRequired: true,
    }),
  ];
  // K1 has to stay among the keys: findDriver falls back to it when a number ending in KP belongs
  // to no member.
  return Object.fromEntries(members.map(person => [person.number, person]));
}

function britishAddress(subdivision: string, city: string, postal: string): StoredAddress {
  return {
    street_addresses: ['4 Mill Lane', ''],
    city,
    country_subdivision_code: subdivision,
    postal,
    country_code: 'GB',
  };
}

/**
 * Issued five years before the given day and valid for five more, so the licence is current on
 * whichever day the sample starts. The birth date is fixed, so the age grows with time.
 */
function britishLicense(number: string, today: string): License {
  return {
    countryCode: 'GB',
    issuingAuthority: 'DVLA',
    number,
    issueDate: yearsFrom(today, -5),
    expirationDate: yearsFrom(today, 5),
    birthDate: '1985-09-03',
  };
}
