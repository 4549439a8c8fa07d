/*
 * Tests the readers on one nested record: first that a valid one passes, then that changes to it
 * are refused under the full name of the member.
 */
import { count, date, list, oneOf, optional, read, record, text, time } from './body';
import { Refusal } from './call';

const trip = {
  driver: record({ last_name: text, born: optional(date) }),
  extras: list(record({ code: text, quantity: count })),
  paid: oneOf('NOW', 'LATER'),
  pickup_time: time,
};
/**
 * A leap day, which must pass, and an empty optional date, which must read as absent.
 */
const valid = {
  driver: { last_name: 'Lee', born: '' },
  extras: [{ code: 'GPS', quantity: 0 }],
  paid: 'LATER',
  pickup_time: '2024-02-29T10:00',
};

test('reads what a call asks for and leaves the rest', () => {
  expect(read({ ...valid, more: 1 }, trip)).toEqual({ ...valid, driver: { last_name: 'Lee' } });
});

// Every changed member breaks one rule, so the messages must be as many as the changes. The last
// row breaks two, and its expected text belongs to the second.
test.each([
  [{ driver: undefined }, 'driver is missing'],
  [{ driver: { last_name: '' } }, 'driver.last_name is missing'],
  [{ driver: { last_name: 'Lee', born: '1999-02-29' } }, 'driver.born is not a date'],
  [{ extras: {} }, 'extras is not a list'],
  [{ extras: [{ code: 'GPS', quantity: -1 }] }, 'extras[0].quantity is not a number'],
  [{ paid: 'SOON' }, 'paid is not one of NOW, LATER'],
  [{ pickup_time: '2024-02-29T10:00:00Z' }, 'pickup_time is not a time'],
  [{ paid: 7, pickup_time: null }, 'pickup_time is missing'],
])('refuses %j: %s', (change, reason) => {
  const { messages } = catchRefusal(() => read({ ...valid, ...change }, trip));
  expect(messages).toHaveLength(Object.keys(change).length);
  expect(messages.at(-1)).toMatchObject({
    code: 'SANDBOX_REFUSED',
    message: expect.stringContaining(reason),
  });
});

function catchRefusal(act: () => unknown): Refusal {
  try {
    act();
  } catch (error) {
    if (error instanceof Refusal) return error;
  }
  // Also reached after an error of another kind, which is no refusal.
  throw new Error('Nothing was refused.');
}
