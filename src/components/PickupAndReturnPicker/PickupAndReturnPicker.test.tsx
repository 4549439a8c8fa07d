/*
 * Runs the picker and its hook together on the app's store, with only navigation replaced. `open`
 * sets the option being chosen and renders; a press then goes through the hook's handlers into the
 * store, and `lookAtState` reads back the next option and the toast. Calls to navigation and to
 * `onWarning` go into one list, so their order is checked too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { DateTimeField } from '@/state/app-ui-state';
import { hideToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectToastVisible } from '@/state/selectors/app-ui';
import { selectCurrentDateTimeOption } from '@/state/selectors/initiate';
import { setIsModifyReturn } from '@/state/slices/account';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { store } from '@/state/store';
import { PickupAndReturnPicker, usePickupAndReturnPicker } from '.';

/**
 * Has to be emptied in place before each test, as the navigation mock and `Picker` both push into
 * this one array.
 */
const mockNotes: string[] = [];
jest.mock('@/navigation', () => ({
  dismissToScreen: ({ pathname }: { pathname: string }) => mockNotes.push(`to ${pathname}`),
}));

const nothing = { pickupDateString: '', pickupTimeString: '', returnDateString: '', returnTimeString: '' };

function Picker({ chosen }: { chosen: Partial<typeof nothing> }) {
  const props = usePickupAndReturnPicker({
    ...nothing,
    ...chosen,
    calendarPath: { pathname: 'calendar' },
    onWarning: missing => mockNotes.push(`no ${missing}`),
  });
  return <PickupAndReturnPicker {...props} isTimePickerScreen />;
}

function open(option: DateTimeField, chosen: Partial<typeof nothing> = {}) {
  setSelectedDateTimeOption(option);
  render(
    <Provider store={store}>
      <Picker chosen={chosen} />
    </Provider>,
  );
}

/** Which value is chosen next, and which toast asks for one. */
function lookAtState() {
  // The toast is hidden once it is read, because the store lives on and the next row would find it
  // again.
  const toast = selectToastVisible(globalState());
  if (toast) hideToast(toast);
  return [selectCurrentDateTimeOption(globalState()), toast];
}

/**
 * In the order in which the buttons are rendered: the pick-up column before the return, and the
 * date above the time. The index of a name is therefore the index of its button.
 */
const fields = ['pickupDate', 'pickupTime', 'returnDate', 'returnTime'];
const times = { pickupTimeString: '10:00' };
const dates = { pickupDateString: 'Mon, 6 Jul', returnDateString: 'Thu, 9 Jul' };

beforeEach(() => {
  mockNotes.length = 0;
  setIsModifyReturn(false);
});

// Each row holds the option, the chosen texts, the pressed field, the next option, the toast and
// the notes. With "pickupTime" open and empty, a press on "returnTime" stays on "pickupTime" and
// shows its toast, but leaves no note, since that branch skips `onWarning`.
it.each<[DateTimeField, object, string, string, string, string[]]>([
  ['pickupTime', dates, 'pickupDate', 'pickupDate', '', ['to calendar']],
  [
    'pickupTime',
    {},
    'pickupDate',
    'pickupDate',
    'calendarForgotPickUpDate',
    ['to calendar', 'no pickupDate'],
  ],
  ['pickupTime', dates, 'returnDate', 'returnDate', '', ['to calendar']],
  ['pickupTime', dates, 'pickupTime', 'pickupTime', 'pickupTimeSelectionError', ['no pickupTime']],
  ['pickupTime', dates, 'returnTime', 'pickupTime', 'pickupTimeSelectionError', []],
  ['pickupTime', times, 'returnTime', 'returnTime', '', []],
  ['returnTime', dates, 'returnTime', 'returnTime', 'returnTimeSelectionError', ['no returnTime']],
  ['returnTime', times, 'pickupTime', 'pickupTime', '', []],
])('while the %s is chosen with %j, a press on the %s leads to it or says what is missing', (...row) => {
  const [option, chosen, pressed, next, toast, notes] = row;
  open(option, chosen);
  fireEvent.press(screen.getAllByRole('button')[fields.indexOf(pressed)]!);
  expect([...lookAtState(), ...mockNotes]).toEqual([next, toast, ...notes]);
});

it('takes only the return while that of a rental is changed, and shows its pick-up', () => {
  setIsModifyReturn(true);
  open('returnTime', { ...dates, ...times });
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityState.disabled)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  // A disabled field hides its label otherwise; `isModifyReturn` keeps it.
  for (const text of ['Mon, 6 Jul', '10:00']) expect(screen.getByText(text)).toBeTruthy();
});
