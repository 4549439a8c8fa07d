import type { PaymentMethod } from '@/client-library/records';
import { services } from '@/client-library/services';
import { PaymentCssStyles, PaymentMethodSubmissionConst, PaymentUrls } from '@/state/constants/payment';
import type { PaymentMethodSubmission } from '@/state/constants/payment';
import type { CallOptions } from '../request';
import { performAppRequest } from '../request';
import { updateMode } from './profile';

const { tovo } = services;

export const addPaymentToProfile = (
  method: { payment_session_id: string; preferred?: boolean },
  options?: CallOptions,
) =>
  performAppRequest(
    'saves cards',
    {
      service: tovo.profile.addPayment,
      data: { payload: { ...updateMode, payment_method: { ...method } } },
    },
    options,
  );

export const updatePayment = (payment_method: Partial<PaymentMethod>, options?: CallOptions) =>
  performAppRequest(
    'saves cards',
    {
      service: tovo.profile.modify,
      data: { payload: { payment: { payment_method } }, opts: { modes: { update: true } } },
    },
    options,
  );

export const removePayment = (payment_id: string, options?: CallOptions) =>
  performAppRequest(
    'saves cards',
    { service: tovo.profile.removePayment, data: { endpoint: { payment_id } } },
    options,
  );

/** For the profile. With the id of a saved card it is changed. */
export const startPaymentMethodSession = (
  renterFirstName: string,
  renterLastName: string,
  instrumentId?: string,
  options?: CallOptions,
) =>
  performAppRequest(
    // What is in doubt is settled before anybody enters a card again.
    'opens card page',
    {
      service: tovo.profile.cardSubmissionSession,
      data: {
        payload: cardSession(
          PaymentCssStyles[instrumentId ? 'EDIT' : 'ADD_TO_PROFILE'],
          renterFirstName,
          renterLastName,
          instrumentId,
        ),
      },
    },
    options,
  );

/** For a booking. */
export const startReservationPaymentMethodSession = (
  submissionType: PaymentMethodSubmission,
  instrumentId: string | undefined,
  renterFirstName: string,
  renterLastName: string,
  options?: CallOptions,
) => {
  const isForProfile = submissionType === PaymentMethodSubmissionConst.ADD_TO_PROFILE;
  return performAppRequest(
    isForProfile ? 'opens card page' : 'changes booking',
    {
      service: isForProfile ? tovo.profile.cardSubmissionSession : tovo.reservations.cardSubmissionSession,
      data: {
        payload: cardSession(PaymentCssStyles[submissionType], renterFirstName, renterLastName, instrumentId),
      },
    },
    options,
  );
};

/** What the page for a card is opened with. */
export function cardSession(
  style_sheet_url: string,
  renter_first_name: string,
  renter_last_name: string,
  payment_instrument_id?: string,
) {
  return {
    success_url: PaymentUrls.success,
    failure_url: PaymentUrls.failure,
    style_sheet_url,
    renter_first_name,
    renter_last_name,
    ...(payment_instrument_id && { payment_instrument_id }),
  };
}
