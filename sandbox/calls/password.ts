import type { Refusal } from '../core/call';
import { refusal } from '../core/call';

/** At least 8 characters with a letter and a digit, and nothing that is easily guessed. */
export function passwordFault(
  password: string,
  { firstName, lastName }: { firstName: string; lastName: string },
): Refusal | undefined {
  const text = password.toLowerCase();
  const guessable = ['password', firstName.toLowerCase(), lastName.toLowerCase()].some(
    word => word !== '' && text.includes(word),
  );
  return password.length >= 8 && /[a-z]/.test(text) && /\d/.test(text) && !guessable
    ? undefined
    : refusal('RNTR00711', 'This password does not meet the requirements.');
}
