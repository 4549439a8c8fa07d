/*
 * Checks the verdict on a link's answer for messages about the link, messages about its
 * reservation, and answers that leave both out.
 */
import type { ServiceMessage } from '@/client-library/records';
import { hasDeeplinkError } from './has-deeplink-error';

const expired: ServiceMessage = { code: 'TRIP_DEEPLINK_EXPIRED', message: 'The link has expired.' };
/**
 * In the fourth row this comes first and `expired` second. Only the first message of the
 * reservation is looked at, so the result is false.
 */
const mismatch: ServiceMessage = { code: 'TOVO_RENTAL_AUTH_MISMATCH_ERROR', message: 'Another account.' };

test.each<[what: string, messages: ServiceMessage[], ofReservation: ServiceMessage[], isError: boolean]>([
  ['nothing', [], [], false],
  ['a message about the link', [expired], [], true],
  ['one about the reservation', [], [expired], true],
  ['another account', [], [mismatch, expired], false],
  ['another account, and a message about the link', [expired], [mismatch], true],
])('a link whose answer says %s', (_, messages, ofReservation, isError) => {
  // Both lists are set in each row, since a message in either can decide.
  const pre_selected = { messages, reservation: { messages: ofReservation } };
  expect(hasDeeplinkError({ session: { tovo: { reservation: { pre_selected } } } })).toBe(isError);
});

test('an answer without such messages is no error', () => {
  expect(hasDeeplinkError({})).toBe(false);
  expect(hasDeeplinkError({ session: { tovo: { reservation: { pre_selected: {} } } } })).toBe(false);
});
