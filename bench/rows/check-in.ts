/*
 * Measures the protections step of check-in in our released web build: how long a new total takes
 * to show, and how smoothly the estimated total is pulled up and down. Both rows enter through
 * openCheckIn, which prepares the booking on the server before it loads a step.
 */
import type { Page } from 'playwright-core';

import { worldOf } from '../../journeys/harness/world';
import { getBuilds } from '../builds';
import { countLateFrames } from '../late-frames';
import { compare } from '../measure';
import { onPage } from '../openings';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'a new total at check-in, over all earlier steps',
    unit: '× without them',
    goal: 2,
    measure: compareTotals,
  },
  {
    name: 'late frames of the estimated total at check-in, at a quarter speed',
    unit: '%',
    goal: 5,
    measure: pullTotal,
  },
];

async function compareTotals(): Promise<number> {
  const { own } = await getBuilds();
  // Each onPage starts a server and a browser of its own, so what one page chooses can't change
  // the booking of the other.
  return onPage(own, covering =>
    onPage(own, async alone => {
      await openCheckIn(covering, '/checkInStart');
      // The steps are reached by presses, since loading an address would start the app anew and
      // drop the screens below. Waiting for each address keeps the next press from hitting the
      // button of the step before.
      for (const step of ['/headStart', '/confirmReservationDetails', '/protections']) {
        await mainButton(covering).click();
        await covering.waitForURL(step);
      }
      await openCheckIn(alone, '/protections');
      // Each sample declines the protection again after its timing, so the next one starts from
      // the same total. 90 ms against 60 ms would give 1.5.
      return compare(
        () => timeNewTotal(covering),
        () => timeNewTotal(alone),
      );
    }),
  );
}

async function pullTotal(): Promise<number> {
  // Each round drags from 800 up to 632 and then from 190 down to 358, so the next fling finds the
  // total closed again.
  return countLateFrames((await getBuilds()).own, {
    open: page => openCheckIn(page, '/protections'),
    y: 800,
    pullBackFrom: 190,
  });
}

/** Opens a step as after those before it. */
async function openCheckIn(page: Page, route: string): Promise<void> {
  const { call } = worldOf(page);
  // These calls come before the page loads, so that the app finds the check-in already under way
  // when it first asks.
  await call('GET', 'ticket/retrieve?confirmation_number=70001&first_name=Ann&last_name=Lee');
  await call('GET', 'ticket/initiate');
  await page.goto(route);
  await mainButton(page).waitFor();
}

/**
 * Earlier steps can stay in the document below the current one, so only a button in view counts.
 */
const mainButton = (page: Page) =>
  page.getByRole('button', { name: /^(continue|check in now)$/i }).filter({ visible: true });

/** From a press on a protection until the total with it has been drawn, in milliseconds. */
async function timeNewTotal(page: Page): Promise<number> {
  // A text, because the bundler of this script adds helpers to functions that the page doesn't have.
  const milliseconds = await page.evaluate(`(async () => {
    const nextFrame = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
    const pause = () => new Promise(resolve => setTimeout(resolve, 100));
    const inSight = selector => [...document.querySelectorAll(selector)].find(found => found.checkVisibility());
    const total = [...document.querySelectorAll('[aria-expanded]')].find(
      found => found.checkVisibility() && found.textContent.includes('total'));
    const choose = async choice => {
      await pause();
      await nextFrame();
      const before = total.textContent;
      const start = performance.now();
      inSight('[aria-label="' + choice + ', Damage waiver"]').click();
      do await nextFrame(); while (total.textContent === before);
      return performance.now() - start;
    };
    const time = await choose('Accept');
    await choose('Decline');
    return time;
  })()`);
  return Number(milliseconds);
}
