import type { CardType } from '../../src/client-library/records';
import type { Member, Person, StoredAddress } from './people';
import type { Booking, Driver } from './reservations';
import { at, driverFrom, threeDays } from './reservations';
import { addDays } from './time';

interface AssignedVehicle {
  make: string;
  model: string;
  color: string;
  plate: string;
}

/** A car that is out with its renter. */
export interface RentalAgreement {
  /** Its times and branches are those of the rental; a changed return changes them. */
  booking: Booking;
  memberNumber?: string;
  /** The reservation that became this rental. */
  confirmationNumber?: string;
  driver: Driver;
  address: StoredAddress;
  vehicle: AssignedVehicle;
  card: { type: CardType; lastFour: string; expirationDate: string };
  afterHoursReturn: boolean;
  returnConfirmed: boolean;
  /** Without this the return is changed by phone only. */
  changeOnline: boolean;
  /** The branch's wall clock. */
  latestReturn: string;
  /** Codes that refuse to open a change, to price a new return, and to commit it. */
  refusals: { change?: string; newReturn?: string; commit?: string };
  /** Any change counts as a shorter rental. */
  alwaysShortened?: boolean;
}

/** A finished rental and its invoice. */
export interface Receipt {
  agreementNumber: string;
  memberNumber: string;
  booking: Booking;
  vehicle: AssignedVehicle;
  /** The company doesn't show its rates to the renter. */
  hiddenRates: boolean;
  odometer: { start: number; end: number };
  card: { type: CardType; lastFour: string };
}

const kovaraOne: AssignedVehicle = { make: 'Kovara', model: 'One', color: 'blue', plate: 'NP25 KOV' };

/** The rentals that every world starts with, by agreement number. */
export function createRentals(
  today: string,
  members: Record<string, Member>,
): Record<string, RentalAgreement> {
  const { K2: ann, K3: carl, K4: fay } = members as Record<'K2' | 'K3' | 'K4', Member>;

  const rental = (
    renter: Person,
    booking: Partial<Booking> = {},
    more: Partial<RentalAgreement> = {},
  ): RentalAgreement => ({
    booking: { ...threeDays(addDays(today, -2), '1001'), ...booking },
    driver: driverFrom(renter),
    address: renter.address,
    vehicle: kovaraOne,
    card: { type: 'VISA', lastFour: '1111', expirationDate: '2040-05' },
    afterHoursReturn: false,
    returnConfirmed: false,
    changeOnline: true,
    latestReturn: `${addDays(today, 14)}T18:00`,
    refusals: {},
    ...more,
  });
  const refusing = (refusals: RentalAgreement['refusals']) => rental(ann, {}, { refusals });

  return {
    RA1: rental(ann, {}, { memberNumber: 'K2' }),
    RA2: rental(ann, at('1002'), { memberNumber: 'K2' }),
    RA3: rental(fay, at('6001'), { memberNumber: 'K4', changeOnline: false }),
    RA4: rental(
      carl,
      {
        contractNumber: 'CORP1',
        billingNumber: '55501',
        companyShare: 6000,
        // Before the branch opens.
        returnTime: `${addDays(today, 1)}T07:00`,
      },
      { memberNumber: 'K3', afterHoursReturn: true },
    ),
    RA5: rental(ann, {}, { confirmationNumber: '70092' }),
    RA6: refusing({ change: 'ZOMQPV00150' }),
    RA7: refusing({ change: 'TOVO_RENTAL_NOT_ELIGIBLE_TO_MODIFY' }),
    RA8: refusing({ newReturn: 'ZOMQPV00122' }),
    RA10: refusing({ commit: 'PYMT68552' }),
    RA11: rental(
      ann,
      { ...at('6101'), chargeType: 'REDEMPTION', redeemedDays: 1 },
      {
        address: {
          street_addresses: ['8 Rue du Lac', ''],
          city: 'Gatineau',
          country_subdivision_code: 'QC',
          postal: 'J8X 1A1',
          country_code: 'CA',
        },
        alwaysShortened: true,
      },
    ),
    RA12: rental(ann, at('7001')),
    RA14: rental(ann, { ...at('7001'), vehicleClass: 'ICAR', chargeType: 'PREPAY' }),
  };
}

/** The receipts that every world starts with, by invoice number. */
export function createReceipts(today: string): Record<string, Receipt> {
  const receipt = (agreementNumber: string, daysAgo: number, more: Partial<Booking> = {}): Receipt => ({
    agreementNumber,
    memberNumber: 'K2',
    booking: { ...threeDays(addDays(today, -daysAgo), '1002'), ...more },
    vehicle: kovaraOne,
    hiddenRates: false,
    odometer: { start: 12000, end: 12345 },
    card: { type: 'VISA', lastFour: '4242' },
  });

  return {
    INV9: {
      ...receipt('RA9', 40, {
        ...at('6001'),
        contractNumber: 'CORP1',
        billingNumber: '700200',
        companyShare: 6000,
        extras: { CDW: 1, GPS: 1 },
      }),
      hiddenRates: true,
    },
    INV13: receipt('RA13', 20),
  };
}
