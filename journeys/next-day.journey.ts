/*
 * Changes the phone's clock or time zone while the app is away, and checks that whatever depends
 * on the current day is worked out anew on return: the offers of the home page, the days that a
 * calendar lets one choose, and the hours of a branch.
 */
import { whileAway } from './harness/away';
import { keepSearch } from './harness/booking';
import { keep, keepTrips } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

const comeBackOn = (day: string, traveller: Traveller) =>
  whileAway(traveller, () => traveller.world.phone({ now: `${day}T08:00:00Z` }));

journey('days later the home page offers nothing that is over', async traveller => {
  const { open, see, dontSee } = traveller;
  await keepTrips(traveller, { booking: '70001' });
  await keep(traveller, 'recentSearches', [
    {
      id: '1001',
      name: 'Northport Airport',
      searchActivityType: 'search',
      pickupDate: '2026-06-12T10:00',
      returnDate: '2026-06-14T10:00',
    },
  ]);
  await open('/dashboard');
  await see('Check in now');
  await see('Reuse Search');
  // By 16 June the search for 12 to 14 June is over and goes, while the booking itself stays
  // listed.
  await comeBackOn('2026-06-16', traveller);
  await dontSee('Reuse Search');
  await dontSee('Check in now');
  await see('#70001');
});

journey('after a flight to the west a car can be booked for the same evening', async traveller => {
  const { open, press, see, world } = traveller;
  // The app was started in London, where it is past midnight by now.
  await world.phone({ now: '2026-06-11T00:30:00Z' });
  await keepSearch(traveller, { id: '6001', name: 'Chicago Airport' });
  await open('/dashboard');
  await press('Chicago Airport', { near: 'Reuse Search' });
  await whileAway(traveller, () => world.phone({ locale: { timeZone: 'America/Chicago' } }));
  await press('Mon, 6 Jul');
  // Wednesday 10 June can be chosen only if the calendar goes by the day in Chicago.
  for (const day of ['Wednesday 10 June', 'Friday 12 June']) await press(day);
  await press('Continue');
  await see('Select pick-up time');
});

journey('a branch that was open for a night tells the hours of the new day', async traveller => {
  const { open, see, dontSee } = traveller;
  await open('/locationDetails?locationId=1001');
  await see('Today');
  await see('Thu, Jun 11');
  // Thursday 11 June was a later day with a date as its label. Now it is the current one, so Today
  // has to replace that label.
  await comeBackOn('2026-06-11', traveller);
  await dontSee('Thu, Jun 11');
  await see('Today');
});
