import { getBranchTime } from './branch-time';

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-20T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

// Summer time begins on 9 March in New York and on 30 March in London, and ends on 6 April in Sydney.
test.each([
  ['2025-03-20T09:00', 'Europe/London', '2025-03-20T09:00:00.000Z'],
  ['2025-04-10T09:00', 'Europe/London', '2025-04-10T08:00:00.000Z'],
  ['2025-04-10T09:00', 'America/New_York', '2025-04-10T13:00:00.000Z'],
  ['2025-12-10T09:00', 'America/New_York', '2025-12-10T14:00:00.000Z'],
  ['2025-04-10T09:00', 'Australia/Sydney', '2025-04-09T23:00:00.000Z'],
  ['2025-04-10T00:15', 'Asia/Kolkata', '2025-04-09T18:45:00.000Z'],
  // The phone's own clock, in London, skips this time.
  ['2025-03-30T01:30', 'America/New_York', '2025-03-30T05:30:00.000Z'],
  ['2025-04-10T09:00', undefined, '2025-04-10T08:00:00.000Z'],
  // The phone is older than the zone.
  ['2025-04-10T09:00', 'Mars/Olympus', '2025-04-10T08:00:00.000Z'],
])('%s at a branch in %s is %s', (dateTime, timeZone, moment) => {
  expect(getBranchTime(dateTime, timeZone).toISOString()).toBe(moment);
});

test('what is no time is no moment', () => {
  expect(getBranchTime('soon', 'Europe/London').isValid()).toBe(false);
});
