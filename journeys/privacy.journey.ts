/*
 * Checks that the privacy page does what its switches say, towards the services that collect data
 * as well as in the phone's storage. The services are followed through the world's log: a listener
 * takes note of where the log ends and then expects an exact list of calls, in order. Other
 * journeys let the saving of consent fail, or compare what is stored before and after the switches
 * are pressed.
 */
import assert from 'node:assert/strict';

import type { PlatformEntry } from '../sandbox/core/log';
import { whileAway } from './harness/away';
import { keep, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';

const switchFor = ({ page }: Traveller, name: string) => page.getByRole('switch', { name });

async function openPrivacy(traveller: Traveller): Promise<void> {
  await knowsTheApp(traveller);
  await traveller.open('/privacyOptions');
  // The pages that were seen are told before anything is pressed.
  await traveller.world.asked('replay', 'page');
}

/** Tells from now on whether the services outside have heard just this since the last time, in this order. */
async function listenTo({ world }: Traveller): Promise<(expected: string[]) => Promise<void>> {
  // Other calls, such as the page told to replay, are left out and may come at any time.
  const calls = ['action', 'collection', 'save', 'start', 'pause', 'resume'];
  let seen = (await world.log()).length;
  return async expected => {
    let length = seen;
    // Reads the log again until it fits, since the calls arrive some time after the press. Each
    // round starts at the same place, so the list is compared as a whole.
    await becomes(async () => {
      const log = await world.log();
      length = log.length;
      // An entry becomes one line, as in 'crashReports collection false'. With neither a name nor
      // a value the last part is empty and trim removes the blank, which gives 'consent save'.
      return log
        .slice(seen)
        .filter((entry): entry is PlatformEntry => entry.kind === 'platform' && calls.includes(entry.call))
        .map(({ facility, call, args }) => [facility, call, args.name ?? args.on].join(' ').trim());
    }, expected);
    // Moves on to the end of the log that fitted. Whatever is logged after that counts for the
    // next list, so a surplus call is not overlooked there.
    seen = length;
  };
}

journey('a user forbids the app to collect data, and allows it again', async traveller => {
  const { press, see, dontSee, world } = traveller;
  await openPrivacy(traveller);
  const hears = await listenTo(traveller);

  await switchFor(traveller, 'Allow Data Analytics').click();
  await world.asked('replay', 'pause');
  await dontSee('Allow Targeted Advertising');
  // On the way out collecting stops first and the consent is saved after it.
  await hears([
    'webAnalytics action privacy options:collect data:off',
    'crashReports collection false',
    'appAnalytics collection false',
    'consent save',
    'replay pause',
  ]);

  // The service tells late of it, and nothing is collected until then.
  await world.phone({ consent: { changeDelayMs: 1000 } });
  await switchFor(traveller, 'Allow Data Analytics').click();
  await see('Allow Targeted Advertising');
  await world.asked('replay', 'resume');
  // On the way in the order is turned round: consent is saved first, and collecting starts only
  // after that.
  await hears([
    'consent save',
    'crashReports collection true',
    'appAnalytics collection true',
    'replay resume',
  ]);

  await switchFor(traveller, 'Allow Targeted Advertising').click();
  await world.asked('appAnalytics', 'collection', { on: false });
  // Advertising concerns appAnalytics alone; crashReports and replay go on.
  await hears(['appAnalytics collection false', 'consent save']);

  await press('Stop Collecting Analytics and Usage Data');
  await press('Stop Collecting');
  await see('no longer collected');
  // appAnalytics is not told again, because it has been off since the switch before.
  await hears([
    'webAnalytics action privacy options:store mobile analytics and app usage data',
    'webAnalytics action privacy options:store mobile analytics and app usage data:clear and stop tracking',
    'crashReports collection false',
    'consent save',
    'replay pause',
  ]);
});

journey('a choice that can’t be saved leaves the switch at what holds', async traveller => {
  const { press, see, world } = traveller;
  await openPrivacy(traveller);
  await world.phone({ consent: { saveFails: true } });
  for (const name of ['Allow Data Analytics', 'Allow Targeted Advertising']) {
    await switchFor(traveller, name).click();
    await see('Error');
    await press('OK');
    // Both switches were on. The press would have turned them off, but without a saved choice they
    // have to stay on.
    assert.equal(await switchFor(traveller, name).isChecked(), true);
  }
  await world.asked('crashReports', 'collection', { on: true });

  // Now the other way round: switching off is saved and switching on fails, so the switch must
  // stay off and crashReports must not be started.
  await world.phone({ consent: { saveFails: false } });
  await switchFor(traveller, 'Allow Data Analytics').click();
  await world.asked('replay', 'pause');
  await world.phone({ consent: { saveFails: true } });
  await switchFor(traveller, 'Allow Data Analytics').click();
  await see('Error');
  await press('OK');
  assert.equal(await switchFor(traveller, 'Allow Data Analytics').isChecked(), false);
  assert.equal((await world.asked('crashReports', 'collection')).args.on, false);
});

journey('a user decides what the phone keeps', async traveller => {
  const { press, see, dontSee, page, world } = traveller;
  // Gives the stored values in the order of these keys. They are text, so false reads 'false', and
  // null stands for a key that is not there.
  const kept = () =>
    page.evaluate(() =>
      [
        'saveSearchHistory',
        'shouldSaveRenterDetails',
        'savedRenterDetails',
        'hasOptedInSaveReservation',
        'saveReservation',
        'hasOptedInBiometricSignIn',
      ].map(key => localStorage.getItem(`kapp:${key}`)),
    );
  await keep(traveller, 'hasOptedInBiometricSignIn', false);
  await keep(traveller, 'shouldSaveRenterDetails', true);
  await keep(traveller, 'hasInteractedWithPrivacySaveContactInformation', true);
  await keep(traveller, 'savedRenterDetails', { firstName: 'Ann' });
  await keep(traveller, 'saveReservation', []);
  // The phone has a reader but no finger enrolled, so the switch is refused and its value stays
  // 'false'.
  await world.phone({ biometrics: { hardware: true, kinds: ['fingerprint'] } });
  await openPrivacy(traveller);

  await switchFor(traveller, 'Fingerprint Sign In').click();
  await see(/isn.t set up on this phone/);
  await press('OK');
  assert.deepEqual(await kept(), ['true', 'true', '{"firstName":"Ann"}', 'false', '[]', 'false']);

  // They add a finger in the phone's settings.
  await whileAway(traveller, () => world.phone({ biometrics: { enrolled: true } }));
  // One press turns each switch over: sign-in and reservations go from false to true, search
  // history and contact information from true to false.
  for (const name of [
    'Fingerprint Sign In',
    'Save Search History',
    'Save Contact Information',
    'Save Reservations in the App',
  ]) {
    await switchFor(traveller, name).click();
  }
  await press('Clear Saved Reservations');
  await press('Clear');
  // Waits for the question to close before the storage is read.
  await dontSee('Clear Saved Reservations?');
  // Switching off contact information also empties the saved details, and clearing the
  // reservations removes their key: '[]' becomes null.
  assert.deepEqual(await kept(), ['false', 'false', '', 'true', null, 'true']);
});
