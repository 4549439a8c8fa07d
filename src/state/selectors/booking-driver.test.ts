/*
 * Checks who is shown as the driver of a booking, in a table that crosses guest or member with
 * new, repeated or changed bookings. Each row builds a state with the small helpers and compares
 * name, email and phone as one text.
 */
import type { State } from '@/client-library';
import type { CommitDriver } from '@/client-library/records';
import { write } from '../create-slice';
import { key } from '../selecting';
import { selectBookingDriver } from './booking-driver';
import { emptyState, stateWith } from './testing';

const ann = stateWith({ memberNumber: 'K2' });
const bob: CommitDriver = {
  first_name: 'Bob',
  last_name: 'Hay',
  email_address: 'bob@example.com',
  phone: { phone_number: '555' },
};
const entered = (state: State, driver: CommitDriver) =>
  write(state, key('nuvi.ui.reservations.commit'), { driver_info: driver });
/**
 * Marks the booking as a change of an existing one, which keeps the profile from filling any gap.
 */
const changing = (state: State) => write(state, key('nuvi.session.tovo.reservation.modify'), true);
const repeating = (state: State) => write(state, key('app.reservation.shouldIncludeContactDetails'), true);

const profile = 'Ann Lee a•••@example.com •••••0123';
/**
 * A driver record that exists but names nobody: its presence alone must not push the profile
 * aside.
 */
const onlyOptions: CommitDriver = { request_email_promotions: false };

// In the fifth row the sources mix: the name comes from the profile, while the email and phone
// that were entered stay.
test.each<[string, State, string]>([
  ['a guest, before entering anybody', emptyState, ''],
  ['a guest, after entering somebody', entered(emptyState, bob), 'Bob Hay bob@example.com 555'],
  ['a member', ann, profile],
  ['a member who has seen the options', entered(ann, onlyOptions), profile],
  ['a member who was a guest a moment ago', entered(ann, bob), 'Ann Lee bob@example.com 555'],
  [
    'a member who repeats a booking with its driver',
    repeating(entered(ann, bob)),
    'Bob Hay bob@example.com 555',
  ],
  ['a member who repeats a booking without one', repeating(ann), profile],
  ['a member who changes a booking', changing(entered(ann, { first_name: 'Bob' })), 'Bob'],
])('The driver of %s', (_, state, expected) => {
  const { firstName, lastName, email, phoneNumber } = selectBookingDriver(state);
  // Empty fields still add their spaces to the join, so "Bob" alone would end in three of them
  // without `trim`.
  expect([firstName, lastName, email, phoneNumber].join(' ').trim()).toBe(expected);
});
