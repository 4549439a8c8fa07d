/*
 * Checks the order of events when the leave-app modal closes: tracking first, then hiding, then
 * the caller's callback. Each step is noted with the modal visible at that moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/client-library/store/make-store';
import { ModalIds } from '@/foundation/constants';
import { modalsReducer, showModal } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { AboutToLeaveAppModal, testIds } from './AboutToLeaveAppModal';

const mockSteps: string[] = [];
/**
 * Reads the global store when the step happens, not afterwards, which is what makes the order
 * provable.
 */
const mockNote = (step: string) =>
  mockSteps.push(`${step}, ${selectModalVisible(globalState()) || 'hidden'}`);

// Only the tracking call is replaced; the rest of the analytics module stays real.
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  trackActionForAdobe: ({ action }: { action: string }) => mockNote(action),
}));

it.each([
  [testIds.cancelCta, ['exiting modal:cancel, aboutToLeaveApp', 'stay, hidden']],
  [testIds.continueCta, ['exiting modal:continue, aboutToLeaveApp', 'leave, hidden']],
])('is gone before %s has its effect', async (button, steps) => {
  mockSteps.length = 0;
  const store = makeStore({ modal: '' }, [modalsReducer]);
  setGlobalStore(store);
  render(
    <Provider store={store}>
      <AboutToLeaveAppModal
        bodyText="It opens in your browser."
        onContinuePress={() => mockNote('leave')}
        onCancelPress={() => mockNote('stay')}
      />
    </Provider>,
  );
  // Mounted but not yet shown, the modal draws nothing.
  expect(screen.queryByTestId(testIds.component)).toBeNull();
  act(() => void showModal(ModalIds.aboutToLeaveApp));
  expect(screen.getByText('It opens in your browser.')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByTestId(button)));
  // The action is tracked while the modal is still up, but the callback already finds it hidden.
  expect(mockSteps).toEqual(steps);
});
