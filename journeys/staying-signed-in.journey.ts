/*
 * Follows members whose session ends, fails or can't be reached, and checks whom the app takes
 * them for. Those who begin with world.signIn are signed in again through
 * profile/login/rememberme; those who use the form or a plain login call are signed out.
 * session/invalidate ends a session behind the app's back, which then notices on coming back from
 * whileAway or with its next request. Plans that delay or fail a call are laid before the step
 * that causes it.
 */
import assert from 'node:assert/strict';

import { whileAway } from './harness/away';
import { searchAgain } from './harness/booking';
import { keepTrips, knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';

/** What the browser and the app write of calls that fail. */
const failures = {
  expectedErrors: /Failed to load resource|Request Errors|Error Initializing|Error running/,
};

const PASSWORD = 'Secret123';
const online = (isConnected: boolean) => ({ network: { isConnected, isInternetReachable: isConnected } });

journey('a member stays signed in when the server fails at the start', failures, async traveller => {
  const { open, see, world } = traveller;
  await knowsTheApp(traveller);
  await world.signIn('alice@example.com');
  await world.call('POST', 'session/invalidate', {});
  // With the session gone, the start depends on this call. It fails 99 times, so that trying again
  // doesn't help before the plans are dropped.
  await world.plan({ path: 'profile/login/rememberme', status: 500, times: 99 });
  await open('/dashboard');
  await see('SIGN IN');
  await world.dropPlans();
  // Coming back is what makes the app try again; nothing is pressed.
  await whileAway(traveller);
  await see('5,000');
});

journey(
  'after a start without a network the app learns who is signed in when the network returns',
  { ...failures, offline: true },
  async traveller => {
    const { open, see, press, world } = traveller;
    await knowsTheApp(traveller);
    // The phone begins offline, but signing in needs the network. It is put on for that and taken
    // away again before the app opens.
    await world.phone(online(true));
    await world.signIn('alice@example.com');
    await world.phone(online(false));
    await open('/dashboard');
    await press('OK');
    await see('SIGN IN');
    await world.phone(online(true));
    await see('5,000');
  },
);

journey(
  'who did not choose to stay signed in is signed out also after a start without a network',
  failures,
  async traveller => {
    const { open, see, press, world } = traveller;
    await knowsTheApp(traveller);
    await world.call('POST', 'profile/login', { username: 'alice@example.com', password: PASSWORD });
    // The server knows a session, but the app can't learn of it at the start. When it can, it has
    // to sign the member out on the server too, which the wait for profile/logout shows.
    await world.plan({ method: 'GET', path: 'session/current', status: 500, times: 3 });
    await open('/dashboard');
    await world.sent('session/current');
    await see('SIGN IN');
    await whileAway(traveller);
    await world.sent('profile/logout');
    await press('SIGN IN');
    await see('Forgotten?');
  },
);

journey(
  'on a poor line a member is signed out at once, and what follows waits for the server',
  failures,
  async traveller => {
    const { open, see, press, world, page } = traveller;
    await world.signIn('alice@example.com');
    await open('/dashboard');
    await see('5,000');
    // The logout takes three seconds and SIGN IN has to be there within two, so the app can't have
    // waited for the answer.
    await world.plan({ path: 'profile/logout', delayMs: 3000 });
    await press('{Drawer menu button}');
    await press('Sign Out');
    // Two things are called Sign Out now; the one near Cancel belongs to the question.
    await press('Sign Out', { near: 'Cancel' });
    await page.getByText('SIGN IN', { exact: true }).waitFor({ timeout: 2000 });
    await page.getByTestId('StartReservation').click();
    await world.sent('session/invalidate');
    const calls = (await world.log()).flatMap(entry => (entry.kind === 'api' ? [entry.path] : []));
    const start = calls.indexOf('profile/logout');
    // The two calls must follow one another directly. If the invalidate overtook the logout, or
    // another call came between them, the slice would differ.
    assert.deepEqual(calls.slice(start, start + 2), ['profile/logout', 'session/invalidate']);
  },
);

/**
 * Leaves 'Keep me signed in' alone, so a session begun here is not renewed once it has ended.
 */
async function signInByHand({ type, press }: Traveller, name: string) {
  await type('Email / Member Number', `${name}@example.com`);
  await type('Password', PASSWORD);
  await press('Sign in');
}

journey('nobody comes back into the pages of who has signed out', async traveller => {
  const { open, see, dontSee, press, world, page } = traveller;
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await press('{Drawer menu button}');
  await press('My Profile');
  await press('Edit', { near: 'MEMBER DETAILS' });
  await see('Save Changes');
  // A second menu, above the open page.
  await world.happens('app', 'link', { url: 'https://gb.kovara.example/en/account.html' });
  await page.waitForURL('**/profileScreen');
  await press('Sign Out', { near: /^My Profile$/ });
  await press('Sign Out', { near: 'Cancel' });
  await press('SIGN IN');
  await signInByHand(traveller, 'ann');
  await see('#RA1');
  // Alice's form was still open beneath the second menu when she signed out. Going back as Ann
  // must not uncover it.
  await world.happens('app', 'back', {});
  await dontSee('Save Changes');
  await see('#RA1');
});

journey(
  'when a session has ended for good, nothing of the member stays in sight',
  failures,
  async traveller => {
    const { open, see, dontSee, press, world } = traveller;
    // This booking is kept by the phone and not by the account. It has to outlast the session,
    // while 70013, seen as a member, must go.
    await keepTrips(traveller, { booking: '70001' });
    await open('/signIn');
    await signInByHand(traveller, 'ann');
    await see('#RA1');
    await press('{Drawer menu button}');
    await press('My Rentals');
    await see('70013');
    await world.call('POST', 'session/invalidate', {});
    await whileAway(traveller);
    await see('SIGN IN');
    await dontSee('RA1');
    await press('{Drawer menu button}');
    await press('My Rentals');
    await see('Sign in to see your rentals');
    await see('70001');
    await dontSee('70013');
  },
);

journey('the same when the session ends while the app is used', failures, async traveller => {
  const { open, see, dontSee, press, world } = traveller;
  await open('/signIn');
  await signInByHand(traveller, 'ann');
  await see('#RA1');
  await world.call('POST', 'session/invalidate', {});
  // There is no whileAway here: the app was in use all along and finds out by what it asks for the
  // rentals.
  await press('{Drawer menu button}');
  await press('My Rentals');
  await see('SIGN IN');
  await dontSee('RA1');
  await press('{Drawer menu button}');
  await press('My Rentals');
  await see('Sign in to see your rentals');
  await dontSee('RA1');
});

journey('whose session has ended can save nothing, and is led home', failures, async traveller => {
  const { open, see, dontSee, press, world } = traveller;
  await open('/signIn');
  await signInByHand(traveller, 'alice');
  await see('5,000');
  await press('{Drawer menu button}');
  await press('My Profile');
  await press('Edit', { near: 'MEMBER DETAILS' });
  await see('Save Changes');
  await world.call('POST', 'session/invalidate', {});
  // Saving is the first step after the session has ended, with the form still open. The member has
  // to leave the form, not stay before something that can't be saved.
  await press('Save Changes');
  await see('SIGN IN');
  await dontSee('Save Changes');
  await press('SIGN IN');
  await see('Forgotten?');
});

journey(
  'who stays signed in does so when the session ends while the app is used',
  failures,
  async traveller => {
    const { open, see, press, world } = traveller;
    await world.signIn('ann@example.com');
    await open('/dashboard');
    await see('#RA1');
    await world.call('POST', 'session/invalidate', {});
    await press('{Drawer menu button}');
    await press('My Rentals');
    // Waits for the renewal before going on, so the past rentals are asked for by a member who is
    // signed in again.
    await world.sent('profile/login/rememberme');
    await press('Past Rentals');
    await see('RA9');
  },
);

journey('who comes back after the session has ended can press at once', failures, async traveller => {
  const { open, see, press, world } = traveller;
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await see('5,000');
  await press('{Drawer menu button}');
  await press('My Rewards & Benefits');
  await see('Alice Jones');
  // The function runs while the app is away. On coming back the session is over and the question
  // about it takes 1.5 seconds, so the press below comes before the app knows. It still has to end
  // in a wallet call that is answered with 'ok'.
  await whileAway(traveller, async () => {
    await world.call('POST', 'session/invalidate', {});
    await world.plan({ method: 'GET', path: 'session/current', delayMs: 1500 });
  });
  await press('Add to Google Wallet');
  assert.equal((await world.sent('mobileWallet/getWallet')).answer, 'ok');
});

journey('the rewards of a member stay while the app signs them in again', failures, async traveller => {
  const { open, see, press, world, page } = traveller;
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await see('5,000');
  await press('{Drawer menu button}');
  await press('My Rewards & Benefits');
  await see('MY POINTS AND TIER STATUS');
  await world.plan({ path: 'profile/login/rememberme', delayMs: 6000 });
  await whileAway(traveller, () => world.call('POST', 'session/invalidate', {}));
  await world.sent('session/current');
  // Long enough for the app to hear that the session is over, and far short of the six seconds
  // that signing in again takes. The steps that follow fall into that gap.
  await page.waitForTimeout(700);
  await press(/5,000/);
  await see('About Points');
  await see('5,000');
  await page.goBack();
  await press('{Drawer menu button}');
  await press('My Profile');
  await press('Edit', { near: 'MEMBER DETAILS' });
  await see('Alice Jones');
  await world.sent('profile/login/rememberme');
  // The name has to be there before and after the renewal, and the address below shows that the
  // page wasn't left meanwhile.
  await see('Alice Jones');
  assert.match(page.url(), /editMemberDetails/);
});

journey('the list of rentals leaves a server in trouble its pauses', failures, async traveller => {
  const { open, see, press, world, page } = traveller;
  await world.signIn('alice@example.com');
  await open('/dashboard');
  await see('5,000');
  await press('{Drawer menu button}');
  await press('My Rentals');
  await see('70031');
  await world.plan({ path: 'profile/login/rememberme', status: 500, times: 999 });
  await whileAway(traveller, () => world.call('POST', 'session/invalidate', {}));
  await world.sent('profile/login/rememberme');
  // Gives the list time to ask again too eagerly. At most two sign-ins may be in the log after it;
  // a list that tries again on each failure would have made many more.
  await page.waitForTimeout(3000);
  const calls = (await world.log()).filter(
    entry => entry.kind === 'api' && entry.path.endsWith('rememberme'),
  );
  assert.ok(calls.length <= 2, `${calls.length} sign-ins`);
  await world.dropPlans();
  // With the plans gone, coming back once has to be enough to bring the list up again.
  await whileAway(traveller);
  await world.sent('trips/past');
  await see('70031');
});

journey('who is being signed in again confirms a return as the member', failures, async traveller => {
  const { open, see, press, world } = traveller;
  await world.signIn('ann@example.com');
  await open('/dashboard');
  await see('#RA1');
  await world.plan({ path: 'profile/login/rememberme', delayMs: 1500 });
  await whileAway(traveller, () => world.call('POST', 'session/invalidate', {}));
  await world.sent('session/current');
  // Pressed while the renewal is held up for 1.5 seconds. The server's own state is read at the
  // end, as the message on the screen doesn't prove that the return was stored.
  await press('Confirm return');
  await see('Your return details have been confirmed!');
  assert.equal((await world.state()).rentals.RA1?.returnConfirmed, true);
});

journey('a booking begins with points also when the session had ended', failures, async traveller => {
  const { press, see, world, page } = traveller;
  await world.signIn('alice@example.com');
  await searchAgain(traveller);
  // Ends the session between the search and Continue, so that the first attempt to begin the
  // booking meets it.
  await world.call('POST', 'session/invalidate', {});
  await press('Continue');
  await page.waitForURL('/vehicleClass');
  const starts = (await world.log()).flatMap(entry =>
    entry.kind === 'api' && entry.path === 'reservations/initiate' ? [entry.body] : [],
  );
  // The first call comes too late for the old session, and the second is sent once the member is
  // signed in again. The session must then belong to K1, or the booking would have begun as a
  // guest's.
  assert.equal(starts.length, 2);
  const { session } = await world.state();
  assert.equal(session.memberNumber, 'K1');
  await see(/points/i);
});
