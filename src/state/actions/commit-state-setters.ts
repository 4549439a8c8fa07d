// Filled next.
import { commitState } from '@/client-library/actions/reservations/commit';
import type { ContractAnswer } from '@/client-library/records';
import { globalDispatch } from '@/foundation/global-store';

/** Codes that stand for no airline. */
export const AirlineCode = { walk_in: 'WU', not_listed: 'XX' } as const;

// Single members of what the booking is sent with

export const setAutoCommsConsent = (auto_comms_consent_opt_in: boolean): void =>
  globalDispatch(commitState.set('auto_comms_consent_opt_in', { auto_comms_consent_opt_in }));
export const setRequestEmailPromotions = (request_email_promotions: boolean): void =>
  globalDispatch(commitState.set('request_email_promotions', { request_email_promotions }));
export const commitDriverFirstName = (first_name: string): void =>
  globalDispatch(commitState.set('first_name', { first_name }));
export const commitDriverLastName = (last_name: string): void =>
  globalDispatch(commitState.set('last_name', { last_name }));
export const commitDriverPhoneNumber = (phone_number: string): void =>
  globalDispatch(commitState.set('phone', { phone: { phone_number } }));
export const commitDriverEmail = (email_address: string): void =>
  globalDispatch(commitState.set('email_address', { email_address }));
/** It replaces the answer with the same id. */
export const commitAdditionalInfo = (additional_information: ContractAnswer): void =>
  globalDispatch(commitState.set('additional_information', { additional_information }));
export const clearCommittedAdditionalInfo = (): void =>
  globalDispatch(commitState.unset('additional_information'));
