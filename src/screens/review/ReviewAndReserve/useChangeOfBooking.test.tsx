/*
 * Runs the review route in a small app with the real router, goes on to the payment page and comes
 * back. It compares the params the review page ends up with, once during a change of a booking and
 * once in a new one. The store is the app's own, filled with a session before the first render.
 */
import { router, Stack, useLocalSearchParams, useNavigationContainerRef, type Href } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { readPlain } from '@/client-library/store/state';
import { dismissToScreen, startNavigation } from '@/navigation';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { stateWithReservation } from '@/state/selectors/testing';
import { store } from '@/state/store';
import { useChangeOfBooking } from './useChangeOfBooking';

// The behaviour under test lies in how the router treats params, so neither module may be a mock
// here.
jest.unmock('expo-router');
jest.unmock('@/navigation/routes');

function Root() {
  const container = useNavigationContainerRef();
  // The container is handed over in an effect, after the tree has mounted, so that the app's own
  // navigation functions act on this router.
  useEffect(() => startNavigation(container), [container]);
  return (
    <Provider store={store}>
      <Stack />
    </Provider>
  );
}

let shown: object;
function Review() {
  const params = useLocalSearchParams();
  // Without a dependency list the effect runs after every render, so the variable holds the latest
  // params.
  useEffect(() => void (shown = params));
  useChangeOfBooking();
  return null;
}

// Both cases open the page with the same address. The change keeps its two params, while the new
// booking returns to a page without any.
test.each([
  [true, { lastPage: 'reservationConfirmation', hideProgressBar: 'true' }],
  [false, {}],
])(
  'Whoever returns from the payment, with a change: %s, finds the way back as it was',
  (modifying, params) => {
    const session = readPlain(stateWithReservation('70001', {}, { modifying }), key('nuvi.session'));
    // Has to come before the rendering, because useChangeOfBooking settles on its first render
    // whether a change starts here.
    act(() => void globalDispatch(setNuviState(key('nuvi.session'), session)));
    const Page = () => null;
    const app = renderRouter(
      {
        _layout: Root,
        dashboard: Page,
        '(reservation)/_layout': () => <Stack />,
        '(reservation)/reviewAndReserve': Review,
        '(reservation)/reservationPaymentMethodWebview': Page,
      },
      { initialUrl: '/dashboard' },
    );
    const address = '/reviewAndReserve?lastPage=reservationConfirmation&hideProgressBar=true';
    act(() => router.push(address as Href));
    act(() => router.push('/reservationPaymentMethodWebview' as Href));
    // Names no params, so whatever the page shows afterwards was not passed in by this call. Each
    // move has its own act, so one is settled before the next begins.
    act(() => dismissToScreen({ pathname: 'reviewAndReserve' }));
    expect([app.getPathname(), shown]).toEqual(['/reviewAndReserve', params]);
  },
);
