/*
 * Renders the key facts pages against the real store and the British texts, with navigation, links
 * and the web view mocked. Each test first books a reservation, then shows a page and checks rows,
 * wording and where a press leads. The store is shared between the tests, so a test that didn't
 * book would see the reservation of the one before.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Extra, KeyFactsPolicy } from '@/client-library/records';
import { openUrl } from '@/foundation/links';
import { i18n } from '@/localization';
import { common } from '@/localization/dictionaries/en_GB/common';
import { review } from '@/localization/dictionaries/en_GB/review';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { KeyFactsAboutRental } from './KeyFactsAboutRental';
import { KeyFactsPolicyWebView } from './KeyFactsPolicyWebView';

// Jest hoists these calls above the imports, so the pages already get the mocks. The web view
// becomes a plain element whose props, such as the HTML source, can be read.
jest.mock('@/navigation');
jest.mock('@/foundation/links');
jest.mock('@/platform/web-view', () => ({ WebView: 'WebView' }));

// The tests look for visible wording, so the texts must be installed before anything renders.
beforeAll(() => i18n.install('en_GB', { ...common, ...review }));

/**
 * By default a protection that isn't marked as included; a test overrides only what it is about.
 */
const policy = (code: string, more: Partial<KeyFactsPolicy>) => ({
  code,
  description: `Policy ${code}`,
  policy_text: `Text of ${code}`,
  key_facts_section: 'PROTECTIONS',
  ...more,
});
/**
 * The description carries a tag and an entity on purpose, to show that a heading comes out as
 * plain text.
 */
const equipment = (code: string, status: Extra['status'], more: Partial<Extra> = {}) => ({
  code,
  status,
  name: `Extra ${code}`,
  description: `<b>${code}</b> &amp; more`,
  detailed_description: `Details of ${code}`,
  ...more,
});

/** A booking with these policies and this equipment. */
function book(policies: object[], extras: object[] = []) {
  // Only the fields needed here are filled in, hence the cast. All equipment goes into a single
  // PAYLATER rate.
  globalDispatch(
    setNuviState(key('nuvi.session.prax.reservation'), {
      key_facts_policies: policies,
      car_class_details: {
        vehicle_rates: [{ charge_type: 'PAYLATER', extras: { equipment: extras, insurance: [], fuel: [] } }],
      },
    } as never),
  );
}
const show = (page: React.JSX.Element) => render(<Provider store={store}>{page}</Provider>);
/**
 * Gives the three-letter codes in the order on the screen. The four letters of PETS keep that
 * policy out of the list.
 */
const rows = () => screen.getAllByTestId(/^[A-Z]{3}$/).map(row => row.props.testID);

// TPL is marked as included and so comes before CDW, though booked after it. CST and SKI, included
// and mandatory, come before the optional GPS. HND, waived, and BST, charged, don't appear.
test('what is included stands before what costs extra, and what is charged or waived nowhere', () => {
  book(
    [
      policy('CDW', {}),
      policy('TPL', { key_facts_included: true }),
      policy('PETS', { key_facts_section: 'ADDITIONAL' }),
    ],
    [
      equipment('GPS', 'OPTIONAL', {
        rate_type: 'DAILY',
        rate_amount_view: { format: '£5.00' } as Extra['rate_amount_view'],
      }),
      equipment('SKI', 'MANDATORY'),
      equipment('CST', 'INCLUDED'),
      equipment('HND', 'WAIVED'),
      equipment('BST', 'CHARGED'),
    ],
  );
  show(<KeyFactsAboutRental />);
  expect(rows()).toEqual(['TPL', 'CDW', 'CST', 'SKI', 'GPS']);
  expect(screen.getByText('£5.00 / Daily')).toBeTruthy();
  // The policy stands inside a fold, so its title is pressed first.
  fireEvent.press(screen.getByText('Additional rental policies'));
  fireEvent.press(screen.getByText('Policy PETS >'));
  expect(navigateTo).toHaveBeenCalledWith({ pathname: 'keyFactsPolicyWebView', params: { code: 'PETS' } });
});

test('a booking without extras says so, and the rules of the road open for those who agree', () => {
  book([]);
  show(<KeyFactsAboutRental />);
  expect(screen.getByText('No protection is included in this rental.')).toBeTruthy();
  expect(screen.getByText('No optional equipment is available for this rental.')).toBeTruthy();
  for (const [row, address] of [
    ['Road traffic rules in the UK', 'www.gov.uk'],
    ['Road traffic rules in the EU', 'europa.eu'],
  ] as const) {
    // The row only opens a modal; the address is opened by its "Continue". The mock keeps the call
    // of the first round, so the second has to look at the last one.
    fireEvent.press(screen.getByText(row));
    fireEvent.press(screen.getByText('Continue'));
    expect(openUrl).toHaveBeenLastCalledWith(expect.stringContaining(address), 'Error opening website');
  }
});

// GPS exists both as a policy with an empty text and as equipment, and the page shows the
// equipment's description and details. For an unknown code there is no header, so the query gives
// undefined, and the body is an empty paragraph.
test.each([
  ['CDW', 'Policy CDW', 'Text of CDW'],
  ['GPS', 'GPS & more', 'Details of GPS'],
  ['NONE', undefined, '<p></p>'],
])('the page of %s shows "%s"', (code, heading, text) => {
  book([policy('CDW', {}), policy('GPS', { policy_text: '' })], [equipment('GPS', 'OPTIONAL')]);
  // Stands in for the code that a pressed row passes as a route parameter.
  jest.mocked(useLocalRouteParams).mockReturnValue({ code });
  show(<KeyFactsPolicyWebView />);
  expect(screen.queryByRole('header')?.props.children).toBe(heading);
  expect(screen.getByTestId('KMWebView').props.source.html).toContain(text);
});
