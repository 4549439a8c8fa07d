/*
 * Opens pages of the app in German with enlarged text and measures where their texts lie.
 * `textsOf` runs in the browser and hands back plain boxes, which `faults` then compares outside
 * it. `look` demands that no fault is left, while the member details are judged by the width of
 * one field.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { journey } from './harness/journey';

journey(
  'with text at twice its size, none covers another, leaves the screen or is torn within a word',
  { german: true, largeText: true },
  async ({ open, page, see, world }) => {
    const look = async (route: string, sight: string) => {
      await open(route);
      await see(sight);
      // The route is the message of a failure; the faults themselves stand in the error as its
      // actual value.
      assert.deepEqual(await faults(page), [], route);
    };
    await look('/dashboard', 'ANMELDEN');
    await look('/appSettings', 'Rechtliches');
    await world.signIn('ann@example.com');
    await look('/dashboard', 'Rückgabe ändern');
    await world.signIn('alice@example.com');
    await look('/profileScreen', 'Abgelaufen');
    await open('/editMemberDetails');
    const phone = await page.getByTestId('editMemberDetailsPreferredPhoneInput').boundingBox();
    // The box is null for a field that is not visible, so this also fails when there is none.
    assert.ok(phone && phone.width > 200, 'a phone number is cut');
  },
);

interface Box {
  words: string;
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** Words that go on in the next line without a hyphen. */
  torn: string[];
}

// Letters reach a little way out of their lines, which is no harm.

/** Torn words, and texts that lie over another one or partly outside the page. The closed menu is wholly outside. */
async function faults(page: Page): Promise<string[]> {
  const texts = await textsOf(page);
  // A closed menu from -300 to 0 passes because its right edge is not above 0. A text from -5 to
  // 80 is reported.
  const outside = texts.filter(({ left, right, top }) => right > 0 && (left < 0 || right > 412 || top < -4));
  const pairs = texts.flatMap((a, index) =>
    texts.slice(index + 1).flatMap(b => (cover(a, b) ? [`${a.words} / ${b.words}`] : [])),
  );
  return [...outside.map(({ words }) => words), ...pairs, ...texts.flatMap(({ torn }) => torn)];
}

/**
 * Boxes that lie apart give a negative overlap. If one text ends at 40 and the next begins at 37,
 * the 3 shared pixels are allowed; beginning at 30 it shares 10 and covers.
 */
const cover = (a: Box, b: Box) =>
  Math.min(a.right, b.right) - Math.max(a.left, b.left) > 1 &&
  Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top) > 4;

function textsOf(page: Page): Promise<Box[]> {
  // The callback runs inside the page, so it can use nothing from this module, and its result must
  // be plain data. Nested texts are left out, since they would seem to cover the text around them.
  return page.evaluate(() =>
    Array.from(document.querySelectorAll('[dir="auto"]'))
      .filter(
        text => text.textContent && text.checkVisibility() && !text.parentElement?.closest('[dir="auto"]'),
      )
      .map(text => {
        const range = document.createRange();
        const torn: string[] = [];
        const parts = document.createTreeWalker(text, NodeFilter.SHOW_TEXT);
        while (parts.nextNode()) {
          // A visible hyphen is not part of a word here, so a line may end after it.
          for (const { 0: word, index } of (parts.currentNode as Text).data.matchAll(/[\p{L}\d•\u00ad]+/gu)) {
            range.setStart(parts.currentNode, index);
            range.setEnd(parts.currentNode, index + word.length);
            // More than one rectangle means that the word goes on in another line. A soft hyphen
            // shows itself where the line breaks, so such words are not counted as torn.
            if (range.getClientRects().length > 1 && !word.includes('\u00ad')) torn.push(word);
          }
        }
        range.selectNodeContents(text);
        const { left, right, top, bottom } = range.getBoundingClientRect();
        return { words: text.textContent ?? '', left, right, top, bottom, torn };
      }),
  );
}
