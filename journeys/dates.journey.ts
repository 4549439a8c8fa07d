/*
 * Gives a booking new days and times, and checks which of them reach the server in the body of
 * reservations/initiate. One journey passes a closed Sunday and uses wheel and keyboard for the
 * times; the other sets the phone to a day with a change of clocks. Both end on the vehicle page,
 * by which time the search has been sent.
 */
import assert from 'node:assert/strict';

import type { ResInitiateRecord } from '../src/client-library/records';
import { searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

/** Turns the wheel to a time, and waits until it stands in the window. */
async function choose({ page }: Traveller, time: string): Promise<void> {
  const row = page.getByRole('button', { name: `${time}. Available` });
  await row.click();
  const frame = page.getByTestId('foregroundList');
  // The row stands in the window when both have exactly the same top edge. The loop looks every 50
  // ms, so that nobody continues while the wheel still turns.
  const isInFrame = async () => (await row.boundingBox())?.y === (await frame.boundingBox())?.y;
  while (!(await isInFrame())) await page.waitForTimeout(50);
}

journey('a booking gets other days, but no pick-up on a closed Sunday', async traveller => {
  const { press, see, page, world } = traveller;
  // The airport stays shut six days later, on a Sunday. Cars can be left there all the same.
  await world.phone({ now: '2026-06-08T08:00:00Z' });
  await searchAgain(traveller);
  const day = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();

  await press('Mon, 6 Jul');
  // The same Sunday is tried twice. As a pick-up day it brings the message that the branch is
  // closed; further down, after Friday the 12th was chosen, it is accepted for the return.
  await day('Sunday 14 June').click();
  await page.getByTestId('toast').getByText('CLOSED').waitFor();
  await day('Friday 12 June').click();
  await press('Continue');
  await see('Please select a return date to continue.');
  await day('Sunday 14 June').click();
  await press('Continue');

  await see('Select pick-up time');
  await choose(traveller, '14:00');
  await press('Continue');
  await see('Select return time');
  // By keyboard the list of times moves on with the focus.
  await page.getByRole('button', { name: '20:30. Available' }).press('Enter');
  const next = page.getByTestId('timePickerContinueButton');
  // Moves the focus on until it reaches the button, so the journey does not depend on how many
  // elements lie between.
  while (!(await next.evaluate(button => button === document.activeElement)))
    await page.keyboard.press('Tab');
  await next.press('Enter');
  await page.waitForURL(/ldtScreen/);
  await press('Continue');
  await page.waitForURL('/vehicleClass');
  const { pickup_time, return_time } = (await world.sent('reservations/initiate')).body as ResInitiateRecord;
  assert.deepEqual([pickup_time, return_time], ['2026-06-12T14:00', '2026-06-14T20:30']);
});

journey(
  'on the day on which the clocks go forward people still book the hour that is skipped at home',
  { timeZone: 'America/Chicago' },
  async traveller => {
    const { press, page, world } = traveller;
    // On this day the clocks in Chicago jump from 02:00 to 03:00, so today has neither 02:00 nor
    // 02:30. The trip in April does, and a time worked out by way of today would arrive shifted.
    await world.phone({ now: '2027-03-14T15:00:00Z' });
    // On Saturdays this branch never closes.
    const times = { pickupDate: '2027-04-03T02:00', returnDate: '2027-04-10T02:30' };
    await searchAgain(traveller, { id: '1006', ...times });
    await press('02:00');
    await page.waitForURL(/timePicker/);
    await press('Continue');
    await page.waitForURL(/ldtScreen/);
    await press('Continue');
    await page.waitForURL('/vehicleClass');
    const { pickup_time, return_time } = (await world.sent('reservations/initiate'))
      .body as ResInitiateRecord;
    // Object.values keeps the order in which the keys were written, pick-up before return. The id
    // is added outside times, so it does not get into the comparison.
    assert.deepEqual([pickup_time, return_time], Object.values(times));
  },
);
