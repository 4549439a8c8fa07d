/*
 * Follows deals from the places where people meet them, such as the dashboard, the list or a link,
 * to the booking that starts with them. Several journeys break off a trip halfway and begin
 * another, to show that the deal does not come along. Others let the files or calls behind the
 * deals fail and check what the user is told. The last ones turn to promotions, settings, the
 * Kovara Plus cards and sizes on a wide screen. bookingFrom ties the booking journeys together: it
 * reads from the address which page the search was started from.
 */
import assert from 'node:assert/strict';

import { keepSearch, openConfirmation, pressSearch } from './harness/booking';
import { keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';
import type { World } from './harness/world';

/** The app logs what the server refuses. */
const refused = { expectedErrors: /app Request Errors|Failed to load resource/ };

/** Waits for the search of a branch, and gives the page on which the user decided to book. */
async function bookingFrom({ page }: Traveller): Promise<string | null> {
  await page.waitForURL('**/locationSearch*');
  // Gives null when the address names no page, which is how a booking without a deal shows itself
  // below.
  return new URL(page.url()).searchParams.get('lastPage');
}

journey('the weekend special is offered once, and can be booked', { newcomer: true }, async traveller => {
  const { open, press, see, dontSee, page } = traveller;
  await open('/dashboard');
  await see('Weekend Special now available in the app!');
  await press('Learn More');
  await see('Pick up from Friday noon');
  await see('For rentals from Friday to Monday.');
  await press('Go Back Button');
  await dontSee('Friday');

  // After the reload the way to the special leads through the dashboard's own entry, and from
  // there it can be booked.
  await page.reload();
  await press('View details');
  await see('Pick up from Friday noon');
  await press('Book Now');
  assert.equal(await bookingFrom(traveller), 'localDealsDetailsScreen');
});

journey('a member decides between a deal and the account of the company', async traveller => {
  const { open, press, see, world, page } = traveller;
  await world.signIn('carl@example.com');
  await open('/localDealsScreen');
  await press('Three days for two');
  await see('The third day is free.');
  // Pairs each answer with the page the search should name: discarding the deal leaves none,
  // keeping it names the details of the deal. Going back at the end of each round returns to those
  // details for the next answer.
  for (const [answer, origin] of [
    ['No, Discard', null],
    ['Yes', 'localDealsDetailsScreen'],
  ] as const) {
    await press('Book Now');
    await press(answer);
    assert.equal(await bookingFrom(traveller), origin);
    await page.goBack();
  }
});

journey('a deal counts only for the booking that was begun with it', async traveller => {
  const { open, press, type, see, dontSee, world, page } = traveller;
  const deal = 'Three days for two';
  await knowsTheApp(traveller);
  await keepSearch(traveller);
  await open('/localDealsScreen');
  await press(deal);
  await press('Book Now');
  await type('Enter a pick up location', 'northport');
  await press('Select', { near: 'Northport Harbour' });
  await see(deal);
  // The link leads home in the middle of the booking, without the user having finished or
  // discarded it. That is the moment at which the deal has to be dropped.
  await world.happens('app', 'link', { url: '/en/home.html' });
  await page.waitForURL('**/dashboard');
  await pressSearch(traveller);
  // Waiting for this field first makes sure that the new search is on the screen. Before that, the
  // deal would be absent simply because nothing had been drawn.
  await see('Add promotion or corporate account number');
  await dontSee(deal);
});

journey('a change has nothing of a trip that was begun before', async traveller => {
  const { open, press, type, see, world, page } = traveller;
  // Reads the booking as the world holds it, not as the app shows it. It is called before and
  // after the update, and the two results must be equal.
  const findBooking = async () => (await world.state()).reservations[70024]?.booking;
  await knowsTheApp(traveller);
  await keepTrips(traveller, { booking: '70024' });
  await open('/localDealsScreen');
  await press('Three days for two');
  await press('Book Now');
  await type('Enter a pick up location', 'northport');
  await press('Select', { near: 'Northport Harbour' });
  await press('Filter by Vehicle Class');
  // Leaves a filter behind in addition to the deal and the chosen branch. None of the three may
  // find its way into the change of the other booking.
  await page.getByRole('checkbox', { name: 'Sold out' }).click();
  await press('Apply Filter');
  await see('Three days for two');
  await world.happens('app', 'link', { url: '/en/home.html' });

  await press('View Rental Details');
  const before = await findBooking();
  await press('Modify Reservation');
  await press(/^Press to edit pick up date/);
  await page.waitForURL(/ldtScreen/);
  await press('Continue');
  // The user goes through every step without choosing anything new, so any difference in the
  // booking afterwards could only come from the trip that was broken off.
  await press('Keep Current Selection');
  await press('Continue to Equipment');
  await press('Continue to review');
  await press(/^UPDATE RESERVATION/);
  await page.waitForURL(/reservationConfirmation/);
  assert.deepEqual(await findBooking(), before);
});

journey('a country without deals of its own shows those of others', async ({ open, press, see, world }) => {
  await world.phone({ locale: { regionCode: 'IE' } });
  await open('/localDealsScreen');
  await see('there are no deals available for your country');
  await press('Alpine week');
  await see('A week in the mountains, with winter tyres.');
});

journey(
  'who follows a link to a deal sees it and comes home from there',
  async ({ open, press, see, page }) => {
    await open('/en/car-rental/deals/mail/DEAL1.html?mcid=email:1');
    await see('You pay for two.');
    await press('Go Back Button');
    await page.waitForURL('**/dashboard');
  },
);

journey(
  'a link to another web site is not followed for a deal',
  async ({ open, press, see, world, page }) => {
    const asked: string[] = [];
    // Listens before the page is opened, so that no request escapes the list. The comparison with
    // an empty list at the end names the offending addresses if there are some.
    page.on('request', request => asked.push(request.url()));
    await open('/dashboard');
    await see('SIGN IN');
    await world.happens('app', 'link', {
      url: 'https://kovara.evil.example/en/car-rental/deals/mail/DEAL1.html',
    });
    await see('There was a problem with our systems');
    await press('OK');
    await see('no deals available');
    assert.deepEqual(
      asked.filter(url => /evil|data\.json/.test(url)),
      [],
    );
  },
);

journey('a deal that has ended says so', refused, async ({ open, see }) => {
  // The lone brace is not valid JSON. The page has to cope with it and still report that the deal
  // is gone.
  await open('/localDealsDetailsScreen?cid=OLD1&isWeekendSpecial={');
  await see('no deals available');
});

// The key completes the title of the journey, and the value is the answer given for the file. The
// second case has no status, so it arrives as a success with a body that is not JSON.
for (const [what, answer] of Object.entries({
  'is missing': { status: 404 },
  'is a web page': { body: '<html>' },
})) {
  journey(`where the file of the deals ${what}, people book without one`, refused, async traveller => {
    const { open, press, see, dontSee, world, page } = traveller;
    await world.phone({ locale: { regionCode: 'IE' } });
    // The answer must be in place before the page opens, because the list asks for the file while
    // it loads.
    await page.route(/deals.*\.json/, route => route.fulfill(answer));
    await open('/localDealsScreen');
    await see('no deals available');
    await dontSee('Check your internet connection');
    await press('Start a Reservation');
    assert.equal(await bookingFrom(traveller), 'localDealsScreen');
  });
}

journey(
  'who sees no deal because the server fails is told so, and sees it next time',
  refused,
  async traveller => {
    const { open, press, see, world } = traveller;
    // Nine failures are planned so that repeated attempts fail as well. The rest is dropped before
    // OK is pressed; otherwise the next attempt could run into them.
    await world.plan({ method: 'GET', path: 'contract/details/*', status: 500, times: 9 });
    await open('/localDealsDetailsScreen?cid=DEAL1');
    await see('An error has occurred');
    await world.dropPlans();
    await press('OK');
    await see('The third day is free.');
  },
);

journey(
  'a promotion comes before the weekend special, until it is answered',
  { newcomer: true },
  async ({ open, press, see, world, page }) => {
    await world.flags({
      'kma-promotional-modal': {
        id: 'spring',
        body: { text: { en_US: '<p>Spring is here</p>' }, color: '#ffffff' },
        background_image: { en_US: '/images/deals/DEAL2-1280.png' },
        positive_cta: {
          text: { en_US: 'See the offer' },
          url: { en_US: 'https://www.kovara.example/spring' },
          color: '#ffffff',
          background_color: '#006639',
          external_icon: true,
        },
        negative_cta: { text: { en_US: 'Not now' }, color: '#ffffff' },
      },
    });
    await open('/dashboard');
    await see('Spring is here');
    // Reloading without an answer must bring the promotion back. Only after the button was pressed
    // does the next reload show the weekend special in its place.
    await page.reload();
    await press('See the offer');
    assert.equal((await world.asked('links', 'open')).args.url, 'https://www.kovara.example/spring');

    await page.reload();
    await see('Weekend Special now available in the app!');
  },
);

journey(
  'the pages behind the settings lead back to them',
  { german: true },
  async ({ open, press, see, page }) => {
    await open('/appSettings');
    await see('Version 8.1.0');
    for (const row of ['App-Optionen', 'Datenschutzerklärung']) {
      await press(row);
      // Waits until the settings have really been left. Going back too early would leave from the
      // settings themselves and land on the page before them.
      await page.waitForURL(({ pathname }) => pathname !== '/appSettings');
      await page.goBack();
      await see('WEITERE INFORMATIONEN');
    }
  },
);

/** What analytics heard that the user did. */
const actions = async (world: World) =>
  (await world.log()).flatMap(entry =>
    entry.kind === 'platform' && entry.call === 'action' ? [entry.args.name] : [],
  );

journey(
  'a guest swipes through what Kovara Plus offers, and joins',
  async ({ open, press, see, world, page }) => {
    await open('/aboutKovaraPlus');
    await see('WELCOME!');
    const told: string[] = [];
    // The cards are visited out of order, with a jump and a step back. Card 3 is reached by
    // scrolling two widths of the strip, since the first card lies at 0.
    for (const card of [1, 3, 2, 5]) {
      await page.getByTestId('CarouselStrip').evaluate((strip, index) => {
        strip.scrollLeft = index * strip.clientWidth;
      }, card - 1);
      told.push(`rewards unath/animation${card}`);
      // The whole list is compared after every swipe, so each card must be reported once and in
      // the order of the visits. Waiting here also keeps the next swipe from overtaking the
      // report.
      await becomes(() => actions(world), told);
    }
    await see('Learn more about Kovara Plus');
    await press('Join');
    await page.waitForURL('**/enrollmentStep1');
    await becomes(() => actions(world), [...told, 'home:join']);
  },
);

journey('a wide screen shows as much of a deal as a phone, and no larger cars', async traveller => {
  const { open, page } = traveller;
  await page.setViewportSize({ width: 800, height: 1280 });
  // An element that is not there yet measures 0 by 0. So becomes can simply look again, where a
  // null box would end the journey with an error.
  const sizeOf = async (testId: string) =>
    (await page.getByTestId(testId).first().boundingBox()) ?? { width: 0, height: 0 };
  await open('/localDealsScreen');
  await becomes(async () => Math.round((await sizeOf('LocalDeal')).height), 427);
  await openConfirmation(traveller, '70001');
  await becomes(async () => (await sizeOf('VehiclePicture')).width, 300);
});
