import { commitState } from '@/client-library/actions/reservations/commit';
import type { ContractAnswer } from '@/client-library/records';
import { AirlineCode as codes } from '@/state/constants/booking';
import { globalDispatch } from '@/state/global-store';

export {
  setDriverEmail as commitDriverEmail,
  setDriverFirstName as commitDriverFirstName,
  setDriverLastName as commitDriverLastName,
  setDriverPhone as commitDriverPhoneNumber,
} from './reservation';

/** Codes that stand for no airline. */
export const AirlineCode = { walk_in: codes.WALK_IN, not_listed: codes.NOT_LISTED } as const;

export const setAutoCommsConsent = (auto_comms_consent_opt_in: boolean): void =>
  globalDispatch(commitState.set('auto_comms_consent_opt_in', { auto_comms_consent_opt_in }));
export const setRequestEmailPromotions = (request_email_promotions: boolean): void =>
  globalDispatch(commitState.set('request_email_promotions', { request_email_promotions }));
/** It replaces the answer with the same id. */
export const commitAdditionalInfo = (additional_information: ContractAnswer): void =>
  globalDispatch(commitState.set('additional_information', { additional_information }));
export const clearCommittedAdditionalInfo = (): void =>
  globalDispatch(commitState.unset('additional_information'));
