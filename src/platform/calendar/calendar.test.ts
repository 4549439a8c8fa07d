import { listEvents } from 'expo-calendar';
import { getEventTitles } from './index';

jest.mock('expo-calendar');

test('An event without a title does not stand in the way of the others', async () => {
  jest.mocked(listEvents).mockResolvedValue([{ title: null }, { title: 'Lunch' }] as never);
  expect(await getEventTitles('1', new Date(0), new Date(1))).toEqual(['', 'Lunch']);
});
