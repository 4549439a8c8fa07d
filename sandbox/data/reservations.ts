import type {
  Address,
  CardType,
  ChargeType,
  ContractAnswer,
  LogisticsStop,
  NationalId,
  TravelPurpose,
} from '../../src/client-library/records';
import type { License, Member, Person } from './people';
import { addDays } from './time';

/**
 * What a renter chose. Prices and every record of a reservation, check-in or rental are made from this when an
 * answer is sent.
 */
export interface Booking {
  pickupBranch: string;
  returnBranch: string;
  /** The branch's wall clock, "2025-06-12T10:00". */
  pickupTime: string;
  returnTime: string;
  renterAge: number;
  /** Absent until a class is chosen. */
  vehicleClass?: string;
  chargeType: ChargeType;
  redeemedDays: number;
  /** Quantities of the chosen extras by code. */
  extras: Record<string, number>;
  youngRenterFee?: boolean;
  contractNumber?: string;
  travelPurpose?: TravelPurpose;
  contractAnswers: ContractAnswer[];
  billingNumber?: string;
  /** What the company pays at most, in minor units. Without it a billing number pays for everything. */
  companyShare?: number;
  agreedPrice?: AgreedPrice;
}

/** A total without optional extras that holds instead of the daily price, while class and days stay the same. */
interface AgreedPrice {
  /** In minor units of the pick-up branch's currency. */
  total: number;
  vehicleClass: string;
  days: number;
}

export interface Driver {
  firstName: string;
  lastName: string;
  email: string;
  phone: { number: string; countryCode: string; type: string };
  wantsOffers: boolean;
}

export interface BookedReservation {
  booking: Booking;
  /** Whose lists show it; everybody else finds it by number and name. */
  memberNumber?: string;
  driver: Driver;
  pendingConfirmation?: boolean;
  airline?: { code: string; flightNumber?: string };
  delivery?: LogisticsStop;
  collection?: LogisticsStop;
  /** Where the renter is picked up. */
  renterPickup?: Address;
  /** The card that paid when booking. */
  paidWith?: { sessionId: string; cardType: CardType; lastFour: string };
  /** The id of a member's card that was named to pay at the pick-up. */
  cardAtPickup?: string;
  /** Cancelling costs this much, in minor units. */
  cancelFee?: number;
  mayChange: boolean;
  /** The code that answers every look-up instead of the reservation. */
  refuseWith?: string;
  checkIn: CheckInTerms;
  /** The committed check-in. */
  checkedIn?: CheckInProgress;
}

/** How an online check-in of this reservation begins. */
export interface CheckInTerms {
  /** Who is on file as the driver; absent when the driver must be searched. */
  driver?: Person;
  /** The driver is asked for a national ID, and sees the data on file only in part. */
  nationalIdMissing?: boolean;
  card?: CheckInCard;
  upgradeTo?: string;
  /** The code that refuses to start a check-in. */
  refuseWith?: string;
  /** The code that refuses to cancel after the check-in. */
  refuseCancelWith?: string;
}

export interface CheckInCard {
  id: string;
  sessionId?: string;
  type: CardType;
  lastFour: string;
  expirationDate: string;
  paymentType: 'CREDIT_CARD' | 'DEBIT_CARD';
  fromProfile: boolean;
}

/** Some drivers are known by their licence, but not by their address. */
export type TicketDriver = Omit<Person, 'address'> & Partial<Pick<Person, 'address'>>;

/** What a check-in has gathered so far. */
export interface CheckInProgress {
  booking: Booking;
  driver?: TicketDriver;
  driverConfirmed: boolean;
  nationalIds: NationalId[];
  nationalIdMissing: boolean;
  youngRenterFeeToAccept: boolean;
  declinedProtections: string[];
  protectionsSubmitted: boolean;
  card?: CheckInCard;
  /** The class before an upgrade. */
  upgradedFrom?: string;
}

export function startCheckIn({ booking, checkIn }: BookedReservation): CheckInProgress {
  return structuredClone({
    booking,
    driver: checkIn.driver,
    driverConfirmed: false,
    nationalIds: [],
    nationalIdMissing: checkIn.nationalIdMissing ?? false,
    youngRenterFeeToAccept: false,
    declinedProtections: [],
    protectionsSubmitted: false,
    card: checkIn.card,
  });
}

/** The reservations that every world starts with. */
export function createReservations(
  today: string,
  members: Record<string, Member>,
): Record<string, BookedReservation> {
  const { K1: alice, K2: ann, K3: carl, K4: fay } = members as Record<'K1' | 'K2' | 'K3' | 'K4', Member>;

  const plain = threeDays(addDays(today, 3), '1002');
  const agreed = (total: number, vehicleClass = 'ECAR'): Partial<Booking> => ({
    agreedPrice: { total, vehicleClass, days: 3 },
  });
  const prepaid: Partial<Booking> = { vehicleClass: 'ICAR', chargeType: 'PREPAY' };
  const paidWith = { sessionId: 'paid-before', cardType: 'VISA', lastFour: '1111' } as const;
  const acme: Partial<Booking> = {
    contractNumber: 'CORP1',
    travelPurpose: 'BUSINESS',
    billingNumber: '700200',
    contractAnswers: [{ id: '1', sequence: 1, name: 'Cost centre', value: 'Sales' }],
  };

  const reservation = (
    booking: Partial<Booking> = {},
    { checkIn, ...more }: Partial<BookedReservation> = {},
    renter: Person = ann,
  ): BookedReservation => ({
    booking: { ...plain, ...booking },
    driver: driverFrom(renter),
    mayChange: true,
    checkIn: { driver: renter, card: cardOnFile, ...checkIn },
    ...more,
  });
  const checkedIn = (booked: BookedReservation): BookedReservation => ({
    ...booked,
    checkedIn: {
      ...startCheckIn(booked),
      driverConfirmed: true,
      declinedProtections: ['CDW', 'PAI'],
      protectionsSubmitted: true,
    },
  });
  const ofMember = (member: Member, booked: BookedReservation): BookedReservation => ({
    ...booked,
    memberNumber: member.number,
  });

  return {
    70001: reservation(),
    70002: reservation({}, { checkIn: { driver: undefined } }),
    70003: reservation({}, { checkIn: { driver: { ...ann, license: expired(ann.license, today) } } }),
    70004: reservation({}, { checkIn: { nationalIdMissing: true } }),
    70005: reservation(at('6001'), { checkIn: { card: undefined } }),
    70006: reservation({ youngRenterFee: true, renterAge: 22 }),
    70007: reservation({}, { checkIn: { upgradeTo: 'ICAR' } }),
    70008: reservation({}, { delivery: toRenter }),
    70009: reservation({}, { renterPickup: toRenter.address }),
    70010: checkedIn(reservation()),
    70011: checkedIn(reservation({}, { checkIn: { refuseCancelWith: 'ZOMQPV00225' } })),
    70012: checkedIn(reservation({}, { checkIn: { refuseCancelWith: 'ZOMQPV00173' } })),
    70013: ofMember(ann, checkedIn(reservation({ chargeType: 'REDEMPTION', redeemedDays: 2 }))),
    70014: reservation({ ...acme, ...agreed(15000), companyShare: 10000 }),
    70015: reservation({ ...acme, ...agreed(15000) }),
    70016: reservation({ ...at('7001'), ...agreed(123456) }),
    70017: reservation({ ...at('7001'), ...prepaid, ...agreed(123456, 'ICAR') }, { paidWith }),
    70018: reservation({}, { checkIn: { refuseWith: 'ZOMQPV00218' } }),
    70019: reservation({}, { checkIn: { refuseWith: 'ZOMQPV00121' } }),
    70020: checkedIn(reservation({ ...at('7001'), ...agreed(123456) })),
    70021: reservation(prepaid, { paidWith, cancelFee: 2000 }),
    70022: reservation({}, { mayChange: false }),
    70023: reservation({ vehicleClass: 'FCAR' }, { pendingConfirmation: true }),
    70024: reservation(acme, { delivery: toRenter, collection: fromDepot }),
    70025: reservation({ contractNumber: 'PROMO1' }),
    70026: reservation({ contractNumber: 'TOUR1' }),
    70027: reservation({ ...at('7001'), ...prepaid }, { paidWith, checkIn: { upgradeTo: 'XCAR' } }),
    70028: checkedIn(reservation({ ...at('7001'), ...prepaid }, { paidWith })),
    70031: ofMember(alice, reservation({}, {}, alice)),
    70032: ofMember(alice, reservation({}, { checkIn: { driver: undefined } }, { ...alice, ...bob })),
    70033: ofMember(carl, reservation({ ...acme, billingNumber: '55501' }, { delivery: toRenter }, carl)),
    70034: ofMember(fay, checkedIn(reservation(at('6001'), {}, fay))),
    70091: reservation({}, { refuseWith: 'RENTAL60040' }),
    70092: reservation({}, { refuseWith: 'TARQ_RESERVATION_OPEN_TICKET' }),
    70093: reservation({}, { refuseWith: 'PRAX_NO_SHOW' }),
    70094: reservation({}, { refuseWith: 'RENTAL99999' }),
  };
}

/** An economy car for three days, from ten to ten. */
export function threeDays(from: string, branch: string): Booking {
  return {
    ...at(branch),
    pickupTime: `${from}T10:00`,
    returnTime: `${addDays(from, 3)}T10:00`,
    renterAge: 30,
    vehicleClass: 'ECAR',
    chargeType: 'PAYLATER',
    redeemedDays: 0,
    extras: {},
    contractAnswers: [],
  };
}

/** Picked up and returned at one branch. */
export function at(branch: string): Pick<Booking, 'pickupBranch' | 'returnBranch'> {
  return { pickupBranch: branch, returnBranch: branch };
}

export function driverFrom({ firstName, lastName, email, phones: [phone] }: Person): Driver {
  return {
    firstName,
    lastName,
    email,
    phone: {
      number: phone?.phone_number ?? '',
      countryCode: phone?.country_code ?? 'GB',
      type: phone?.phone_type ?? 'MOBILE',
    },
    wantsOffers: false,
  };
}

function expired(license: License, today: string): License {
  return { ...license, expirationDate: addDays(today, -1) };
}

const bob = { firstName: 'Bob', lastName: 'Lee', email: 'bob@example.com' };

const cardOnFile: CheckInCard = {
  id: 'card-on-file',
  type: 'VISA',
  lastFour: '1111',
  expirationDate: '2040-05',
  paymentType: 'CREDIT_CARD',
  fromProfile: true,
};

const toRenter = {
  type: 'STANDARD',
  address: { street_addresses: ['7 Hill Street'], city: 'Northport', postal: 'NP1 4DD', country_code: 'GB' },
  phone: { phone_number: '07700900123' },
  comments: 'Please ring the bell',
} satisfies LogisticsStop;

const fromDepot: LogisticsStop = {
  ...toRenter,
  type: 'RESTRICTED',
  address: { street_addresses: ['2 Dock Road'], city: 'Northport', postal: 'NP2 2BB', country_code: 'GB' },
  comments: '',
};
