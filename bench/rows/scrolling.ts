import type { CDPSession, Page } from 'playwright-core';

import { launchBrowser } from '../../journeys/harness/browser';
import { freshPhone } from '../../journeys/harness/walk';
import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { buildSmallApp } from '../builds';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'late frames of a wheel, at a quarter speed', unit: '%', goal: 5, measure: countLateFrames },
];

const SCREEN = `
  import { Wheel } from '@/design-system/components/dropdown';

  const options = Array.from({ length: 250 }, (_, value) => ({ label: 'Country ' + value, value }));
  export default () => <Wheel options={options} />;`;

const FLINGS = 6;
/** A frame takes 17 ms. This one came after its turn. */
const LATE_MS = 25;

async function countLateFrames(): Promise<number> {
  const server = await serve(createSandbox({ webBuild: await buildSmallApp('wheel', SCREEN) }));
  const browser = await launchBrowser();
  try {
    const { context, page } = await freshPhone(browser, server.origin, {});
    await page.goto('/');
    await page.getByText('Country 0').waitFor();

    const phone = await context.newCDPSession(page);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    // Texts, because the bundler of this script adds helpers to functions that the page doesn't have.
    await page.evaluate(`
      frames = [];
      const note = time => requestAnimationFrame(next => { frames.push(next - time); note(next); });
      note(performance.now());`);
    for (let fling = 0; fling < FLINGS; fling += 1) await flingUp(phone, page);
    const frames: number[] = await page.evaluate('frames');
    return (100 * frames.filter(time => time > LATE_MS).length) / frames.length;
  } finally {
    await browser.close();
    server.close();
  }
}

async function flingUp(phone: CDPSession, page: Page): Promise<void> {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map(y => ({ x: 200, y })) });
  await touch('touchStart', 180);
  for (let y = 170; y > 10; y -= 14) await touch('touchMove', y);
  await touch('touchEnd');
  await page.waitForTimeout(700);
}
