/*
 * Presses each control of the do-not-rent warning and compares a log of what happened with the
 * expected steps. The mocks of analytics and dialling write to one log, and each entry names the
 * modal visible at that moment, so the order of reporting and hiding is checked too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/client-library/store/make-store';
import { ModalIds } from '@/foundation/constants';
import { modalsReducer, showModal } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';

import { DnrErrorModal, DNRTestIds } from '.';

/**
 * Jest moves the jest.mock calls above this line, and lets their factories use it because its name
 * begins with "mock".
 */
const mockSteps: string[] = [];
const mockNote = (step: string) =>
  mockSteps.push(`${step}, ${selectModalVisible(globalState()) || 'hidden'}`);

jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  trackActionForAdobe: ({ action }: { action: string }) => mockNote(action),
  trackStateForAdobe: ({ state }: { state: string }) => mockNote(`page ${state}`),
  getAdobePreviousState: () => 'dashboard',
}));
jest.mock('@/foundation/links', () => ({
  dialNumber: (number: string) => async () => mockNote(`dial ${number}`),
}));

// After "Continue" the modal is still visible, since the owner in this test only writes a note and
// doesn't hide it.
it.each([
  [DNRTestIds.contactUsButton, ['DNR Modal:Contact Us, dnrError', 'dial +44 20, dnrError']],
  [
    DNRTestIds.continueButton,
    ['DNR Modal:Continue, dnrError', 'owner goes on, dnrError', 'page dashboard, dnrError'],
  ],
  ['IconButton', ['DNR Modal:Close, dnrError', 'page dashboard, hidden']],
])('reports what people do with the do-not-rent warning: %s', async (button, steps) => {
  // The cases share the array, so the steps of the one before have to go.
  mockSteps.length = 0;
  const store = makeStore({ modal: '' }, [modalsReducer]);
  // Comes before showModal, which takes no store and works on the global one.
  setGlobalStore(store);
  render(
    <Provider store={store}>
      <DnrErrorModal contactUs="+44 20" onPressDnrContinueCta={() => mockNote('owner goes on')} />
    </Provider>,
  );
  act(() => void showModal(ModalIds.dnrError));
  await act(async () => fireEvent.press(screen.getByTestId(button)));
  expect(mockSteps).toEqual(steps);
});
