/*
 * Runs the calendar functions against mocked platform modules, so no phone is needed, while the
 * hook reads from a real store. The first tests set what the phone answers, call `add` and then
 * look at which events reached which calendar. The last one fills the store step by step and reads
 * the appointment again after each change.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Branch } from '@/client-library/records';
import { makeStore } from '@/client-library/store/make-store';
import { kmLogError } from '@/foundation/log';
import { i18n } from '@/localization';
import type { CalendarEvent, DeviceCalendar } from '@/platform/calendar';
import * as calendar from '@/platform/calendar';
import { showDialog } from '@/platform/dialogs';
import { openAppSettings } from '@/platform/links';
import { requestPermission } from '@/platform/permissions';
import { showToast } from '../app-slices';
import { key } from '../selecting';
import { addEventToCalendar, useFormattedEventForCalendar } from './calendar-events';

jest.mock('../app-slices');
jest.mock('@/foundation/log');
jest.mock('@/platform/calendar');
jest.mock('@/platform/dialogs');
jest.mock('@/platform/links');
jest.mock('@/platform/permissions');

/**
 * The spread copies references to the mocked functions, so an answer set on `phone` is also the
 * one that `addEventToCalendar` gets. `jest.mocked` only changes the type.
 */
const phone = jest.mocked({ ...calendar, requestPermission });
const start = new Date('2025-06-12T10:00:00Z');
const end = new Date('2025-06-15T10:00:00Z');
const event = (title: string): CalendarEvent => ({ title, startDate: start, endDate: end });
/**
 * A calendar that is neither of an account nor the main one, but visible and open to changes. Each
 * case overrides just the flags it is about.
 */
const usual = { isSynced: false, isPrimary: false, isVisible: true, allowsModifications: true };

/**
 * The start goes in as a text and the end as a `Date`, so both accepted forms are used in each
 * run.
 */
const add = () => addEventToCalendar(start.toISOString(), end, event('Pick-up'), event('Return'), '70001');
const added = () => phone.addEvent.mock.calls.map(([id, { title }]) => `${id} ${title}`);

// `resetAllMocks` removes answers as well as recorded calls, so the defaults have to be set after
// it. The titles need a list, since the code calls `some` on them.
beforeEach(() => {
  jest.resetAllMocks();
  phone.requestPermission.mockResolvedValue({ status: 'granted', canAskAgain: true });
  phone.getEventTitles.mockResolvedValue([]);
});

// In the second case no calendar is synced or primary, so all three are candidates and only the
// hidden one, 1, drops out. In the third, the synced calendar is chosen first and then dropped as
// read-only, and calendar 1 does not take its place.
test.each<[string, Partial<DeviceCalendar>[], string[]]>([
  ['those of an account and the main one', [{ isSynced: true }, {}, { isPrimary: true }], ['0', '2']],
  ['all when there is no such calendar', [{}, { isVisible: false }, {}], ['0', '2']],
  ['none when such a calendar can’t be changed', [{ isSynced: true, allowsModifications: false }, {}], []],
])('Events are added to %s', async (_, calendars, ids) => {
  phone.getCalendars.mockResolvedValue(
    calendars.map((more, index) => ({ id: String(index), title: '', ...usual, ...more })),
  );
  await add();
  // Calendars are filled at the same time, so calls for different ones can interleave. Sorting
  // takes that order out of the comparison.
  expect(added().toSorted()).toEqual(ids.flatMap(id => [`${id} Pick-up`, `${id} Return`]));
  // One toast for each calendar, not for each event: two calendars get four events but show two
  // toasts.
  expect(showToast).toHaveBeenCalledTimes(ids.length);
});

test('A booking that is in the calendar already is not added again', async () => {
  phone.getCalendars.mockResolvedValue([{ id: '1', title: '', ...usual }]);
  // The number counts wherever it stands in a title, so the wording around it may differ from that
  // of the new events.
  phone.getEventTitles.mockResolvedValue(['Lunch', 'Your Kovara Car Rental - 70001']);
  await add();
  expect(phone.getEventTitles).toHaveBeenCalledWith('1', start, end);
  expect(showDialog).toHaveBeenCalledWith({ title: 'Event already exists' });
  expect(added()).toEqual([]);
});

test('A phone without a calendar gets one', async () => {
  phone.getCalendars.mockResolvedValue([]);
  phone.createCalendar.mockResolvedValue('new');
  await add();
  expect(phone.createCalendar).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Kovara Car Rental Reservations' }),
  );
  // Not sorted here: within one calendar the pick-up has to come before the return.
  expect(added()).toEqual(['new Pick-up', 'new Return']);
});

test('Without permission the phone’s settings open', async () => {
  phone.requestPermission.mockResolvedValue({ status: 'denied', canAskAgain: false });
  await add();
  expect(openAppSettings).toHaveBeenCalled();
  expect(phone.getCalendars).not.toHaveBeenCalled();
});

// Two failures at different depths. A rejected `addEvent` is caught per calendar and ends its
// loop, so the return is not tried and no toast appears. A rejected `getCalendars` is caught
// further out and logged with another message.
test('A failure is logged and goes no further', async () => {
  phone.getCalendars.mockResolvedValue([{ id: '1', title: '', ...usual }]);
  phone.addEvent.mockRejectedValueOnce(new Error('Full'));
  await add();
  expect(added()).toEqual(['1 Pick-up']);
  expect(showToast).not.toHaveBeenCalled();

  phone.getCalendars.mockRejectedValueOnce(new Error('Gone'));
  await add();
  expect(jest.mocked(kmLogError).mock.calls.map(([, message]) => message)).toEqual([
    'Error creating calendar event: ',
    'Error requesting calendar permissions: ',
  ]);
});

test('An event tells number, time and place, also while only the booking knows the branch', () => {
  i18n.install('en_GB', { calendar_event_title: 'Rental - #{number}' });
  const store = makeStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  // Mounts the hook afresh for each read, so the result reflects the store as it is at that
  // moment.
  const read = (number = '70001') => {
    const { result, unmount } = renderHook(() => useFormattedEventForCalendar('1001', number, start), {
      wrapper,
    });
    unmount();
    return result.current;
  };

  // No branch is known yet, which leaves the location empty. The next read uses another number and
  // shows that the title follows it.
  expect(read('70002')).toMatchObject({ title: 'Rental - 70002', location: '' });
  expect(read()).toMatchObject({
    title: 'Rental - 70001',
    startDate: start,
    endDate: new Date('2025-06-12T11:00:00Z'),
    alarms: [{ relativeOffset: -30 }],
  });

  const branch = {
    id: '1001',
    name: 'Northport',
    address: { street_addresses: ['1 Main Road'], city: 'Northport', postal: 'NP1', country_code: 'GB' },
    phones: [{ formatted_phone_number: '0100' }],
  } as Branch;
  // The branch is found here by its id, '1001', as the return location of the booking.
  store.dispatch(setNuviState(key('nuvi.session.prax.reservation.return_location'), branch));
  const place = 'Northport, 1 Main Road, Northport, NP1, GB';
  expect(read()).toMatchObject({ location: place, notes: `${place} 0100` });

  // Once details are loaded under the same id they win over the booking's copy, so the new name
  // shows up.
  store.dispatch(
    setNuviState(key('nuvi.tovo.location.by_id'), { 1001: { location: { ...branch, name: 'New' } } }),
  );
  expect(read().location).toContain('New, 1 Main Road');
});
