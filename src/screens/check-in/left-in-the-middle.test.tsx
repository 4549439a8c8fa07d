/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';
import { useController } from 'react-hook-form';

import { badLine } from '@/hooks/testing';
import { initiateCheckin, submitProtectionAddon } from '@/services/calls/check-in';
import { getCurrentSession } from '@/services/calls/session';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { useConfirmReservationDetails } from './ConfirmReservation/useConfirmReservationDetails';
import { useCheckInConfirmExtras } from './Extras/useCheckInConfirmExtras';
import { useProtections } from './Protections/useProtections';
import { useCheckInVehicleUpgrade } from './shared/useCheckInVehicleUpgrade';
import { open, summary } from './testing';
import { held } from './testing-steps';

/**
 * The prefix "mock" lets the factory below use it, and the arrow function there reads it at the
 * time of the call.
 */
const mockNavigateTo = jest.fn();
jest.mock('@/navigation', () => ({ navigateTo: (step: unknown) => mockNavigateTo(step) }));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

/**
 * Renders the four hooks together, so that one visit can press in any of them.
 */
const useSteps = () => ({
  reservation: useConfirmReservationDetails(),
  upgrade: useCheckInVehicleUpgrade('reservation'),
  protections: useProtections(),
  extras: useCheckInConfirmExtras(),
});
type Press = (steps: ReturnType<typeof useSteps>) => unknown;

/** Opens the steps, presses something there, and leaves them. */
async function visit(press: Press): Promise<void> {
  // A new mount for each visit: what a hook keeps in its own state is gone on the next one, and
  // only what lies outside the component carries over.
  const { result, unmount } = renderHook(useSteps, { wrapper });
  // Waits for what the press returns. A press that returns nothing is left at once, even if its
  // call is still on the way.
  await act(async () => void (await press(result.current)));
  unmount();
}

/**
 * Real time, in milliseconds. The extras are sent after a pause of their own, and this has to stay
 * longer than that pause.
 */
const pastTheirPause = () => new Promise(resolve => setTimeout(resolve, 700));

// Each row holds the name of the choice, the path whose answer gets lost, the press that chooses
// and the press that goes on.
test.each<[string, string, Press, Press]>([
  [
    'an upgrade',
    'ticket/upgradeCarClass',
    ({ upgrade }) => upgrade.handleUpgradePress(),
    ({ reservation }) => reservation.handleOnContinuePress(),
  ],
  [
    'a later arrival',
    'ticket/details/confirm',
    ({ reservation }) =>
      reservation.onNewReservationTimePicked(reservation.pickupDateTime.replace('T10:00', 'T10:30')),
    ({ reservation }) => reservation.handleOnContinuePress(),
  ],
  [
    'a protection',
    'ticket/extras/protections',
    ({ protections }) => protections.onAccept('CDW'),
    ({ protections }) => protections.handleOnContinuePress(),
  ],
  [
    'an extra',
    'ticket/extras/equipment',
    ({ extras }) => {
      // Returns the wait, so that the visit stays open until the extra has been sent.
      extras.addItem('GPS');
      return pastTheirPause();
    },
    ({ extras }) => extras.onContinuePress(),
  ],
])('who comes back to a step that shows nothing of %s does not get it', async (_, path, choose, goOn) => {
  sandbox.reset();
  mockNavigateTo.mockClear();
  await open('70007');
  await initiateCheckin();
  // Both protections get an answer before the snapshot, so a CDW accepted later stands out against
  // it.
  for (const code of ['CDW', 'PAI']) await visit(({ protections }) => protections.onDecline(code));
  const shown = { ...held(), summary: summary() };

  // The server takes the choice, but the phone hears neither that nor the answer to its question.
  await sandbox.plan({ method: 'POST', path, ...badLine.lostAfterwards });
  // Without this second fault the phone could ask for the session and learn that the choice was
  // taken.
  await sandbox.plan({ method: 'GET', path: 'session/current', ...badLine.lost });
  await visit(choose);
  expect({ ...held(), summary: summary() }).toEqual(shown);

  // Goes on from a new mount that shows the old state; this has to bring the server back to it.
  await visit(goOn);
  expect(mockNavigateTo).toHaveBeenCalledTimes(1);
  // Fetches the session again, so the last comparison is with what the server holds and not with
  // what the phone believed.
  await getCurrentSession();
  expect({ ...held(), summary: summary() }).toEqual(shown);
});

test('an extra that was pressed on the way out does not follow once its step has ended without it', async () => {
  sandbox.reset();
  await open('70001');
  await initiateCheckin();
  const shown = held();
  // Leaves right after the press, before the pause of the extras is over.
  await visit(({ extras }) => extras.addItem('GPS'));
  await visit(({ extras }) => extras.onContinuePress());
  // Gives a late sending the time to happen, so that the check below would notice it.
  await pastTheirPause();
  await getCurrentSession();
  expect(held()).toEqual(shown);
});

test('who has waited long below the protections can go on again', async () => {
  sandbox.reset();
  await open('70001');
  await initiateCheckin();
  for (const code of ['CDW', 'PAI']) await visit(({ protections }) => protections.onDecline(code));
  await sandbox.plan({ method: 'POST', path: 'ticket/extras/protections/submit', delayMs: 500 });
  let end: unknown;
  // Keeps the promise without returning it, so the visit ends while the submission still has its
  // 500 ms to go.
  await visit(() => void (end = submitProtectionAddon()));
  const { result } = renderHook(useProtections, { wrapper });
  // The running submission belongs to an earlier visit and must not hold the button of this one.
  expect(result.current.isButtonLoading).toBe(false);
  // Waits for the submission inside act, so that its updates land before the test ends.
  await act(async () => void (await end));
});

test('a protection whose answer comes late shows as accepted to who is back by then', async () => {
  sandbox.reset();
  await open('70001');
  await initiateCheckin();
  // Starts from a declined protection, which is why the tile first reads 'unselected'.
  await visit(({ protections }) => protections.onDecline('CDW'));
  await sandbox.plan({ method: 'POST', path: 'ticket/extras/protections', delayMs: 500 });
  let answer: unknown;
  // The braces keep the promise from being returned, so the visit doesn't wait for it.
  await visit(({ protections }) => {
    answer = protections.onAccept('CDW');
  });

  // Reads the field through the form of a new mount, not of the one where the press happened.
  const useTile = () => useController({ control: useProtections().control, name: 'CDW' });
  const { result } = renderHook(useTile, { wrapper });
  expect(result.current.field.value).toEqual({ value: 'unselected' });
  // The same promise as in the closed visit: its answer has to reach the form that is open now.
  await act(async () => void (await answer));
  expect(result.current.field.value).toEqual({ value: 'selected' });
});
