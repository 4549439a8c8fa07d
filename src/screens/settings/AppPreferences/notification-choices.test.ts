/*
 * Tests `notificationChoices` against a fake phone. `mockPhone` holds the permissions and the
 * answers to come, while the mocked modules record what was requested and tracked. Most cases are
 * rows of a table: their steps run in order, then the switches, the tracked actions and the
 * visible modal are compared. Later tests fill `mockHeld` to hold answers back, so that presses,
 * returns and answers can cross, and the last one does so in pseudo-random stories. All of them
 * share these module variables, so each begins with `start()`.
 */
import { makeStore } from '@/client-library/store/make-store';
import {
  getNotificationPermissionStatus,
  setArrivalAssistanceEnabled,
  setNotificationPermissionStatus,
  setPickupReminderEnabled,
  setReturnReminderEnabled,
  shouldShowNotificationPrompt,
} from '@/foundation/preferences';
import { KNotification } from '@/notifications';
import type { Permission, PermissionName } from '@/platform/permissions';
import { modalsReducer } from '@/state/app-slices';
import { globalState, setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { notificationChoices, type NotificationSwitches } from './notification-choices';

type Status = Permission['status'];
type Asked = 'notifications' | 'foregroundLocation' | 'backgroundLocation';

/** What the phone holds, and what its user answers when asked. */
const mockPhone: Record<Asked, Permission & { answer: Status }> = {
  notifications: { status: 'undetermined', canAskAgain: true, answer: 'granted' },
  foregroundLocation: { status: 'undetermined', canAskAgain: true, answer: 'granted' },
  backgroundLocation: { status: 'undetermined', canAskAgain: true, answer: 'granted' },
};
/**
 * Requests only, in order; merely reading a permission leaves no entry.
 */
const mockRequests: string[] = [];
const mockTracked: string[] = [];
/** Holds the phone's answers back until they are let go. */
let mockHeld: (() => void)[] | undefined;
let mockFails = false;

/**
 * `fails` is read at the call, so a held answer keeps the outcome it had then, even if `mockFails`
 * flips before it is let go. The callers pass a copy of the permission for the same reason: a late
 * answer tells the old status.
 */
const mockLater = async <Answer>(answer: Answer) => {
  const fails = mockFails;
  if (mockHeld) await new Promise<void>(resolve => mockHeld?.push(resolve));
  if (fails) throw new Error('The phone is busy');
  return answer;
};

// Jest lifts this call above the imports and lets the factory use only outer variables whose names
// begin with `mock`. They are touched inside the functions, not in the factory itself, because
// they have no value yet when it runs.
jest.mock('@/platform/permissions', () => ({
  getPermission: (name: Asked) => mockLater({ ...mockPhone[name] }),
  requestPermission: (name: PermissionName & Asked) => {
    const permission = mockPhone[name];
    mockRequests.push(name);
    // The status changes at the request, before a held answer is let go, so a check in between
    // sees the new one. A granted permission stays as it is, and so does one that can't be asked
    // for again: undetermined with `canAskAgain: false` stays undetermined, whatever `answer`
    // says.
    if (permission.status !== 'granted' && permission.canAskAgain) permission.status = permission.answer;
    return mockLater({ ...permission });
  },
}));
// The real action names are kept, so the tracked texts come from the app's own constants.
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  trackActionForAdobe: ({ action }: { action: string }) =>
    mockTracked.push(action.replace('app preferences:', '').replace('kovara rental ', '')),
}));
jest.spyOn(console, 'error').mockImplementation();

type Choices = ReturnType<typeof notificationChoices>;
/**
 * May return a promise. The table awaits it, so one step has settled before the next begins.
 */
type Step = (choices: Choices) => unknown;

/**
 * Changes the phone behind the app's back, as its settings would: nothing is requested, and the
 * stored choices stay.
 */
const permit =
  (change: Partial<Record<Asked, Status>>): Step =>
  () => {
    for (const [name, status] of Object.entries(change) as [Asked, Status][]) mockPhone[name].status = status;
  };
/**
 * Unlike `permit`, this merges any field, so `canAskAgain` can change while the status stays.
 */
const answers =
  (change: Partial<Record<Asked, Partial<(typeof mockPhone)[Asked]>>>): Step =>
  () => {
    for (const [name, answer] of Object.entries(change) as [Asked, object][])
      Object.assign(mockPhone[name], answer);
  };
const open: Step = choices => choices.check({ isReturn: false });
const comeBack: Step = choices => choices.check({ isReturn: true });
const notifications: Step = choices => choices.toggleNotifications();
const assistance: Step = choices => choices.toggleArrivalAssistance();
const pickup: Step = choices => choices.toggleReminder('pickupReminder');
const accept: Step = choices => choices.acceptDisclosure();
/**
 * Also follows `accept` in the table. Accepting has cleared the disclosed press by then, so
 * closing does nothing; without `accept` it counts as a no.
 */
const close: Step = choices => choices.closeDisclosure();

const everything = {
  notifications: 'granted',
  foregroundLocation: 'granted',
  backgroundLocation: 'granted',
} as const;
const allOn: Step = () => {
  // `permit` ignores the choices it is given, so an empty object will do.
  permit(everything)({} as Choices);
  setNotificationPermissionStatus('granted');
  for (const store of [setArrivalAssistanceEnabled, setPickupReminderEnabled, setReturnReminderEnabled])
    store(true);
};
const allowed: Step = () => {
  permit({ notifications: 'granted' })({} as Choices);
  setNotificationPermissionStatus('granted');
};
/**
 * The stored refusal is what counts: the phone could still be asked here, but the press leads to
 * the settings modal instead.
 */
const refusedBefore: Step = () => {
  permit({ notifications: 'denied' })({} as Choices);
  setNotificationPermissionStatus('denied');
};

let shown: NotificationSwitches | undefined;
let isHere = true;

/**
 * Puts everything back and returns choices that know of no refusal and no waiting press. It has to
 * run before the steps of a test, because it would undo what they set on the phone.
 */
function start(): Choices {
  setGlobalStore(makeStore({ modal: '' }, [modalsReducer]));
  // Neither granted nor denied, so a first press may ask the phone.
  setNotificationPermissionStatus('unknown');
  for (const store of [setArrivalAssistanceEnabled, setPickupReminderEnabled, setReturnReminderEnabled])
    store(false);
  for (const permission of Object.values(mockPhone))
    Object.assign(permission, { status: 'undetermined', canAskAgain: true, answer: 'granted' });
  // Emptied in place, because the mocks write to these same arrays.
  mockRequests.length = 0;
  mockTracked.length = 0;
  mockHeld = undefined;
  mockFails = false;
  isHere = true;
  shown = undefined;
  return notificationChoices(
    switches => (shown = switches),
    () => isHere,
  );
}

/**
 * Lists the switches that are on, in this fixed order: notifications and the pickup reminder give
 * 'notifications pickupReminder', and none gives an empty string. Expected values must keep the
 * order.
 */
const inShort = (switches: NotificationSwitches) =>
  ([N, A, 'pickupReminder', 'returnReminder'] as const).filter(name => switches[name]).join(' ');

const N = 'notifications';
const A = 'arrivalAssistance';
const all = 'notifications arrivalAssistance pickupReminder returnReminder';
const notificationsOn = 'allow notifications:on';
const notificationsOff = 'allow notifications:off';
const assistanceOn = 'assistant:on';
const assistanceOff = 'assistant:off';
const blocked = 'locationBGPermissionUnavailable';
const disclosure = 'appPreferenceLocationPermission';

// A switch that waits counts as on. In the row that tells why before it asks, the position is
// undetermined, so the phone is asked for it in the foreground and grants it; then the disclosure
// shows and the press still waits. Hence assistance is expected on, with nothing tracked. Without
// a fifth entry, no modal may be visible.
test.each<[what: string, steps: Step[], on: string, tracked: string[], modal?: string]>([
  ['asks the phone for notifications', [open, notifications], N, [notificationsOn]],
  ['takes no for an answer', [answers({ notifications: { answer: 'denied' } }), notifications], '', []],
  ['asks nothing that the phone permits already', [permit(everything), notifications], N, [notificationsOn]],
  [
    'leads to the settings after an earlier no',
    [refusedBefore, notifications],
    '',
    [],
    'notificationPermissionUnavailable',
  ],
  [
    'switches off all that needs notifications',
    [allOn, notifications],
    '',
    [notificationsOff, assistanceOff],
  ],
  [
    'leaves the rest off when they come back',
    [allOn, notifications, notifications],
    N,
    [notificationsOff, assistanceOff, notificationsOn],
  ],
  ['stores a reminder', [allowed, pickup], `${N} pickupReminder`, ['pickup reminder:on']],
  ['stores that a reminder is off', [allOn, pickup], `${N} ${A} returnReminder`, ['pickup reminder:off']],

  [
    'assists at once where the phone permits it',
    [allowed, permit(everything), assistance],
    `${N} ${A}`,
    [assistanceOn],
  ],
  [
    'tells why before it asks for the position at all times',
    [allowed, assistance],
    `${N} ${A}`,
    [],
    disclosure,
  ],
  ['assists after the disclosure', [allowed, assistance, accept, close], `${N} ${A}`, [assistanceOn]],
  [
    'takes a closed disclosure for a no',
    [allowed, assistance, close, permit(everything), comeBack],
    N,
    [assistanceOff],
  ],
  [
    'takes a no after the disclosure',
    [allowed, answers({ backgroundLocation: { answer: 'denied' } }), assistance, accept, close],
    N,
    [assistanceOff],
    blocked,
  ],
  [
    'takes a no to the position',
    [allowed, answers({ foregroundLocation: { answer: 'denied' } }), assistance],
    N,
    [assistanceOff],
  ],
  [
    'asks anew where the phone has taken the position back',
    [allowed, permit({ foregroundLocation: 'denied', backgroundLocation: 'denied' }), assistance, accept],
    `${N} ${A}`,
    [assistanceOn],
  ],
  [
    'leads to the settings when the phone asks for no position any more',
    [allowed, answers({ foregroundLocation: { status: 'denied', canAskAgain: false } }), assistance],
    N,
    [assistanceOff],
    blocked,
  ],
  [
    'asks only for what is missing',
    [allowed, permit({ foregroundLocation: 'granted' }), assistance],
    `${N} ${A}`,
    [assistanceOn],
  ],
  [
    'leads to the settings when the phone asks no more',
    [
      allowed,
      permit({ foregroundLocation: 'granted' }),
      answers({ backgroundLocation: { canAskAgain: false } }),
      assistance,
    ],
    N,
    [assistanceOff],
    blocked,
  ],

  ['opens as it was left', [allOn, open], all, []],
  ['asks nothing and allows nothing when it opens', [permit(everything), open, comeBack], '', []],
  [
    'sees when it opens that notifications are forbidden',
    [allOn, permit({ notifications: 'denied' }), open],
    '',
    [notificationsOff, assistanceOff],
  ],
  [
    'sees when it opens that the position is forbidden',
    [allOn, permit({ backgroundLocation: 'denied' }), open],
    `${N} pickupReminder returnReminder`,
    [assistanceOff],
  ],
  [
    'sees on return that notifications are forbidden',
    [allOn, open, permit({ notifications: 'denied' }), comeBack],
    '',
    [assistanceOff],
  ],
  ['still may ask for what was never asked', [open, comeBack, notifications], N, [notificationsOn]],
  [
    'follows a permission given in the settings',
    [refusedBefore, open, notifications, permit(everything), comeBack],
    `${N} ${A}`,
    [notificationsOn, assistanceOn],
    'notificationPermissionUnavailable',
  ],
  [
    'keeps assistance off that was off',
    [allOn, open, assistance, comeBack],
    `${N} pickupReminder returnReminder`,
    [assistanceOff],
  ],
  [
    'keeps off by hand what the phone permits again',
    [allOn, open, notifications, permit({ notifications: 'denied' }), comeBack, permit(everything), comeBack],
    '',
    [notificationsOff, assistanceOff],
  ],
  ['goes back when the phone does not answer', [() => (mockFails = true), notifications, open], '', []],
])('%s', async (_, steps, on, tracked, modal = '') => {
  const choices = start();
  for (const step of steps) await step(choices);
  expect(inShort(choices.read())).toBe(on);
  // Compares the whole list, so an action tracked twice or in another order fails too.
  expect(mockTracked).toEqual(tracked);
  expect(selectModalVisible(globalState())).toBe(modal);
  // Nothing is reported until a choice changes, so this stays undefined where the steps change
  // nothing.
  if (shown) expect(shown).toEqual(choices.read());
});

test('a no to notifications ends the watch over branches, though assistance is off already', async () => {
  const stopWatching = jest.spyOn(KNotification, 'stopWatching').mockImplementation();
  const choices = start();
  await allowed(choices);
  // Assistance was never switched on, so `stopAssistance` returns early; the watch has to end
  // before that return.
  await choices.toggleNotifications();
  expect(stopWatching).toHaveBeenCalled();
});

test('keeps a refusal, and asks from the dashboard no more', async () => {
  const choices = start();
  await answers({ notifications: { answer: 'denied' } })(choices);
  await choices.toggleNotifications();
  // The press switches the prompt off just before it asks the phone, and stores the refusal after
  // the answer.
  expect([getNotificationPermissionStatus(), shouldShowNotificationPrompt()]).toEqual(['denied', false]);
});

/** Lets the oldest answer of the phone go, and all that it leads to. */
async function answerNext(): Promise<void> {
  // With nothing held this calls nothing, and only the turns below pass.
  mockHeld?.shift()?.();
  // Each turn lets one more link of the awaiting code run. A longer chain of awaits after an
  // answer would need more turns.
  for (let turn = 0; turn < 10; turn += 1) await Promise.resolve();
}
async function answerAll(): Promise<void> {
  const held = mockHeld ?? [];
  // `held` is the array the mocks push to, so questions that an answer leads to are answered as
  // well.
  while (held.length > 0) await answerNext();
}

test('a return in the middle of a question leaves the answer to decide, and counts it once', async () => {
  const choices = start();
  // Not held back, so this check finishes and remembers that notifications were not permitted.
  // Only after that can a return count as a permission newly given.
  await choices.check({ isReturn: false });
  mockHeld = [];
  void choices.toggleNotifications();
  // Lets the reading of the permission go; the press then makes its request, whose answer is held.
  await answerNext();
  expect(mockRequests).toEqual(['notifications']);
  // The phone's question has closed. Its answer comes after the return.
  const answer = mockHeld.shift();
  void choices.check({ isReturn: true });
  await answerAll();
  // The return already finds the permission granted, but a press is waiting, so the check leaves
  // the switch to it and tracks nothing.
  expect(mockTracked).toEqual([]);
  answer?.();
  await answerAll();
  // `answerAll` returns at once when nothing is held. This call gives the turns in which the
  // answer takes effect.
  await answerNext();
  expect(inShort(choices.read())).toBe(N);
  expect(mockTracked).toEqual([notificationsOn]);
});

test('what the phone said before a press does not undo it', async () => {
  const choices = start();
  mockHeld = [];
  void choices.check({ isReturn: false });
  // These answers still say undetermined. They are taken out of the queue to arrive after the
  // press is done.
  const before = mockHeld.splice(0);
  void choices.toggleNotifications();
  await answerAll();
  before.forEach(answer => answer());
  // The check notices that a choice changed since it began and starts over; its new questions are
  // answered below. Had it used the old answers, it would have switched notifications off again.
  await answerNext();
  await answerAll();
  expect(inShort(choices.read())).toBe(N);
});

test('who has left the screen gets no question on the next one', async () => {
  const choices = start();
  await allowed(choices);
  mockHeld = [];
  void choices.toggleArrivalAssistance();
  // The press still waits for its first answer. The position is requested and granted all the
  // same, but then the press ends in `stopAssistance` instead of showing the disclosure.
  isHere = false;
  await answerAll();
  expect(inShort(choices.read())).toBe(N);
  expect(selectModalVisible(globalState())).toBe('');
});

test('whatever comes late, fails or changes underneath, a no stays a no', async () => {
  const statuses: Status[] = ['granted', 'denied', 'undetermined'];
  // The seed settles the whole story, so a failing one can be run again alone.
  for (let seed = 1; seed <= 400; seed += 1) {
    let state = seed;
    const pick = <Item>(items: readonly Item[]): Item => {
      // A Lehmer generator: from a seed of 1 or more the state never becomes 0, and the product
      // stays small enough to be exact in a number. Seed 1 gives 48271, and 48271 % 10 is 1, so
      // its first event is the second of the ten, 'assistance'.
      state = (state * 48271) % 2147483647;
      return items[state % items.length] as Item;
    };
    const choices = start();
    // The test's own record of the last press on each switch, against which the result is judged.
    const switchedOffByHand = { notifications: false, arrivalAssistance: false };
    const story: string[] = [];
    // Answering stands here under two names, so it is picked twice as often as any other event.
    const events: Record<string, () => unknown> = {
      notifications: () => {
        const isOn = choices.read().notifications;
        switchedOffByHand.notifications = isOn;
        // Switching notifications off refuses assistance too. Switching them on again doesn't take
        // that back; only the assistance switch does.
        if (isOn) switchedOffByHand.arrivalAssistance = true;
        void choices.toggleNotifications();
      },
      assistance: () => {
        // Without notifications there is no such switch.
        if (!choices.read().areNotificationsAllowed) return;
        // On before the press means that the press switches it off, and the other way round.
        switchedOffByHand.arrivalAssistance = choices.read().arrivalAssistance;
        void choices.toggleArrivalAssistance();
      },
      reminder: () => choices.read().areNotificationsAllowed && choices.toggleReminder('pickupReminder'),
      change: () => (mockPhone[pick(Object.keys(mockPhone) as Asked[])].status = pick(statuses)),
      decide: () => (mockPhone[pick(Object.keys(mockPhone) as Asked[])].answer = pick(statuses)),
      fail: () => (mockFails = !mockFails),
      return: () => void choices.check({ isReturn: true }),
      accept: () => void choices.acceptDisclosure(),
      answer: answerNext,
      'answer again': answerNext,
    };
    mockHeld = [];
    void choices.check({ isReturn: false });
    for (let step = 0; step < 25; step += 1) {
      const event = pick(Object.keys(events));
      story.push(event);
      // Presses and checks are started with `void` and not awaited: they wait for an answer that
      // only a later event lets go, so awaiting them would stall the story.
      await events[event]?.();
    }
    // Counts for new calls only; answers already held still fail if they were due to.
    mockFails = false;
    await answerAll();
    // An open disclosure would leave its press waiting and the switch on, so it is closed as a no.
    choices.closeDisclosure();
    // The phone may have changed since the last check, so the stored choices are compared with it
    // once more.
    void choices.check({ isReturn: true });
    await answerAll();

    const on = choices.read();
    const isGranted = (name: Asked) => mockPhone[name].status === 'granted';
    // Each entry is a text where its rule is broken and falsy otherwise, so only broken rules
    // remain. A press left waiting shows up as 'not as stored', because its switch is on without a
    // stored permission.
    const faults = [
      on.notifications && !isGranted('notifications') && 'notifications without permission',
      on.notifications && switchedOffByHand.notifications && 'notifications against a no',
      on.arrivalAssistance && switchedOffByHand.arrivalAssistance && 'assistance against a no',
      on.arrivalAssistance &&
        !(isGranted('foregroundLocation') && isGranted('backgroundLocation')) &&
        'assistance without permission',
      !on.notifications && inShort(on) && `without notifications: ${inShort(on)}`,
      on.notifications !== (getNotificationPermissionStatus() === 'granted') && 'not as stored',
      shown && inShort(shown) !== inShort(on) && 'not as shown',
    ].filter(Boolean);
    // Seed and story are on both sides so that a failure prints them; only the faults can differ.
    expect({ seed, story, faults }).toEqual({ seed, story, faults: [] });
  }
});
