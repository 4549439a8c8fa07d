/** @jest-environment node */
import type { CardSessionAnswer } from '@/client-library/records';
import { httpClient } from '@/client-library/request/http-client';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import {
  selectAvailablePaymentMethod,
  selectCheckInPaymentDetailsScreenData,
} from '@/state/selectors/check-in-session';
import { fetchCheckin } from '../calls/booking';
import { checkInPaymentInitiate } from '../calls/check-in';
import { watchTurns } from '../turns';
import { recordCheckInCard } from './check-in-card';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

/** Enters a card on the bank's page. */
async function enter(number: string): Promise<string> {
  const answer: CardSessionAnswer = await checkInPaymentInitiate('Ann', 'Lee');
  const { card_submission_url: page, session_id } = answer.submission_context_data;
  // Stands in for the form on the bank's page. The card is then known by the id of this session,
  // with which recordCheckInCard fetches it.
  await httpClient.post(page, { button: 'accept', number });
  return session_id;
}

/** The card that the app shows as chosen, and the one on the ticket. */
const cards = () => {
  const state = globalState();
  // After an answer recordCheckInCard writes to the session, after a lost one to the ticket's card
  // details. Comparing both shows whether one has fallen behind.
  return [
    selectCheckInPaymentDetailsScreenData(state).selectedCard?.payment_detail,
    selectAvailablePaymentMethod(state)?.payment_detail,
  ].map(card => card?.masked_number);
};

test('a card is on the ticket and on the screen, or on neither', async () => {
  sandbox.reset();
  const record = { method: 'POST', path: 'ticket/payment/recordPaymentTransaction' };
  await fetchCheckin({ confirmation_number: '70001', first_name: 'Ann', last_name: 'Lee' });
  await recordCheckInCard(await enter('5555 5555 5555 4242'));
  expect(cards()).toEqual(['4242', '4242']);

  // Here the card is recorded, but reading the ticket again fails. The card stays, because it is
  // put into the state before that call, whose failure is caught.
  await sandbox.plan({ method: 'GET', path: 'session/current', drop: true });
  await recordCheckInCard(await enter('5555 5555 5555 1881'));
  expect(cards()).toEqual(['1881', '1881']);

  // The question finds the id of this card session on the ticket, so the card counts although its
  // answer was lost.
  await sandbox.plan({ ...record, drop: true, apply: true });
  await recordCheckInCard(await enter('4111 1111 1111 1111'));
  expect(cards()).toEqual(['1111', '1111']);

  // Without `apply` the question finds the session of the card before, so this one is not done and
  // 1111 stays in both places.
  await sandbox.plan({ ...record, drop: true });
  await expect(recordCheckInCard(await enter('5555 5555 5555 4444'))).rejects.toMatchObject({
    outcome: 'not done',
  });
  expect(cards()).toEqual(['1111', '1111']);
});

test('a card is on the ticket although nobody has waited for the answer', async () => {
  sandbox.reset();
  await fetchCheckin({ confirmation_number: '70001', first_name: 'Ann', last_name: 'Lee' });
  const session = await enter('5555 5555 5555 4242');
  const path = 'ticket/payment/recordPaymentTransaction';
  // The answer has to take longer than the 100 ms after which the test gives up, or somebody would
  // still be waiting for it.
  await sandbox.plan({ method: 'POST', path, delayMs: 300 });
  const giveUp = watchTurns();
  // It is not awaited yet, so that giving up falls into the time when the call is under way.
  const recorded = recordCheckInCard(session);
  await new Promise(resolve => setTimeout(resolve, 100));
  giveUp();
  await recorded;
  expect(cards()).toEqual(['4242', '4242']);
});
