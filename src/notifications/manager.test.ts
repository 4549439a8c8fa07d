/*
 * Drives the reminder manager from trips to the calls it makes on a mocked phone, with a fixed
 * clock and real preferences and storage. Handlers return before their work is done, so the tests
 * let it settle and then compare `calls`, the log or what is stored. A new manager over the same
 * storage plays a restart of the app. The cases cover times, repeated trips, taking reminders
 * back, refusals and watched areas.
 */
import type { CurrentTrip, LookupRental, UpcomingTrip } from '@/client-library/records';
import {
  setArrivalAssistanceEnabled,
  setNotificationPermissionStatus,
  setPickupReminderEnabled,
  setReturnReminderEnabled,
} from '@/foundation/preferences';
import { clearKAPPStore, getStorageArray } from '@/foundation/storage';
import { i18n } from '@/localization';
import * as geofences from '@/platform/geofences';
import * as phone from '@/platform/notifications';
import type { Notification } from '@/platform/notifications';
import { getPermission } from '@/platform/permissions';
import { saveReservation } from '@/services/saved-reservations';
import { NotificationManager } from './manager';

jest.mock('@/platform/notifications');
jest.mock('@/platform/geofences');
jest.mock('@/platform/permissions');

/**
 * London is still on winter time that day, so the phone's clock also shows 12:00. From 30 March on
 * it is an hour ahead of UTC.
 */
const NOW = '2025-03-20T12:00:00.000Z';

/** What the phone was asked for, in order. */
let calls: string[];
/**
 * The latest one scheduled or shown, for tests that look at its content and not just at its id and
 * time.
 */
let lastNotification: Notification;
let manager: NotificationManager;

const log = jest.spyOn(console, 'log').mockImplementation();
/**
 * The text of a log line is the third argument of `console.log`.
 */
const logged = () => log.mock.calls.map(line => line[2]);
/**
 * Promise callbacks that are already queued run before `setImmediate` fires, so chains over the
 * mocked phone come to their end here.
 */
const settle = () => new Promise(resolve => setImmediate(resolve));
/**
 * Moves only the clock: timers that would have been due in between don't fire.
 */
const setNow = (time: string) => jest.setSystemTime(new Date(time));

beforeEach(() => {
  // `setImmediate` has to stay real: `settle` would otherwise wait for a fake timer that nobody
  // advances.
  jest.useFakeTimers({ now: new Date(NOW), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  log.mockClear();
  calls = [];
  jest.mocked(phone.scheduleNotification).mockImplementation(async (notification, at) => {
    lastNotification = notification;
    calls.push(`${notification.id} at ${at.toISOString()}`);
  });
  jest.mocked(phone.showNotification).mockImplementation(async notification => {
    lastNotification = notification;
    calls.push(`${notification.id} now`);
  });
  jest.mocked(phone.cancelPendingNotifications).mockImplementation(async () => void calls.push('cancel'));
  jest.mocked(phone.cancelAllNotifications).mockImplementation(async () => void calls.push('cancel all'));
  // Reset, since one test makes it reject for good and others count its calls.
  jest.mocked(geofences.addGeofence).mockReset().mockResolvedValue();
  jest.mocked(geofences.removeAllGeofences).mockReset().mockResolvedValue();
  jest.mocked(getPermission).mockResolvedValue({ status: 'granted', canAskAgain: true });

  // Empties the storage before the manager is made, so that no record of an earlier test makes a
  // reminder count as sent.
  clearKAPPStore();
  setPickupReminderEnabled(true);
  setReturnReminderEnabled(true);
  setArrivalAssistanceEnabled(true);
  setNotificationPermissionStatus('granted');
  manager = new NotificationManager();
});
afterEach(() => jest.useRealTimers());

/**
 * Leaving out the zone, or passing undefined, means London. A branch without a zone is therefore
 * written with an empty string.
 */
function branch(time_zone_id: string | undefined = 'Europe/London', location_type = 'city') {
  return {
    id: 'B1',
    name: 'Harbour',
    time_zone_id,
    location_type,
    phones: [{ formatted_phone_number: '+44 20 1' }],
    address: { street_addresses: ['1 Quay'], city: 'Hull', postal: 'HU1' },
    gps: { latitude: 53.7, longitude: -0.3 },
    wayfindings: [{ text: 'Turn left.' }],
  };
}

/**
 * The number of the booking ends up in the ids: "7" gives `pickupReminder_7`, while the check-in
 * alert has the bare `7`.
 */
function booking(pickup_time: string, pickup_location: object = branch(), confirmation_number = '7') {
  const frictionless_data = { universal_check_in_eligible: true };
  return {
    confirmation_number,
    customer_first_name: 'Ada',
    pickup_time,
    pickup_location,
    frictionless_data,
  } as unknown as UpcomingTrip;
}

/**
 * The ticket number takes the part that the confirmation number has in a booking: "8" gives
 * `returnReminder_8`.
 */
function rental(return_time: string, return_location: object = branch()) {
  const trip = { ticket_number: '8', customer_first_name: 'Ada', return_time, return_location };
  return { trip_summaries: [{ ...trip, after_hours_return_selected: true } as unknown as CurrentTrip] };
}

describe('the times of reminders', () => {
  // London's summer time begins on 30 March, Sydney's ends on 6 April.
  test.each([
    ['Europe/London', '2025-04-10T06:00:00.000Z', '2025-04-09T08:00:00.000Z'],
    ['America/New_York', '2025-04-10T11:00:00.000Z', '2025-04-09T13:00:00.000Z'],
    ['Australia/Sydney', '2025-04-09T21:00:00.000Z', '2025-04-08T23:00:00.000Z'],
    // Pick-up and return are then in UTC, the return to confirm is on the phone's clock.
    ['', '2025-04-10T07:00:00.000Z', '2025-04-09T08:00:00.000Z'],
  ])('follow the clock of a branch in "%s"', async (zone, twoHoursBefore, dayBefore) => {
    // For Sydney, 09:00 on 10 April is 23:00 UTC on the 9th: two hours before is 21:00 that day,
    // and a day before is 23:00 on the 8th.
    manager.handlePickupReminder([booking('2025-04-10T09:00', branch(zone))]);
    manager.handleReturnReminder(rental('2025-04-10T09:00', branch(zone)));
    await settle();
    // The first two have reached the phone by now, so the order of `calls` doesn't hang on how the
    // three would interleave.
    manager.handleCMReturnReminder(rental('2025-04-10T09:00', branch(zone)));
    await settle();
    expect(calls).toEqual([
      `pickupReminder_7 at ${twoHoursBefore}`,
      `returnReminder_8 at ${twoHoursBefore}`,
      `cmReturnReminder_8 at ${dayBefore}`,
    ]);
  });

  test('a day before is 24 hours at a branch, and the same time of day on the phone', async () => {
    const summerTimeBegins = '2025-03-30T09:00';
    // This alert goes by the phone's clock and not by New York's: 09:00 on the 30th becomes 09:00
    // on the 29th, which in London's winter time is 09:00 UTC.
    manager.handleCheckInAlerts([booking(summerTimeBegins, branch('America/New_York'))]);
    // This one goes by the branch: 09:00 London summer time is 08:00 UTC, and 24 hours earlier is
    // 08:00 UTC on the 29th, when clocks there show 08:00 too.
    await manager.setUpCMReturnReminder({
      return_time: summerTimeBegins,
      confirmation_number: '8',
      name: 'Ada',
      locationTimezoneID: 'Europe/London',
    });
    expect(calls).toEqual([
      '7 at 2025-03-29T09:00:00.000Z',
      'cmReturnReminder_8 at 2025-03-29T08:00:00.000Z',
    ]);
  });

  test('late ones come at once, except for pick-ups that are over', async () => {
    // Two hours before 13:30 is 11:30, half an hour ago, so the reminder is set for one second
    // from now. The pick-up at 11:59 has passed and gets none.
    manager.handlePickupReminder([
      booking('2025-03-20T13:30', branch(), 'soon'),
      booking('2025-03-20T11:59', branch(), 'over'),
    ]);
    // A return that is over, here by a whole day, still gets its reminder, unlike a pick-up.
    manager.handleReturnReminder(rental('2025-03-19T12:00'));
    // A day before is 08:00 today, which is past: the alert is shown directly and not scheduled.
    manager.handleCheckInAlerts([booking('2025-03-21T08:00')]);
    await settle();
    expect(calls).toEqual([
      'pickupReminder_soon at 2025-03-20T12:00:01.000Z',
      'returnReminder_8 at 2025-03-20T12:00:01.000Z',
      '7 now',
    ]);
    // The record holds the time that was meant.
    expect(manager.getNotificationSent()[0]?.timestamp).toBe(Date.parse('2025-03-20T11:30:00Z'));
  });
});

test('a reminder tells about the trip, and its buttons get what they need', async () => {
  i18n.install('en_GB', {
    notifications_alert_upcoming_title: 'Soon',
    notifications_upcoming_rental_alert_message: '#{name}, be there at #{time}',
    notifications_call_branch_button: 'Call',
    notification_get_directions_button: 'Directions',
  });
  manager.handlePickupReminder([booking('2025-04-10T09:00')]);
  await settle();
  // The text has the time of the pick-up on the branch's clock, while `timeStamp` is the moment of
  // the reminder, two hours earlier. Numbers travel as strings in `data`.
  expect(lastNotification).toMatchObject({
    title: 'Soon',
    body: 'Ada, be there at 09:00',
    data: {
      timeStamp: String(Date.parse('2025-04-10T06:00:00Z')),
      phone: '+44 20 1',
      address: '1 Quay, Hull, HU1',
      name: 'Harbour',
      lat: '53.7',
      lon: '-0.3',
    },
    buttons: [
      { title: 'Call', action: 'CALL' },
      { title: 'Directions', action: 'DIRECTION' },
    ],
  });
});

describe('the same trips again', () => {
  // Two of these lie weeks ahead. The return at 13:00 should have been announced at 11:00, so it
  // is late and set for 12:00:01.
  const visit = () => {
    manager.handleCheckInAlerts([booking('2025-04-10T09:00')]);
    manager.handlePickupReminder([booking('2025-04-10T09:00')]);
    manager.handleReturnReminder(rental('2025-03-20T13:00'));
  };

  test('are not told twice in a hurry; after a restart the phone gets anew what it may have dropped', async () => {
    visit();
    visit();
    await settle();
    expect(calls).toHaveLength(3);

    // The new manager knows only what is stored. By 12:05 the return reminder, set for 12:00:01,
    // counts as shown and doesn't come again; the two that lie ahead do, though just once for two
    // visits.
    manager = new NotificationManager();
    manager.init();
    setNow('2025-03-20T12:05:00Z');
    visit();
    visit();
    await settle();
    // With its old id each takes the place of the one before.
    expect(calls.slice(3)).toEqual([
      '7 at 2025-04-09T08:00:00.000Z',
      'pickupReminder_7 at 2025-04-10T06:00:00.000Z',
    ]);

    // A changed time counts as news even within the same run: the pick-up moves by an hour, and so
    // does its reminder, under the same id.
    manager.handlePickupReminder([booking('2025-04-10T10:00')]);
    await settle();
    expect(calls.at(-1)).toBe('pickupReminder_7 at 2025-04-10T07:00:00.000Z');
  });

  test('are scheduled anew after the pending ones were taken back; what was shown stays told', async () => {
    visit();
    await settle();
    setNow('2025-03-20T12:05:00Z');
    calls = [];
    // Not awaited on purpose of the case: the visit follows at once, and its reminders must still
    // reach the phone after the cancelling.
    void manager.cancelScheduledNotification();
    visit();
    await settle();
    expect(calls).toEqual([
      'cancel',
      '7 at 2025-04-09T08:00:00.000Z',
      'pickupReminder_7 at 2025-04-10T06:00:00.000Z',
    ]);
    // Six requests leave three records: scheduling anew adds no second one for the same reminder.
    expect(getStorageArray('androidSentNotifications')).toHaveLength(3);
  });

  test('also bring back a late reminder that was taken back before it showed', async () => {
    manager.handleReturnReminder(rental('2025-03-20T13:00'));
    // The clock stands still, so the reminder set for 12:00:01 is still pending. Its meant time,
    // 11:00, is already past, which alone doesn't prove that it was shown.
    await manager.cancelScheduledNotification();
    manager.handleReturnReminder(rental('2025-03-20T13:00'));
    await settle();
    expect(calls).toEqual([
      'returnReminder_8 at 2025-03-20T12:00:01.000Z',
      'cancel',
      'returnReminder_8 at 2025-03-20T12:00:01.000Z',
    ]);
  });

  test('wait while the phone cancels, which ends after it', async () => {
    let finish = () => {};
    // This promise stays open until `finish` is called. `finish` gets its real value only when the
    // manager asks the phone to cancel, which has happened by the end of the first `settle`.
    jest
      .mocked(phone.cancelPendingNotifications)
      .mockImplementation(() => new Promise<void>(resolve => (finish = resolve)));
    let isCancelled = false;
    void manager.cancelScheduledNotification().then(() => (isCancelled = true));
    visit();
    await settle();
    expect({ calls, isCancelled }).toEqual({ calls: [], isCancelled: false });
    finish();
    await settle();
    // Three and not four: this mock of the cancelling writes nothing into `calls`.
    expect({ count: calls.length, isCancelled }).toEqual({ count: 3, isCancelled: true });
  });

  test('are all new after signing out, which also takes back what was under way', async () => {
    visit();
    // Called while the three reminders are still on their way. The cancelling must reach the phone
    // last, or some of them would survive it.
    manager.cancelAllTriggerNotification();
    await settle();
    expect(calls.at(-1)).toBe('cancel all');
    expect(getStorageArray('androidSentNotifications')).toEqual([]);
    visit();
    await settle();
    // Three reminders, one "cancel all", and three reminders again, since no record holds them
    // back.
    expect(calls).toHaveLength(7);
  });
});

test('one trip loses all its reminders and areas, and gets them anew when it comes again', async () => {
  const airport = branch('Europe/London', 'airport');
  const visit = (number: string) => {
    const trips = [booking('2025-04-10T09:00', airport, number)];
    manager.handleCheckInAlerts(trips);
    manager.handlePickupReminder(trips);
    manager.setupGeofenceForAirport(trips);
  };
  visit('7');
  // The number "7" is also the beginning and the end of "77", so a loose comparison of ids would
  // hit this trip too.
  visit('77');
  await settle();

  // All that this run knows is what is stored.
  manager = new NotificationManager();
  manager.init();
  calls = [];
  await manager.takeBackReminders('7');
  const cancelled = jest.mocked(phone.cancelNotification).mock.calls.flat();
  // The return reminder was never asked for: ids are cancelled for the kinds a trip could have,
  // not just for those it got. The same goes for the after-hours area below.
  expect(cancelled).toEqual(expect.arrayContaining(['7', 'pickupReminder_7', 'returnReminder_7']));
  expect(cancelled.filter(id => id.endsWith('77'))).toEqual([]);
  expect(geofences.removeGeofences).toHaveBeenCalledWith(
    expect.arrayContaining(['geofenceAirportAssistance_7', 'geofenceAfterHourReturn_7']),
  );
  expect(getStorageArray('registeredGeofences')).toEqual([
    { id: 'geofenceAirportAssistance_77', locationId: 'B1' },
  ]);

  visit('77');
  visit('7');
  await settle();
  // Trip 77 is left out, as its reminders may come anew after the restart. For 7 both come again,
  // because taking them back also cleared their records.
  expect(calls.filter(call => !call.includes('77'))).toEqual([
    '7 at 2025-04-09T08:00:00.000Z',
    'pickupReminder_7 at 2025-04-10T06:00:00.000Z',
  ]);
});

describe('everything belongs to a trip', () => {
  const airport = branch('Europe/London', 'airport');
  /** What the phone has still to show. */
  let pending: string[];
  // Reads the app's own record of areas, not what the phone was told.
  const watchedAreas = () => getStorageArray('registeredGeofences')?.map(area => (area as { id: string }).id);
  // Each call has one argument, a list of ids, so two layers have to go: calls, then arguments.
  const removedAreas = () => jest.mocked(geofences.removeGeofences).mock.calls.flat(2);

  beforeEach(async () => {
    jest.mocked(geofences.removeGeofences).mockReset().mockResolvedValue();
    const numbers = ['old', 'new', 'guest'];
    pending = numbers.map(number => `pickupReminder_${number}`);
    // From here on the mocks act like a phone with a memory: cancelling one id takes it out of
    // `pending`, and cancelling all empties it.
    jest.mocked(phone.getPendingNotifications).mockImplementation(async () => pending);
    jest.mocked(phone.cancelNotification).mockImplementation(async gone => {
      pending = pending.filter(id => id !== gone);
    });
    jest.mocked(phone.cancelAllNotifications).mockImplementation(async () => void (pending = []));
    // Makes "guest" a reservation saved on the phone. `keepOnly` spares it without being given its
    // number.
    saveReservation({ confirmationNumber: 'guest', firstName: 'Ada', lastName: 'Lee' });
    const trips = numbers.map(number => booking('2025-04-10T09:00', airport, number));
    manager.handlePickupReminder(trips);
    manager.setupGeofenceForAirport(trips);
    await settle();
    // What an earlier start has asked for goes too.
    manager = new NotificationManager();
    manager.init();
  });

  // The last two columns are the trips that keep their reminder and those that keep their area.
  // They differ: signing out ends all reminders but leaves the guest's area, and a change of times
  // leaves the areas alone.
  test.each([
    ['a member has other trips now', () => manager.keepOnly(['new']), ['new', 'guest'], ['new', 'guest']],
    ['another member signs in', () => manager.keepOnly([]), ['guest'], ['guest']],
    ['a member signs out', () => manager.cancelAllTriggerNotification(), [], ['guest']],
    [
      'a trip changes its times',
      () => manager.takeBackTimes('old'),
      ['new', 'guest'],
      ['old', 'new', 'guest'],
    ],
  ])('%s', async (_, happens, reminded, watched) => {
    // Awaiting works whether or not the step returns a promise; `settle` then covers work that
    // goes on behind it.
    await happens();
    await settle();
    expect([pending, watchedAreas()]).toEqual([
      reminded.map(trip => `pickupReminder_${trip}`),
      watched.map(trip => `geofenceAirportAssistance_${trip}`),
    ]);
    // Who is in an area that is watched anew would be told again.
    for (const trip of watched) expect(removedAreas()).not.toContain(`geofenceAirportAssistance_${trip}`);
  });

  test('a trip that no longer begins at an airport has no area there', async () => {
    // The same trip now starts at a city branch. Only its own area goes; the trips that aren't in
    // the list keep theirs.
    manager.setupGeofenceForAirport([booking('2025-04-10T09:00', branch(), 'new')]);
    await settle();
    expect(removedAreas()).toEqual(['geofenceAirportAssistance_new']);
  });
});

test('what the phone refuses is tried again, and keeps no other reminder from its user', async () => {
  // Only the first request is refused, and that is the first trip in the list. The rejection
  // replaces the usual mock, so it leaves no entry in `calls`.
  jest.mocked(phone.scheduleNotification).mockRejectedValueOnce(new Error('busy'));
  const trips = [
    booking('2025-04-10T09:00', branch(), 'refused'),
    booking('2025-04-10T09:00', { name: 'No place' }, 'incomplete'),
    booking('unknown', branch(), 'timeless'),
    booking('2025-04-10T09:00', branch('Nowhere/Land'), 'far'),
    booking('2025-04-10T09:00', branch(), 'good'),
  ];
  manager.handlePickupReminder(trips);
  await settle();
  manager.handlePickupReminder(trips);
  await settle();
  // The first round brings "far" and "good", the second only "refused", as the others count as
  // sent. A branch with an unknown zone still gets its reminder; a trip without a full branch or a
  // readable time gets none.
  expect(calls.map(call => call.split(' ')[0])).toEqual([
    'pickupReminder_far',
    'pickupReminder_good',
    'pickupReminder_refused',
  ]);
});

test('nothing comes that the user has switched off, and the log tells why', async () => {
  setPickupReminderEnabled(false);
  setReturnReminderEnabled(false);
  setArrivalAssistanceEnabled(false);
  // The stored status alone stops these reminders: the phone itself would still answer "granted".
  setNotificationPermissionStatus('unknown');
  const trips = [booking('2025-04-10T09:00', branch('Europe/London', 'airport'))];
  manager.handleCheckInAlerts(trips);
  manager.handlePickupReminder(trips);
  manager.setupGeofenceForAirport(trips);
  manager.handleReturnReminder(rental('2025-04-10T09:00'));
  manager.handleCMReturnReminder(rental('2025-04-10T09:00'));
  manager.setupAuthAfterHourReturnGeofence(rental('2025-04-10T09:00'));
  await settle();
  expect(calls).toEqual([]);
  expect(geofences.addGeofence).not.toHaveBeenCalled();
  // Six requests leave four lines, since the two for areas log nothing. Where preference and
  // permission are both lacking, the preference is named.
  expect(logged()).toEqual([
    'No checkInAlert: no permission',
    'No pickupReminder: preference off',
    'No returnReminder: preference off',
    'No cmReturnReminder: no permission',
  ]);
});

test('the log tells of reminders that were sent before, and of those that the phone will not show', async () => {
  // The stored status still says "granted" while the phone says no, so the two disagree here.
  jest.mocked(getPermission).mockResolvedValue({ status: 'denied', canAskAgain: true });
  manager.handlePickupReminder([booking('2025-04-10T09:00')]);
  manager.handleCheckInAlerts([booking('2025-04-10T09:00')]);
  await manager.setUpCMReturnReminder({ return_time: '2025-04-10T09:00' });
  await settle();
  jest.mocked(getPermission).mockResolvedValue({ status: 'granted', canAskAgain: true });
  manager.handlePickupReminder([booking('2025-04-10T09:00')]);
  await settle();
  // Sorted, so that the test doesn't depend on which check ends first. The phone's no is logged
  // but doesn't stop the pick-up reminder from being recorded, which is why the second request
  // finds it already sent.
  expect(logged().toSorted()).toEqual([
    'No checkInAlert: no permission',
    'No cmReturnReminder: no permission',
    'No pickupReminder: already sent',
    'No pickupReminder: no permission',
  ]);
  expect(calls).toHaveLength(2);
});

describe('the areas', () => {
  const airport = branch('Europe/London', 'airport');
  const stored = () => getStorageArray('registeredGeofences');

  test.each([
    ['at once', () => manager.stopWatching()],
    ['at the next start', () => new NotificationManager().init()],
  ])('are watched no more after a no, %s', async (_, stop) => {
    manager.setupGeofenceForAirport([booking('2025-04-10T09:00', airport)]);
    // A start with the preference still on must leave the areas alone.
    new NotificationManager().init();
    await settle();
    expect(geofences.removeAllGeofences).not.toHaveBeenCalled();
    setArrivalAssistanceEnabled(false);
    stop();
    await settle();
    expect(geofences.removeAllGeofences).toHaveBeenCalledTimes(1);
    // The phone watches nothing any more, but the app's record of the area stays.
    expect(stored()).toHaveLength(1);
  });

  test('lie around airports of a pick-up and branches of an after-hours return', async () => {
    // An empty list of directions rules an airport out, while a missing list doesn't: trip 6 gets
    // no area and trip 10 does. The first booking gets none because its branch is in a city.
    const withoutDirections = { ...airport, wayfindings: [] };
    manager.setupGeofenceForAirport([
      booking('2025-04-10T09:00'),
      booking('2025-04-10T09:00', withoutDirections, '6'),
      booking('2025-04-10T09:00', airport, '9'),
      // The list can be absent from a trip.
      booking('2025-04-10T09:00', { ...airport, wayfindings: undefined }, '10'),
    ]);
    manager.setupAuthAfterHourReturnGeofence(rental('2025-04-10T09:00'));
    manager.setupUnauthAfterHourReturnGeofence({ after_hours_return: true } as LookupRental, {
      id: 'B2',
      gps: { latitude: 1, longitude: 2 },
    });
    await settle();
    const areas = jest
      .mocked(geofences.addGeofence)
      .mock.calls.map(([{ id, lat, radius }]) => [id, lat, radius]);
    // Airports have a radius of 1000 metres and branches one of 100. The looked-up rental has no
    // number to give, so its id ends with the underscore.
    expect(areas).toEqual([
      ['geofenceAirportAssistance_9', 53.7, 1000],
      ['geofenceAirportAssistance_10', 53.7, 1000],
      ['geofenceAfterHourReturn_8', 53.7, 100],
      ['geofenceAfterHourReturn_', 1, 100],
    ]);
  });

  test('lead to the newest branch of a trip', () => {
    manager.setupGeofenceForAirport([booking('2025-04-10T09:00', airport)]);
    manager.setupGeofenceForAirport([booking('2025-04-10T09:00', { ...airport, id: 'B2' })]);
    // Read without settling: the record of an airport area is written before the handler returns.
    // The second branch replaces the first under the same id.
    expect(stored()).toEqual([{ id: 'geofenceAirportAssistance_7', locationId: 'B2' }]);
  });

  test('are not recorded for an after-hours return when the phone refuses to watch', async () => {
    jest.mocked(geofences.addGeofence).mockRejectedValue(new Error('No permission'));
    manager.setupAuthAfterHourReturnGeofence(rental('2025-04-10T09:00'));
    await settle();
    // Null and not an empty list: nothing was ever written since the storage was emptied. This
    // kind of area is recorded only after the phone has agreed.
    expect(stored()).toBeNull();
  });
});
