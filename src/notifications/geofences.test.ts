/*
 * Drives the one shared manager with the phone's modules mocked. Events are fed straight into the
 * callback that `initialize` hands over, and positions are asked for under a refused and then a
 * granted permission.
 */
import * as phone from '@/platform/geofences';
import { requestPermission } from '@/platform/permissions';
import { readPosition } from '@/platform/position';
import { getGeofenceLocationManager } from './geofences';

jest.mock('@/platform/geofences');
jest.mock('@/platform/permissions');
jest.mock('@/platform/position');

const manager = getGeofenceLocationManager();
const region = { identifier: 'A', latitude: 1, longitude: 2, radius: 3 };

test('the task tells its monitor about arrivals, and only the log about failures', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const monitor = jest.fn();
  manager.initialize();
  manager.setGeofencingMonitor(monitor);

  // The callback is taken from what `defineRegionTask` received, so `initialize` has to run first.
  const [name, report] = jest.mocked(phone.defineRegionTask).mock.lastCall ?? [];
  void report?.({ type: 'failed', error: { message: 'off' } });
  void report?.({ type: 'entered', region, state: 'inside' });
  expect(name).toBe('task_geofencing');
  expect(monitor.mock.calls).toEqual([[region, 'inside']]);
  // `kmLog` puts its text third among the arguments of `console.log`.
  expect(log.mock.calls.map(line => line[2])).toEqual(['Geofence Error:: ', "You've entered region:: "]);
  // Defining the task and setting a monitor doesn't yet start any watching.
  expect(phone.startRegionTask).not.toHaveBeenCalled();
});

test('the position is read only with permission', async () => {
  jest.mocked(readPosition).mockResolvedValue({ latitude: 1, longitude: 2 });
  jest.mocked(requestPermission).mockResolvedValueOnce({ status: 'denied', canAskAgain: true });
  await expect(manager.getCurrentPositionAsync()).rejects.toThrow('Permission to access location was denied');
  expect(readPosition).not.toHaveBeenCalled();

  jest.mocked(requestPermission).mockResolvedValueOnce({ status: 'granted', canAskAgain: true });
  // Identifier and radius are the manager's own; only the coordinates come from the phone.
  expect(await manager.getCurrentPositionAsync()).toEqual({ ...region, identifier: 'current', radius: 10 });
});
