/*
 * Plays a member's ways through the sign-in form in a browser, from an eager double click to a
 * refusal, new terms, a missing network, a fingerprint and a forgotten password. signIn fills in
 * the form and presses, isHome waits for the dashboard, and attempts reads from the log of the
 * world what was really sent. Settings of the phone and direct calls to the server come before the
 * step that has to meet them.
 */
import assert from 'node:assert/strict';

import { journey, type Traveller } from './harness/journey';

const PASSWORD = 'Secret123';

/**
 * Ends with the press and waits for no outcome, so a caller can go on to a refusal, a question or
 * isHome. The form has to be open already.
 */
async function signIn({ type, press }: Traveller, name: string, password = PASSWORD) {
  await type('Email / Member Number', name);
  await type('Password', password);
  await press('Sign in');
}

/** The app logs what the server refuses. */
const refused = { expectedErrors: /app Request Errors/ };

const isHome = ({ page }: Traveller) => page.waitForURL(/\/dashboard/);

/** What the app has sent to a call, each time. */
async function sentTo(path: string, { world }: Traveller): Promise<unknown[]> {
  const log = await world.log();
  // [entry.body] keeps a call and [] drops it, in the order of the log. Refused calls count as
  // well. A call not yet logged is missing, so callers first wait for its effect on the screen.
  return log.flatMap(entry => (entry.kind === 'api' && entry.path === path ? [entry.body] : []));
}
const attempts = (traveller: Traveller) => sentTo('profile/login', traveller);

journey('an impatient member signs in once and comes home', async traveller => {
  const { open, type, page, see } = traveller;
  await open('/signIn');
  await see('Join now');
  await type('Email / Member Number', 'alice@example.com');
  // Enter must move the focus on to the password, because the next line types into whatever has
  // the focus.
  await page.keyboard.press('Enter');
  await page.keyboard.type(PASSWORD);
  await page.getByText('Sign in', { exact: true }).dblclick();
  await isHome(traveller);
  // Compares the whole list: a second request from the double click would fail here, even though
  // the member got home.
  assert.deepEqual(await attempts(traveller), [
    { username: 'alice@example.com', password: PASSWORD, remember_credentials: false },
  ]);
});

journey('after a third wrong password there is help', refused, async traveller => {
  const { open, see, dontSee, press, read } = traveller;
  await open('/signIn');
  // An empty form is not a wrong password. The tries that count are the three presses after it:
  // the help must be absent after the second and there after the third.
  await press('Sign in');
  await see('Email or Member number is required');
  await see('Password is required');

  await signIn(traveller, 'alice@example.com', 'Secret12');
  await see('Sign In Unsuccessful');
  await see('• contain a letter');
  await press('Sign in');
  await dontSee('Need Help Signing In?');
  await press('Sign in');
  await see('Need Help Signing In?');
  assert.equal(await read('Email / Member Number'), 'alice@example.com');

  await press('Forgot Member Number');
  await see('Call Us');
  await dontSee('Submit');
});

const refusals = { locked: 'Your account is locked.', callus: 'Please call us.' };

for (const [name, reason] of Object.entries(refusals)) {
  journey(`"${name}" hears why they can't sign in`, refused, async traveller => {
    const { open, see, dontSee, press, page } = traveller;
    await open('/signIn');
    await signIn(traveller, `${name}@example.com`);
    await see(reason);
    // In the middle of the screen, as all questions and loaders.
    const card = await page.getByTestId('defaultError_modalBody').locator('> div > div').boundingBox();
    // The middle may be off by less than one pixel from 457.5. A card of height 200 at y 358 has
    // its middle at 458 and passes; at y 359 it is 459 and fails. boundingBox gives null for a
    // card that is not visible, which fails too.
    assert.ok(card && Math.abs(card.y + card.height / 2 - 915 / 2) < 1);
    await press('OK');
    await dontSee(reason);
    await see('Sign In Unsuccessful');
  });
}

journey('a session that is in the way is left, and the sign-in tried again', refused, async traveller => {
  const { open, world } = traveller;
  await open('/signIn');
  await world.call('POST', 'profile/login', { username: 'ann@example.com', password: PASSWORD });
  await signIn(traveller, 'denied@example.com');
  await isHome(traveller);
  // Getting home is not enough: the app must also have signed out Ann, whose session the direct
  // call above has put in the way.
  const { answer } = await world.sent('profile/logout');
  assert.equal(answer, 'ok');
});

journey('an app that is too old asks for an update', refused, async traveller => {
  const { open, see, page } = traveller;
  await open('/signIn');
  await signIn(traveller, 'update@example.com');
  await see('Sign In Unsuccessful');
  await page.getByRole('alertdialog').waitFor();
});

journey('a member accepts new terms and is signed in by it', refused, async traveller => {
  const { open, see, dontSee, press } = traveller;
  await open('/signIn');
  await signIn(traveller, 'terms@example.com');
  await press('Decline');
  await dontSee('Decline');
  await dontSee('Sign In Unsuccessful');

  await press('Sign in');
  await press('Programme Terms and Conditions');
  await press('Go Back Button');
  await see("We've updated our Terms and Conditions");
  await press('Programme Terms and Conditions');
  // The page with the terms can be accepted from directly, but offers no Decline.
  await dontSee('Decline');
  await press('Accept');
  await isHome(traveller);
  // The first sign-in, the one after declining and the one that Accept sends make three. Declining
  // and reading send none, or the third place would hold another request.
  const [, , last] = await attempts(traveller);
  assert.equal((last as { accept_decline_version: string }).accept_decline_version, '2');
});

journey(
  'without a network the form keeps what was typed',
  { expectedErrors: /ERR_|Network/ },
  async traveller => {
    const { open, see, press, read, world } = traveller;
    await open('/signIn');
    await see('Join now');
    // Cut off after 'Join now' is there, so the sign-in meets the missing network and not the
    // start.
    await world.phone({ network: { isConnected: false, isInternetReachable: false } });
    await signIn(traveller, 'alice@example.com');
    await see('Sign In Unsuccessful');
    await press('OK');
    assert.equal(await read('Email / Member Number'), 'alice@example.com');
    assert.equal(await read('Password'), PASSWORD);

    await world.phone({ network: { isConnected: true, isInternetReachable: true } });
    await press('Sign in');
    await isHome(traveller);
  },
);

journey('whoever keeps signed in still is after a restart', async traveller => {
  const { open, see, page } = traveller;
  await open('/signIn');
  await page.getByRole('checkbox', { name: 'Keep me signed in' }).click();
  await signIn(traveller, 'alice@example.com');
  await isHome(traveller);
  await see('5,000');
  await page.reload();
  await see('5,000');
});

journey('a member signs in by fingerprint', async traveller => {
  const { open, press, see, world } = traveller;
  await world.phone({ biometrics: { hardware: true, enrolled: true, kinds: ['fingerprint'] } });
  await open('/signIn');
  await signIn(traveller, 'alice@example.com');
  await see('Want to sign in faster using your fingerprint?');
  await press('Enable');
  await isHome(traveller);
  // On a busy machine the dashboard still asks for them.
  await world.sent('trips/upcoming');

  // Ends the session by a direct call and not by the app's menu. The next sign-in has no typing in
  // it: the prompt comes up by itself and sends the second login.
  await world.call('POST', 'profile/logout', {});
  await open('/signIn');
  await world.asked('biometrics', 'prompt');
  await isHome(traveller);
  assert.equal((await attempts(traveller)).length, 2);
});

journey('after a sign-in the way back from the notice leads home, not to the form', async traveller => {
  const { open, press, see, world } = traveller;
  await world.phone({ consent: { shouldShowBanner: true } });
  await open('/');
  await press('Sign in');
  await signIn(traveller, 'alice@example.com');
  await see('Change privacy settings');
  await world.happens('app', 'back', {});
  await isHome(traveller);
  await see('5,000');
});

journey('after a sign-in at the welcome the browser leads back to neither of them', async traveller => {
  const { open, press, see, page } = traveller;
  await open('/');
  await press('Sign in');
  await signIn(traveller, 'alice@example.com');
  await isHome(traveller);
  await see('5,000');
  await page.goBack();
  assert.doesNotMatch(page.url(), /onboarding|signIn/);
});

journey('a member gets an e-mail to reset the password, or a number to call', async traveller => {
  const { open, see, press, type } = traveller;
  await open('/signIn');
  await press('Forgotten?');
  await type('First name', 'Bob');
  await type('Last name', 'Ross');
  await type('Email or Member Number', 'K5');
  await press('Submit');
  await see('No member has this name');
  await press('OK');

  // The last name stays from before, as the second request below shows with 'Ross'.
  await type('First name', 'Dan');
  await type('Email or Member Number', ' k5 ');
  await press('Submit');
  await see('Please call us.');
  await press('Cancel');

  await type('First name', 'Alice');
  await type('Last name', 'Jones');
  await type('Email or Member Number', 'alice@example.com');
  await press('Submit');
  await see("Check your email. We've sent you a link to reset your password.");
  await see('Join now');
  // A member number goes as user_id, without spaces and in capitals, so ' k5 ' becomes 'K5'; an
  // address goes as email.
  assert.deepEqual(await sentTo('profile/resetPasswordStart', traveller), [
    { first_name: 'Bob', last_name: 'Ross', user_id: 'K5' },
    { first_name: 'Dan', last_name: 'Ross', user_id: 'K5' },
    { first_name: 'Alice', last_name: 'Jones', email: 'alice@example.com' },
  ]);
});
