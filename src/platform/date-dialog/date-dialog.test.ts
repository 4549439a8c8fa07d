/*
 * Checks through the mocked Android picker that a day survives the way to the dialog and back, and
 * what a dismissal gives.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

import { pickDay } from './index';

const open = jest.mocked(DateTimePickerAndroid.open);

test.each(['2024-05-10', '2024-12-31', '2024-02-29'])(
  'gives %s back when it is confirmed unchanged, wherever the phone is',
  async day => {
    expect(await pickDay(day)).toBe(day);
    const { value, timeZoneName } = open.mock.lastCall?.[0] ?? {};
    expect([value?.toISOString(), timeZoneName]).toEqual([`${day}T12:00:00.000Z`, 'GMT']);
  },
);

// "soon" makes no valid date, so the dialog gets the present moment. The dismissal is played for
// this one opening only.
test('opens on today when no day is known, and tells when the user has cancelled', async () => {
  open.mockImplementationOnce(({ onDismiss }) => onDismiss?.());
  expect(await pickDay('soon')).toBeUndefined();
  expect(open.mock.lastCall?.[0].value.toDateString()).toBe(new Date().toDateString());
});
