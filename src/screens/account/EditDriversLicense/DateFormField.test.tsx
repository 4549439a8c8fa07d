/*
 * Checks that DateFormField orders its boxes by region and moves on once the year is complete. The
 * test types one date, looks at the stored value and counts the calls of both ways onward:
 * focusing the next field or closing the keyboard.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import type { FormDate } from '@/foundation/dates';
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { wrapper } from '@/services/testing';
import { DateFormField } from './DateFormField';

// Cuts each text key down to the unit in it: 'form_field_date_day_placeholder' becomes 'day'.
// Placeholders can then be compared with the expected order.
jest.mock('@/localization', () => ({ tx: (key: string) => /day|month|year/.exec(key)?.[0] }));

beforeEach(() => {
  jest.restoreAllMocks();
  jest.useFakeTimers();
});

// Both regions get the same keystrokes, box by box: 05, 06, 2030. In Canada that is 6 May, in
// Britain 5 June.
it.each([
  { regionCode: 'CA', order: ['month', 'day', 'year'], date: { mm: '05', dd: '06', yyyy: '2030' } },
  { regionCode: 'GB', order: ['day', 'month', 'year'], date: { dd: '05', mm: '06', yyyy: '2030' } },
])('takes a date as $regionCode writes it, then leads on', ({ regionCode, order, date }) => {
  setPreferredLocale({ regionCode });
  const close = jest.spyOn(Keyboard, 'dismiss');
  const focusNext = jest.fn();
  let typed: Partial<FormDate> = {};
  // DateFormField keeps no value, so this parent does, and copies it to typed at each render for
  // the test to read.
  function Field({ leadsOn }: { leadsOn: boolean }) {
    const [value, setValue] = useState(typed);
    typed = value;
    const next = leadsOn ? focusNext : undefined;
    return (
      <DateFormField
        label="Issue date"
        value={value}
        onChange={setValue}
        onFocus={() => undefined}
        error={false}
        focusNext={next}
      />
    );
  }

  const { rerender } = render(<Field leadsOn />, { wrapper });
  const boxes = screen.getAllByLabelText(/^Issue date/);
  const type = (text: string, index: number) =>
    fireEvent.changeText(screen.getByLabelText(`Issue date ${order[index]}`), text);
  expect(boxes.map(box => box.props.placeholder)).toEqual(order);
  expect(boxes.map(box => box.props.value)).toEqual(['', '', '']);

  // The index from forEach picks the box, so '06' goes to the day in Canada and to the month in
  // Britain. The year has three digits so far and must not lead on.
  ['05', '06', '203'].forEach(type);
  expect(focusNext).not.toHaveBeenCalled();
  type('2030', 2);
  expect(typed).toEqual(date);
  expect([focusNext, close].map(way => way.mock.calls.length)).toEqual([1, 0]);

  rerender(<Field leadsOn={false} />);
  // Without focusNext a complete year closes the keyboard. The first count stays at 1, so the old
  // callback was not called again.
  type('2031', 2);
  expect([focusNext, close].map(way => way.mock.calls.length)).toEqual([1, 1]);
});
