import assert from 'node:assert/strict';

import { sampleLicenses } from '../sandbox/phone/barcode';
import { searchAgain } from './harness/booking';
import { journey, type Traveller } from './harness/journey';

const PASSWORD = 'Secret123';

/** The app logs what the server refuses, also that nobody has a licence, and answers that are lost. */
const refused = { expectedErrors: /app Request Errors|ERR_EMPTY_RESPONSE/ };

async function typeDate({ type }: Traveller, label: string, date: string) {
  const [year = '', month = '', day = ''] = date.split('-');
  await type(`${label} (DD/MM/YYYY)* DD`, day);
  await type(`${label} (DD/MM/YYYY)* MM`, month);
  await type(`${label} (DD/MM/YYYY)* YYYY`, year);
}

async function typeLicence(traveller: Traveller, number: string) {
  const { type, see, press } = traveller;
  await see('DVLA');
  await type('First name*', 'Robin');
  await type('Last name*', 'Park');
  await type('Driving licence number*', number);
  await typeDate(traveller, 'Issue date', '2020-02-01');
  await typeDate(traveller, 'Expiry date', '2030-02-01');
  await typeDate(traveller, 'Date of birth', '1990-04-03');
  await press('Next');
}

async function typeAddress({ type, see, press }: Traveller, postCode = 'YO1 7HH') {
  await see("Now, let's get your address.");
  await type('Street address 1*', '1 High Street');
  await type('City*', 'York');
  await type('Post code*', postCode);
  await press('Next');
}

async function choosePassword({ type, press, page }: Traveller) {
  await type(/^Create password/i, PASSWORD);
  await type(/^Confirm password/i, PASSWORD);
  await page.getByRole('checkbox', { name: /^I have read/ }).click();
  await press('Join');
}

async function typeContact(traveller: Traveller) {
  const { type, see } = traveller;
  await see('Almost done!');
  await type('Phone number*', '07700900123');
  await type('Email address*', 'robin@example.com');
  await choosePassword(traveller);
}

async function assertKeepsNoPassword({ page }: Traveller) {
  const stored = await page.evaluate('JSON.stringify(localStorage)');
  assert.doesNotMatch(String(stored), new RegExp(PASSWORD));
}

/** Notes all that the app logs and tells outside services. What it gives asserts that nothing in it names who joins. */
function overhear({ page, world }: Traveller) {
  const lines: string[] = [];
  page.on('console', message => lines.push(message.text()));
  return async () => {
    const told = (await world.log()).filter(({ kind }) => kind === 'platform');
    assert.ok(lines.length > 0 && told.length > 0);
    assert.doesNotMatch(JSON.stringify([lines, told]), /NEW 1|High Street|YO1|07700900123|robin@|Secret/);
  };
}

/** Who the server has as a member with this name now. */
async function assertIsMember(traveller: Traveller) {
  const { see, press, page, world } = traveller;
  await see(/Member Number: K\d+/);
  await press("Let's get started");
  await page.waitForURL('**/dashboard');
  await assertKeepsNoPassword(traveller);
  await world.call('POST', 'profile/login', { username: 'robin@example.com', password: PASSWORD });
}

journey('somebody new joins from the sign-in screen, while the answer is lost', refused, async traveller => {
  const { open, press, world } = traveller;
  await open('/signIn');
  await press('Join now');
  await typeLicence(traveller, 'NEW 1');
  await typeAddress(traveller);
  await world.plan({ path: 'profile/createProfile', drop: true, apply: true });
  await typeContact(traveller);
  await assertIsMember(traveller);
  const tries = (await world.log()).filter(
    entry => entry.kind === 'api' && entry.path === 'profile/createProfile',
  );
  assert.equal(tries.length, 1);
});

journey('who has rented before keeps the address on file', async traveller => {
  const { open, press, see, type, world } = traveller;
  await open('/enrollmentStep1');
  await typeLicence(traveller, 'PAT1NL');
  await see('3 Castle Street');
  await press('Keep');
  await see('pat@example.com');
  await type(/^Create password/i, 'weak');
  await press('Join');
  await see(/•\s+Create password/);
  await choosePassword(traveller);
  await see('Welcome to Kovara Plus!');
  const { body } = await world.sent('profile/clone/KP');
  assert.match(JSON.stringify(body), /"YO1 8NN".*"individual_id":"I-PAT1NL"/);
});

journey('no field moves while the list of states loads', async ({ open, see, page, world }) => {
  await world.phone({ locale: { regionCode: 'US' } });
  await world.plan({ method: 'GET', path: 'location/countries/USA/stateAndProvince', delayMs: 2000 });
  await open('/enrollmentStep1');
  await see('United States');
  const place = () => page.getByLabel(/^Driver’s License Number/).boundingBox();
  const before = await place();
  await see('Alabama');
  assert.deepEqual(await place(), before);
});

journey(
  'nobody joins without a state because its list is missing',
  { expectedErrors: /Request Errors|Failed to load resource|Error loading states|states or provinces/ },
  async traveller => {
    const { open, press, see, page, world } = traveller;
    await world.plan({ method: 'GET', path: 'location/countries/*', status: 500, times: 99 });
    await open('/enrollmentStep1');
    await press('OK');
    await typeLicence(traveller, 'NEW1');
    await press('OK');
    await typeAddress(traveller);
    await see('State or issuing authority is required');
    await see(/•\s+State\/province/);
    // The app tries again by itself too. When it has been quicker, the press opens the wheel instead.
    await page.addLocatorHandler(page.getByText('Done', { exact: true }), done => done.click());
    await world.dropPlans();
    await page.getByRole('button', { name: 'State/Province/County*' }).click();
    await see('Essex');
    await press('Next');
    await see('Almost done!');
  },
);

journey('a scanned licence fills in the form, and brings its address along', refused, async traveller => {
  const { open, press, see, read, world } = traveller;
  await world.phone({ locale: { regionCode: 'US' } });
  await open('/enrollmentStep1');
  await see('Alabama');
  await press(/^scan/i);
  const data = sampleLicenses.ON.replace('PAT1NL', 'NEW 1');
  await world.happens('camera', 'scan', { codes: [{ type: 'PDF417', data }] });
  // Nobody is found, so people look through it first.
  await see('Ontario');
  await see('NEW1');
  assert.equal(await read('Expiration Date (MM/DD/YYYY)* YYYY'), '2049');
  await press('Next');
  await see('1 Main Street');
  await see('Ontario');
});

journey('a scanned licence tells who has one already, and joining leads on to the app', async traveller => {
  const { open, press, see, page, world } = traveller;
  const scan = async (number: string) => {
    await press(/^scan/i);
    const data = sampleLicenses.NY.replace('PAT1NL', number);
    await world.happens('camera', 'scan', { codes: [{ type: 'PDF417', data }] });
  };
  await world.phone({ locale: { regionCode: 'US' } });
  await open('/');
  await press('Join');
  await see('Alabama');
  await scan('ANN2KP');
  await see(/already a Kovara Plus member/);
  await press('Close');
  await scan('PAT1NL');
  await press('Keep');
  await see('pat@example.com');
  await choosePassword(traveller);
  await see('Welcome to Kovara Plus!');
  await press('Let’s Get Started');
  await page.waitForURL('**/dashboard*');
  await see('WELCOME');
});

journey('who is refused puts it right on one page', refused, async traveller => {
  const { open, press, see, type } = traveller;
  const assertKeptSecret = overhear(traveller);
  await open('/enrollmentStep1');
  await typeLicence(traveller, 'NEW 1');
  await typeAddress(traveller, '00000');
  await typeContact(traveller);
  await see('Bad post code');
  await press('OK');

  await see('Become a member');
  await see(/•\s+Post code/);
  await press('Clear 00000');
  await type('Post code*', 'YO1 7HH');
  await press('Join');
  await assertIsMember(traveller);
  await assertKeptSecret();
});

journey('after a reload people begin anew, and the phone has kept no password', refused, async traveller => {
  const { open, press, see, page, world } = traveller;
  await open('/enrollmentStep1');
  await typeLicence(traveller, 'PAT1NL');
  await press('Keep');
  await world.plan({ path: 'profile/clone/KP', messages: [{ code: 'DVRPR10042', message: 'Too young' }] });
  await choosePassword(traveller);
  await see('Too young');
  await press('OK');
  await see('Become a member');
  await assertKeepsNoPassword(traveller);
  await page.reload();
  await see('Step 1 of 3');
  // Nobody has joined, so there is nobody to greet.
  await open('/enrollmentWelcome');
  await page.waitForURL('**/dashboard');
});

async function reviewCar(traveller: Traveller) {
  const { press } = traveller;
  await searchAgain(traveller);
  await press('Continue');
  await press(/Vehicle type is Economy/);
  await press('Continue to Equipment');
  await press('Continue to review');
}

journey('who joins in the middle of a booking goes on with it as a member', refused, async traveller => {
  const { press, see, page } = traveller;
  await reviewCar(traveller);
  await press('Add driver details');
  await press('Sign in');
  await press('Join now');
  await typeLicence(traveller, 'NEW 1');
  await typeAddress(traveller);
  await typeContact(traveller);
  await press("Let's get started");
  await press('Continue');
  await see('Robin Park');
  await press(/^Book Now/);
  await page.waitForURL(/reservationConfirmation/);
});

journey('who joins because of a code for members goes on with it', refused, async traveller => {
  const { press, type, page } = traveller;
  const code = 'Add promotion or corporate account number';
  await searchAgain(traveller);
  await press(code);
  await type(code, 'LOGIN1');
  await press('Continue');
  await press('Join now');
  await typeLicence(traveller, 'PAT1NL');
  await press('Keep');
  await choosePassword(traveller);
  await press("Let's get started");
  await page.waitForURL('**/vehicleClass');
});

journey('whose licence is that of a member signs in instead, and goes on booking', async traveller => {
  const { press, see, type } = traveller;
  await reviewCar(traveller);
  await press('Add driver details');
  await press('Sign in');
  await press('Join now');
  await typeLicence(traveller, 'ANN2KP');
  await see(/already a Kovara Plus member/);
  await type('Password', PASSWORD);
  await press('Sign in');
  await see('Renter Details');
  await see('Ann Lee');
});
