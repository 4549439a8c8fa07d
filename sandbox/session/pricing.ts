import type { LineCategory, PaymentLine } from '../../src/client-library/records';
import { findContract } from '../data/contracts';
import type { Booking } from '../data/reservations';
import { rentalDays } from '../data/time';
import type { ExtraFacts, Offer, VehicleFacts } from '../data/vehicles';
import { extras, findVehicle } from '../data/vehicles';
import { convert } from './money';

/** One line of a price, in minor units. */
export interface Charge {
  category: LineCategory;
  code: string;
  description: string;
  status: PaymentLine['status'];
  payer: PaymentLine['payer'];
  rateType: PaymentLine['rate_type'];
  quantity: number;
  rate: number;
  total: number;
  /** Loyalty points for a day, where days are paid with them. */
  pointsRate?: number;
}

export const POINTS_PER_DAY = 1000;

const AIRPORT_FEE = 1000;
const SALES_TAX = 500;
const YOUNG_RENTER_FEE = 1500;
const PREPAY_SAVING = 950;

/** Where a car is picked up, and the currencies that its price is shown and paid in. */
export interface Market {
  country: string;
  view: string;
  payment: string;
}

export interface PriceOptions {
  /** For an online check-in other extras are offered than while booking. */
  offer?: Offer;
  /** The price of paying now or later; without it, as the booking says. */
  prepay?: boolean;
}

/** The charges of a booking in the shown currency. A class whose price isn't shown costs nothing. */
export function chargesOf(
  booking: Booking,
  market: Market,
  { offer = 'booking', prepay = booking.chargeType === 'PREPAY' }: PriceOptions = {},
): Charge[] {
  const vehicle = findVehicle(booking.vehicleClass);
  if (!vehicle?.dailyPrice) return [];

  const days = rentalDays(booking.pickupTime, booking.returnTime);
  const fixed = (prepay: boolean) => fixedCharges(vehicle, days, market, offer, prepay);
  const agreed = agreedTotal(booking, days);
  const rental =
    agreed === undefined
      ? days * vehicle.dailyPrice
      : convert(agreed, market.payment, market.view) - total(fixed(booking.chargeType === 'PREPAY'));
  const savings = agreed === undefined ? contractSavings(booking, vehicle, days) : [];
  return [
    charge('VEHICLE_RATE', 'TIME', 'Time and distance', rental, { rateType: 'DAILY', quantity: days }),
    ...savings,
    ...fixed(prepay),
    ...chosenExtras(booking, vehicle, days, offer),
    ...(booking.youngRenterFee ? [charge('FEE', '00036', 'Young renter fee', YOUNG_RENTER_FEE)] : []),
    ...redeemedDays(booking, vehicle.dailyPrice + total(savings) / days),
  ];
}

export function total(charges: Charge[], ...categories: LineCategory[]): number {
  return charges
    .filter(({ category }) => categories.length === 0 || categories.includes(category))
    .reduce((sum, charge) => sum + charge.total, 0);
}

/** Charges of the renter and of the company that pays a part or everything. */
export function splitByPayer(booking: Booking, charges: Charge[]): Charge[] {
  if (!booking.billingNumber) return charges;
  const { companyShare } = booking;
  if (companyShare === undefined) return charges.map(charge => ({ ...charge, payer: 'BILLTO' }));
  return charges.flatMap(charge => {
    if (charge.category !== 'VEHICLE_RATE') return [charge];
    const company = Math.min(companyShare, charge.total);
    return [
      { ...withTotal(charge, company), payer: 'BILLTO' },
      ...(company < charge.total ? [withTotal(charge, charge.total - company)] : []),
    ];
  });
}

export function extraPrice(extra: ExtraFacts, vehicleClass: string | undefined): number {
  return extra.priceWith?.[vehicleClass ?? ''] ?? extra.price;
}

function agreedTotal({ agreedPrice, vehicleClass }: Booking, days: number): number | undefined {
  return agreedPrice?.vehicleClass === vehicleClass && agreedPrice?.days === days
    ? agreedPrice.total
    : undefined;
}

/** What a company account or a promotion takes off the price of the cars that have a special rate. */
function contractSavings({ contractNumber }: Booking, vehicle: VehicleFacts, days: number): Charge[] {
  const contract = findContract(contractNumber);
  const saving = Math.round((contract?.daysOff(days) ?? 0) * (vehicle.dailyPrice ?? 0));
  if (!contract || !vehicle.specialRates || saving === 0) return [];
  const { contract_number: code, contract_name: name } = contract.details;
  return [charge('SAVINGS', code, name, -saving)];
}

/** What nobody can choose: fees, taxes, included and mandatory extras, and the saving of paying now. */
function fixedCharges(
  vehicle: VehicleFacts,
  days: number,
  market: Market,
  offer: Offer,
  prepay: boolean,
): Charge[] {
  return [
    ...extras
      .filter(({ status }) => status[offer] === 'MANDATORY' || status[offer] === 'INCLUDED')
      .map(extra => ({
        ...extraCharge(extra, vehicle, days, 1),
        status: extra.status[offer] === 'INCLUDED' ? ('INCLUDED' as const) : ('CHARGED' as const),
      })),
    charge('FEE', 'APT', 'Airport fee', AIRPORT_FEE),
    ...(market.country === 'US' ? [charge('TAX', 'TAX', 'Sales tax', SALES_TAX)] : []),
    ...(prepay ? [charge('SAVINGS', 'PREPAY', 'Pay now saving', -PREPAY_SAVING)] : []),
  ];
}

function chosenExtras(
  booking: Booking,
  vehicle: VehicleFacts,
  days: number,
  offer: Offer = 'booking',
): Charge[] {
  return extras.flatMap(extra => {
    const quantity = booking.extras[extra.code] ?? 0;
    return quantity > 0 && extra.status[offer] === 'OPTIONAL'
      ? [extraCharge(extra, vehicle, days, quantity)]
      : [];
  });
}

function extraCharge(extra: ExtraFacts, vehicle: VehicleFacts, days: number, quantity: number): Charge {
  const price = extraPrice(extra, vehicle.code) * quantity;
  return charge(extra.category, extra.code, extra.name, price * days, { rateType: 'DAILY', quantity: days });
}

/** A day that is paid with points takes off what a day costs after all savings. */
function redeemedDays(booking: Booking, dailyPrice: number): Charge[] {
  const days = booking.redeemedDays;
  if (days === 0) return [];
  const saving = Math.round(days * dailyPrice);
  const line = charge('KPLUS_REDEMPTION_SAVINGS', 'KPLUS', 'KOVARA PLUS FREE DAY', -saving, {
    rateType: 'DAILY',
    quantity: days,
  });
  return [{ ...line, pointsRate: POINTS_PER_DAY }];
}

function charge(
  category: LineCategory,
  code: string,
  description: string,
  amount: number,
  { rateType, quantity }: Pick<Charge, 'rateType' | 'quantity'> = { rateType: 'RENTAL', quantity: 1 },
): Charge {
  return withTotal(
    {
      category,
      code,
      description,
      status: 'CHARGED',
      payer: 'RENTER',
      rateType,
      quantity,
      rate: 0,
      total: 0,
    },
    amount,
  );
}

function withTotal(charge: Charge, amount: number): Charge {
  return { ...charge, total: amount, rate: Math.round(amount / charge.quantity) };
}
