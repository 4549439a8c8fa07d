/*
 * Renders the calendar and its single days on fake timers, and checks what is drawn, what a press
 * does and which toast it shows. `renderDay` records the days it draws, and `drawnDays` empties
 * that record, so each look covers only what came since the last one. The store is imported for
 * its effect alone, since the test of the toasts reads the global state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Colors } from '@/design-system/theme';
import { hideToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import '@/state/store';
import { selectToastVisible } from '@/state/selectors/app-ui';
import { DatePicker, Day, DayTestIds, type DatePickerProps, type DayProps } from '.';
import { listMonths, listWeeks } from './months';

const chosen = jest.fn();
/**
 * One function for all renders: the cells compare `renderDay`, and a new one for each render would
 * draw all days again and spoil the counts.
 */
const renderDay = jest.fn((day: DayProps) => <Day {...day} />);

const draw = (props: Partial<DatePickerProps> = {}) => (
  <DatePicker
    handleDayPress={chosen}
    currentDate="2025-06-12"
    markedDates={{}}
    renderDay={renderDay}
    firstDay={1}
    {...props}
  />
);
/** The days drawn since the last look. */
const drawnDays = () => renderDay.mock.calls.splice(0).map(([{ date }]) => date?.dateString);

beforeEach(() => {
  // Has to come before the render, because the calendar adds its later rows by `setTimeout`.
  jest.useFakeTimers();
  // Empties the recorded calls but leaves `renderDay` its body, so it still draws.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

it('shows this month and the next twelve, the first ones at once', () => {
  render(draw());
  const first = drawnDays();
  // Each turn passes one pause of 32 ms, and `act` lets the effect set the next timer. Thirteen
  // months have at most 7 rows each, a header and six weeks, so 91 in all; from 12 rows on, two at
  // a time, 40 turns are enough.
  for (let frame = 0; frame < 100; frame += 1) act(() => jest.advanceTimersByTime(32));
  const all = [...first, ...drawnDays()];
  // The first 12 rows are June's header and six weeks, then July's header and four weeks, which
  // end on 27 July.
  expect(first).toContain('2025-07-20');
  // From June 2025 to May 2026 there are 365 days, and June 2026 adds 30. The set has the same
  // size, so no day was drawn twice.
  expect([all.length, new Set(all).size, all[0], all.at(-1)]).toEqual([395, 395, '2025-06-01', '2026-06-30']);
});

it.each([
  ['Sunday', 0, 'SMTWTFS', [1, 2, 3, 4, 5, 6, 7]],
  ['Monday', 1, 'MTWTFSS', [0, 0, 0, 0, 0, 0, 1]],
])('begins weeks on a %s', (_, firstDay, letters, days) => {
  render(draw({ firstDay }));
  // The letters are hidden from screen readers, so the query has to ask for hidden elements. The
  // first seven belong to the top month.
  const names = screen.getAllByText(/^[A-Z]$/, { includeHiddenElements: true }).slice(0, 7);
  expect(names.map(name => name.props.children).join('')).toBe(letters);

  // The first of June 2025 was a Sunday.
  const [june] = listMonths('2025-06-12');
  const [week] = june ? listWeeks(june, firstDay) : [];
  // Missing days count as 0. With weeks from Monday, the first of June has (0 - 1 + 7) % 7 = 6
  // blanks before it.
  expect(week?.map(date => date?.day ?? 0)).toEqual(days);
});

it('stays where it is when the next month begins under it', () => {
  const { rerender } = render(draw({ currentDate: '2025-06-30' }));
  drawnDays();
  rerender(draw({ currentDate: '2025-07-01' }));
  // The month of opening is kept in state, so June stays on top. Only two states change: the 30th
  // goes from today to disabled, and 1 July becomes today.
  expect(drawnDays()).toEqual(['2025-06-30', '2025-07-01']);
});

it('takes days from today on, and draws only those again whose mark has changed', () => {
  const { rerender } = render(draw({ markedDates: { '2025-06-13': { marked: true, isStartingDay: true } } }));
  drawnDays();
  // The same number stands in several months, and the first match is the one in June. The 11th is
  // already over, so its press doesn't reach the handler.
  for (const day of ['11', '12', '13']) fireEvent.press(screen.getAllByRole('button', { name: day })[0]!);
  expect(chosen.mock.calls.map(([{ dateString }]) => dateString)).toEqual(['2025-06-12', '2025-06-13']);

  const choseLater = jest.fn();
  rerender(
    draw({
      handleDayPress: choseLater,
      markedDates: {
        '2025-06-13': { marked: true, isStartingDay: true },
        '2025-06-14': { marked: true, isEndingDay: true },
      },
    }),
  );
  // The 13th got a new marking object with the same values, and that alone must not draw it again.
  expect(drawnDays()).toEqual(['2025-06-14']);
  // Though the 13th still has its old drawing, its press must reach the new handler, which it
  // finds through the ref.
  fireEvent.press(screen.getAllByRole('button', { name: '13' })[0]!);
  expect(choseLater).toHaveBeenCalledTimes(1);
});

const date = { dateString: '2025-06-13', day: 13, month: 6, year: 2025, timestamp: 0 };

it.each<[DayProps, string]>([
  [{ state: 'disabled', hasExceededMaxDuration: true }, 'calendarClosedDates'],
  [{ state: 'today', hasExceededMaxDuration: true }, 'maxDurationExceeded'],
  [{ state: 'today' }, ''],
])('says why a day with %j can not be chosen', (props, toast) => {
  render(<Day date={date} onPress={chosen} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: '13' }));
  const visible = selectToastVisible(globalState());
  // The state outlives a case, so a toast left standing would be read by the next one.
  if (visible) hideToast(visible);
  expect([visible, chosen.mock.calls.length]).toEqual([toast, toast ? 0 : 1]);
});

const start = { marked: true, isStartingDay: true };

it.each<[string, DayProps, object, string]>([
  ['an ordinary day', {}, {}, Colors.primaryBlack],
  ['a closed day', { state: 'disabled' }, { backgroundColor: Colors.secondary3 }, Colors.secondary6],
  [
    'a closed day of the period',
    { state: 'disabled', marking: { marked: true } },
    { backgroundColor: Colors.primary2 },
    Colors.primaryWhite,
  ],
  [
    'a pick-up today',
    { state: 'today', marking: start },
    { backgroundColor: Colors.primary1, borderColor: Colors.primaryBlack },
    Colors.primaryWhite,
  ],
  [
    'a return on the same day',
    { marking: { ...start, isSameDayReturn: true } },
    { backgroundColor: Colors.primaryWhite, borderColor: Colors.primary1 },
    Colors.primaryWhite,
  ],
  ['a day after the latest return', { hasExceededMaxDuration: true }, {}, Colors.secondary6],
])('draws %s', (_, props, box, color) => {
  render(<Day date={date} {...props} />);
  const { backgroundColor, borderColor } = StyleSheet.flatten(
    screen.getByTestId(DayTestIds.cell).props.style,
  );
  // `toEqual` passes over undefined keys, so an empty object in the table stands for no background
  // and no border colour.
  expect({ backgroundColor, borderColor }).toEqual(box);
  expect(screen.getByText('13')).toHaveStyle({ color });
  expect(screen.queryAllByTestId(DayTestIds.strike)).toHaveLength(props.hasExceededMaxDuration ? 1 : 0);
});
