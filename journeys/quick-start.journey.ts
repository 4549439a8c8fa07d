/*
 * Walks through the ways a booking can start from the dashboard: the pick-up field, the user's
 * location, and branches remembered from earlier use. The first journey stores nothing beforehand,
 * while the others go through comeBack, which fills the lists and only then opens the page. Rows
 * are found by their visible text, so the fixture names and dates and the texts in the journeys
 * have to change together.
 */
import assert from 'node:assert/strict';

import { keep } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/**
 * Spread into all three lists. The favourite overrides id and name, so "Northport Harbour" can be
 * told apart from the two recent entries for the same airport.
 */
const northport = {
  id: '1001',
  name: 'Northport Airport',
  brand: 'KOVARA',
  location_type: 'airport',
  address: { street_addresses: ['1 Harbour Road'], city: 'Northport', postal: 'NP1' },
};
/**
 * The keys are passed to keep as the names of the lists, so they are not free to rename. The
 * search row is later found as "Jan 5 – Jan 9", which comes from its two dates.
 */
const lists = {
  recentReservations: [
    {
      ...northport,
      searchActivityType: 'reservation',
      returnLocation: { id: '1003', name: 'Northport Station' },
    },
  ],
  recentSearches: [
    {
      ...northport,
      searchActivityType: 'search',
      pickupDate: '2099-01-05T10:00',
      returnDate: '2099-01-09T10:00',
    },
  ],
  favorites: [{ ...northport, id: '1004', name: 'Northport Harbour', searchActivityType: 'favorite' }],
};

/** Opens the dashboard on a phone that remembers earlier branches. */
async function comeBack(traveller: Traveller): Promise<void> {
  for (const [name, list] of Object.entries(lists)) await keep(traveller, name, list);
  await traveller.open('/dashboard');
}

/** Drags the row with this text to the right. */
async function swipeAway({ page }: Traveller, text: string): Promise<void> {
  // The box is null when the element is not visible, and the assertion then stops the journey
  // before the mouse moves to nowhere.
  const box = await page.getByText(text).boundingBox();
  assert(box);
  const { x, y } = box;
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Ten steps give the page a series of moves, as a finger would, where a single jump would give
  // it one.
  await page.mouse.move(x + 250, y, { steps: 10 });
  await page.mouse.up();
}

journey('a booking starts with a branch: by its name, or around the user', async ({ open, press, page }) => {
  await open('/dashboard');
  await press('Enter a pick up location');
  await page.waitForURL('/locationSearch?lastPage=dashboard&isOneWay=false');
  await page.goBack();
  await press('Use Your Location');
  await page.waitForURL(/map.*isOneWay=false&latitude=51.5/);
});

journey('an earlier booking begins again, also with a double press', { german: true }, async traveller => {
  const { page, press, see, world } = traveller;
  await comeBack(traveller);
  await page.getByText('Northport Airport - Northport Station').dblclick();
  await page.waitForURL('/ldtScreen?lastPage=dashboard');
  await see('Northport Station');
  // The double press must lead to one request for the return branch 1003. A second entry would
  // mean that the booking had begun twice.
  assert.equal(
    (await world.log()).filter(entry => entry.kind === 'api' && entry.path === 'location/1003').length,
    1,
  );

  await traveller.open('/dashboard');
  await press('Verlauf löschen');
  await press('Löschen');
  // Both recent rows carry this name, so its absence shows that both lists are empty. The
  // favourite has another name and has to survive.
  await traveller.dontSee('Northport Airport');
  await see('Northport Harbour');
});

journey('what is swiped away can be taken back, until the screen is left', async traveller => {
  const { page, press, see, dontSee } = traveller;
  await comeBack(traveller);
  await see('Northport Harbour');
  await swipeAway(traveller, 'Northport Harbour');
  await see('Favourite Removed');
  await press('Undo');
  await dontSee('Favourite Removed');

  await swipeAway(traveller, 'Jan 5 – Jan 9');
  await press('{clear}');
  await dontSee('Reuse Search');
  // This also proves the Undo above: the row has to be back before it can be swiped again.
  await swipeAway(traveller, 'Northport Harbour');
  await see('Favourite Removed');
  await press('Enter a pick up location');
  // Leaving and returning without Undo makes the removal final. The reservation row is awaited
  // first, so that the favourite is not found missing merely because the lists are not drawn yet.
  await page.goBack();
  await see('Reuse Reservation');
  await dontSee('Northport Harbour');
});

journey(
  'without a network an earlier booking does not begin, and says why',
  { expectedErrors: /Failed to load resource|Request Errors|Unhandled/ },
  async traveller => {
    await comeBack(traveller);
    await traveller.see('Northport Harbour');
    // The connection goes only after the rows are on screen, so the press itself is what meets the
    // missing network.
    await traveller.world.phone({ network: { isConnected: false, isInternetReachable: false } });
    await traveller.press('Northport Harbour');
    await traveller.see("we're having some network trouble");
    await traveller.press('OK');
    await traveller.see('Northport Harbour');
  },
);
