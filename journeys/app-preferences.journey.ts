/*
 * Turns the switches of the preferences on and off, and changes the phone's permissions beneath
 * them, to check what the phone is told and what the switches show afterwards. Permissions change
 * while the app is away, so it meets them on its return. The last two journeys turn to the texts
 * that the server sends and to the back key in the policies.
 */
import assert from 'node:assert/strict';

import { outliveSession, whileAway } from './harness/away';
import { journey, type Traveller } from './harness/journey';
import { becomes } from './harness/patience';

/**
 * A locator is looked up anew at each use, so it still works after the switch was hidden and shown
 * again.
 */
const switchOf = ({ page }: Traveller, name: string) => page.getByRole('switch', { name });

async function openPreferences({ press }: Traveller) {
  await press('{Drawer menu button}');
  await press('App Settings');
  await press('App Preferences');
}

async function goHome({ press }: Traveller) {
  await press('Go Back Button');
  await press('{Drawer menu button}');
  await press('Home');
}

/** Leaves the app for the phone's settings, and comes back. */
async function permit(traveller: Traveller, status: 'granted' | 'denied') {
  // The three permissions get the same status, and asking again would bring the same answer.
  const permission = { status, canAskAgain: false, answer: status };
  await whileAway(traveller, () =>
    traveller.world.phone({
      permissions: {
        notifications: permission,
        foregroundLocation: permission,
        backgroundLocation: permission,
      },
    }),
  );
}

journey('a member hears of a trip what the switches allow', async traveller => {
  const { open, press, see, world } = traveller;
  /** What the phone was told to remind of since the trips were last loaded. */
  const reminders = async () => {
    const calls = (await world.log()).filter(
      entry => entry.kind === 'platform' && entry.facility === 'notifications',
    );
    // The last `cancelPending` marks where the current set begins. For cancelPending, a,
    // cancelPending, b, c it is at 2, and the slice from 3 gives b and c. Without any it is -1,
    // and the slice from 0 gives all.
    const start = calls.findLastIndex(entry => 'call' in entry && entry.call === 'cancelPending');
    return calls.slice(start + 1).map(entry => ('args' in entry ? String(entry.args.id) : ''));
  };
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await see('Alice');
  await openPreferences(traveller);
  await switchOf(traveller, 'Allow Notifications').click();
  await switchOf(traveller, 'Pick-up Reminder').click();
  await switchOf(traveller, 'Arrival Assistance').click();
  await see('even when the app is closed');
  await press('OK');
  await world.asked('permissions', 'request', { permission: 'backgroundLocation' });
  await goHome(traveller);
  // Each of Alice's two trips has a plain reminder and one for the pick-up; switching the latter
  // off below leaves the plain two.
  await becomes(reminders, ['70031', '70032', 'pickupReminder_70031', 'pickupReminder_70032']);

  await openPreferences(traveller);
  await switchOf(traveller, 'Pick-up Reminder').click();
  await world.asked('webAnalytics', 'action', { name: 'app preferences:pickup reminder:off' });
  await goHome(traveller);
  await becomes(reminders, ['70031', '70032']);
});

journey('the switches follow the settings of the phone, but never against a no', async traveller => {
  const { open, press, see, dontSee } = traveller;
  // Reads the switch once without waiting, so what comes before has to wait until the page has
  // caught up.
  const isOn = (name: string) => switchOf(traveller, name).isChecked();
  await permit(traveller, 'granted');
  await open('/appPreferences');
  await switchOf(traveller, 'Allow Notifications').click();
  await switchOf(traveller, 'Arrival Assistance').click();

  await permit(traveller, 'denied');
  await dontSee('Arrival Assistance');
  assert.equal(await isOn('Allow Notifications'), false);
  // While the phone refuses, a press brings only the notice, and the switch stays off.
  await switchOf(traveller, 'Allow Notifications').click();
  await see('Notifications are off');
  await press('OK');
  assert.equal(await isOn('Allow Notifications'), false);

  await permit(traveller, 'granted');
  await see('Arrival Assistance');
  // Both were on before the phone refused, so they come back on without a press.
  assert.deepEqual([await isOn('Allow Notifications'), await isOn('Arrival Assistance')], [true, true]);

  // This time the no comes from the member, and a permission taken and given again must not
  // overrule it.
  await switchOf(traveller, 'Arrival Assistance').click();
  await permit(traveller, 'denied');
  await dontSee('Arrival Assistance');
  await permit(traveller, 'granted');
  await see('Arrival Assistance');
  assert.equal(await isOn('Arrival Assistance'), false);
});

journey('the texts of the server leave those alone that are new in the app', async traveller => {
  const { open, press, see, type, world } = traveller;
  const texts = {
    location_permission_alert_modal_description: 'Set location access to Always.',
    jwt_error_body: 'Your token is invalid.',
  };
  const dictionary = { messages: [], version: '44', display_detail_map: texts };
  await world.plan({ method: 'GET', path: 'mobile/dictionary/en_GB', body: dictionary, times: 2 });
  await permit(traveller, 'granted');
  const backgroundLocation = { status: 'denied', canAskAgain: false, answer: 'denied' } as const;
  // Comes after `permit`, which sets all three permissions and would undo this refusal.
  await world.phone({ permissions: { backgroundLocation } });
  await open('/signIn');
  await type('Email / Member Number', 'alice@example.com');
  await type('Password', 'Secret123');
  await press('Sign in');
  await openPreferences(traveller);
  await switchOf(traveller, 'Allow Notifications').click();
  await switchOf(traveller, 'Arrival Assistance').click();
  // The server's sentence stands first, and the app's own advice must still follow it.
  await see(/^Set location access to Always\. .* switch on "Use precise location"/);
  await press('OK');

  await outliveSession(traveller);
  // The dictionary has its own text for `jwt_error_body`, yet the app's words are expected.
  await see("we've signed you out");
});

journey('whoever reads a policy leaves it with the back key', async ({ open, press, see, world, page }) => {
  const pressBack = () => world.happens('app', 'back', {});
  await open('/appSettings');
  await press('Terms and Policies');
  await press('Third-Party Licences');
  await press('Axios 1.22.0');
  await press('Continue');
  await world.asked('links', 'open');
  await pressBack();
  await press('Terms of Use');
  const frame = page.frameLocator('iframe');
  await frame.getByText('/web/gb/terms.html').waitFor();
  await frame.getByText('Next page').click();
  // Going back before the first page has gone could leave the policy altogether. The first back
  // returns within the frame, the second closes it.
  await frame.getByText('/web/gb/terms.html').waitFor({ state: 'detached' });
  await pressBack();
  await frame.getByText('/web/gb/terms.html').waitFor();
  await pressBack();
  await see('Third-Party Licences');
});
