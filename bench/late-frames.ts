import type { CDPSession, Page } from 'playwright-core';

import { onPage } from './openings';

const FLINGS = 6;
const FLING_LENGTH = 168;
const FLING_MOVES = 12;
/** A frame takes 17 ms. This one came after its turn. */
const LATE_MS = 25;

interface Scrolling {
  /** Waits until the list shows. */
  open: (page: Page) => Promise<void>;
  /** How far down the page a finger finds the list. */
  y: number;
  /** What a fling pulls up is pulled back from there before the next one. */
  pullBackFrom?: number;
}

/** How many of a hundred frames come late while a list is flung, at a quarter of the machine's speed. */
export const countLateFrames = (build: string, { open, y, pullBackFrom }: Scrolling): Promise<number> =>
  onPage(build, async (page, context) => {
    await open(page);
    const phone = await context.newCDPSession(page);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    // Texts, because the bundler of this script adds helpers to functions that the page doesn't have.
    await page.evaluate(`
      frames = [];
      const note = time => requestAnimationFrame(next => { frames.push(next - time); note(next); });
      note(performance.now());`);
    for (let fling = 0; fling < FLINGS; fling += 1) {
      await flingBy(-FLING_LENGTH, y, phone, page);
      if (pullBackFrom !== undefined) await flingBy(FLING_LENGTH, pullBackFrom, phone, page);
    }
    const frames: number[] = await page.evaluate('frames');
    return (100 * frames.filter(time => time > LATE_MS).length) / frames.length;
  });

async function flingBy(length: number, start: number, phone: CDPSession, page: Page): Promise<void> {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map(y => ({ x: 200, y })) });
  await touch('touchStart', start);
  for (let move = 1; move <= FLING_MOVES; move += 1) {
    await touch('touchMove', start + (length * move) / FLING_MOVES);
  }
  await touch('touchEnd');
  await page.waitForTimeout(700);
}
