/*
 * Runs the area code against mocked Expo modules and plays the phone's part by calling the
 * registered task by hand. The tests build on each other: stored areas, the last started regions
 * and the counted notices carry over from one to the next, so their order matters.
 */
import {
  GeofencingEventType,
  hasServicesEnabledAsync,
  startGeofencingAsync,
  stopGeofencingAsync,
} from 'expo-location';
import { scheduleNotificationAsync } from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { addGeofence, removeGeofences } from './index';

jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  hasServicesEnabledAsync: jest.fn(async () => true),
  startGeofencingAsync: jest.fn(async () => {}),
  stopGeofencingAsync: jest.fn(async () => {}),
}));
// A registered task with one region makes the code go on to stop the watch when no area is left.
jest.mock('expo-task-manager', () => ({
  defineTask: jest.fn(),
  isTaskRegisteredAsync: jest.fn(async () => true),
  getTaskOptionsAsync: jest.fn(async () => ({ regions: [{}] })),
}));

/**
 * Importing the index defines the area task, so its handler is already among the recorded calls
 * here.
 */
const [[, runTask] = []] = jest.mocked(defineTask).mock.calls;

const area = (id: string, title = 'Welcome') => ({
  id,
  title,
  description: 'The way to our desk',
  lat: 51.47,
  lon: -0.45,
  radius: 1000,
  actionName: 'Show',
});

const executionInfo = { eventId: '1', taskName: 'branch_areas' };
const report = (eventType: GeofencingEventType, identifier: string) =>
  runTask?.({
    data: { eventType, region: { identifier } },
    error: null,
    executionInfo,
  });

const notices = () =>
  jest
    .mocked(scheduleNotificationAsync)
    .mock.calls.map(([{ identifier, content }]) => [identifier, content.title]);

test('an arrival shows one notice, however often the areas are added and reported anew', async () => {
  await addGeofence(area('a'));
  await addGeofence(area('b'));
  expect(jest.mocked(startGeofencingAsync)).toHaveBeenLastCalledWith('branch_areas', [
    { identifier: 'a', latitude: 51.47, longitude: -0.45, radius: 1000 },
    { identifier: 'b', latitude: 51.47, longitude: -0.45, radius: 1000 },
  ]);

  // Leaving an area that was never entered shows nothing; the entry after it gives the first
  // notice.
  await report(GeofencingEventType.Exit, 'a');
  await report(GeofencingEventType.Enter, 'a');
  // Only the title differs. The phone is never given titles, so its regions stay equal and no
  // third start follows. The area also remains marked as entered, which keeps the next report
  // silent.
  await addGeofence(area('a', 'Willkommen'));
  await report(GeofencingEventType.Enter, 'a');
  expect(notices()).toEqual([['a', 'Welcome']]);
  expect(startGeofencingAsync).toHaveBeenCalledTimes(2);

  // Leaving clears the mark, so the next arrival shows a notice again, now with the new title.
  await report(GeofencingEventType.Exit, 'a');
  await report(GeofencingEventType.Enter, 'a');
  expect(notices()).toEqual([
    ['a', 'Welcome'],
    ['a', 'Willkommen'],
  ]);
});

test('the phone watches what is left, and nothing when the last area is gone', async () => {
  jest.mocked(startGeofencingAsync).mockClear();
  const watched = () =>
    jest.mocked(startGeofencingAsync).mock.lastCall?.[1]?.map(({ identifier }) => identifier);

  await removeGeofences(['a', 'unknown']);
  expect(watched()).toEqual(['b']);
  // The phone may still report an area that was just removed. The two notices counted are those of
  // the first test.
  await report(GeofencingEventType.Enter, 'a');
  expect(notices()).toHaveLength(2);

  // "a" is already gone, so the list is unchanged and the phone is not asked again.
  await removeGeofences(['a']);
  expect(startGeofencingAsync).toHaveBeenCalledTimes(1);
  await removeGeofences(['b']);
  expect(stopGeofencingAsync).toHaveBeenCalledTimes(1);
  await addGeofence(area('b'));
  expect(watched()).toEqual(['b']);
});

test('after the location was off, the phone is asked anew until it watches again', async () => {
  await addGeofence(area('b'));
  jest.mocked(startGeofencingAsync).mockClear();
  await addGeofence(area('b'));
  expect(startGeofencingAsync).not.toHaveBeenCalled();

  // The error makes the code forget what it last started, so equal regions are sent again.
  await runTask?.({ data: {}, error: { code: 1, message: 'Geofencing not available.' }, executionInfo });
  jest.mocked(hasServicesEnabledAsync).mockResolvedValueOnce(false);
  await expect(addGeofence(area('b'))).rejects.toThrow('switched off');
  await addGeofence(area('b'));
  await addGeofence(area('b'));
  // The first start counts although it was rejected, the second succeeds, and the third call finds
  // nothing new to watch.
  expect(startGeofencingAsync).toHaveBeenCalledTimes(2);
});
