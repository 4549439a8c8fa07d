/*
 * Turns a contract code into a contract and decides whether a booking may go on with it.
 * checkContract tests what particular contract numbers demand and then the answers needed before
 * prices, while withAnswers merges newly sent answers into the earlier ones. Problems are thrown,
 * so a normal return means that the check was passed.
 */
import type { ContractAnswer, ContractField } from '../../src/client-library/records';
import { count, list, optional, record, text } from '../core/body';
import type { CallContext } from '../core/call';
import { refusal, TimedOut } from '../core/call';
import type { Contract } from '../data/contracts';
import { findContract } from '../data/contracts';
import type { Booking } from '../data/reservations';

/** What companies and promotions ask before somebody may book with their code. */

export function knownContract(code: string): Contract {
  // The deal is still announced, but its contract is gone.
  if (code === 'DEAL2') throw refusal('PROMO_UNAVAILABLE', 'This promotion has ended.');
  const contract = findContract(code);
  if (!contract) throw refusal('TARQ_ACCOUNT_INVALID_CONTRACT', 'This code is not valid.');
  return contract;
}

interface ContractRequest extends Pick<Booking, 'travelPurpose' | 'contractAnswers'> {
  pin?: string;
}

/** Refuses a code that can't be used, or not yet. */
export function checkContract(
  { details }: Contract,
  { pin, travelPurpose, contractAnswers }: ContractRequest,
  { state }: CallContext,
): void {
  // Numbers that are not listed go straight on to the answers below, as do LOGIN1, PIN001 and
  // PURP01 once their condition is met. OTHER1 and TIME01 always end here.
  switch (details.contract_number) {
    case 'LOGIN1':
      if (state.session.memberNumber) break;
      throw refusal('TARQ_LOGIN_SYSTEM_ERROR', 'Sign in to use this code.');
    case 'OTHER1':
      throw refusal('TARQ_CONTRACT_NOT_ON_PROFILE', 'This code is not on your profile.');
    case 'PIN001':
      if (!pin) throw refusal('TARQ_CONTRACT_PIN_REQUIRED', 'This code needs a PIN.');
      if (pin !== 'ABC') throw refusal('TARQ_CONTRACT_PIN_INVALID', 'This PIN is wrong.');
      break;
    case 'PURP01':
      if (travelPurpose) break;
      throw refusal('TARQ_TRAVEL_PURPOSE_NOT_SPECIFIED', 'Is this trip for business or leisure?');
    case 'TIME01':
      throw new TimedOut();
  }
  // Fields without this flag may still be unanswered at this point. Of several missing answers,
  // the refusal names the first.
  const beforeRates = details.additional_information.filter(field => field.validate_additional_info);
  const missing = missingAnswer(beforeRates, contractAnswers);
  if (missing) {
    throw refusal('TARQ_RES_PRE_RATE_ADDITIONAL_FIELD_REQUIRED', `${missing.name} is needed before prices.`);
  }
}

/**
 * The sequence may be sent, but withAnswers stores the one from the contract's field instead.
 */
export const answersReader = list(record({ id: text, sequence: optional(count), value: optional(text) }));

/** The answers given before, with the new ones in the place of those to the same questions. */
export function withAnswers(
  given: ReturnType<typeof answersReader>,
  before: ContractAnswer[],
  contract: Contract | undefined,
): ContractAnswer[] {
  // Without a contract there are no fields, so any answer sent is refused.
  const fields = contract?.details.additional_information ?? [];
  // Setting a key again keeps its position in a Map: with answers a and b, a new a still leaves
  // the order a, b. If an id is sent twice, the later value stays.
  const answers = new Map(before.map(answer => [answer.id, answer]));
  for (const { id, value } of given) {
    const field = fields.find(each => each.id === id);
    if (!field) throw refusal('SANDBOX_REFUSED', `additional_information "${id}" is not asked for`);
    // An answer sent without a value takes back the earlier one.
    if (!value) {
      answers.delete(id);
      continue;
    }
    if (!isPossible(value, field)) {
      throw refusal('TARQ_RES_INVALID_ADDITIONAL_FIELD', `${field.name} is not valid.`);
    }
    answers.set(id, { id, sequence: field.sequence, name: field.name, value });
  }
  return [...answers.values()];
}

export function missingAnswer(fields: ContractField[], answers: ContractAnswer[]): ContractField | undefined {
  return fields.find(({ required, id }) => required && !answers.some(answer => answer.id === id));
}

function isPossible(value: string, { type, supported_values: choices }: ContractField): boolean {
  // The value "wrong" is refused for every type of field. A DROPDOWN otherwise needs one of its
  // supported values exactly, and other types take any text.
  return value !== 'wrong' && (type !== 'DROPDOWN' || choices.some(choice => choice.value === value));
}
