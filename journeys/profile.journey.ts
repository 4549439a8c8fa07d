/*
 * Checks that the profile locks after more than five minutes away and opens again only for the
 * right password or a fingerprint. The clock is moved by coming back at a given time, and the log
 * of sign-ins and changes shows what the app really sent. The lock has to outlast restarts, links
 * and pages left open, and nothing entered before it may be saved. Two ways to a new password are
 * covered too: from the profile and by a link in an e-mail.
 */
import assert from 'node:assert/strict';

import { comeBackAt } from './harness/away';
import { journey, type Traveller } from './harness/journey';

const PASSWORD = 'Secret123';
/** The app logs what the server refuses. */
const refused = /app Request Errors/;
const noNetwork = /ERR_|Network|Failed to load/i;

/** What signed members in and out, oldest first. The first sign-in is that of the journey itself. */
async function signIns({ world }: Traveller) {
  const log = await world.log();
  // 'profile/log' fits both signing in and signing out. A sign-out becomes a word, a sign-in the
  // body it was sent with, and other requests drop out.
  return log.flatMap(entry =>
    entry.kind === 'api' && entry.path.startsWith('profile/log')
      ? [entry.path === 'profile/logout' ? 'signed out' : entry.body]
      : [],
  );
}

async function openProfile({ press }: Traveller) {
  await press('{Drawer menu button}');
  await press('My Profile');
}

journey(
  'after five minutes away a member proves who they are, at the second try too',
  { expectedErrors: refused },
  async traveller => {
    const { open, press, type, see, dontSee, world } = traveller;
    await world.signIn('carl@example.com');
    await open('/dashboard');
    await see('Carl');
    await openProfile(traveller);
    await see('Acme Ltd (•••ORP1)');
    // Four minutes past eight is still in time, so the page goes on working. Coming back at 08:10,
    // six minutes later, finds it locked.
    await comeBackAt('08:04', traveller);
    await press('Change password');
    await see('Confirm password');
    await comeBackAt('08:10', traveller);

    await see('Enter your password');
    await dontSee('Acme Ltd');
    await type('Password', 'Secret12');
    await press('Continue');
    await see('We do not know this user name with this password.');
    await press('OK');
    await type('Password', PASSWORD);
    await press('Continue');
    await see('Acme Ltd');
    const attempt = { username: 'K3', password: PASSWORD, remember_credentials: true };
    // slice(1) leaves out the sign-in of the journey itself. The old session is ended once, before
    // the first try, and the second try needs no further sign-out.
    assert.deepEqual((await signIns(traveller)).slice(1), [
      'signed out',
      { ...attempt, password: 'Secret12' },
      attempt,
    ]);
  },
);

journey(
  'a locked profile stays so after a restart, a missing network and giving up',
  { expectedErrors: new RegExp(`${refused.source}|${noNetwork.source}`, 'i') },
  async traveller => {
    const { open, press, type, see, dontSee, world, page } = traveller;
    await world.signIn('carl@example.com');
    await open('/dashboard');
    await see('Carl');
    await comeBackAt('08:06', traveller);
    // A second, short absence must not count afresh: one minute away does not open what six
    // minutes have locked.
    await comeBackAt('08:07', traveller);
    await page.reload();
    await see('Carl');
    await openProfile(traveller);
    await see('Enter your password');
    // Giving up before a password was tried keeps the member signed in and the profile locked.
    await press('Cancel');
    await openProfile(traveller);
    await see('Enter your password');
    await dontSee('Acme Ltd');

    await world.phone({ network: { isConnected: false, isInternetReachable: false } });
    await type('Password', PASSWORD);
    await press('Continue');
    await see('Check your internet connection');
    await press('OK');
    await world.phone({ network: { isConnected: true, isInternetReachable: true } });
    await type('Password', 'wrong');
    await press('Continue');
    await press('OK');
    // Giving up after a refused password is different: the session was ended for that try, so
    // nobody is signed in any more.
    await press('Cancel');
    await see('Join now');
    await dontSee('Carl');
    await dontSee('#RA4');
  },
);

journey('a member whose session ends on the locked profile is still reminded', async traveller => {
  const { open, press, type, see, world } = traveller;
  // Signs in through the form and leaves 'Keep me signed in' alone, unlike the journey with the
  // fingerprint.
  await open('/signIn');
  await type('Email / Member Number', 'alice@example.com');
  await type('Password', PASSWORD);
  await press('Sign in');
  await openProfile(traveller);
  await see('Change password');
  // Ends the session at the server without telling the app, which finds out on coming back.
  await world.call('POST', 'session/invalidate', {});
  await comeBackAt('08:06', traveller);
  await see("we've signed you out");
  const log = await world.log();
  // Being signed out in this way must not cancel the reminders, as the call cancelAll would.
  assert.ok(!log.some(entry => entry.kind === 'platform' && entry.call === 'cancelAll'));
});

journey('a fingerprint opens a locked profile, also with a new password', async traveller => {
  const { open, press, type, see, dontSee, world, page } = traveller;
  // Has to be set before signing in, because the app offers the fingerprint right after it.
  await world.phone({ biometrics: { hardware: true, enrolled: true, kinds: ['fingerprint'] } });
  await open('/signIn');
  await type('Email / Member Number', 'carl@example.com');
  await type('Password', PASSWORD);
  await page.getByRole('checkbox', { name: 'Keep me signed in' }).click();
  await press('Sign in');
  await press('Enable');
  await see('Carl');
  await openProfile(traveller);
  await press('Change password');
  // The two differ in one letter, Lame and Lane, and the message has to go as soon as the first is
  // put right.
  await type('New password', 'Mill4Lame');
  await type('Confirm password', 'Mill4Lane');
  await see("Passwords don't match");
  await type('New password', 'Mill4Lane');
  await dontSee("Passwords don't match");
  await press('Change password', { near: 'Confirm password' });
  await see('Your password has been changed.');

  await comeBackAt('08:10', traveller);
  await world.asked('biometrics', 'prompt');
  await see('Acme Ltd');
  // No password was typed after the lock, so the new one must have replaced the old one in what
  // the fingerprint opens.
  assert.deepEqual((await signIns(traveller)).slice(1), [
    'signed out',
    { username: 'carl@example.com', password: 'Mill4Lane', remember_credentials: true },
  ]);
});

journey(
  'the link in an e-mail sets a new password, once the new terms are accepted',
  { expectedErrors: refused },
  async traveller => {
    const { open, press, type, see, world } = traveller;
    await open('/en/universal-deeplink.html?path=ResetPassword&token=T-K1');
    // Pressed with nothing filled in, to see that both missing fields are named at once.
    await press('Save new password');
    await see('Email or Member number is required');
    await see('Password is required');
    await type('Email / Member Number', 'terms@example.com');
    await type('New password', 'Mill4Lane');
    await type('Confirm password', 'Mill4Lane');
    await press('Save new password');
    await press('Accept');
    await see('Your password has been changed.');
    await see('Alice Jones');
    const { body } = await world.sent('profile/resetPassword');
    // The accepted version of the terms goes along with the new password in the same request.
    assert.deepEqual(body, {
      username: 'terms@example.com',
      new_password: 'Mill4Lane',
      accept_decline_version: '2',
    });
  },
);

/** Pages that change a profile, besides those of the journeys above. */
const editors = [
  'editDriversLicense',
  'addPaymentMethods',
  'editPaymentMethods',
  'editPaymentMethodsWebView?paymentInstrumentId=P1',
  'editBillingNumber?paymentId=B1',
];

journey('a locked profile can be changed on no page, and by no question', async traveller => {
  const { open, press, see, dontSee, world, page } = traveller;
  await world.signIn('nina@example.com');
  await open('/dashboard');
  await see('Nina');
  await comeBackAt('08:10', traveller);
  // The profile stays locked from one round to the next, since Cancel only leads back to the
  // dashboard.
  for (const editor of editors) {
    await world.happens('app', 'link', { url: `kovara://${editor}` });
    await page.waitForURL('**/profileScreen');
    await see('Enter your password');
    await press('Cancel');
    await page.waitForURL(/dashboard/);
  }
  await world.happens('app', 'link', { url: 'kovara://appPreferences' });
  await see('App Preferences');
  // The preferences themselves are not locked, but the question for a new address would change the
  // profile. The last journey shows that the same member is asked while the profile is open.
  await dontSee('Please update your email address');
});

journey('a page of the profile that a link has opened locks too', async traveller => {
  const { open, see, dontSee, world } = traveller;
  await world.signIn('carl@example.com');
  await open('/editDriversLicense');
  await see('Save Changes');
  await comeBackAt('08:12', traveller);
  // The password is asked for on coming back, although the member never went through the profile
  // to get to this page.
  await see('Enter your password');
  await dontSee('Save Changes');
});

journey('what was open when the profile locked saves nothing', async traveller => {
  const { open, press, type, see, dontSee, world, page } = traveller;
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await see('5,000');
  await openProfile(traveller);
  await press('Edit', { near: 'PAYMENT OPTIONS' });
  await press('Delete', { near: '••••0005' });
  await see('Are you sure');
  await comeBackAt('08:10', traveller);
  await type('Password', PASSWORD);
  await press('Continue');
  await press('Edit', { near: 'PAYMENT OPTIONS' });
  await see('Add credit card');
  // The question was open when the profile locked. Unlocking must not bring it back, as one press
  // would then delete the card.
  await dontSee('Are you sure');

  await open('/signIn');
  await world.signIn('nina@example.com');
  await open('/appPreferences');
  await see('Please update your email address');
  await type('Email address*', 'thief@example.com');
  await comeBackAt('08:20', traveller);
  // The form is still there after the time away, but saving leads to the locked profile instead of
  // sending the address.
  await press('Save and Continue');
  await page.waitForURL('**/profileScreen');
  await see('Enter your password');
  // Covers both attempts: removing the card and changing the address would each have left a
  // request here.
  const changes = (await world.log()).filter(
    entry => entry.kind === 'api' && /modify|removePayment/.test(entry.path),
  );
  assert.deepEqual(changes, []);
});
