/*
 * Works the map of branches with the mouse: pulling up the list, pressing pins, dragging the map,
 * and getting over searches that fail. Positions are read from the screen again and again until
 * they fit, since the list and the cards move with some delay. Failures are planned before the map
 * is opened, because opening it already sends the first search.
 */
import type { Locator } from 'playwright-core';

import { journey } from './harness/journey';
import { becomes } from './harness/patience';

journey(
  'the list of branches is pulled up over the map, and a pressed pin puts its branch above it',
  async ({ open, press, see, dontSee, page, world }) => {
    // A locator is looked up afresh at each use, so these two stay usable after the list has moved
    // or the page was left and reopened.
    const bar = page.getByRole('button', { name: /^LOCATION LIST/ });
    const branch = page.getByRole('button', { name: /^Northport Late Desk, / });
    const hint = 'Enter your dates and times to see accurate results.';
    await open('/map?type=nearbyLocations&title=Northport&latitude=51.47&longitude=-0.4543');
    await see(hint);
    // The hint waits below another page, which can be read out meanwhile.
    await world.happens('app', 'link', { url: 'kovara://signIn' });
    await page.getByRole('button', { name: 'Sign in' }).waitFor();
    await page.goBack();
    // The hint must still be there after the sign-in page has been laid over the map and taken
    // away, and one press puts it away.
    await press(hint);
    await dontSee(hint);
    await see(/^LOCATION LIST \(\d+\)$/);

    await bar.hover();
    await page.mouse.down();
    // The move is split into ten steps so that the page receives a run of moves, as from a real
    // drag, and not a single jump.
    await page.mouse.move(200, 100, { steps: 10 });
    await page.mouse.up();
    // Upwards means a smaller y: below 100 the bar is at the top of the screen, above 700 it is
    // back at the bottom.
    await becomes(async () => (await topOf(bar)) < 100, true);
    await bar.click();
    await becomes(async () => (await topOf(bar)) > 700, true);

    await page.getByRole('button', { name: 'Northport Late Desk', exact: true }).click();
    // The card of the pressed branch has to stand higher than the bar, where it can be seen.
    await becomes(async () => (await topOf(branch)) < (await topOf(bar)), true);

    await branch.click();
    await page.waitForURL(/locationDetails/);
    await page.goBack();
    // Coming back from the details undoes the choice of the pin: the card is below the bar again
    // and the list stays down.
    await becomes(async () => (await topOf(branch)) > (await topOf(bar)), true);
    await becomes(async () => (await topOf(bar)) > 700, true);
  },
);

journey(
  'a search that fails again and again says so, and the next place is searched',
  { expectedErrors: /Not today|An error has occurred|status of 500/ },
  async ({ open, press, see, page, world }) => {
    const refusal = { code: 'X', message: 'Not today.', priority: 'ERROR' } as const;
    const search = { method: 'GET', path: 'spatial/51.47/-0.4543' } as const;
    // Plans for one path are used up in order: the first search gets the refusal with its text,
    // the next one the bare 500s. The two messages below appear in that same order.
    await world.plan({ ...search, messages: [refusal] });
    // What has no message is asked for three times in a row.
    await world.plan({ ...search, status: 500, times: 3 });
    await open('/map?type=cityOrCountry&title=Northport&latitude=51.47&longitude=-0.4543');
    await see('Not today.');
    await press('OK');
    await see(/^Sorry, we couldn't find a location in this area/);

    await page.getByTestId('map').hover();
    // Dragging moves the centre of the map, and the search for the new place no longer has the
    // path that was planned to fail.
    await page.mouse.down();
    await page.mouse.move(100, 300, { steps: 10 });
    await page.mouse.up();
    await see('Northport Airport');
  },
);

journey(
  'while the line is dead the map goes on searching, although the phone counts as connected',
  { expectedErrors: /ERR_|network|Error/ },
  async ({ open, press, see, dontSee, world }) => {
    // Each search asks three times in a row. The first one fails, and so does that after the message.
    await world.plan({ method: 'GET', path: 'spatial/*', drop: true, times: 6 });
    // The six planned failures are two searches of three attempts each. The third search gets
    // through and finds the airport without another press.
    await open('/map?type=cityOrCountry&title=Northport&latitude=51.47&longitude=-0.4543');
    await see('network trouble');
    await press('OK');
    // A dead line must not be reported as an area without branches.
    await dontSee(/couldn't find/);
    await see('Northport Airport');
  },
);

/**
 * Without a box on the screen the result is NaN, and every comparison with NaN is false. A thing
 * that is not shown therefore never counts as having arrived, and the waiting goes on.
 */
const topOf = async (thing: Locator) => (await thing.boundingBox())?.y ?? Number.NaN;
