/*
 * Puts one person in the place of another in the same app, by signing in, signing out, a link, a
 * new password or a session that ends, and checks that nothing of the first is left. Ann's trips
 * show as RA1, Carl's as RA4 and Alice's as 70031, so a wrong number in sight betrays a leftover.
 * The journeys look at both sides, the page and the session that the server holds, and often slow
 * down or hold back a call to look in between.
 */
import assert from 'node:assert/strict';

import { comeBackAt, whileAway } from './harness/away';
import { openConfirmation, pressSearch, searchAgain } from './harness/booking';
import { pressCheckInLink } from './harness/check-in';
import { knowsTheApp } from './harness/earlier-use';
import { journey, type Traveller } from './harness/journey';
import { meetFirst } from './harness/patience';

const PASSWORD = 'Secret123';
/** What the browser and the app write of calls that fail. */
const failures = { expectedErrors: /Failed to load resource|Request Errors/ };

/**
 * Checks no outcome itself, so callers wait for something on the next page. It types the common
 * password, which no longer fits Carl after `setCarlsPassword`.
 */
async function signIn({ type, press }: Traveller, name: string) {
  await type('Email / Member Number', `${name}@example.com`);
  await type('Password', PASSWORD);
  await press('Sign in');
}

/**
 * The menu entry and the button that confirms it share a name; the nearby Cancel tells the second
 * from the first.
 */
async function signOut({ press, see }: Traveller) {
  await press('{Drawer menu button}');
  await press('Sign Out');
  await press('Sign Out', { near: 'Cancel' });
  await see('SIGN IN');
}

/** Carl opens the link of his e-mail, which signs him in. */
async function setCarlsPassword({ world, type, press, see }: Traveller) {
  await world.happens('app', 'link', {
    url: 'https://gb.kovara.example/en/universal-deeplink.html?path=ResetPassword&token=T-K3',
  });
  await type('Email / Member Number', 'carl@example.com');
  await type('New password', 'Mill4Lane');
  await type('Confirm password', 'Mill4Lane');
  await press('Save new password');
  await see('Acme Ltd');
}

journey('who signs in over a member finds their own trips', failures, async traveller => {
  const { open, press, see, dontSee, world, page } = traveller;
  await knowsTheApp(traveller);
  await world.signIn('ann@example.com');
  await world.call('POST', 'session/invalidate', {});
  // With the session gone and the remembered login failing, Ann appears signed out and the sign-in
  // form can be opened.
  await world.plan({ path: 'profile/login/rememberme', status: 500, times: 99 });
  await open('/dashboard');
  await press('SIGN IN');
  await see('Forgotten?');
  // From here the remembered login works again, so the app can load trips on its return while the
  // form is still open. Carl then signs in over that.
  await world.dropPlans();
  await whileAway(traveller);
  await world.sent('trips/upcoming');
  await signIn(traveller, 'carl');
  await see('#RA4');
  await dontSee('RA1');

  await press('Modify return');
  await page.waitForURL(/modifyMyReturn/);
  // The form now opens over Carl's rental, which must not pass to Alice.
  await world.happens('app', 'link', { url: 'kovara://signIn' });
  await signIn(traveller, 'alice');
  await see('#70031');
  await dontSee('RA4');

  await pressCheckInLink(traveller, '70031');
  await page.waitForURL(/checkInStart/);
  await world.happens('app', 'link', { url: 'kovara://signIn' });
  await signIn(traveller, 'carl');
  await see('#RA4');
  // A strict comparison of the whole session: a rental or check-in left over from Alice or Carl
  // would be a further key and fail it.
  assert.deepEqual((await world.state()).session, { keepLoggedIn: false, memberNumber: 'K3' });
});

journey("who signs out for somebody else's link leaves no open rental behind", async traveller => {
  const { open, press, see, dontSee, world, page } = traveller;
  await open('/signIn');
  await signIn(traveller, 'carl');
  await press('Modify return');
  await page.waitForURL(/modifyMyReturn/);
  await world.happens('app', 'link', {
    url: 'https://gb.kovara.example/en/universal-deeplink.html?path=checkin&token=T-70001',
  });
  await press('Sign Out and Try Again');
  await see('SIGN IN');
  // The state is read only after this call; earlier, the rental could still be there because the
  // server had not been told yet.
  await world.sent('session/invalidate');
  await dontSee('RA4');
  assert.equal((await world.state()).session.rental, undefined);
  await press('SIGN IN');
  await signIn(traveller, 'alice');
  await see('#70031');
  await dontSee('RA4');
});

journey('who signs out leaves no rental in sight, while the server still has it open', async traveller => {
  const { open, see, dontSee, world, page } = traveller;
  await open('/signIn');
  await signIn(traveller, 'carl');
  await see('#RA4');
  await world.happens('app', 'link', { url: '/en/universal-deeplink.html?path=return-reminder&token=T-RA4' });
  await see('This is correct');
  await world.happens('app', 'back', {});
  await see('#RA4');
  await world.plan({ path: 'session/invalidate', delayMs: 2000 });
  // Listening starts before the sign-out, or the request could pass unnoticed.
  const end = page.waitForRequest(/session.invalidate/);
  await signOut(traveller);
  // Turns true when the delayed answer arrives. As it is still false once RA4 has gone, the page
  // did not wait the 2000 ms for the server.
  let isOver = false;
  const answer = (await end).response().then(() => (isOver = true));
  await dontSee('#RA4');
  assert.equal(isOver, false);
  // Lets the held call finish before the journey ends.
  await answer;
});

journey('nor does who is signed out by the server', failures, async traveller => {
  const { open, see, dontSee, world } = traveller;
  await world.signIn('carl@example.com');
  await world.call('GET', 'rentalTicket/currentRental/retrieveAndCheckEligibility/RA4');
  await open('/dashboard');
  await see('#RA4');
  // The session itself goes on, with all that is open.
  await whileAway(traveller, () => world.call('POST', 'profile/logout', {}));
  await see("we've signed you out");
  await dontSee('#RA4');
  // Looks again after the rental is cleared at the server, in case that answer brings it back into
  // sight.
  await world.sent('rentalTicket/session/clear');
  await dontSee('#RA4');
});

journey('nor does who closes the app while the server still hears of it', failures, async traveller => {
  const { open, see, dontSee, world, page } = traveller;
  await open('/signIn');
  await signIn(traveller, 'carl');
  // A link opens it for guests, too.
  await world.happens('app', 'link', { url: '/en/universal-deeplink.html?path=return-reminder&token=T-RA4' });
  await see('This is correct');
  await world.happens('app', 'back', {});
  await see('#RA4');
  // The handler neither answers nor passes on the request, so the sign-out never reaches the
  // server, which still holds RA4 below.
  await meetFirst(page, '**/session/invalidate', () => {});
  const end = page.waitForRequest(/session.invalidate/);
  await signOut(traveller);
  await end;
  assert.equal((await world.state()).session.rental?.ticket, 'RA4');
  // Opening the app again has to make up for the lost call: RA4 stays out of sight and the server
  // lets go of it.
  await open('/dashboard');
  await see('SIGN IN');
  await dontSee('#RA4');
  assert.equal((await world.state()).session.rental, undefined);
});

journey(
  'a start shows guests no rental that the server opens only for its member',
  failures,
  async traveller => {
    const { open, see, world, page } = traveller;
    await knowsTheApp(traveller);
    // Prepared by direct calls, without the app: Carl's rental is opened, then only the profile is
    // logged out, which leaves the rental in the session.
    await world.signIn('carl@example.com');
    await world.call('GET', 'rentalTicket/currentRental/retrieveAndCheckEligibility/RA4');
    await world.call('POST', 'profile/logout', {});
    await world.plan({ path: 'rentalTicket/session/clear', delayMs: 3000 });
    const end = page.waitForRequest(/rentalTicket.session.clear/);
    await open('/dashboard');
    await end;
    await see('SIGN IN');
    // Gives RA4 a second to turn up by mistake, well within the 3000 ms that the clearing is held.
    // The count looks once and does not wait.
    await page.waitForTimeout(1000);
    assert.equal(await page.getByText('RA4').count(), 0);
    await world.sent('rentalTicket/session/clear');
    assert.equal((await world.state()).session.rental?.ticket, undefined);
  },
);

journey('a session that ends takes along what was open, and no later booking', failures, async traveller => {
  const { open, press, see, dontSee, world, page } = traveller;
  await searchAgain(traveller);
  await open('/signIn');
  await signIn(traveller, 'alice');
  await pressSearch(traveller);
  await page.waitForURL(/ldtScreen/);
  // The session ends behind the app's back, between two steps of a booking, so the next press is
  // what finds out.
  await world.call('POST', 'session/invalidate', {});
  await press('Continue');
  await see("we've signed you out");
  await see('SIGN IN');

  // This second search begins as a guest, after the loss was told. Coming back must not tell it
  // again, nor throw the guest out of the booking.
  await pressSearch(traveller);
  await press('Continue');
  await page.waitForURL('/vehicleClass');
  await whileAway(traveller);
  // Without this wait, the missing message could merely mean that the app had not asked yet.
  await world.sent('session/current');
  await dontSee("we've signed you out");
  assert.match(page.url(), /vehicleClass/);
});

journey('a link opens its page also when the session has ended meanwhile', failures, async traveller => {
  const { open, see, dontSee, world } = traveller;
  await open('/signIn');
  await signIn(traveller, 'ann');
  await see('#RA1');
  // Both happen before the app is in front again, so it meets the ended session and the link
  // together.
  await whileAway(traveller, async () => {
    await world.call('POST', 'session/invalidate', {});
    // The phone hands it over before the app is in front.
    await world.happens('app', 'link', {
      url: 'https://gb.kovara.example/en/universal-deeplink.html?path=return-reminder&token=T-RA1',
    });
  });
  await see('This is correct');
  await world.happens('app', 'back', {});
  await see('SIGN IN');
  await dontSee('#RA2');
});

journey('what a member has typed is not saved for the next one', async traveller => {
  const { open, press, type, see, read, world, page } = traveller;
  await world.signIn('alice@example.com');
  await open('/editMemberDetails');
  await type('Street address*', '5 Bay Road');
  await world.happens('app', 'link', { url: 'kovara://signIn' });
  await see('Forgotten?');
  // The delay leaves time to go back to Alice's form while Carl's login is still under way.
  await world.plan({ path: 'profile/login', delayMs: 1000 });
  const isAsked = page.waitForRequest(/profile.login/);
  await signIn(traveller, 'carl');
  await isAsked;
  await world.happens('app', 'back', {});
  await see('Carl Meyer');
  // Carl's own address has to replace the '5 Bay Road' that Alice typed; saving then proves that
  // the form sends his, too.
  assert.equal(await read('Street address*'), '4 Mill Lane');
  await press('Save Changes');
  await world.sent('profile/modify');
  assert.deepEqual((await world.state()).members.K3?.address?.street_addresses, ['4 Mill Lane', '']);
});

journey('who sets a new password finds no booking of the member before', async traveller => {
  const { see, world } = traveller;
  await world.signIn('ann@example.com');
  await openConfirmation(traveller, '70001');
  await see('#70001');
  await setCarlsPassword(traveller);
  const { memberNumber, reservation } = (await world.state()).session;
  // K3 is Carl, and the booking that Ann had opened is gone from the session with her.
  assert.deepEqual([memberNumber, reservation], ['K3', undefined]);
});

journey('a finger opens the profile of no other member', async traveller => {
  const { open, press, type, see, world, page } = traveller;
  // Counts over the whole log, so each 0 below covers all that came before it.
  const prompts = async () =>
    (await world.log()).filter(entry => entry.kind === 'platform' && entry.call === 'prompt').length;
  await world.phone({ biometrics: { hardware: true, enrolled: true, kinds: ['fingerprint'] } });
  await open('/signIn');
  await signIn(traveller, 'ann');
  // Ann allows the finger for her own profile. Carl comes next on the same phone, and must be
  // asked for his password instead.
  await press('Enable');
  await see('#RA1');
  await signOut(traveller);

  await setCarlsPassword(traveller);
  await comeBackAt('08:30', traveller);
  await see('Enter your password');
  assert.equal(await prompts(), 0);
  await type('Password', 'Mill4Lane');
  await press('Continue');
  await see('Acme Ltd');

  // They did not choose to stay signed in.
  await open('/signIn');
  await type('Email / Member Number', 'carl@example.com');
  await type('Password', 'Mill4Lane');
  await press('Sign in');
  // The offer that Ann accepted is made to Carl as well; he declines, and still no prompt may
  // appear.
  await press('Not Now');
  await page.waitForURL(/dashboard/);
  assert.equal(await prompts(), 0);
});
