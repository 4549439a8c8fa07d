/*
 * Tests `useCallUnderLoader` on a screen in real nested stacks, as its rules depend on focus.
 * `open` mounts the screen and puts the hook's function in `underLoader`, `slowCall` lets a test
 * choose when the server answers, and `told` collects what ran. The modal in the global store
 * shows what the user would see.
 */
import { router, Stack } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { inTurn } from '@/services/turns';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectMayLeaveLoader, selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import '@/state/store';
import { leaveLoader, useCallUnderLoader, type CallUnderLoader, type LoaderHost } from './useCallUnderLoader';

jest.unmock('expo-router');

const visible = () => selectModalVisible(globalState());
/** What the visible modal tells. */
const text = () => selectModalText(globalState());

let underLoader: CallUnderLoader;
let told: unknown[];
/**
 * Notes the modal at the moment it runs: an empty name proves that the loader was hidden before
 * the next step.
 */
const next = () => told.push(`next, with "${visible()}"`);

function open(host: LoaderHost) {
  const Page = () => null;
  function Work() {
    const given = useCallUnderLoader(host);
    // A second work screen replaces this with its own function, so a test that opens two must
    // start the first call before it moves on.
    useEffect(() => void (underLoader = given));
    return null;
  }
  const Group = () => <Stack />;
  // The work screen has a stack of its own, so '/other' covers the whole group and not a neighbour
  // in the same stack.
  const screens = { index: Page, other: Page, '(group)/_layout': Group, '(group)/work': Work };
  renderRouter({ _layout: Group, ...screens }, { initialUrl: '/' });
  act(() => router.push('/work'));
}

const host: LoaderHost = { loader: 'headerLoader', errorModal: 'dashboardErrorModal' };

/** A call whose answer comes when the test wants it. */
function slowCall() {
  let answer = () => {};
  // The executor runs at once, so `answer` is already the real resolver when it is returned.
  const call = new Promise<void>(resolve => (answer = resolve));
  return { call, answer: () => act(async () => answer()) };
}

beforeEach(() => {
  told = [];
  hideModal();
  jest.spyOn(console, 'error').mockImplementation();
});

const refusal = { code: 'A1', message: 'No car left' };

test.each<[what: string, outcome: () => Promise<() => void>, told: unknown[], modal: string, text?: string]>([
  ['an answer', async () => next, ['next, with ""'], ''],
  ['a refusal', () => Promise.reject(refusal), [], 'dashboardErrorModal', 'No car left'],
  [
    'an ended session',
    () => Promise.reject({ ...refusal, code: 'RESERVATION_SESSION_EXPIRED' }),
    [],
    'sessionTimeout',
  ],
  ['a needed update', () => Promise.reject(null), [], ''],
  ['a cancelled call', () => Promise.reject({ code: 'ERR_CANCELED', message: 'canceled' }), [], ''],
])('the loader gives way to %s', async (_, outcome, expected, modal, message = '') => {
  open(host);
  const { call, answer } = slowCall();
  // Not awaited yet, because the loader must show as soon as the function is called and before any
  // answer.
  const run = underLoader(() => call.then(outcome));
  expect(visible()).toBe('headerLoader');
  await answer();
  await run;
  expect([told, visible(), text()]).toEqual([expected, modal, message]);
});

test('what took the place of the loader stays', async () => {
  open(host);
  // At the end the hook hides the modal only if it is still its own loader.
  await underLoader(async () => {
    showModal('networkErrorModal');
  });
  expect(visible()).toBe('networkErrorModal');
});

test('a failure goes to whom the call names, who can have it shown after all', async () => {
  open({});
  const fail = () => Promise.reject(refusal);
  await underLoader(fail, { onFailure: failure => told.push(failure) });
  expect([told, visible()]).toEqual([[refusal], '']);
  await underLoader(fail, { onFailure: (failure, tell) => tell(failure) });
  expect([visible(), text()]).toEqual(['defaultError', 'No car left']);
});

test('a second press starts nothing, neither while a call runs nor from a screen that is covered', async () => {
  open(host);
  const { call, answer } = slowCall();
  const press = () => underLoader(() => call.then(() => () => router.push('/other')));
  // Both start in the same tick. The first sets `isHeld` before it awaits anything, so the second
  // returns at once.
  const presses = [press(), press()];
  await answer();
  await Promise.all(presses);
  const task = jest.fn();
  await underLoader(task);
  expect(task).not.toHaveBeenCalled();
  expect(router.canGoBack()).toBe(true);
  // One step back must reach the work screen. Had '/other' been opened twice, it would still be
  // covered and the task would not run.
  act(() => router.back());
  await underLoader(task);
  expect(task).toHaveBeenCalledTimes(1);
});

describe('who leaves before the answer', () => {
  const leaveDuring = async (comesBack: boolean) => {
    open(host);
    const { call, answer } = slowCall();
    const run = underLoader(async whileHere => {
      await call;
      // A plain `await` goes on wherever the user is. The `whileHere` after it throws once the
      // screen has lost focus, which ends the run without a message.
      told.push('finished');
      await whileHere(Promise.resolve());
      told.push('went on');
      return next;
    });
    act(() => router.push('/other'));
    // The focus listener shows the loader again only when no modal is active, so it has to be gone
    // before the return.
    hideModal();
    if (comesBack) {
      act(() => router.back());
      expect(visible()).toBe('headerLoader');
    }
    await answer();
    await run;
    expect(visible()).toBe('');
  };

  it('is left in peace, while what must be finished is', async () => {
    await leaveDuring(false);
    expect(told).toEqual(['finished']);
  });

  it('and comes back waits on', async () => {
    await leaveDuring(true);
    expect(told).toEqual(['finished', 'went on', 'next, with ""']);
  });

  it('hears nothing of a failure', async () => {
    open(host);
    const { call, answer } = slowCall();
    const run = underLoader(() => call.then(() => Promise.reject(refusal)));
    // Going back removes the screen instead of covering it. It counts as not focused, so the
    // refusal opens no modal.
    act(() => router.back());
    hideModal();
    await answer();
    await run;
    expect(visible()).toBe('');
  });
});

describe('who has waited for ten seconds', () => {
  it.each<[what: string, isForGood: boolean, told: string[]]>([
    ['nothing more of what they have left', false, []],
    ['of what saves something', true, ['went on', 'next, with ""']],
  ])('gets the screen back, and hears %s', async (_, isForGood, expected) => {
    open(host);
    const { call, answer } = slowCall();
    const run = underLoader(async whileHere => {
      const saving = inTurn('booking', async ({ turn }) => {
        // A turn that is for good is not given up: the screen is free again, but `hasGivenUp`
        // stays false and `whileHere` lets the run go on.
        if (turn) turn.isForGood = isForGood;
        return call;
      });
      // The page does without an answer.
      await whileHere(saving.catch(() => undefined));
      told.push('went on');
      return next;
    });
    // Too early: before ten seconds have passed, the back key changes nothing.
    leaveLoader();
    expect(visible()).toBe('headerLoader');
    // The check is `now < startedAt + limit`, so exactly ten seconds are enough. Only the clock is
    // moved, and nothing has to wait.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
    leaveLoader();
    clock.mockRestore();
    expect(visible()).toBe('');
    await answer();
    await run;
    expect([told, visible()]).toEqual([expected, '']);
  });
});

test('a late answer leaves the loader of another screen alone, also one of the same id', async () => {
  open(host);
  const late = slowCall();
  const run = underLoader(() => late.call.then(() => undefined));
  // The second screen shows a loader with the same id. `lastToShow` holds the `running` ref of the
  // hook that showed it last, so the late answer finds that the loader is not its own.
  act(() => router.push('/work?again=true'));
  const present = slowCall();
  const next = underLoader(() => present.call.then(() => undefined));
  await late.answer();
  await run;
  expect(visible()).toBe('headerLoader');
  await present.answer();
  await next;
  expect(visible()).toBe('');
});

test('a call that the server leaves without an answer shows nothing where people have gone meanwhile', () => {
  jest.useFakeTimers();
  open(host);
  void underLoader(() => new Promise(() => {}));
  act(() => router.push('/other'));
  hideModal();
  act(() => jest.runOnlyPendingTimers());
  // Comes before the expectation, so that a failure there leaves no fake clock to later tests.
  jest.useRealTimers();
  expect(visible()).toBe('');
});

test('a press works while something loads whose loader was left, and waits for its own call alone', async () => {
  open(host);
  const loads = [slowCall(), slowCall()];
  // Calls with `mayLeave` do not set `isHeld`, so both run side by side and the press below still
  // starts.
  for (const { call } of loads)
    void underLoader(() => call.then(() => Promise.reject(refusal)), { mayLeave: true });
  hideModal();
  const booking = slowCall();
  const press = underLoader(() => booking.call.then(() => next));
  await loads[0]?.answer();
  // The first load has failed, but its modal would replace the loader of the press, so nothing is
  // told. That loader may not be left, unlike those of the loads.
  expect([told, visible(), selectMayLeaveLoader(globalState())]).toEqual([[], 'headerLoader', false]);
  await booking.answer();
  await press;
  // The press hides the loader at its own answer, although one load is still running.
  expect([told, visible()]).toEqual([['next, with ""'], '']);
  await loads[1]?.answer();
  // No press is held any more, so the failure of the second load is shown.
  expect([visible(), text()]).toEqual(['dashboardErrorModal', 'No car left']);
});

test('a newer load starts beside an older one, and the loader waits for both', async () => {
  open(host);
  const loads = [slowCall(), slowCall()];
  for (const { call } of loads) void underLoader(() => call.then(() => undefined), { mayLeave: true });
  expect(selectMayLeaveLoader(globalState())).toBe(true);
  const seen = [];
  // `running` falls from 2 to 1 with the first answer, which keeps the loader, and to 0 with the
  // second, which hides it.
  for (const { answer } of loads) {
    await answer();
    seen.push(visible());
  }
  expect(seen).toEqual(['headerLoader', '']);
});
