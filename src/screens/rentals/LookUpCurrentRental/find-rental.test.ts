/** @jest-environment node */
import { fetchCountries } from '@/services/calls/content';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectLocationName } from '@/state/selectors/content';
import { setSelectedRegionCode } from '@/state/slices/account';
import { findRental, type LookUpVariant } from './find-rental';

let sandbox: AppSandbox;

beforeAll(async () => void (sandbox = await startAppSandbox()));
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

/** "myRentalDetails RA5"; what speaks against it. */
async function find(variant: LookUpVariant, identifier: string): Promise<string> {
  try {
    // Names with stray spaces go into each search, so every expected result also holds for untidy
    // input.
    const { pathname, params = {} } = await findRental({
      variant,
      identifier,
      firstName: ' Ann ',
      lastName: 'Lee ',
    });
    return [pathname, ...Object.values(params)].join(' ');
  } catch (failure) {
    // A caught value is unknown to TypeScript, hence the cast. Page and message both come back as
    // text, so one table can compare them.
    return (failure as { message: string }).message;
  }
}

// Phone and email end on a page that tells to check for a message, while the number opens the
// rental at once. ' RA5 ' has to arrive there as RA5, without its spaces.
test.each<[LookUpVariant, string, string]>([
  ['phone', '07700900123', 'lookUpRentalCheckMessage phone'],
  ['email', 'ann@example.com', 'lookUpRentalCheckMessage email'],
  ['rentalAgreementNumber', ' RA5 ', 'myRentalDetails RA5 lookUpCurrentRental'],
  ['rentalAgreementNumber', 'RA99', 'We found no rental with these details.'],
])('By %s %j', async (variant, identifier, page) => {
  expect(await find(variant, identifier)).toBe(page);
});

test('The branch that gets the car back is known with the rental', async () => {
  // The result is ignored, as only what the search leaves in the store matters.
  await find('rentalAgreementNumber', 'RA5');
  expect(selectLocationName('1001')(globalState())).toBe('Northport Airport');
});

test('An answer without a rental finds none', async () => {
  const path = 'rentalTicket/searchTrips';
  // Two answers without a usable rental: an empty list, and a list whose one entry has no fields.
  // Both have to end in the same message and not on a page.
  for (const lookup_rentals of [[], [{}]]) {
    await sandbox.plan({ method: 'POST', path, body: { session: { rental: { lookup_rentals } } } });
    expect(await find('rentalAgreementNumber', 'RA5')).toBe('The answer has no rental.');
  }
});

test('The country of the phone goes along, if it is one', async () => {
  const sentWith = async (chosen: string) => {
    setSelectedRegionCode(chosen);
    await find('phone', '07700 900123');
    // The log may hold both searches of this test, so the last matching request is the one to
    // check.
    return (await sandbox.log()).findLast(({ path }) => path === 'rentalTicket/sendDeepLink/phone')?.body;
  };
  // A chosen code can only be recognised as a country once the list is loaded.
  await fetchCountries();
  // The number is typed as '07700 900123' and has to be sent without the space.
  const phone = { country_code: 'GB', phone_number: '07700900123' };
  expect(await sentWith('GB')).toMatchObject({ phone });
  // XX is not a country in the list, so US is sent in its place with the same number.
  expect(await sentWith('XX')).toMatchObject({ phone: { ...phone, country_code: 'US' } });
});
