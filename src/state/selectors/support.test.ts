/*
 * Runs the support selectors against one fixed state with contacts for GB and FR. The user's
 * region is changed through the preferred locale, outside that state, so the selectors must give
 * new answers for the very same state object. Opening a page is observed through a mock put into
 * the ports.
 */
import type { SupportContacts } from '@/client-library/records';
import { fillPorts } from '@/foundation/ports';
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { removeFromStorage } from '@/foundation/storage';
import { write } from '../create-slice';
import { key } from '../selecting';
import * as selectors from './support';
import { emptyState } from './testing';

/**
 * The priority is the position in the arguments, so for GB '0100' gets 0 and '0300' gets 1.
 */
const contacts = (
  ...numbers: [SupportContacts['support_phone_numbers'][number]['phone_type'], string][]
) => ({
  support_phone_numbers: numbers.map(([phone_type, phone_number], priority) => ({
    phone_type,
    phone_number,
    priority,
  })),
});
/**
 * GB has CONTACT_US twice to show that the first counts. CA has no entry and serves as the region
 * without contacts.
 */
const state = write(emptyState, key('nuvi.tovo.content.support.contact'), {
  GB: contacts(['CONTACT_US', '0100'], ['KPLUS', '0300'], ['CONTACT_US', '0200'], ['DISABILITIES', '0400']),
  FR: contacts(['DNR', '0900'], ['FRICTIONLESS_CANCEL_RES', '0800']),
});

// Keeps the region chosen in one test from carrying over into the next.
afterEach(() => removeFromStorage('androidPreferredLocale'));

test('The first number of a kind in the user’s country counts, also right after another country is chosen', () => {
  // A function, so that the selectors run again after each change of region.
  const read = () => [
    selectors.selectContactUs(state),
    selectors.selectDNR(state),
    selectors.selectPostCheckInContact(state).cancelResContact,
    selectors.selectHelpAndCustomerSupport(state).phoneNumbers.map(({ subtitle }) => subtitle),
    selectors.selectHelpAndCustomerSupport(state).moreOptions.map(({ type }) => type),
  ];
  // The subtitles follow the help screen's order, not the stored one: '0400' comes before '0300'.
  // Roadside assistance has no number in GB and is left out.
  expect(read()).toEqual(['0100', '', '', ['0100', '0400', '0300'], ['FAQ_LINK']]);
  setPreferredLocale({ regionCode: 'FR' });
  expect(read()).toEqual(['', '0900', '0800', [], ['FAQ_LINK']]);
  setPreferredLocale({ regionCode: 'CA' });
  expect(read()).toEqual(['', '', '', [], ['FAQ_LINK']]);
});

test('A region can be asked for by itself', () => {
  expect(['GB', 'CA'].map(region => selectors.selectHasRegionSupportContacts(region)(state))).toEqual([
    true,
    false,
  ]);
  expect(selectors.selectSupportContactsByRegion('FR', 'DNR')(state)).toBe('0900');
  expect(selectors.selectSupportContactsByRegion('CA', 'DNR')(state)).toBe('');
});

test('All numbers of a region have a title, and its pages open in a web view', () => {
  const navigateToWebView = jest.fn();
  fillPorts({ navigateToWebView });
  const { FR } = selectors.selectSupportNumbers('FR')(state);
  expect(FR).toMatchObject({
    supportPhoneNumbers: [
      { title: 'DNR', description: '0900', priority: 0 },
      { title: 'FRICTIONLESS_CANCEL_RES', description: '0800', priority: 1 },
    ],
    termsOfUseUrl: undefined,
    privacyPolicyUrl: expect.stringContaining('/en-us/home.html'),
  });
  // Were FR missing, no handler would run and the expectation below would fail.
  for (const { onPress } of FR?.supportLinks ?? []) onPress();
  expect(navigateToWebView.mock.calls).toEqual([
    [expect.stringContaining('contact.html'), 'message'],
    [expect.stringContaining('faqs.html'), 'faq'],
  ]);
});
