import { CONFIG } from '../config/config';
import type { ServiceType } from '../constants';
import { REQUEST } from '../constants';
import type { ServiceMessage } from '../records';
import { types } from '../utils/types';
import type { ServiceDescriptor } from './types';

/** What the library looks at in an answer. All else is the caller's. */
export interface AnswerRecord {
  messages?: ServiceMessage[];
  session?: unknown;
  prax?: unknown;
  vessa?: unknown;
  [member: string]: unknown;
}

/** A server in trouble, or somebody's sign-in page in between, answers with texts, broken JSON or nothing. */
export function isUsable(
  answer: unknown,
  { answers }: ServiceDescriptor,
  serviceType?: ServiceType,
): answer is AnswerRecord {
  if (typeof answer === 'string') return answers === 'text';
  if (Array.isArray(answer)) return answers === 'list' || !hasSession(serviceType);
  if (!isRecord(answer)) return false;
  const { messages } = answer;
  return !Array.isArray(messages) || messages.every(isRecord);
}

/** Both keep the conversation with the user in a session, and send messages for people. */
export function hasSession(serviceType?: ServiceType): boolean {
  return serviceType === REQUEST.TOVO || serviceType === REQUEST.CDA;
}

/** Some calls answer with the session itself instead of a record that holds it. */
export function sessionOf(answer: AnswerRecord): object | undefined {
  if (isRecord(answer.session)) return answer.session;
  return answer.prax || answer.vessa ? answer : undefined;
}

/** The messages that users may see, with the texts that the configuration has for them. */
export function readMessages(messages: readonly ServiceMessage[]): ServiceMessage[] {
  return messages
    .filter(({ display_as }) => display_as !== 'silent')
    .map(message => {
      const isLeftToUs = CONFIG.STATUS_I18N_CODE && message.display_as === 'STATUS_I18N_CODE';
      if (!isLeftToUs && message.message !== '') return message;
      return { ...message, message: CONFIG.ERROR_STATUS[message.code] || CONFIG.ERROR_DEFAULT };
    });
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return types(value).isObject;
}
