/*
 * Runs the phone's calendar functions against a mocked `expo-calendar`, to hold how titles and
 * alarms are translated.
 */
import { ExpoCalendar, listEvents } from 'expo-calendar';
import { addEvent, getEventTitles } from './index';

jest.mock('expo-calendar');

test('An event without a title does not stand in the way of the others', async () => {
  // `as never` lets bare objects pass for whole events; the function reads nothing but their
  // titles.
  jest.mocked(listEvents).mockResolvedValue([{ title: null }, { title: 'Lunch' }] as never);
  expect(await getEventTitles('1', new Date(0), new Date(1))).toEqual(['', 'Lunch']);
});

test('A reminder before an event goes to the phone as minutes below zero', async () => {
  const createEvent = jest.fn();
  jest.mocked(ExpoCalendar.get).mockResolvedValue({ createEvent } as never);
  const day = new Date(0);
  const alarms = [{ relativeOffset: -30, method: 'alert' as const }];
  await addEvent('1', { title: 'Pick-up', startDate: day, endDate: day, alarms });
  // Looks at the alarms alone. The offset must keep its sign, as -30 means half an hour before the
  // start.
  expect(createEvent).toHaveBeenCalledWith(
    expect.objectContaining({ alarms: [{ relativeOffset: -30, method: 'alert' }] }),
  );
});
