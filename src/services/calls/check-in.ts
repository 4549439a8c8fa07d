import type {
  CheckInDriverDetailsPayload,
  ClockText,
  DriverLicenseLookupPayload,
  ExtraSelection,
} from '@/client-library/records';
import { services } from '@/client-library/services';
import { CancelServicesKey } from '@/foundation/cancel-registry';
import { PaymentCssStyles } from '@/state/constants/payment';
import type { CallOptions } from '../request';
import { performAppRequest } from '../request';
import { cardSession } from './payment';

// The steps of a check-in. Each answer brings the whole ticket, which the store then holds.

const { ticket } = services.tovo;

export const initiateCheckin = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: ticket.checkInInitiate }, options);

/** Ends the check-in at the server. A screen that leaves calls `clearCheckInSession`, which forgets it here too. */
export const clearCurrentTicketSession = (options?: CallOptions) =>
  performAppRequest('opens check-in', { service: ticket.clearCurrentTicketSession }, options);

// The driver

/** Makes the member who is signed in the driver. */
export const checkInDriverAssociate = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: ticket.driverAssociate }, options);

export const driverLookup = <Silent extends boolean = false>(
  payload: DriverLicenseLookupPayload,
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'changes booking',
    { service: ticket.driverLookup, data: { payload } },
    { ...options, silent },
  );

export const commitCheckinDriverDetails = <Silent extends boolean = false>(
  payload: CheckInDriverDetailsPayload,
  silent?: Silent,
  options?: CallOptions,
) =>
  performAppRequest(
    'changes booking',
    { service: ticket.driverDetailsCommit, data: { payload } },
    { ...options, silent },
  );

/** The renter has seen that young drivers pay a fee. */
export const ackYoungFee = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: ticket.ackYoungFee }, options);

// The rental

/** Without a time the ticket keeps its own. */
export const commitCheckInReservationDetails = (pickup_time?: ClockText, options?: CallOptions) =>
  performAppRequest(
    'changes booking',
    { service: ticket.reservationDetailsCommit, data: { payload: pickup_time ? { pickup_time } : {} } },
    options,
  );

export const upgradeCarClassCheckIn = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: ticket.upgradeCarClass }, options);
export const undoUpgradeCarClassCheckIn = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: ticket.undoUpgradeCarClass }, options);

export interface ExtrasChoice {
  extras: readonly Pick<ExtraSelection, 'code' | 'quantity'>[];
}

export const commitProtectionAddon = (payload: ExtrasChoice, options?: CallOptions) =>
  performAppRequest(
    'changes booking',
    { service: ticket.protectionAddonsCommit, data: { payload } },
    options,
  );
/** Ends the step, with the protections that were committed. */
export const submitProtectionAddon = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: ticket.protectionAddonsSubmit }, options);

export const commitExtras = (payload: ExtrasChoice, options?: CallOptions) =>
  performAppRequest(
    'changes booking',
    { service: ticket.extrasAddonsCommit, data: { payload } },
    { ...options, cancelServiceKey: CancelServicesKey.checkInCommitExtras },
  );
/** Ends the step, with the extras that were committed. */
export const submitExtras = (options?: CallOptions) =>
  performAppRequest('changes booking', { service: ticket.extrasAddonsSubmit }, options);

// Payment and terms

/** Opens the page for a card. */
export const checkInPaymentInitiate = (
  renterFirstName: string,
  renterLastName: string,
  options?: CallOptions,
) =>
  performAppRequest(
    'changes booking',
    {
      service: ticket.paymentInitiate,
      data: { payload: cardSession(PaymentCssStyles.CHECKIN_ADD_PAYMENT, renterFirstName, renterLastName) },
    },
    options,
  );

/** Keeps the card that was entered on the page of this session. */
export const getPaymentCardDetails = (session_id: string, options?: CallOptions) =>
  performAppRequest(
    'saves booking',
    { service: ticket.getPaymentCardDetails, data: { payload: { session_id } } },
    options,
  );

export const paymentConfirm = (payment_reference_id?: string, options?: CallOptions) =>
  performAppRequest(
    'saves booking',
    {
      service: ticket.paymentConfirm,
      data: { payload: payment_reference_id ? { payment_reference_id } : {} },
    },
    options,
  );

export const getTermsandConditions = (options?: CallOptions) =>
  performAppRequest('reads', { service: ticket.getTermsAndConditions }, options);

/** Checks in. */
export const termsAndConditionsCommit = (options?: CallOptions) =>
  performAppRequest('saves booking', { service: ticket.termsConditionsCommit }, options);
