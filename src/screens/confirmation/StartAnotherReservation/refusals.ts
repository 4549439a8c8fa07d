/*
 * Maps error codes to a text that names the part of the booking that can't be repeated. Several
 * codes share one text, and a code without an entry falls back on the message the error brings
 * itself.
 */
import { TOVOErrorCode as codes } from '@/foundation/constants/error-codes';
import { tx, type TextKey } from '@/localization';
import type { ApiError } from '@/services/errors';

/** What the user has chosen and can't have a second time, by the codes that say so. */
const refusals: [TextKey, readonly string[]][] = [
  [
    'start_another_res_vehicle_class_not_available',
    [
      codes.VEHICLE_UNAVAILABLE,
      codes.TARQ_PREVIOUS_VEHICLE_NOT_FOUND,
      codes.TARQ_RES_CAR_CLASS_UN_AVAILABLE,
      codes.TARQ_RES_INVALID_VEHICLE_SELECTION,
      codes.TARQ_RES_VEHICLE_NOT_AVAILABLE,
      codes.TARQ_PAY_LATER_RATES_NOT_AVAILABLE,
    ],
  ],
  [
    'start_another_res_promotion_not_available',
    [
      codes.KAPP_NO_LOCAL_DEALS,
      codes.KAPP_PROMOTION_EXPIRED,
      codes.TARQ_PROMO_EXPIRED,
      codes.TARQ_PROMO_NOT_AVAILABLE_NOW,
      codes.TARQ_RES_PROMO_INVALID_COUNTRY,
      codes.TARQ_ACCOUNT_INVALID_CONTRACT,
      codes.KAPP_PROMOTION_UNAVAILABLE,
    ],
  ],
  [
    'start_another_res_cid_not_available',
    [
      codes.TARQ_TRAVEL_PURPOSE_NOT_SPECIFIED,
      codes.TARQ_BUSINESS_LEISURE_CONTRACT_NOT_ON_PROFILE,
      codes.TARQ_CONTRACT_NOT_ON_PROFILE,
      codes.TARQ_RES_INVALID_CONTRACT_FOR_SELECTED_PERIOD,
      codes.TARQ_CONTRACT_CAN_NOT_BE_USED,
    ],
  ],
  ['start_another_res_vehicle_class_filter_not_available', [codes.TOVO_NO_VEHICLES_AVAILABLE]],
];

export function textOfRefusal({ code, message }: ApiError): string {
  // The first row holding the code wins, so a code should stand in one row only.
  // KAPP_PROMOTION_EXPIRED, for one, yields the promotion text. The empty array lets the
  // destructuring give undefined when no row matches.
  const [key] = refusals.find(([, itsCodes]) => itsCodes.includes(code)) ?? [];
  return key ? tx(key) : message;
}
