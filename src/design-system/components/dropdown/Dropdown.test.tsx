/*
 * Tests the closed `Dropdown` field, its wheel in a modal, and `rowLook`, which fades and shrinks
 * the wheel's rows. The wheel is driven through a small component that keeps the selected index in
 * state, as a caller would, and reports it to `done` when the modal finishes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { i18n } from '@/localization';
import { pressBack } from '@/platform/back-press/listeners';

import { ThemeProvider } from '../../theme';
import { Dropdown, type DropdownProps, type WheelPickerModalProps } from '.';
import { rowLook } from './usePickerItem';

// Connects the modal to the plain listener list, so that `pressBack` in the tests reaches it.
jest.mock('@/platform/back-press', () => ({
  onBackPress: jest.requireActual<{ addBackPressListener: unknown }>('@/platform/back-press/listeners')
    .addBackPressListener,
}));

const options = ['Home', 'Mobile', 'Work', 'Other'].map(label => ({ label, value: label.toLowerCase() }));
const size = { width: 400, height: 200 };
/**
 * A scroll event with the wheel at offset `y`. The tests expect 80 to be row 2 and 117 to be row
 * 3, which fits rows 40 high and rounding to the nearest: 117 / 40 is about 2.9.
 */
const at = (y: number) => ({
  nativeEvent: { contentOffset: { x: 0, y }, contentSize: size, layoutMeasurement: size },
});

// The star belongs to the title, so `required` without a title adds nothing, and an empty
// `errorMessage` draws no line.
it.each<[DropdownProps, string[]]>([
  [{ title: 'Phone type', required: true, label: 'Home' }, ['Phone type *', 'Home']],
  [{ required: true, label: 'Home', errorMessage: '' }, ['Home']],
  [{ label: 'Home', errorMessage: 'Choose one.' }, ['Home', 'Choose one.']],
])('shows with %j the texts %j', (props, texts) => {
  render(<Dropdown {...props} />);
  expect(screen.getAllByTestId('Text').map(text => text.props.children)).toEqual(texts);
});

it('leaves its container to the caller who asks for that', () => {
  const styleOf = (props: DropdownProps) => {
    render(<Dropdown {...props} dropdownContainerStyle={{ margin: 3 }} />);
    return StyleSheet.flatten(screen.getByRole('button').props.style);
  };
  // The caller's style is merged with the field's own look here; with `useExternalContainer` the
  // margin passed in is not applied to the button.
  expect(styleOf({})).toMatchObject({ backgroundColor: '#F3F3F3', margin: 3 });
  expect(styleOf({ useExternalContainer: true })).not.toHaveProperty('margin');
});

describe('with a wheel', () => {
  const done = jest.fn();

  /** Takes each row that the wheel tells, and tells what it has taken when Done is pressed. */
  function PhoneType({ isVisible = true, start = 1 }: { isVisible?: boolean; start?: number }) {
    const [index, setIndex] = useState(start);
    const wheelProps: WheelPickerModalProps<string>['wheelProps'] = {
      selectedIndex: index,
      options,
      onChange: setIndex,
    };
    // Closes over the index of its own render, so a finish reports a new row only if it is called
    // after `onChange` has led to another render.
    const finish = () => done(index);
    return (
      <Dropdown.WheelPickerModal
        title="Phone type"
        isVisible={isVisible}
        wheelProps={wheelProps}
        onDonePress={finish}
      />
    );
  }

  beforeEach(() => {
    jest.useFakeTimers();
    done.mockClear();
    // Gives the button the text by which `pressDone` finds it.
    i18n.install('en_GB', { done_button_title_key: 'Done' });
  });

  const pressDone = () => fireEvent.press(screen.getByRole('button', { name: 'Done' }));

  it('draws nothing while it is closed', () => {
    render(<PhoneType isVisible={false} />, { wrapper: ThemeProvider });
    expect(screen.queryByTestId('done')).toBeNull();
    expect(screen.queryByText('Mobile')).toBeNull();
  });

  it('closes the keyboard when it opens', () => {
    const dismiss = jest.spyOn(Keyboard, 'dismiss');
    const { rerender } = render(<PhoneType isVisible={false} />, { wrapper: ThemeProvider });
    expect(dismiss).not.toHaveBeenCalled();
    rerender(<PhoneType />);
    // Once, on the change from closed to open; the closed render before it must leave the keyboard
    // alone.
    expect(dismiss).toHaveBeenCalledTimes(1);
  });

  it('finishes with the row on which the wheel rests', () => {
    render(<PhoneType />, { wrapper: ThemeProvider });
    fireEvent(screen.getByText('Mobile'), 'momentumScrollEnd', at(80));
    pressDone();
    expect(done.mock.calls).toEqual([[2]]);
  });

  it('turns to a row that is pressed', () => {
    render(<PhoneType />, { wrapper: ThemeProvider });
    fireEvent(screen.getByText('Other'), 'responderRelease');
    pressDone();
    expect(done.mock.calls).toEqual([[3]]);
  });

  it('finishes with the back key too', () => {
    render(<PhoneType />, { wrapper: ThemeProvider });
    expect(pressBack()).toBe(true);
    // Nothing was turned, so the row told is the one it started with.
    expect(done.mock.calls).toEqual([[1]]);
    // The listener has to go with the modal; otherwise it would go on taking the back key, and
    // `pressBack` would not return false.
    screen.unmount();
    expect(pressBack()).toBe(false);
  });

  it('finishes once, with the row in the band, when Done is pressed while the wheel turns', () => {
    render(<PhoneType />, { wrapper: ThemeProvider });
    // A scroll without its end: the index in state is still 1 when Done is pressed. The modal has
    // to tell row 3 first and then call the `onDonePress` that knows it, and do so a single time.
    fireEvent.scroll(screen.getByText('Mobile'), at(117));
    pressDone();
    expect(done.mock.calls).toEqual([[3]]);
  });

  it('is turned row by row with a screen reader, and stops at its ends', () => {
    // With -1 no option is selected. The wheel then counts from the first row, so one step up
    // leads to "Mobile".
    render(<PhoneType start={-1} />, { wrapper: ThemeProvider });
    const turn = (actionName: string) =>
      fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
    // The second "Other" is the step past the end, which changes nothing. One step back from row 3
    // then finishes with 2.
    for (const label of ['Mobile', 'Work', 'Other', 'Other']) {
      turn('increment');
      expect(screen.getByRole('adjustable', { name: label })).toBeTruthy();
    }
    turn('decrement');
    pressDone();
    expect(done).toHaveBeenCalledWith(2);
  });
});

// Half a row away lies halfway between the looks of rows 0 and 1: opacity (1 + 0.3) / 2 = 0.65,
// scale (1 + 0.8) / 2 = 0.9. Rows above the middle have negative distances, and at 50 rows the
// look is the same as at 3.
it.each([
  [0, 1, 1],
  [0.5, 0.65, 0.9],
  [-1, 0.3, 0.8],
  [2, 0.2, 0.5],
  [-3, 0.1, 0.3],
  [50, 0.1, 0.3],
])('draws a row %p rows from the middle with the opacity %p and the scale %p', (distance, opacity, scale) => {
  const look = rowLook(distance);
  expect(look.opacity).toBeCloseTo(opacity);
  expect(look.transform[0]?.scale).toBeCloseTo(scale);
});
