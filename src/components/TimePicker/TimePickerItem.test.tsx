/*
 * Renders single rows and checks what they tell, when they take a press and which changes of their
 * props draw them again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { i18n } from '@/localization';
import { TimePickerItem, type TimePickerItemProps } from './TimePickerItem';

const rowOf = (mode: TimePickerItemProps['input']['mode']) => ({ display: '09:00', mode });
/**
 * Collects the texts in the order they are drawn: the time first, then the note about returns if
 * there is one.
 */
const texts = () => screen.queryAllByText(/./).map(text => text.props.children);

beforeEach(() =>
  i18n.install('en_GB', {
    return_time_after_hours_return_eligible: 'Possible',
    after_hours_return_not_eligible_title: 'Not possible',
    modify_return_time_max_duration: 'Too long',
  }),
);

// The two "CLOSED" rows differ only in `isReturning`: the label stays the same, but the note
// appears for returns alone.
it.each<[TimePickerItemProps['input']['mode'], boolean, string, string[]]>([
  ['WORKING_TIME', true, '09:00. Available', ['09:00']],
  ['AFTER_HOUR_AVAILABLE', true, '09:00. Available', ['09:00', 'Possible']],
  ['CLOSED', true, '09:00. Location is closed', ['09:00', 'Not possible']],
  ['CLOSED', false, '09:00. Location is closed', ['09:00']],
  ['EXCEEDS_MAX_DURATION', true, '09:00. Exceeds rental time', ['09:00', 'Too long']],
])('tells of a time that is %s, with returns %s', (mode, isReturning, label, expected) => {
  render(<TimePickerItem mode="BG" input={rowOf(mode)} isReturning={isReturning} />);
  expect(screen.getByLabelText(label)).toBeTruthy();
  expect(texts()).toEqual(expected);
});

it('takes presses only for a time that can be chosen', () => {
  const onPress = jest.fn();
  for (const mode of ['CLOSED', 'EXCEEDS_MAX_DURATION', 'AFTER_HOUR_AVAILABLE'] as const) {
    // Each row is unmounted before the next one, so that `getByRole` finds a single button. Of the
    // three presses only the one on "AFTER_HOUR_AVAILABLE" gets through.
    const { unmount } = render(<TimePickerItem mode="SCROLLER" input={rowOf(mode)} onPress={onPress} />);
    fireEvent.press(screen.getByRole('button'));
    unmount();
  }
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('is drawn again when there is more to tell, not for a new colour alone', () => {
  // "CLOSED" is chosen on purpose, since for two "WORKING_TIME" rows a change of `isReturning`
  // wouldn't draw the row again either.
  const draw = (props: Partial<TimePickerItemProps>) => (
    <TimePickerItem mode="BG" input={rowOf('CLOSED')} displayTextColor="red" {...props} />
  );
  const { rerender } = render(draw({}));
  rerender(draw({ displayTextColor: 'blue' }));
  // Still red, because the comparison given to `memo` leaves the colour out.
  expect(screen.getByText('09:00')).toHaveStyle({ color: 'red' });
  rerender(draw({ isReturning: true }));
  expect(texts()).toEqual(['09:00', 'Not possible']);
});
