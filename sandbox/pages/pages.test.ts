/*
 * Runs the card page over HTTP against the real API and page routes, then looks straight into the
 * shared worlds to see what was stored. Each test logs in and opens a card session of its own
 * through `openCardPage`, so no test depends on a card that another one entered. The button ids
 * and the error text are repeated here literally and must change together with the page.
 */
import express from 'express';
import type { CardSessionAnswer } from '../../src/client-library/records';
import { calls } from '../calls';
import { api } from '../core/api';
import { Worlds } from '../core/worlds';
import type { AcceptedCard } from '../data/state';
import { createClient, serve } from '../testing';
import { pages } from '.';

const success = 'https://app.example/success.html';
const failure = 'https://app.example/failure.html';

/**
 * Shared with the server below, which lets the tests read a session that was created by a request.
 */
const worlds = new Worlds();
let server: Awaited<ReturnType<typeof serve>>;

beforeAll(async () => {
  server = await serve(express().use(api(worlds, calls)).use(pages(worlds)));
});
afterAll(() => server.close());

/**
 * Logs in, opens a card session and returns the means to use its page. Fields in `more` come last
 * in the request, so they add to or replace the standard ones.
 */
async function openCardPage(more: object = {}) {
  const owner = createClient(server.origin);
  await owner.ask('POST', '/kovara-kwt/profile/login', {
    username: 'ann@example.com',
    password: 'Secret123',
    remember_credentials: false,
  });
  const { body } = await owner.ask<CardSessionAnswer>('POST', '/kovara-kwt/profile/cardSubmissionSession', {
    success_url: success,
    failure_url: failure,
    renter_first_name: 'Ann <b>',
    renter_last_name: 'Lee',
    ...more,
  });
  const { session_id: id, card_submission_url: address } = body.submission_context_data;
  // The app shows the page in a browser of its own, without the owner's cookies.
  const browser = createClient(server.origin);
  // Only the path is kept, because the client already asks the test server's own origin.
  const page = new URL(address).pathname;
  return {
    press: (button: string, card: object = { number: '4111 1111 1111 1111', expiry: '2030-05' }) =>
      browser.ask('POST', page, { button, ...card }, { headers: { 'Content-Type': 'application/json' } }),
    show: async () => (await browser.ask<string>('GET', page)).body,
    // Looks the session up at each call, so it shows the state after the latest press.
    accepted: () => worlds.findCardSession(id)?.session.accepted,
  };
}

/**
 * What the default card of `press` turns into: the leading 4 gives VISA, and the last four digits
 * are 1111.
 */
const credit: AcceptedCard = {
  cardType: 'VISA',
  lastFour: '1111',
  expirationDate: '2030-05',
  paymentType: 'CREDIT_CARD',
};

// Each row holds the button, the addresses in the answer and the card stored afterwards. The
// failing payments still go to the success address: their difference lies in `refuseCommitWith`
// alone.
test.each<[string, string[], AcceptedCard | undefined]>([
  ['accept', [success], credit],
  ['accept-twice', [success, success], credit],
  ['accept-query', [`${success}?x=1`], credit],
  ['debit', [success], { ...credit, paymentType: 'DEBIT_CARD' }],
  ['debit-failed', [success], { ...credit, paymentType: 'DEBIT_CARD', vriFailed: true }],
  ['no-transaction', [success], { ...credit, refuseCommitWith: 'TARQ_PREPAY_TRANSACTION_FAILED' }],
  ['no-reservation', [success], { ...credit, refuseCommitWith: 'TARQ_PREPAY_RESERVATION_FAILED' }],
  ['not-eligible', [success], { ...credit, refuseCommitWith: 'TARQ_DNR_USER_PREPAY_INELIGIBLE' }],
  ['decline', [failure], undefined],
])('the button "%s" of the card page', async (button, addresses, card) => {
  const { press, accepted, show } = await openCardPage();
  // Shows that the page really offers the button, since the press below posts its id without using
  // the form.
  expect(await show()).toContain(`data-testid="${button}"`);
  expect((await press(button)).body).toEqual({ addresses });
  expect(accepted()).toEqual(card);
});

test('a card is told by its number, and a wrong number is not taken', async () => {
  const { press, accepted } = await openCardPage();
  // No card type starts with 9, so the number is refused although it has enough digits.
  expect(await press('accept', { number: '9111 1111 1111 1111' })).toMatchObject({
    status: 400,
    body: { error: 'This is not the number of a card.' },
  });
  // A refusal stores nothing and leaves the session open, so the next press on the same page
  // succeeds.
  expect(accepted()).toBeUndefined();

  await press('accept', { number: '3782 822463 10005' });
  expect(accepted()).toMatchObject({ cardType: 'AMERICAN_EXPRESS', lastFour: '0005' });
});

test('of a stored card only the security code is asked', async () => {
  const { show, press, accepted } = await openCardPage({ payment_instrument_id: 'instrument-K2-2' });
  expect(await show()).not.toContain('Card number');
  // Sends neither number nor expiry, as the form of a stored card does. Type and last digits can
  // then come only from the member's stored card.
  await press('accept', {});
  expect(accepted()).toMatchObject({ cardType: 'MASTERCARD', lastFour: '4444' });
});

test('what people typed is shown as text', async () => {
  const { show } = await openCardPage();
  // The name was given as "Ann <b>" and "Lee". The signs < and > have the codes 60 and 62.
  expect(await show()).toContain('Ann &#60;b&#62; Lee');
});
