/*
 * Makes random moves on the booking pages while calls are planned to be slow or dropped, then
 * checks that the reservation held by the session says what the screen said. The choices come from
 * one seeded row of numbers, so each run rolls the same ones. makeMove plans a line, closes a
 * message and acts on the page it finds. goToTheCars then fills in what the haste left open and
 * hands back the screen text for the comparison.
 */
import assert from 'node:assert/strict';

import type { Locator } from 'playwright-core';

import type { ClockText, Session } from '../src/client-library/records';
import { readClock } from '../src/client-library/utils/clock';
import { searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

const SEED = 2;
const BOOKINGS = 2;
const MOVES = 14;
/** How long somebody tries a button before doing something else. */
const TRY_MS = 700;

const branches = ['Northport City', 'Northport Station', 'Northport Harbour', 'Northport Late Desk'];
const calls = ['location/*', 'hours/*', 'text/*', 'spatial/*', 'renterage/*'];
const lines = [{}, { delayMs: 200 }, { delayMs: 900 }, { drop: true }];

/** Numbers from 0 up to a limit, the same ones for the same seed. */
function dice(seed: number): (limit: number) => number {
  let state = seed;
  return limit => {
    state = (state * 48_271) % 2_147_483_647;
    return state % limit;
  };
}

/** Somebody who changes a booking in haste, and gives up what does not answer at once. */
function hastyPerson({ page, world }: Traveller, roll: (limit: number) => number) {
  const one = <Thing>(things: readonly Thing[]) => things[roll(things.length)] as Thing;
  const path = () => new URL(page.url()).pathname;
  // Turns a rejection into false, so a button that is missing or too slow ends this one attempt
  // and not the whole journey.
  const tryTo = (act: Promise<unknown>) =>
    act.then(
      () => true,
      () => false,
    );
  const click = (thing: Locator) => tryTo(thing.click({ timeout: TRY_MS }));
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
  const press = (name: string | RegExp) => click(button(name));

  const search = (text: string) => {
    const field = page.getByPlaceholder('Enter a pick up location').filter({ visible: true });
    return tryTo(field.fill(text, { timeout: TRY_MS }));
  };
  const drag = async () => {
    await page.mouse.move(200, 400);
    await page.mouse.down();
    await page.mouse.move(100 + roll(200), 300 + roll(200), { steps: 4 });
    await page.mouse.up();
  };
  const chooseAge = async () => {
    await press(/^RENTER'S AGE/);
    const wheel = page.getByRole('slider').filter({ visible: true });
    await tryTo(wheel.press(one(['ArrowUp', 'ArrowDown']), { timeout: TRY_MS }));
    await press('Done');
  };
  const chooseDays = async () => {
    await press(/Select date$/);
    // Even the latest pick-up, the 19th, lies before the earliest return, the 22nd, so the two
    // rolls cannot give a range that runs backwards.
    await press(new RegExp(` ${one(['17', '18', '19'])} June$`));
    await press(new RegExp(` ${one(['22', '23', '24'])} June$`));
    for (let screen = 0; screen < 3; screen += 1) await press('Continue');
  };

  const back = () => page.goBack();
  const takeFound = () => press(`Select ${one(branches)}`);
  const takeFromMap = () => press(`Select location, ${one(branches)}`);
  /** What can be done on a page; some of it more often. */
  const moves: Record<string, (() => Promise<unknown>)[]> = {
    '/ldtScreen': [() => press(/^Northport/), () => press('Open map'), chooseAge],
    '/locationSearch': [() => search('chicago'), () => search('northport'), takeFound, takeFound, back],
    '/map': [drag, () => click(page.getByTestId('mapFilterIcon')), takeFromMap, takeFromMap, back],
    '/locationFilters': [() => click(page.getByTestId('railMapFilterId')), () => press('APPLY FILTER'), back],
  };

  const closeModal = async () => {
    // The answer is true only if a button was there and its press went through. isVisible does not
    // wait, so a page without a message costs no time.
    for (const way of ['OK', 'Close']) if (await button(way).isVisible()) return press(way);
    return false;
  };

  return {
    async makeMove(): Promise<void> {
      await world.plan({ method: 'GET', path: one(calls), ...one(lines) });
      await closeModal();
      await one(moves[path()] ?? [back])();
    },
    /** Returns to the booking, fills in what is missing, and goes on. Gives what the screen said by then. */
    async goToTheCars(): Promise<string[]> {
      for (let turn = 0; turn < 30; turn += 1) {
        // Read before anything is pressed, because this text is what gets returned as the screen
        // that was agreed to. Once a message has been closed it is out of date, so the turn starts
        // over.
        const text = await page.locator('body').innerText();
        if (await closeModal()) continue;
        if (path() !== '/ldtScreen') await back();
        else if (text.includes('Select date')) await chooseDays();
        else if (text.includes('SELECT TIME')) {
          await press(/SELECT TIME$/);
          await press('Continue');
        } else if (text.includes('Continue') && (await press('Continue'))) {
          if (await tryTo(page.waitForURL('/vehicleClass', { timeout: 4000 }))) return text.split('\n');
        }
        await page.waitForTimeout(100);
      }
      throw new Error('There was no way to the cars.');
    },
  };
}

journey(
  'on a bad line and in haste, what is booked is what the screen showed',
  { expectedErrors: /Request Errors|Failed to load resource|Unhandled|Error|went wrong/ },
  async traveller => {
    const { page, world } = traveller;
    // One person serves both bookings, so the dice run on into the second one instead of starting
    // again from the seed.
    const person = hastyPerson(traveller, dice(SEED));
    await searchAgain(traveller);
    for (let booking = 0; booking < BOOKINGS; booking += 1) {
      for (let move = 0; move < MOVES; move += 1) await person.makeMove();
      const screen = await person.goToTheCars();
      // The title has to be a whole line, so 'PICK-UP' does not hit 'PICK-UP AND RETURN LOCATION'.
      // The date is expected one row below it and the time two rows below.
      const below = (title: string, rows = 1) => screen[screen.indexOf(title) + rows] ?? '';
      const branch = below('PICK-UP AND RETURN LOCATION');

      const { prax } = await world.call<Session>('GET', 'session/current');
      const booked = prax?.reservation;
      const write = (time: ClockText = '') =>
        ['ddd, D MMM', 'HH:mm'].map(pattern => readClock(time).format(pattern));
      assert.deepEqual(
        [
          booked?.pickup_location?.name,
          booked?.return_location?.name,
          ...write(booked?.pickup_time),
          ...write(booked?.return_time),
          Number(booked?.renter_age),
        ],
        [
          branch,
          branch,
          below('PICK-UP'),
          below('PICK-UP', 2),
          below('RETURN'),
          below('RETURN', 2),
          Number.parseInt(below("RENTER'S AGE"), 10),
        ],
      );
      await page.goBack();
      await page.waitForURL(/ldtScreen/);
    }
  },
);
