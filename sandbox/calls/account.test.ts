/*
 * Checks the sandbox's account calls through the message codes, member numbers and sessions they
 * answer with. The calls build on each other's state, so the order within a test matters: signing
 * in precedes a profile change, and a link or card page has to be visited before the step that
 * relies on it. A refusal arrives as an ordinary answer with messages, not as a thrown error.
 * Profiles are read again through the current session to see what a change or a refusal left
 * behind.
 */
import type { CardSessionAnswer, Profile, ServiceMessage, Session } from '../../src/client-library/records';
import { mobileApi } from './testing';

/**
 * Answers come in two shapes: some calls nest the session under its name, while a profile change
 * returns the session's own fields at the top level.
 */
interface Answer extends Partial<Session> {
  messages?: ServiceMessage[];
  session?: Session;
}

const { get, post, logIn, client } = mobileApi();

/**
 * Gives an empty list when an answer has no messages, which lets a success be compared with []
 * like any refusal.
 */
const codes = ({ messages = [] }: Answer) => messages.map(({ code }) => code);

const member = (session: Session | undefined) =>
  session?.prax.profile?.profile.basic_profile.loyalty_data.loyalty_number;

const profileNow = async () => (await get<Session>('session/current')).prax.profile;

describe('signing in', () => {
  test.each([
    ['alice@example.com', {}, 'K1'],
    ['K2', {}, 'K2'],
    ['ANN@example.com', {}, 'K2'],
    ['ann@example.com', { password: 'Secret124' }, 'RNTR01401'],
    ['nobody@example.com', {}, 'RNTR01401'],
    ['locked@example.com', {}, 'RNTR00719'],
    ['locked@example.com', { password: 'wrong' }, 'RNTR01401'],
    ['callus@example.com', {}, 'RNTR00720'],
    ['update@example.com', {}, '410'],
    ['terms@example.com', {}, 'TARQ_LOGIN_TERMS_AND_CONDITIONS_ACCEPT_VERSION_MISMATCH'],
    ['terms@example.com', { accept_decline_version: '2' }, 'K1'],
  ])('%s %j gives %s', async (name, more, expected) => {
    const answer = await logIn(name, more);
    // Each expectation is a refusal's code or a member number; the number is looked at only if
    // there is no code. The locked name shows that the password is judged first, since a wrong one
    // gets the same code as an unknown name.
    expect(codes(answer)[0] ?? member(answer.session)).toBe(expected);
    // Only K and one digit counts as let in, so K2 asks for true and 410 for false. A refused
    // login must therefore still bring a session, because undefined is not false.
    expect(answer.session?.tovo.logged_in).toBe(/^K\d$/.test(expected));
  });

  test('one name is denied and let in by turns', async () => {
    const turns = [];
    // The turns run one after another, as each answer depends on how many attempts came before.
    for (let turn = 0; turn < 4; turn += 1) turns.push(codes(await logIn('denied@example.com')));
    expect(turns).toEqual([['401'], [], ['401'], []]);
  });

  test('a remembered member comes back without a password until they sign out', async () => {
    expect(codes(await post('profile/login/rememberme'))).toEqual(['401']);
    await logIn('ann@example.com', { remember_credentials: true });

    // Ending the session signs the member out but keeps them remembered, so the next call needs no
    // password; the logout further down clears both.
    const ended = await post('session/invalidate');
    expect(ended.session?.tovo).toMatchObject({ logged_in: false, remember_me_eligible: true });
    expect(member((await post('profile/login/rememberme')).session)).toBe('K2');

    const left = await post('profile/logout');
    expect(left.session?.tovo).toMatchObject({ logged_in: false, remember_me_eligible: false });
    expect(codes(await post('profile/login/rememberme'))).toEqual(['401']);
  });
});

test('a forgotten password is replaced after the link in the e-mail was opened', async () => {
  const person = { first_name: 'Ann', last_name: 'Lee', email: 'ann@example.com' };
  expect(await post('profile/resetPasswordStart', person)).toMatchObject({ status: 'SUCCESS' });
  expect(codes(await post('profile/resetPasswordStart', { ...person, first_name: 'Bob' }))).toHaveLength(1);
  const dan = { first_name: 'Dan', last_name: 'Ross', user_id: 'K5' };
  expect(await post('profile/resetPasswordStart', dan)).toMatchObject({
    messages: [{ message: 'Please call us.', display_as: 'callus' }],
  });

  const reset = { username: 'K2', new_password: 'Wheels4all' };
  // Asking for the reset is not enough: until the link has been opened, the new password is
  // refused with 409.
  expect(codes(await post('profile/resetPassword', reset))).toEqual(['409']);
  // The token ends in the member's number, and opening the link is what lets the identical request
  // below succeed and sign them in.
  await client().ask('GET', '/kovara-kwt/deeplink/v3?path=ResetPassword&token=T-K2');
  expect(member((await post('profile/resetPassword', reset)).session)).toBe('K2');
  expect(codes(await logIn('K2'))).toEqual(['RNTR01401']);
});

describe('a profile change', () => {
  const modify = (change: object) =>
    post<Answer>('profile/modify', { additional_info: { update_profile_mode: 'UPDATE' }, ...change });
  const address = {
    street_addresses: ['1 New Road', ''],
    city: 'Colchester',
    postal: 'CO1 1AA',
    country_code: 'GBR',
    country_subdivision_code: 'ESX',
  };
  const license = {
    country_code: 'GB',
    license_number: '•••••A6KP',
    license_issue_date: '2020-01-31',
    license_expiration_date: '2095-01-31',
    issuing_authority: 'DVLA',
  };

  beforeEach(() => logIn('nina@example.com'));

  test('keeps what is masked or left out, and answers with the session itself', async () => {
    const before = await profileNow();
    // The phones go back just as they were read and must not change; the preference is left out
    // and must survive. GBR comes back as GB, ESX gains the name Essex, and the new address is
    // found in small letters at the next login.
    const { prax } = await modify({
      contact: { email: 'New@example.com', phones: before?.contact_profile.phones },
      address,
      drivers_license: license,
    });
    expect(prax?.profile).toMatchObject({
      contact_profile: { mask_email: 'n•••@example.com', phones: before?.contact_profile.phones },
      address_profile: { city: 'Colchester', country_code: 'GB', country_subdivision_name: 'Essex' },
      license_profile: { license_number: '•••••A6KP', license_expiration_date: '2095-01-31' },
      additional_data: { email_update_required: false },
      preference: before?.preference,
    } satisfies Partial<Record<keyof Profile, unknown>>);
    expect(member((await logIn('new@example.com')).session)).toBe('K6');
  });

  test.each<[string, object, string | RegExp]>([
    ['an e-mail address in use', { contact: { email: 'taken@example.com' } }, 'RNTR72003'],
    ['the address of another member', { contact: { email: 'alice@example.com' } }, 'RNTR72003'],
    ['a refused e-mail address', { contact: { email: 'refused@example.com' } }, 'RNTR00304'],
    ['a masked value of somebody else', { contact: { email: 'x•••@example.com' } }, /contact.email/],
    ['a phone number', { contact: { phones: [{ phone_number: '0000000000' }] } }, 'RNTR00203'],
    ['a post code', { address: { ...address, postal: '00000' } }, 'RNTR00111'],
    ['a street', { address: { ...address, street_addresses: ['1 #'] } }, 'ZOMQPV00161'],
    ['a foreign state', { address: { ...address, country_subdivision_code: 'TX' } }, /subdivision_code/],
    [
      'an old licence',
      { drivers_license: { ...license, license_expiration_date: '2020-02-01' } },
      'ZOMQPV00121',
    ],
    [
      'a missing issue date',
      { drivers_license: { ...license, license_issue_date: '' } },
      /license_issue_date/,
    ],
  ])('is refused for %s, and changes nothing', async (_name, fault, expected) => {
    const before = await profileNow();
    // A preference without any fault goes along each time, so the comparison with the earlier
    // profile also covers the good part of a refused request.
    const answer = await modify({ preference: { email_preference: { special_offers: true } }, ...fault });
    // Code and message are joined because some rows expect a code and others the name of a field
    // in the text; a plain string may match anywhere in it. One element in the list means exactly
    // one complaint.
    expect(answer.messages?.map(({ code, message }) => `${code} ${message}`)).toEqual([
      expect.stringMatching(expected),
    ]);
    expect(await profileNow()).toEqual(before);
  });

  test('of the password holds at once, if it is a good one', async () => {
    // The same code answers all five. Password1 and ninasCar22 both mix letters and digits and
    // have more than eight characters, yet are refused, the latter holding the member's own name.
    for (const weak of ['short1', 'onlyletters', '12345678', 'Password1', 'ninasCar22']) {
      expect(codes(await post('profile/password', { new_password: weak }))).toEqual(['RNTR00711']);
    }
    await post('profile/password', { new_password: 'Wheels4all' });
    expect(codes(await logIn('nina@example.com'))).toEqual(['RNTR01401']);
    expect(member((await logIn('nina@example.com', { password: 'Wheels4all' })).session)).toBe('K6');
  });
});

test('a card from the card page joins the profile, becomes the preferred one, and goes', async () => {
  await logIn('alice@example.com');
  const methods = async () => (await profileNow())?.payment_profile.payment_methods ?? [];
  const page = { success_url: 'http://app/success.html', failure_url: 'http://app/failure.html' };
  const { submission_context_data: card } = await post<CardSessionAnswer>('profile/cardSubmissionSession', {
    ...page,
    renter_first_name: 'Alice',
    renter_last_name: 'Jones',
  });
  const add = () =>
    post('profile/addPayment', {
      update_profile_mode: 'UPDATE',
      payment_method: { payment_session_id: card.session_id, preferred: false },
    });
  // The card session exists by now, but no card was entered on its page, so there is nothing to
  // add yet.
  expect(codes(await add())).toEqual(['SANDBOX_REFUSED']);

  const entry = { button: 'accept', number: '5555 5555 5555 4242', expiry: '2090-05' };
  await client().ask('POST', new URL(card.card_submission_url).pathname, entry, {
    headers: { 'Content-Type': 'application/json' },
  });
  await add();
  const added = (await methods()).at(-1);
  expect(added).toMatchObject({ card_type: 'MASTERCARD', last_four: '4242', preferred: false });
  // Four cards are all that a profile holds.
  expect(codes(await add())).toEqual(['SANDBOX_REFUSED']);

  await post('profile/modify', {
    additional_info: { update_profile_mode: 'UPDATE' },
    payment: { payment_method: { ...added, alias: 'Travel', preferred: true } },
  });
  // An array has to match in length too, so this also proves that no other card has kept the mark.
  expect((await methods()).filter(({ preferred }) => preferred)).toMatchObject([{ alias: 'Travel' }]);

  await post(`profile/removePayment/${added?.payment_reference_id}`);
  expect(await methods()).toHaveLength(3);
});

describe('enrolment', () => {
  const person = {
    first_name: 'Pat',
    last_name: 'Young',
    date_of_birth: '1990-01-31',
    drivers_license: { country_code: 'US', license_number: 'X1', license_expiration_date: '2095-01-31' },
    address: { street_addresses: ['1 Main St'], city: 'Albany', postal: '12207', country_code: 'US' },
    phones: [{ phone_number: '5550100123', phone_type: 'HOME', country_code: 'US', priority: 1 }],
    email: 'pat@example.com',
    password: 'Wheels4all',
    preference: { email_preference: { special_offers: true } },
    terms_and_conditions: { accept_decline: true },
    request_origin_channel: 'NONEXPEDITED',
  };
  // Both the licence and the address need a state in this country: without them the same person
  // gets two complaints, as tested below.
  const inNewYork = {
    ...person,
    drivers_license: { ...person.drivers_license, country_subdivision_code: 'NY' },
    address: { ...person.address, country_subdivision_code: 'NY' },
  };
  const verification = { token: 't', key: 'k', process: 'CreateProfile' };
  const found = { profile: { individual_id: '' } };
  const search = (license: string) =>
    post<typeof found & Answer>('profile/searchProfileByDriverLicense', {
      country: 'USA',
      driver_license_number: license,
      last_name: 'Young',
    });

  test('makes a signed-in member', async () => {
    const { session } = await post('profile/createProfile', { ...inNewYork, verification });
    expect(session?.prax.profile).toMatchObject({
      profile: { basic_profile: { loyalty_data: { loyalty_number: 'K101', loyalty_tier: 'Plus' } } },
      preference: { email_preference: { special_offers: true } },
    });
    expect(codes(await post('profile/createProfile', { ...inNewYork, verification }))).toEqual(['RNTR64050']);
  });

  test('tells all faults at once', async () => {
    const faulty = {
      ...inNewYork,
      email: 'taken@example.com',
      password: 'Password1',
      date_of_birth: '2095-01-31',
      phones: [{ phone_number: '0000000000' }],
    };
    // Four faults give four codes in a fixed order: the e-mail address in use, the phone number,
    // the birth date still to come, and the password.
    expect(codes(await post('profile/createProfile', { ...faulty, verification }))).toEqual([
      'RNTR64050',
      'RNTR00203',
      'DVRPR10042',
      'RNTR00711',
    ]);
    expect(codes(await post('profile/createProfile', { ...person, verification }))).toHaveLength(2);
    expect(codes(await post('profile/createProfile', inNewYork))).toEqual(['SANDBOX_REFUSED']);
  });

  test('takes over a customer who was found by licence', async () => {
    // An id written by hand is refused while no search has been made; the search then supplies the
    // id that the clone takes and keeps.
    expect(codes(await post('profile/clone/KP', { ...inNewYork, individual_id: 'I-PAT1NL' }))).toEqual([
      'SANDBOX_REFUSED',
    ]);
    const { profile } = await search('pat1nl');
    const { session } = await post('profile/clone/KP', { ...inNewYork, ...profile });
    expect(session?.prax.profile?.profile.basic_profile.individual_id).toBe(profile.individual_id);
  });

  test.each<[string, object]>([
    [
      'ANN2KP',
      {
        profile: {
          basic_profile: { first_name: 'Ann', last_name: 'Young', loyalty_data: { loyalty_number: 'K2' } },
        },
      },
    ],
    ['X9KP', { profile: { basic_profile: { first_name: 'Alice' } }, address_profile: { city: 'York' } }],
    [
      'X9NL',
      {
        profile: { basic_profile: { loyalty_data: { loyalty_code: 'NL' } } },
        license_profile: { license_number: 'X9NL' },
        contact_profile: { email: 'pat@example.com' },
      },
    ],
    ['X9DNR', { messages: [{ code: 'TARQ_LOGIN_ACCOUNT_ERROR' }] }],
    ['X9', { messages: [{ code: 'PRAX_NO_SEARCH_RESULT' }] }],
  ])('finds behind the licence %s', async (license, expected) => {
    // Only the listed fields are compared. With the same name and country, X9 alone finds nobody
    // while X9KP, X9NL and X9DNR each bring a different answer, so the ending decides; ANN2KP
    // leads to member K2 but carries the last name from the search.
    expect(await search(license)).toMatchObject(expected);
  });
});
