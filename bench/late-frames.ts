import type { CDPSession, Page } from 'playwright-core';

import { onPage } from './openings';

const FLINGS = 6;
/** A frame takes 17 ms. This one came after its turn. */
const LATE_MS = 25;

interface Scrolling {
  /** Waits until the list shows. */
  open: (page: Page) => Promise<void>;
  /** How far down the page a finger finds the list. */
  y: number;
}

/** How many of a hundred frames come late while a list is flung, at a quarter of the machine's speed. */
export const countLateFrames = (build: string, { open, y }: Scrolling): Promise<number> =>
  onPage(build, async (page, context) => {
    await open(page);
    const phone = await context.newCDPSession(page);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    // Texts, because the bundler of this script adds helpers to functions that the page doesn't have.
    await page.evaluate(`
      frames = [];
      const note = time => requestAnimationFrame(next => { frames.push(next - time); note(next); });
      note(performance.now());`);
    for (let fling = 0; fling < FLINGS; fling += 1) await flingUp(y, phone, page);
    const frames: number[] = await page.evaluate('frames');
    return (100 * frames.filter(time => time > LATE_MS).length) / frames.length;
  });

async function flingUp(start: number, phone: CDPSession, page: Page): Promise<void> {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map(y => ({ x: 200, y })) });
  await touch('touchStart', start);
  for (let y = start - 10; y > start - 170; y -= 14) await touch('touchMove', y);
  await touch('touchEnd');
  await page.waitForTimeout(700);
}
