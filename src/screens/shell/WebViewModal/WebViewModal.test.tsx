import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { getRegionCode } from '@/foundation/locale';
import { dismissToDashboard, navigateBack, useLocalRouteParams } from '@/navigation';
import { hideModal, showModal } from '@/state/app-slices';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible, selectUpdatedTermsAndConditionsAccepted } from '@/state/selectors/app-ui';
import { setUpdatedTermsAndConditionsAccepted } from '@/state/slices/account';
import { store } from '@/state/store';
import { WebViewModal } from './WebViewModal';

jest.mock('@/navigation');
jest.mock('@/platform/web-view', () => ({ WebView: 'WebView' }));

const terms = 'https://legal.example/gb/terms';

beforeEach(() => {
  jest.clearAllMocks();
  globalDispatch(
    setNuviState(key('nuvi.tovo.content.support.contact'), {
      [getRegionCode()]: { support_phone_numbers: [], terms_url: terms },
    }),
  );
  globalDispatch(
    setNuviState(key('nuvi.tovo.content.terms.loyalty'), { terms_and_conditions: '<h1>Points</h1>' }),
  );
});

function open(params: Record<string, string>) {
  jest.mocked(useLocalRouteParams).mockReturnValue(params);
  render(
    <Provider store={store}>
      <WebViewModal />
    </Provider>,
  );
}
const shown = () => screen.queryByTestId('KMWebView')?.props.source;

test.each([
  ['https://gb.kovara.example/en/help/faqs.html', true],
  ['https://privacy.kovara.example/en-us/home.html', true],
  [terms, true],
  ['http://gb.kovara.example/', false],
  ['https://gb.kovara.example.evil.test/', false],
  ['https://gb.kovara.example@evil.test/', false],
  ['https://new.kovara.example/', false],
  ['https://localhost:8080/success.html', false],
  ['https://evil.test/?https://gb.kovara.example/', false],
  ['javascript:alert(1)', false],
  ['file:///data/data/com.kvx.kovara.android/', false],
  ['', false],
])('shows %s: %p', (uri, isShown) => {
  open({ uri });
  expect(shown()).toEqual(isShown ? { uri } : undefined);
  fireEvent.press(screen.getByRole('button', { name: 'Go Back Button' }));
  expect(navigateBack).toHaveBeenCalledTimes(1);
});

test('new terms of the loyalty programme are accepted where they stand', () => {
  showModal('termsAndConditionsModal');
  open({ option: 'updateTermsAndConditions', rightIconName: 'x2', bottomButtonTitle: 'Accept' });
  expect(shown()).toEqual({ html: expect.stringContaining('<h1>Points</h1>') });
  fireEvent.press(screen.getByText('Accept'));
  expect(selectUpdatedTermsAndConditionsAccepted(store.getState())).toBe(true);
  expect(selectModalVisible(store.getState())).toBe('');
  expect(navigateBack).toHaveBeenCalledTimes(1);
});

test('a link that looks like the question about new terms accepts nothing', () => {
  setUpdatedTermsAndConditionsAccepted(false);
  hideModal();
  open({ option: 'updateTermsAndConditions', bottomButtonTitle: 'Go on' });
  fireEvent.press(screen.getByText('Go on'));
  expect(selectUpdatedTermsAndConditionsAccepted(store.getState())).toBe(false);
  expect(navigateBack).toHaveBeenCalledTimes(1);
});

test.each([
  [{}, ['LeftIconTestID']],
  [{ leftIconName: '' }, ['LeftIconTestID']],
  [{ leftIconName: 'constructor' }, ['LeftIconTestID']],
  [{ leftIconName: 'close', rightIconName: 'x2' }, ['RightIconTestID']],
])('with %j the header has %j', (params, buttons) => {
  open(params);
  const found = ['LeftIconTestID', 'RightIconTestID'].filter(id => screen.queryByTestId(id));
  expect(found).toEqual(buttons);
});

test('the feedback page closes onto the dashboard', () => {
  open({ option: 'sendUsAppFeedback', leftIconName: 'close', shouldNavigateToDashboard: 'true' });
  fireEvent.press(screen.getByRole('button', { name: 'Go Back Button' }));
  expect(dismissToDashboard).toHaveBeenCalledTimes(1);
});
