/*
 * Builds the records of vehicle classes: the short ones for the list, the detailed ones with
 * rates, and those for upgrades. The exported builders first put the class into a copy of the
 * booking, and classRecord and the price helpers then work from that copy, because chargesOf
 * prices the class named in the booking. Market, branch, points and an earlier total travel along
 * in a VehicleOffer. Sums stay in minor units until money formats them.
 */
import type {
  Branch,
  ChargeType,
  ImageTemplate,
  MileageInfo,
  PriceDifference,
  VehicleClass,
  VehicleClassDetails,
  VehicleFilter,
  VehicleFilterCode,
  VehicleRate,
  VehicleStatus,
} from '../../src/client-library/records';
import { findContract } from '../data/contracts';
import type { Booking } from '../data/reservations';
import { rentalDays } from '../data/time';
import type { VehicleFacts } from '../data/vehicles';
import { vehicleClasses } from '../data/vehicles';
import { money, points } from './money';
import { extraRecords, inBoth, priceSummary } from './prices';
import type { Market, PriceOptions } from './pricing';
import { chargesOf, POINTS_PER_DAY, total } from './pricing';

/** What the records of vehicle classes depend on besides the class. */
export interface VehicleOffer {
  /**
   * Its class is the present one. The builders replace it in a copy, and upgradeDifference needs
   * the original to compare with.
   */
  booking: Booking;
  /**
   * Its country decides which classes are offered, and it holds both the shown currency and the
   * one for payment.
   */
  market: Market;
  pickup: Branch;
  /** Scheme and host for addresses inside answers. */
  origin: string;
  /** While a booked reservation is modified: what it costs as booked, in the shown currency. */
  bookedTotal?: number;
  /** How many days the points of a member pay for. */
  affordableDays?: number;
}

/**
 * The upper limit for one rental, however long it is and however many points there are.
 */
const MAX_REDEEMED_DAYS = 3;
/**
 * In minor units, so it is shown as 25.00.
 */
const TOUR_CHARGE_AT_PICKUP = 2500;

/** The classes that the branch offers, in their usual order. */
export function offeredClasses({ market }: Pick<VehicleOffer, 'market'>): VehicleFacts[] {
  // A class without onlyIn is offered in every country. Filtering keeps the order of the full
  // list.
  return vehicleClasses.filter(({ onlyIn }) => !onlyIn || onlyIn === market.country);
}

/** A class in the list, priced without extras and redeemed days. */
export function vehicleClass(vehicle: VehicleFacts, offer: VehicleOffer): VehicleClass {
  // The booking has to come after the spread of the offer, or the class would be priced as the
  // present one, with its extras and redeemed days.
  return classRecord(vehicle, {
    ...offer,
    booking: { ...offer.booking, vehicleClass: vehicle.code, extras: {}, redeemedDays: 0 },
  });
}

/** A class with its rates, priced with all that the booking holds. */
export function vehicleDetails(vehicle: VehicleFacts, offer: VehicleOffer): VehicleClassDetails {
  const booking = { ...offer.booking, vehicleClass: vehicle.code };
  const { redeemedDays } = booking;
  // The pay-later price as if no day were paid with points. It is shown only when some days are
  // redeemed, as the price to compare with.
  const undiscounted = total(chargesOf({ ...booking, redeemedDays: 0 }, offer.market, { prepay: false }));
  // Points count only towards paying later, so the prepaid rate is worked out with no redeemed
  // days. Classes that can't be prepaid get the pay-later rate alone.
  return {
    ...classRecord(vehicle, { ...offer, booking }),
    vehicle_rates: [
      vehicleRate('PAYLATER', booking, offer.market),
      ...(vehicle.prepay ? [vehicleRate('PREPAY', { ...booking, redeemedDays: 0 }, offer.market)] : []),
    ],
    redemption_day_count: redeemedDays,
    kplus_points_used: redeemedDays * POINTS_PER_DAY,
    no_redemption_original_total_view: redeemedDays > 0 ? money(undiscounted, offer.market.view) : undefined,
    selected_car_class_code: vehicle.code,
  };
}

/** A better class, whose first difference is what it costs above the present one. */
export function upgradeDetails(vehicle: VehicleFacts, offer: VehicleOffer): VehicleClassDetails {
  const details = vehicleDetails(vehicle, offer);
  const difference = upgradeDifference(vehicle, offer);
  // The new list replaces the one from classRecord. Any comparison with the booked total is
  // dropped, as it has the same type as the first entry, and the prepay difference stays behind
  // it.
  return {
    ...details,
    price_differences: [
      {
        difference_type: 'PREVIOUS_RESERVATION',
        difference_amount_view: money(difference, offer.market.view),
      },
      ...details.price_differences.filter(({ difference_type: type }) => type === 'PREPAY'),
    ],
  };
}

/** What another class costs more, in the shown currency. */
export function upgradeDifference(vehicle: VehicleFacts, { booking, market }: VehicleOffer): number {
  // Both totals use the same booking apart from the class, so the dates and extras are equal on
  // both sides. The result is negative if the other class is cheaper.
  return (
    total(chargesOf({ ...booking, vehicleClass: vehicle.code }, market)) - total(chargesOf(booking, market))
  );
}

/** Days that can be paid with points: never more than the rental. */
export function redeemableDays(vehicle: VehicleFacts, booking: Booking, pickup: Branch): number {
  if (!vehicle.points || isVanBranch(pickup)) return 0;
  // A rental of 2 days allows 2, one of 7 days allows 3.
  return Math.min(MAX_REDEEMED_DAYS, rentalDays(booking.pickupTime, booking.returnTime));
}

export function vehicleFilters(classes: VehicleClass[]): VehicleFilter[] {
  return (Object.keys(filterNames) as VehicleFilterCode[]).map(code => {
    // The map removes duplicates by code and keeps the order in which codes first appear: A, M, A
    // gives A, M. An empty list of classes leaves each filter in place without values.
    const values = new Map(classes.map(({ filters }) => [filters[code].filter_code, filters[code]]));
    return {
      filter_code: code,
      filter_description: filterNames[code],
      filter_values: [...values.values()].map(value => ({
        code: value.filter_code,
        description: value.filter_description,
      })),
    };
  });
}

/**
 * The braces around width and quality have no dollar sign, so they stay in the path as
 * placeholders to be filled from the supported values.
 */
export function vehicleImage(code: string, origin: string): ImageTemplate {
  return {
    path: `${origin}/images/cars/{width}/{quality}/${code}.png`,
    supported_widths: [384, 768, 1024],
    supported_qualities: ['low', 'medium', 'high'],
  };
}

export function vehicleFeatures({ electric, manual }: VehicleFacts) {
  return [
    ...(electric ? [{ code: '170', description: 'Electric' }] : []),
    manual ? { code: '26', description: 'Manual' } : { code: '25', description: 'Automatic' },
  ];
}

/**
 * Undefined free miles mean unlimited mileage, whereas 0 means a limit with none free. Unlimited
 * classes report 0 for both the free miles and the excess rate.
 */
export function mileageInfo({ freeMiles }: VehicleFacts, currency: string): MileageInfo {
  return {
    unlimited_mileage: freeMiles === undefined,
    total_free_miles: freeMiles ?? 0,
    distance_unit: 'miles',
    distance_unit_measurement: 'mile',
    excess_mileage_rate_view: money(freeMiles === undefined ? 0 : EXCESS_MILE, currency),
  };
}

const EXCESS_MILE = 25;

const filterNames: Record<VehicleFilterCode, string> = {
  TRANSMISSION: 'Transmission',
  PASSENGERS: 'Passengers',
  CLASS: 'Vehicle type',
  FUEL: 'Fuel',
  DRIVE: 'Drive',
};

const categoryNames: Record<VehicleFacts['category'], string> = { CAR: 'Cars', VAN: 'Vans', EXO: 'Exotics' };

/**
 * Expects a booking that already names this vehicle's class, since prices are taken from the
 * booking and the rest from the vehicle.
 */
function classRecord(vehicle: VehicleFacts, offer: VehicleOffer): VehicleClass {
  // Without a known number of affordable days, Infinity leaves the limit of the rental as it is:
  // min(3, Infinity) is 3, while 1 affordable day gives 1.
  const { booking, market, pickup, origin, affordableDays = Infinity } = offer;
  const value = (filter_code: string, filter_description: string) => ({ filter_code, filter_description });
  return {
    code: vehicle.code,
    name: vehicle.name,
    make_model_or_similar_text: vehicle.model,
    status: statusFor(vehicle, booking),
    vehicle_attribute: vehicle.recommended ? 'top' : undefined,
    sub_category: { name: vehicle.name },
    images: { SideProfile: vehicleImage(vehicle.code, origin) },
    people_capacity: vehicle.people,
    luggage_capacity: 2,
    features: vehicleFeatures(vehicle),
    filters: {
      TRANSMISSION: vehicle.manual ? value('M', 'Manual') : value('A', 'Automatic'),
      PASSENGERS: value(String(vehicle.people), String(vehicle.people)),
      CLASS: value(vehicle.category, categoryNames[vehicle.category]),
      FUEL: vehicle.electric ? value('ELE', 'Electric') : value('PET', 'Petrol'),
      DRIVE: value('2WD', 'Two-wheel drive'),
    },
    mileage_info: mileageInfo(vehicle, market.view),
    charges: vehicle.dailyPrice ? classCharges(vehicle, booking, market) : undefined,
    price_differences: priceDifferences(vehicle, offer),
    redemption_points: POINTS_PER_DAY,
    kplus_max_redemption_days: Math.min(redeemableDays(vehicle, booking, pickup), affordableDays),
    kplus_max_redemption_days_reason: isVanBranch(pickup) ? 'REDEMPTION_NOT_ALLOWED' : 'POINTS_BALANCE_LIMIT',
    ...(vehicle.policy && { exotic_policy_required: true, exotic_policy_code: vehicle.policy }),
    call_for_availability_phone_number: vehicle.callForAvailability,
    truck_url: vehicle.bookedOnWeb ? `${origin}/web/${market.country.toLowerCase()}/vans.html` : undefined,
  };
}

/**
 * The type passed in decides between paying now and later, not the charge type of the booking, so
 * both rates can be made from one booking.
 */
function vehicleRate(type: VehicleRate['charge_type'], booking: Booking, market: Market): VehicleRate {
  const charges = chargesOf(booking, market, { prepay: type === 'PREPAY' });
  const tour = findContract(booking.contractNumber)?.details.contract_sub_type === 'TOUR';
  return {
    charge_type: type,
    price_summary: {
      ...priceSummary(charges, market),
      total_exclusive_charge_view: tour ? money(TOUR_CHARGE_AT_PICKUP, market.view) : undefined,
    },
    extras: extraRecords(booking, market, 'booking'),
  };
}

function classCharges(vehicle: VehicleFacts, booking: Booking, market: Market): VehicleClass['charges'] {
  const charge = (options: PriceOptions) => {
    const { view, payment } = inBoth(total(chargesOf(booking, market, options)), market);
    return { total_price_view: view, total_price_payment: payment };
  };
  // Redemption is given as the points for one day, not for the rental, and is the same in both
  // fields because points have no second currency.
  const day = points(POINTS_PER_DAY);
  return {
    PAYLATER: charge({ prepay: false }),
    ...(vehicle.prepay && { PREPAY: charge({ prepay: true }) }),
    ...(vehicle.points && { REDEMPTION: { total_price_view: day, total_price_payment: day } }),
  } satisfies Partial<Record<ChargeType, unknown>>;
}

function priceDifferences(vehicle: VehicleFacts, { booking, market, bookedTotal }: VehicleOffer) {
  // A class without a daily price has nothing to compare, and classRecord leaves out its charges
  // for the same reason.
  if (!vehicle.dailyPrice) return [];
  const priceOf = (prepay: boolean) => total(chargesOf(booking, market, { prepay }));
  const prepaid = booking.chargeType === 'PREPAY';
  const difference = (type: PriceDifference['difference_type'], amount: number): PriceDifference => ({
    difference_type: type,
    difference_amount_view: money(amount, market.view),
  });
  // The first entry is the other way of paying minus the chosen one: if paying now saves 9.50, a
  // pay-later booking shows -9.50 and a prepaid one 9.50. The second compares with the booked
  // total, using the pay-later price when the class can't be prepaid. The check is for undefined,
  // so a booked total of 0 still counts.
  return [
    ...(vehicle.prepay ? [difference('PREPAY', priceOf(!prepaid) - priceOf(prepaid))] : []),
    ...(bookedTotal === undefined
      ? []
      : [difference('PREVIOUS_RESERVATION', priceOf(prepaid && vehicle.prepay === true) - bookedTotal)]),
  ];
}

function statusFor(vehicle: VehicleFacts, booking: Booking): VehicleStatus {
  const contract = findContract(booking.contractNumber)?.details.contract_type;
  // An unknown contract, or a class without special rates, leaves the vehicle's own status.
  if (!contract || !vehicle.specialRates) return vehicle.status;
  return contract === 'CORPORATE' ? 'AVAILABLE_AT_CONTRACT_RATE' : 'AVAILABLE_AT_PROMOTIONAL_RATE';
}

function isVanBranch(branch: Branch): boolean {
  // One matching indicator is enough. It rules out redemption for all classes at the branch.
  return branch.indicators.some(({ code }) => code === 'TR');
}
