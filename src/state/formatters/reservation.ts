// Filled next.
import type {
  CommitRecord,
  Extra,
  PaymentLine,
  Reservation,
  VehicleExtras,
  VehicleRate,
} from '@/client-library/records';
import type { ExtrasGroup, FormattedExtras } from '@/client-library/utils/reservation-extras';
import type { TripReference } from '@/foundation/services/account';
import { unfilled } from '@/foundation/unfilled';
import type { ExtrasSectionKey } from '../constants/booking';
import { RequirementOptions } from '../constants/booking';
import type { FormattedExtrasDataType } from '../constants/extras';

export * from '../constants/extras';
export { getLocationIcon } from './location-icon';
export type { LocationIconName } from './location-icon';
export { getTimeUnitKey } from './time-unit-key';
export type { FormattedExtras } from '@/client-library/utils/reservation-extras';

/** What is sent to book. */
export const formatCommitReservationRequest: (
  commit: CommitRecord,
  selectedPaymentMethod?: Reservation['selected_payment_method'],
) => CommitRecord = unfilled();

/** The rate for paying later. */
export const getVehicleRatesFromReservation: (
  reservation: Partial<Reservation> | null | undefined,
) => Partial<VehicleRate> = unfilled();

interface GroupExtras {
  /** All groups by kind. */
  (extras: Partial<VehicleExtras> | undefined): FormattedExtras;
  /** One group of all kinds. */
  (extras: Partial<VehicleExtras> | undefined, status: ExtrasGroup): Extra[];
}

export const getFormattedReservationExtras: GroupExtras = unfilled();

/** With two decimals: "7.50". */
export const calculateDifference: (a: number | string, b: number | string) => string = unfilled();

/** An extra, or a line of text in the place of one. */
export type SectionItem = Pick<Extra, 'name'> & Partial<Extra>;

/** A part of the extras screen, whose first step is for protections and whose second is for equipment. */
export interface ExtrasSection {
  key: ExtrasSectionKey;
  title: string;
  data: SectionItem[];
  step?: 1 | 2;
  canExpand?: boolean;
  footer?: boolean;
  banner?: string;
  showModify?: boolean;
  noOptionalSection?: boolean;
  selectedSection?: boolean;
  isOnlyMandatoryOrIncludedPP?: boolean;
}

export const buildExtraSection: (extras: FormattedExtras, isShowingFirstStep: boolean) => ExtrasSection[] =
  unfilled();

/** A group of extras at the review. */
export interface ExtrasDataSection {
  type: FormattedExtrasDataType;
  title: string;
  data: Extra[];
}

/** Only groups that hold something. */
export const getFormattedExtrasData: (extras: FormattedExtras) => ExtrasDataSection[] = unfilled();

export interface ExtraLineItem {
  key: string;
  displayTitle: string;
  disclaimer: string;
  displayValue: string;
  showLink: boolean;
  bannerTitle: string;
  bannerDescription: string;
}

export const getFormattedExtraLineItems: (line: PaymentLine, extras: readonly Extra[]) => ExtraLineItem =
  unfilled();

/** A guest's booking that is kept on the phone. */
export interface SavedReservation {
  confirmationNumber: string;
  firstName: string;
  lastName: string;
  pickUpTimeUtc?: string;
}

export const formatTrips = (saved: readonly SavedReservation[]): TripReference[] =>
  saved.map(({ confirmationNumber, firstName, lastName }) => ({
    confirmation_number: confirmationNumber,
    first_name: firstName,
    last_name: lastName,
  }));

/** Whether a country asks for a date of the driver's licence. */
export const checkIfIsOptionalOrMandatory = (requirement?: string | null): boolean =>
  requirement === RequirementOptions.OPTIONAL || requirement === RequirementOptions.MANDATORY;
