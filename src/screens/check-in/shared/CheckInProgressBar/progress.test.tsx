/*
 * Runs the progress hook in a real stack of three steps and reads the numbers each mounted bar
 * would get. Pushing, going back and leaving show how the bars and the stored last step follow
 * each other.
 */
import 'react-native-gesture-handler/jestSetup';

import { router, Stack } from 'expo-router';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { Provider } from 'react-redux';

import { globalState } from '@/state/global-store';
import { selectCheckInLastStep } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';
import { useCheckInProgressBar } from './useCheckInProgressBar';

// The real stack is needed, because it keeps covered screens mounted.
jest.unmock('expo-router');
// Draws nothing: the test reads the props alone.
jest.mock('./ProgressBar', () => ({ ProgressBar: () => null }));

const step = (currentStep: number) =>
  function Step() {
    const { step: shown, lastStep } = useCheckInProgressBar({ currentStep });
    return <ProgressBar step={shown} totalSteps={6} animatedFrom={lastStep} testID={`${currentStep}`} />;
  };

it('follows the steps forth and back, and forgets them at the end', () => {
  renderRouter({
    _layout: () => (
      <Provider store={store}>
        <Stack />
      </Provider>
    ),
    index: () => null,
    headStart: step(1),
    protections: step(3),
    extras: step(4),
  });
  const bars = () =>
    screen.UNSAFE_queryAllByType(ProgressBar).map(({ props }) => {
      const { testID, step: shown, totalSteps } = props as ProgressBarProps;
      return `${testID}: ${shown} of ${totalSteps}`;
    });

  // One act for each push, so every step gains focus before the next covers it.
  for (const route of ['/headStart', '/protections', '/extras'] as const) act(() => router.push(route));
  expect(bars()).toEqual(['1: 4 of 6', '3: 4 of 6', '4: 4 of 6']);
  act(() => router.back());
  expect(bars()).toEqual(['1: 3 of 6', '3: 3 of 6']);
  // From here the next bar starts to fill.
  expect(selectCheckInLastStep(globalState())).toBe(3);
  act(() => router.dismissTo('/'));
  // No step gains focus here, so the value comes from the cleanup on unmount.
  expect(selectCheckInLastStep(globalState())).toBe(1);
});
