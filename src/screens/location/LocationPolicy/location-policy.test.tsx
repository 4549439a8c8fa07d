/*
 * Runs the list of policies and the page of a single one against the real store, with navigation
 * mocked. Before each test the store gets a reservation picked up at branch 1 and the loaded
 * branches 1 and 2. Several entries share the code AGE, so a lookup in the wrong source shows up
 * as a wrong text. The press test hands the params of the list's navigateTo call to the details
 * page, which proves that both agree on them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { trackStateForAdobe } from '@/analytics';
import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Branch, Reservation } from '@/client-library/records';
import { navigateBack, navigateTo, useLocalRouteParams } from '@/navigation';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { LocationPolicyDetailsScreen } from '../LocationPolicyDetails/LocationPolicyDetailsScreen';
import { LocationPolicyScreen } from './LocationPolicyScreen';
import { LocationPolicyTestIds } from './styles';

// The rest stays real, since the details page builds its tracked state from AnalyticsState.
jest.mock('@/analytics', () => ({ ...jest.requireActual('@/analytics'), trackStateForAdobe: jest.fn() }));
jest.mock('@/navigation');
// A string in place of a component renders as a plain element, whose source prop the tests can
// read.
jest.mock('@/platform/web-view', () => ({ WebView: 'WebView' }));

/**
 * The owner in description and text tells policies with the same code apart.
 */
const policy = (code: string, owner: string) => ({
  code,
  description: `${code} of ${owner}`,
  policy_text: `<p>Text of ${owner}</p>`,
});

beforeEach(() => {
  // The tests read the first navigateTo call and the full list of tracked states, so calls of
  // earlier tests must go.
  jest.clearAllMocks();
  globalDispatch(
    setNuviState(key('nuvi.session.prax.reservation'), {
      pickup_location: {
        id: '1',
        branch_local_addenda: [{ code: 'AGE', description: 'Addendum', display_text: '<p>Added</p>' }],
      },
      policies: [policy('AGE', 'the booking'), policy('AGE', 'nobody')],
    } as Reservation),
  );
  globalDispatch(
    setNuviState(key('nuvi.tovo.location.by_id'), {
      1: { location: { policies: [policy('PETS', 'branch 1')] } as Branch },
      2: { location: { policies: [policy('AGE', 'branch 2')] } as Branch },
    }),
  );
});

/**
 * The params must be mocked before rendering, because the screens read them while they render.
 * After a second call, screen refers to the newer page.
 */
function open(Screen: typeof LocationPolicyScreen, params: Record<string, string>) {
  jest.mocked(useLocalRouteParams).mockReturnValue(params);
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
}

// The addendum shows for branch 1, as it is the pick-up branch, and for the booking. In the last
// case locationId 2 has no say, because the reservation flag goes first.
test.each([
  ['the pick-up branch of the booking', { locationId: '1' }, ['Addendum', 'PETS of branch 1']],
  ['another branch', { locationId: '2' }, ['AGE of branch 2']],
  ['a branch that is not loaded', { locationId: '3' }, []],
  [
    'the booking',
    { locationId: '2', useReservationPolicies: 'true' },
    ['Addendum', 'AGE of the booking', 'AGE of nobody'],
  ],
])('The policies of %s', (_, params, expected) => {
  open(LocationPolicyScreen, params);
  const rows = screen.queryAllByTestId(LocationPolicyTestIds.item);
  expect(rows.map(row => row.props.accessibilityLabel)).toEqual(expected);
});

// The addendum and the booking's policy both have the code AGE, and the local addendum flag
// decides between them. Of the booking's two AGE policies the first one is shown. The details page
// wraps the text in a paragraph, hence the doubled tags.
test.each([
  ['Addendum', { locationId: '1' }, '<h1>Addendum</h1><p><p>Added</p></p>'],
  ['PETS of branch 1', { locationId: '1' }, '<h1>PETS of branch 1</h1><p><p>Text of branch 1</p></p>'],
  [
    'AGE of the booking',
    { useReservationPolicies: 'true' },
    '<h1>AGE of the booking</h1><p><p>Text of the booking</p></p>',
  ],
])('A press on "%s" shows its own text', (name, params, expected) => {
  open(LocationPolicyScreen, params);
  fireEvent.press(screen.getByRole('button', { name }));
  const [destination] = jest.mocked(navigateTo).mock.calls[0] ?? [];
  open(LocationPolicyDetailsScreen, (destination as { params: Record<string, string> }).params);
  expect(screen.getByTestId('KMWebView').props.source.html).toContain(expected);
});

test('A policy that is not there leaves the way back', () => {
  open(LocationPolicyDetailsScreen, { policyCode: 'NONE', locationId: '2' });
  expect(screen.queryByTestId('KMWebView')).toBeNull();
  // The visit is tracked once even though no policy was found.
  expect(jest.mocked(trackStateForAdobe).mock.calls).toEqual([
    [{ state: 'custom', customState: 'location policies:NONE' }],
  ]);
  fireEvent.press(screen.getByRole('button', { name: 'Go Back Button' }));
  expect(navigateBack).toHaveBeenCalledTimes(1);
});
