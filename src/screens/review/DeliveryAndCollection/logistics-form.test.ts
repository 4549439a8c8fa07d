/*
 * Checks the rules of the logistics form without rendering anything: what is required, when a site
 * is settled, when both sides can share an address, and how a stop is read from an earlier booking
 * and turned into a new entry. The helpers build sides that differ in one respect at a time, so a
 * failing case points to the rule behind it.
 */
import type { SiteRule } from '@/client-library/records';
import {
  blankStop,
  canBeSame,
  entryOf,
  findMissing,
  findSiteId,
  startStop,
  verifyDeliveryCollectionData,
  type SideChoice,
} from './logistics-form';

/**
 * The id recurs in the name and the street, so a result shows which site it came from.
 */
const site = (id: string) => ({
  restricted_site_id: id,
  restricted_site_description: `Depot ${id}`,
  restricted_site_addresses: [`${id} Dock Road`],
  restricted_site_city: 'Northport',
  restricted_site_state: '',
  restricted_site_postal_code: 'NP2',
  restricted_site_country: 'GB',
});
const sites = (...ids: string[]): SiteRule => ({
  type: 'RESTRICTED',
  restricted_site_details: ids.map(site),
});
const anywhere: SiteRule = { type: 'STANDARD', restricted_site_details: [] };
/**
 * Without details a side accepts any address; an empty siteId means that none is chosen yet.
 */
const wanted = (details?: SiteRule, siteId = ''): SideChoice => ({
  isAllowed: true,
  isChecked: true,
  details,
  siteId,
});
const unwanted = { ...wanted(anywhere), isChecked: false };
const notAllowed = { ...wanted(anywhere), isAllowed: false };

const blank = blankStop('GB', 'GB');
const home = {
  ...blank,
  address: { ...blank.address, street_addresses: ['7 Hill Street', ''], city: 'Northport', postal: 'NP1' },
  phone: { phone_number: '07700900555', phone_type: 'WORK' },
};

test('A side asks for what it shows', () => {
  // As JSON, the nested errors can be searched for a field name, and '{}' means that nothing is
  // missing. The collection form stays blank throughout, so it shows up whenever it is asked for.
  const missing = (delivery: SideChoice, collection: SideChoice, isSame = false, form = blank) =>
    JSON.stringify(findMissing({ delivery: form, collection: blank }, { delivery, collection }, isSame));
  const address = ['street_addresses', 'city', 'postal', 'phone_number'];
  for (const field of address) expect(missing(wanted(), unwanted)).toContain(field);
  // The address is blank as well, but a side with agreed sites asks only for the phone number.
  expect(missing(wanted(sites('1')), notAllowed)).toBe(
    '{"delivery":{"phone":{"phone_number":{"type":"required","message":""}}}}',
  );
  // The blank collection isn't asked for while it shares the delivery address; on the next line it
  // is.
  expect(missing(wanted(), wanted(), true, home)).toBe('{}');
  expect(missing(wanted(), wanted(), false, home)).toContain('"collection":{"address"');
  // Blanks alone count as empty, since the value is trimmed before the check.
  const onlyBlanks = { ...home, address: { ...home.address, city: '  ' } };
  expect(missing(wanted(), unwanted, false, onlyBlanks)).toContain('city');
});

test.each([
  [wanted(anywhere), true],
  [wanted(sites()), true],
  [wanted(sites('1')), true],
  [wanted(sites('1', '2')), false],
  [wanted(sites('1', '2'), 'gone'), false],
  [wanted(sites('1', '2'), '2'), true],
  [{ ...wanted(sites('1', '2')), isChecked: false }, true],
  // It was ticked in a booking whose account allowed it.
  [{ ...wanted(sites('1', '2')), isAllowed: false }, true],
])('%j has the site it needs: %s', (choice, isComplete) => {
  // A choice is open only if the side is wanted and has two or more sites. An id that is no longer
  // on the list, such as 'gone', doesn't settle it.
  expect(verifyDeliveryCollectionData(choice)).toBe(isComplete);
});

test.each([
  [wanted(), wanted(anywhere), true],
  [wanted(), wanted(sites('1')), false],
  [wanted(sites('1')), wanted(), false],
  [unwanted, wanted(), false],
  [notAllowed, wanted(), false],
])('Delivery %j and collection %j can have one address: %s', (delivery, collection, expected) => {
  // Only the delivery has to be wanted; of the collection it matters solely whether it is tied to
  // sites.
  expect(canBeSame({ delivery, collection })).toBe(expected);
});

test.each([
  ['as it was ticked', { ...home, restricted_site_id: '1' }, '1'],
  [
    'as the server has it',
    { ...home, address: { street_addresses: ['2 Dock Road', ''], city: 'Northport', postal: 'np2' } },
    '2',
  ],
  ['at another address', home, ''],
  ['of no earlier choice', undefined, ''],
])('A depot %s', (_, entry, id) => {
  // A stored id wins without a look at the address: the first case still has 7 Hill Street and
  // yields '1'. Otherwise the texts are compared without spaces and case, so both sides of the
  // second case become "2dockroadnorthportnp2", and its empty second line adds nothing.
  expect(findSiteId(entry, sites('1', '2'))).toBe(id);
});

test('The booking takes the address that was typed, or that of the site', () => {
  // toBe, because a typed stop is passed on as the same object, not as a copy.
  expect(entryOf(wanted(), home)).toBe(home);
  expect([entryOf(unwanted, home), entryOf(notAllowed, home)]).toEqual([undefined, undefined]);
  const atSite = {
    address: {
      city: 'Northport',
      country_code: 'GB',
      state: '',
      postal: 'NP2',
      street_addresses: ['2 Dock Road'],
    },
    comments: '',
    phone: home.phone,
    type: 'RESTRICTED',
    restricted_site_id: '2',
  };
  // Address and id come from the site, the phone from the form, and the comments are emptied.
  expect(entryOf(wanted(sites('1', '2'), '2'), home)).toEqual(atSite);
  // With a single site the stored id plays no part, so 'gone' still leads to depot 2.
  expect(entryOf(wanted(sites('2'), 'gone'), home)).toEqual(atSite);
  // With no site to take, the address has empty values and not those typed in the form.
  expect(entryOf(wanted(sites()), home)?.address).toEqual({
    city: '',
    country_code: '',
    state: '',
    postal: '',
    street_addresses: [],
  });
});

test('The form starts with what was entered before, and with two lines for the street', () => {
  // The first country is for the address, the second for the phone.
  expect(startStop(undefined, 'DE', 'GB')).toEqual(blankStop('DE', 'GB'));
  const address = { street_addresses: ['7 Hill Street'], country_subdivision_code: 'X' };
  // The type starts as STANDARD whatever the entry had; entryOf sets the restricted type again
  // from the account's details. An address that exists is taken as it is, apart from the second
  // street line, so no blank city is filled in.
  expect(startStop({ address, comments: 'Ring', type: 'RESTRICTED' }, 'DE', 'GB')).toEqual({
    ...blankStop('DE', 'GB'),
    address: { street_addresses: ['7 Hill Street', ''], country_subdivision_code: 'X' },
    comments: 'Ring',
  });
});

test.each([
  // As the server has it.
  [{ phone_number: '+447700900555' }, { phone_number: '7700900555', country_code: 'GB' }],
  [{ phone_number: '+1' }, { phone_number: '+1', country_code: 'IE' }],
  // Booked before numbers had a code.
  [{ phone_number: '07700900555' }, { phone_number: '07700900555', country_code: 'IE' }],
  // Entered here a moment ago.
  [
    { phone_number: '07700900555', country_code: 'GB' },
    { phone_number: '07700900555', country_code: 'GB' },
  ],
  // None was entered.
  [undefined, { phone_number: '', phone_type: 'HOME', country_code: 'DE' }],
])('At an address in Ireland somebody from Germany sees the phone %j as %j', (phone, expected) => {
  // The place is Ireland, the fallback for an address without a country is GB, and the renter's
  // own country is DE. A code found in the number comes first, then one stored with the phone,
  // then that of the address. DE is used only when there is no phone at all.
  expect(startStop({ address: { country_code: 'IE' }, phone }, 'GB', 'DE').phone).toEqual(expected);
});
