import { CONFIG } from '../config/config';
import { DEEPLINK_QS } from '../constants';
import type { ClockText, ContractAnswer, Extra, ReservationDriver } from '../records';
import { readClock } from './clock';
import { getQsFromObj } from './records';

/** In the order in which they stand in the link. */
export type DeepLinkParams = Record<string, string | number | boolean>;

interface LinkedPlace {
  id?: string;
  peopleSoftId?: string;
}

/** What a link can carry of a booking. */
export interface LinkedReservation {
  iata_number?: string;
  cash_in_club_number?: string;
  renter_age?: number | string;
  redemption_day_count?: number;
  partner_reward_program_code?: string;
  partner_reward_program_member_id?: string;
  ignore_contract_from_profile?: boolean;
  show_cash_in_club_number?: boolean;
  show_product_code?: boolean;
  product_code?: string;
  car_class_code?: string;
  pickup_location?: LinkedPlace;
  return_location?: LinkedPlace;
  pickup_time?: ClockText;
  return_time?: ClockText;
  contract_number?: string;
  contract_details?: { contract_number?: string; default_loyalty_contract?: boolean };
  coupons?: string[] | { code: string; quantity?: number }[];
  booking_agent?: string;
  last_name?: string;
  membership_id?: string;
  loyalty_brand?: string;
  car_class_details?: {
    code?: string;
    vehicle_rates?: { extras?: Record<string, Pick<Extra, 'code' | 'status' | 'selected_quantity'>[]> }[];
  };
  one_way_rental?: boolean;
  prepay_selected?: boolean;
  driver_info?: Partial<ReservationDriver>;
  /** A number, or the session's record, of which the number counts. */
  billing_account?: string | { billing_account_number: string };
  additional_information?: Partial<ContractAnswer>[];
}

/** Members that stand in the link under their own names. */
const COPIED = [
  DEEPLINK_QS.IATA_NUMBER,
  DEEPLINK_QS.CASH_IN_CLUB_NUMBER,
  DEEPLINK_QS.RENTER_AGE,
  DEEPLINK_QS.REDEMPTION_DAY_COUNT,
  DEEPLINK_QS.PARTNER_REWARD_PROGRAM_CODE,
  DEEPLINK_QS.PARTNER_REWARD_PROGRAM_MEMBER_ID,
  DEEPLINK_QS.IGNORE_CONTRACT_FROM_PROFILE,
  DEEPLINK_QS.SHOW_CASH_IN_CLUB_NUMBER,
  DEEPLINK_QS.SHOW_PRODUCT_CODE,
  DEEPLINK_QS.PRODUCT_CODE,
  DEEPLINK_QS.CAR_CLASS_CODE,
] as const;

/** The same, for bookings that an agent made. */
const COPIED_FOR_AGENTS = [
  DEEPLINK_QS.BOOKING_AGENT,
  DEEPLINK_QS.LAST_NAME,
  DEEPLINK_QS.MEMBERSHIP_ID,
  DEEPLINK_QS.LOYALTY_BRAND,
] as const;

/** The query of a link that opens a booking like this one. `stop` names the step on which it opens. */
export function getReservationDeepLinkParams(reservation: LinkedReservation, stop?: string): DeepLinkParams {
  const params: DeepLinkParams = { v: '2' };
  /** A key that is written again keeps its place. */
  const write = (key: string, value: string | number | boolean | undefined) => {
    if (value) params[key] = value;
  };
  const { pickup_location, return_location, car_class_details, driver_info, billing_account } = reservation;

  for (const key of COPIED) write(key, reservation[key]);
  write(DEEPLINK_QS.PICKUP_LOCATION_ID, pickup_location?.id || pickup_location?.peopleSoftId);
  write(DEEPLINK_QS.RETURN_LOCATION_ID, return_location?.id || return_location?.peopleSoftId);
  write(DEEPLINK_QS.PICKUP_DATE, formatStamp(reservation.pickup_time, 'M/D/YYYY'));
  write(DEEPLINK_QS.PICKUP_TIME, formatStamp(reservation.pickup_time, 'HH:mm'));
  write(DEEPLINK_QS.RETURN_DATE, formatStamp(reservation.return_time, 'M/D/YYYY'));
  write(DEEPLINK_QS.RETURN_TIME, formatStamp(reservation.return_time, 'HH:mm'));
  const contractNumber = contractNumberOf(reservation);
  if (contractNumber !== undefined) params[DEEPLINK_QS.CONTRACT_NUMBER] = contractNumber;
  if (reservation.coupons) params[DEEPLINK_QS.COUPONS] = couponCodesOf(reservation.coupons).join(',');
  if (reservation.booking_agent) for (const key of COPIED_FOR_AGENTS) write(key, reservation[key]);

  write(DEEPLINK_QS.CAR_CLASS_CODE, car_class_details?.code);
  for (const [kind, extras] of Object.entries(car_class_details?.vehicle_rates?.[0]?.extras ?? {})) {
    for (const { code, status, selected_quantity } of extras) {
      const isChosen = typeof selected_quantity === 'number' && status !== 'MANDATORY';
      if (isChosen) write(`${DEEPLINK_QS.EXTRAS}.${kind}.${code}`, selected_quantity);
    }
  }
  params[DEEPLINK_QS.ONE_WAY_RENTAL] = Boolean(reservation.one_way_rental);
  params[DEEPLINK_QS.PREPAY_SELECTED] = Boolean(reservation.prepay_selected);

  write(DEEPLINK_QS.FIRSTNAME, driver_info?.first_name);
  write(DEEPLINK_QS.LAST_NAME, driver_info?.last_name);
  write(DEEPLINK_QS.EMAIL, driver_info?.email_address);
  write(DEEPLINK_QS.PHONENUMB, driver_info?.phone?.phone_number);
  write(
    DEEPLINK_QS.BILLINGNUMBER,
    typeof billing_account === 'object' ? billing_account?.billing_account_number : billing_account,
  );
  // "additionalInfo", "additionalInfo2", "additionalInfo3": by place, so that an answer left out leaves a gap.
  reservation.additional_information?.forEach(({ value }, index) => {
    if (value != null) params[`${DEEPLINK_QS.ADDITIONALINFO}${index === 0 ? '' : index + 1}`] = value;
  });
  write(DEEPLINK_QS.STOP, stop);
  params[DEEPLINK_QS.LOCALE] = `${CONFIG.LANGUAGE}_${CONFIG.COUNTRY}`;
  return params;
}

/** The same as text. */
export function getReservationDeepLinkQs(reservation: LinkedReservation, stop?: string): string {
  return getQsFromObj(getReservationDeepLinkParams(reservation, stop));
}

/** Nothing for a stamp of which only one half is chosen. */
function formatStamp(stamp: ClockText | undefined, pattern: string): string | undefined {
  const date = stamp ? readClock(stamp, CONFIG.PRAX_TIME_FORMAT) : undefined;
  return date?.isValid() ? date.format(pattern) : undefined;
}

/**
 * An empty number tells the link's reader to use none, not even the member's own. A member's own contract is left out:
 * it comes with the member.
 */
function contractNumberOf(reservation: LinkedReservation): string | undefined {
  const { contract_number, contract_details, ignore_contract_from_profile } = reservation;
  if (contract_details?.default_loyalty_contract) return undefined;
  const number = contract_number || contract_details?.contract_number;
  return number || (contract_number === '' || ignore_contract_from_profile ? '' : undefined);
}

/** A coupon that is used several times stands there as often. */
function couponCodesOf(coupons: NonNullable<LinkedReservation['coupons']>): string[] {
  return coupons.flatMap(coupon =>
    typeof coupon === 'string' ? [coupon] : Array.from({ length: coupon.quantity || 1 }, () => coupon.code),
  );
}
