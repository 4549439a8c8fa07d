/*
 * Turns booking records into what screens show and what is sent to the server, and passes on the
 * neighbouring formatters so that callers need one import. Grouping extras and choosing a rate are
 * left to the client library, whose functions are renamed on import because the exports here bear
 * the same names. No state is kept between calls, and the functions here do not write to their
 * arguments themselves.
 */
import type {
  ClockText,
  CommitRecord,
  Extra,
  PaymentLine,
  Reservation,
  TripReference,
  VehicleExtras,
  VehicleRate,
} from '@/client-library/records';
import type { ExtrasGroup, FormattedExtras } from '@/client-library/utils/reservation-extras';
import {
  getFormattedReservationExtras as groupExtras,
  getVehicleRatesFromReservation as findRate,
} from '@/client-library/utils/reservation-extras';
import { formatPrice, isStringMasked } from '@/foundation/texts';
import { tx } from '@/localization';
import { RequirementOptions } from '../constants/booking';
import { PaymentLineItemStatus } from '../constants/extras';
import { getTimeUnitKey } from './time-unit-key';

export * from '../constants/extras';
export * from './extras-sections';
export { getLocationIcon } from './location-icon';
export type { LocationIconName } from './location-icon';
export { getTimeUnitKey } from './time-unit-key';
export type { FormattedExtras } from '@/client-library/utils/reservation-extras';

/** What is sent to book. */
export function formatCommitReservationRequest(
  commit: CommitRecord,
  selectedPaymentMethod?: Reservation['selected_payment_method'],
): CommitRecord {
  const { billing_account, driver_info } = commit;
  // A shallow copy: its members are still the caller's own objects. That is why `driver_info` is
  // replaced below and not written into, which would change `commit` as well.
  const request = { ...commit };
  // The server doesn't know an account by the number that it has masked itself.
  if (selectedPaymentMethod && billing_account && isStringMasked(billing_account)) {
    // With •••01 in the commit and 55501 in the payment method, 55501 is sent. Without a payment
    // method the number goes out as it came.
    request.billing_account = selectedPaymentMethod.billing_number;
  }
  if (driver_info) {
    // `driver` lacks the key altogether, so a request without an address has no `email_address`,
    // not an empty one.
    const { email_address, ...driver } = driver_info;
    // Blanks in front stay. An address of blanks alone becomes an empty string, which counts as
    // none below.
    const email = email_address?.trimEnd();
    // Without one, members are written to at the address of their profile.
    request.driver_info = email ? { ...driver, email_address: email } : driver;
  }
  return request;
}

/** The rate for paying later. */
export const getVehicleRatesFromReservation = (
  reservation: Partial<Reservation> | null | undefined,
): Partial<VehicleRate> => findRate({ reservation });

/** All groups by kind. */
export function getFormattedReservationExtras(extras: Partial<VehicleExtras> | undefined): FormattedExtras;
/** One group of all kinds: equipment, then fuel, then insurance. */
export function getFormattedReservationExtras(
  extras: Partial<VehicleExtras> | undefined,
  status: ExtrasGroup,
): Extra[];
/**
 * `status` decides the shape of the result: a record of groups without it, a single list with it.
 * The overloads tell callers which one they get.
 */
export function getFormattedReservationExtras(
  extras: Partial<VehicleExtras> | undefined,
  status?: ExtrasGroup,
): FormattedExtras | Extra[] {
  return status ? groupExtras({ extras, status }) : groupExtras({ extras });
}

/** With two decimals: "7.50". */
export const calculateDifference = (a: number | string, b: number | string): string =>
  (Number(a) - Number(b)).toFixed(2);

/**
 * One row of the price list, ready to draw. The banner texts are empty strings when no extra
 * belongs to the line.
 */
interface ExtraLineItem {
  key: string;
  displayTitle: string;
  disclaimer: string;
  displayValue: string;
  showLink: boolean;
  bannerTitle: string;
  bannerDescription: string;
}

/**
 * Joins a payment line with the extra it pays for. A daily rate of £10.00 with a total of £30.00
 * gives the disclaimer " £10.00 / " followed by the text for a day, and the value "£30.00". An
 * included line shows a fixed text in place of the total and no rate.
 */
export function getFormattedExtraLineItems(line: PaymentLine, extras: readonly Extra[]): ExtraLineItem {
  // The first extra with the code wins. When there is none, the line still gets a row, but no
  // link.
  const extra = extras.find(({ code }) => code === line.code);
  const isIncluded = line.status === PaymentLineItemStatus.INCLUDED;
  // A rate is for one unit, so the count of 1 asks for the singular. Without a rate type this is
  // an empty string, which `unit &&` keeps away from `tx`.
  const unit = getTimeUnitKey(1, line.rate_type);
  return {
    // Lines can share a description.
    key: `${line.description}${Math.floor(Math.random() * 100)}`,
    displayTitle: extra?.name ?? line.description,
    disclaimer: isIncluded ? '' : ` ${formatPrice(line.rate_amount_view, false)} / ${unit && tx(unit)}`,
    displayValue: isIncluded ? tx('payment_line_item_included') : formatPrice(line.total_amount_view, false),
    showLink: extra !== undefined,
    bannerTitle: extra?.name ?? '',
    bannerDescription: extra?.detailed_description ?? '',
  };
}

/** A guest's booking that is kept on the phone. */
export interface SavedReservation {
  confirmationNumber: string;
  firstName: string;
  lastName: string;
  /**
   * Stays on the phone's side: formatTrips leaves it out of the reference.
   */
  pickUpTimeUtc?: ClockText;
}

/**
 * Order and duplicates are kept, so each reference stands at the place of its saved booking.
 */
export const formatTrips = (saved: readonly SavedReservation[]): TripReference[] =>
  saved.map(({ confirmationNumber, firstName, lastName }) => ({
    confirmation_number: confirmationNumber,
    first_name: firstName,
    last_name: lastName,
  }));

/** Whether a country asks for a date of the driver's licence. */
export const checkIfIsOptionalOrMandatory = (requirement?: string | null): boolean =>
  requirement === RequirementOptions.OPTIONAL || requirement === RequirementOptions.MANDATORY;
