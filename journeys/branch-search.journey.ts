/*
 * Looks for branches by name and follows the chosen one into the form. The first journey upsets
 * the answers, by delay and by a lost network, and then checks that the choice is remembered as
 * recent activity. The second gives the return a branch of its own and checks that the pickup is
 * unchanged.
 */
import { searchAgain } from './harness/booking';
import { journey } from './harness/journey';

const field = 'Enter a pick up location';

journey(
  'a branch is found by its name, however late the answers come or not at all',
  { expectedErrors: /Request Errors|Error while searching|Failed to load resource|Unhandled/ },
  async ({ open, type, press, see, dontSee, page, world }) => {
    await open('/locationSearch');
    await world.plan({ method: 'GET', path: 'text/northport', delayMs: 1500 });
    await type(field, 'northport');
    // The slow request has to be on its way before the text changes; otherwise it might not be
    // sent at all, and no late answer would be tested.
    await page.waitForRequest(/text\/northport/);
    await type(field, 'chicago');
    await see('Chicago Airport');
    // By the end of this pause the answer for northport has come, and it must not replace the
    // results for chicago.
    await page.waitForTimeout(1500);
    await dontSee('Northport Harbour');

    await world.phone({ network: { isConnected: false, isInternetReachable: false } });
    await type(field, 'nowhere');
    await see('network trouble');
    await press('OK');
    // Being offline must not be told as a search without results.
    await dontSee('Sorry');
    await world.phone({ network: { isConnected: true, isInternetReachable: true } });
    // The text is still in the field, so Enter repeats the same search now that the network is
    // back.
    await page.getByPlaceholder(field).press('Enter');
    await see('we couldn\'t find any locations matching "nowhere."');

    await type(field, 'northport');
    await press('Select', { near: 'Northport Harbour' });
    await page.waitForURL('/ldtScreen?lastPage=locationSearch');
    await see('Northport Harbour');
    await open('/locationSearch');
    await see('RECENT ACTIVITY');
    await see('Northport Harbour');
  },
);

journey('a one-way trip ends at another branch, which leaves the first one as it was', async traveller => {
  const { press, type, see, page } = traveller;
  await searchAgain(traveller);
  await press('ONE-WAY');
  await press('Enter a return location');
  await type('Enter a return location', 'northport');
  await press('Select', { near: 'Northport Station' });
  await page.waitForURL('/ldtScreen?lastPage=locationSearch');
  // Both names have to be on the form: the airport from the earlier search and the station just
  // chosen.
  await see('Northport Airport');
  await see('Northport Station');
});
