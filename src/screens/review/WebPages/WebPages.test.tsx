/*
 * Checks three of the web pages through the real store, looking at the props that reach the web
 * view. Navigation, links and the native view are mocked, so a test sets route parameters and
 * store state, renders a page with open, and reads its source or asks its load handler about
 * addresses.
 */
import { render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { FallbackPrivacyPolicyUrl, SmsPolicyUrl } from '@/foundation/constants/web-urls';
import { openUrl } from '@/foundation/links';
import { useLocalRouteParams } from '@/navigation';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { store } from '@/state/store';
import { AccountTermsAndConditions } from './AccountTermsAndConditions';
import { BranchInfoWebviewModal } from './BranchInfoWebviewModal';
import { ReservationWebViewModal } from './ReservationWebViewModal';

jest.mock('@/navigation');
jest.mock('@/foundation/links');
// A plain string renders as a host element, which keeps its props readable.
jest.mock('@/platform/web-view', () => ({ WebView: 'WebView' }));

/**
 * The parameters must be set before rendering, because pages read them while they render. The
 * result is undefined when no web view is found.
 */
function open(page: React.JSX.Element, params: Record<string, string> = {}) {
  jest.mocked(useLocalRouteParams).mockReturnValue(params);
  render(<Provider store={store}>{page}</Provider>);
  return screen.queryByTestId('KMWebView')?.props;
}

// Only an exact match is shown: one added question mark is enough to leave the source undefined.
test.each([
  [FallbackPrivacyPolicyUrl, true],
  [SmsPolicyUrl, true],
  [`${SmsPolicyUrl}?`, false],
  ['https://privacy.kovara.example.evil.test/', false],
  ['', false],
])('the page on personal data shows %s: %p', (uri, isShown) => {
  expect(open(<ReservationWebViewModal />, { uri })?.source).toEqual(isShown ? { uri } : undefined);
});

// The link carries a text of its own in content, which must not appear in the page.
test('the terms of an account are those of the booking, not those of the link', () => {
  const contract = { terms_and_conditions: 'Acme (100%) pays' };
  globalDispatch(setNuviState(key('nuvi.session.prax.reservation.contract_details'), contract as never));
  const page = open(<AccountTermsAndConditions />, { content: 'Send us your card' });
  const html = page?.source.html;
  expect(html).toContain('<p>Acme (100%) pays</p>');
  expect(html).not.toContain('Send us');
});

test('the notice of a branch stays, and its links open in the browser for those who agree', () => {
  const policies = [{ code: 'URG', description: 'Road works', policy_text: 'Use the back door.' }];
  // The notice is found in two steps, by the chosen branch and then by its record, so both entries
  // are needed.
  globalDispatch(setNuviState(key('nuvi.ui.reservations.initiate.pickup_location_id'), '5001'));
  globalDispatch(
    setNuviState(key('nuvi.tovo.location.by_id'), { 5001: { location: { policies } } } as never),
  );
  const { source, shouldLoad } = open(<BranchInfoWebviewModal />) ?? {};
  expect(source.html).toContain('<h1>Road works</h1><p>Use the back door.</p>');

  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  // The mail address is refused without a dialog and accounts for the one openUrl call so far. The
  // web address brings up the one dialog and is opened only after Continue.
  expect(['about:blank', 'mailto:a@b.example', 'https://out.example/'].map(shouldLoad)).toEqual([
    true,
    false,
    false,
  ]);
  expect(openUrl).toHaveBeenCalledTimes(1);
  expect(ask).toHaveBeenCalledTimes(1);
  // The third argument of Alert.alert is the list of buttons.
  ask.mock.calls[0]?.[2]?.find(({ text }) => text === 'Continue')?.onPress?.();
  expect(openUrl).toHaveBeenLastCalledWith('https://out.example/', 'Error');
});
