/*
 * Merges the tables for sign-in, profile, cards and enrolment into one, where a later table wins
 * on an equal key.
 */
import type { CallTable } from '../core/call';
import { cardCalls } from './cards';
import { enrolmentCalls } from './enrolment';
import { profileCalls } from './profile';
import { signInCalls } from './sign-in';

export const accountCalls: CallTable = { ...signInCalls, ...profileCalls, ...cardCalls, ...enrolmentCalls };
