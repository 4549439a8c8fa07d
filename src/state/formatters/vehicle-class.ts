import type {
  Money,
  VehicleClass,
  VehicleClassDetails,
  VehicleRate,
  VehicleStatus,
} from '@/client-library/records';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { tx } from '@/localization';
import { ChargeTypeConsts, DifferenceTypeConst, VehicleClassStatus } from '../constants/booking';

export const availableStatuses: readonly VehicleStatus[] = [
  VehicleClassStatus.AVAILABLE_AT_RETAIL_RATE,
  VehicleClassStatus.AVAILABLE_AT_CONTRACT_RATE,
  VehicleClassStatus.AVAILABLE_AT_PROMOTIONAL_RATE,
];

/** The branch confirms them after the booking. */
export const onRequestStatuses: readonly VehicleStatus[] = [
  VehicleClassStatus.ON_REQUEST,
  VehicleClassStatus.ON_REQUEST_AT_CONTRACT_RATE,
  VehicleClassStatus.ON_REQUEST_AT_PROMOTIONAL_RATE,
];

export const callForAvailabilityStatuses: readonly VehicleStatus[] = [
  VehicleClassStatus.RESTRICTED_AT_RETAIL_RATE,
  VehicleClassStatus.RESTRICTED_AT_PROMOTIONAL_RATE,
  VehicleClassStatus.RESTRICTED_AT_CONTRACT_RATE,
];

type WithStatus = Pick<VehicleClass, 'status'>;

export const isAvailable = ({ status }: WithStatus): boolean => availableStatuses.includes(status);
export const isOnRequest = ({ status }: WithStatus): boolean => onRequestStatuses.includes(status);
export const isCallForAvailability = ({ status }: WithStatus): boolean =>
  callForAvailabilityStatuses.includes(status);

/** Trucks have a web site of their own, which rents them only in North America. */
export const isBookedOnTruckSite = (vehicle: Pick<VehicleClass, 'status' | 'truck_url'>): boolean =>
  isCallForAvailability(vehicle) && isUserRegionInUSCA() && Boolean(vehicle.truck_url);

/** What to call the price that an account or a promotion brings. Other prices have no name. */
export const getRateTitle = ({ status }: Partial<WithStatus>): string =>
  status === VehicleClassStatus.AVAILABLE_AT_CONTRACT_RATE
    ? tx('car_class_cell_negotiated_rate_title')
    : status === VehicleClassStatus.AVAILABLE_AT_PROMOTIONAL_RATE
      ? tx('car_class_cell_promotional_rate_title')
      : '';

/** The contract's price is nobody's business: it isn't shown. */
export const isNetRate = ({ charges }: Pick<VehicleClass, 'charges'>): boolean => !charges;

/** The lowest total. Its currency is that of paying at the branch. */
export const getShownPrice = ({ charges }: Pick<VehicleClass, 'charges'>): Money | undefined =>
  (charges?.PREPAY ?? charges?.PAYLATER)?.total_price_view;

/** What classes are sorted by. */
export function getSortPrice({ charges }: Pick<VehicleClass, 'charges'>): number | undefined {
  const amount = Number.parseFloat(charges?.PAYLATER?.total_price_payment.amount ?? '');
  return Number.isNaN(amount) ? undefined : amount;
}

export const canPrepay = ({ charges }: Pick<VehicleClass, 'charges'>): boolean =>
  Boolean(charges?.[ChargeTypeConsts.PREPAY]);

/** What paying now saves: "£10.00". Empty when it saves nothing. */
export const getPrepaySaving = ({
  price_differences,
}: Partial<Pick<VehicleClass, 'price_differences'>>): string =>
  price_differences
    ?.find(({ difference_type }) => difference_type === DifferenceTypeConst.PREPAY)
    // What is saved comes as a negative amount.
    ?.difference_amount_view?.format?.replace('-', '') ?? '';

export const findRate = (
  { vehicle_rates }: Partial<Pick<VehicleClassDetails, 'vehicle_rates'>>,
  chargeType: string,
): VehicleRate | undefined => vehicle_rates?.find(({ charge_type }) => charge_type === chargeType);

/** Classes without a rate of that kind are priced by their first. */
export const findRateOrFirst = (
  carClass: Partial<Pick<VehicleClassDetails, 'vehicle_rates'>>,
  chargeType: string,
): VehicleRate | undefined => findRate(carClass, chargeType) ?? carClass.vehicle_rates?.[0];

const ELECTRIC = '170';

export const isElectric = ({ features }: Partial<Pick<VehicleClass, 'features'>>): boolean =>
  Boolean(features?.some(({ code }) => code === ELECTRIC));

export const offersRedemption = (
  vehicle: Partial<Pick<VehicleClass, 'kplus_max_redemption_days'>>,
): boolean => Boolean(vehicle.kplus_max_redemption_days);

/** The policies that the renter has to accept first, the most important one first. */
export const getRequiredPolicyCodes = (vehicle: VehicleClass): string[] =>
  [
    vehicle.exotic_policy_required && vehicle.exotic_policy_code,
    vehicle.passenger_van_policy_required && vehicle.passenger_van_policy_code,
    vehicle.miscellaneous_policy_required && vehicle.miscellaneous_policy_code,
  ].filter(code => typeof code === 'string');

/** The first of them that the branch has. */
export const findRequiredPolicyCode = (
  vehicle: VehicleClass,
  policies: readonly { code: string }[],
): string | undefined =>
  getRequiredPolicyCodes(vehicle).find(code => policies.some(policy => policy.code === code));
