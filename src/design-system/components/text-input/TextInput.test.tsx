/*
 * Renders the input and checks what reaches the native field and the people using it: border
 * colour, focus callbacks, label row, autofill settings and the text handed on. Tables of props
 * drive the cases where one setting has to win over another. Two helpers find the field by its
 * default test id and the border around it, so a case that passes its own `testID` would break
 * them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';

import { TextInput, type TextInputHandle, type TextInputProps } from '.';

const field = () => screen.getByTestId('TextInput');

/** The border is drawn by the nearest row around the field that has one. */
function borderColor() {
  let row = field().parent;
  // Climbs until a style with a border width of exactly 1 turns up. If none does, `row` ends as
  // null and the next line throws, so a lost border fails the test.
  while (row && StyleSheet.flatten(row.props.style)?.borderWidth !== 1) row = row.parent;
  return StyleSheet.flatten(row?.props.style).borderColor;
}

const GREY = '#828282';
const BLACK = '#181918';
const RED = '#E10300';

// Columns: props, border at rest, border with focus, whether the message shows. An explicit
// `error: false` beats the default taken from the message, so the border stays grey while the text
// is there. Red outranks the focus colour, and `style` outranks both.
it.each<[TextInputProps, string, string, boolean]>([
  [{}, GREY, BLACK, false],
  [{ errorMessage: '' }, GREY, BLACK, false],
  [{ errorMessage: 'Too short' }, RED, RED, true],
  [{ errorMessage: 'Too short', error: false }, GREY, BLACK, true],
  [{ error: true }, RED, RED, false],
  [{ error: true, style: { borderColor: 'blue' } }, 'blue', 'blue', false],
])('with %j its border is %s, and %s in use', (props, atRest, inUse, hasMessage) => {
  render(<TextInput {...props} />);
  expect(borderColor()).toBe(atRest);
  fireEvent(field(), 'focus');
  expect(borderColor()).toBe(inUse);
  fireEvent(field(), 'blur');
  expect(borderColor()).toBe(atRest);
  expect(screen.queryByText('Too short') !== null).toBe(hasMessage);
});

// The callbacks record all their arguments: an event passed along would make an entry `['focus',
// event]`, and the comparison would fail.
it('tells of focus without the event, and hands out the field', () => {
  const calls: unknown[][] = [];
  const ref = createRef<TextInputHandle>();
  render(
    <TextInput
      ref={ref}
      onFocus={(...inputs: unknown[]) => calls.push(['focus', ...inputs])}
      onBlur={(...inputs: unknown[]) => calls.push(['blur', ...inputs])}
    />,
  );
  fireEvent(field(), 'focus', { nativeEvent: {} });
  fireEvent(field(), 'blur', { nativeEvent: {} });
  expect(calls).toEqual([['focus'], ['blur']]);
  expect(ref.current).toMatchObject({ focus: expect.any(Function), isFocused: expect.any(Function) });
});

it('shows the helper label only beside a label, and disabled without a handler', () => {
  const onPress = jest.fn();
  const { rerender } = render(<TextInput required helperLabel="Why?" onPressHelperLabel={onPress} />);
  // The label row is left out as a whole without a label, so neither the star nor the helper label
  // may appear.
  expect(screen.queryByText(/Why|\*/)).toBeNull();

  rerender(<TextInput label="Email" required helperLabel="Why?" onPressHelperLabel={onPress} />);
  expect(screen.getByText('Email *')).toBeTruthy();
  fireEvent.press(screen.getByText('Why?'));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<TextInput label="Email" helperLabel="Why?" />);
  expect(screen.getByRole('button', { name: 'Why?', disabled: true })).toBeTruthy();
});

// Expected props are a subset of the field's. `autoCompleteAndroid` is only the default of
// `autoComplete`, so 'email' wins over 'tel'; an undefined `maxLength` falls back to 40.
it.each<[TextInputProps, object]>([
  [{ label: 'Email' }, { maxLength: 40, accessibilityLabel: 'Email', importantForAutofill: 'no' }],
  [
    { label: 'Email', maxLength: 80, accessibilityLabel: 'Your email' },
    { maxLength: 80, accessibilityLabel: 'Your email' },
  ],
  [{ autoCompleteAndroid: 'tel' }, { autoComplete: 'tel', importantForAutofill: 'yes' }],
  [{ autoComplete: 'off' }, { autoComplete: 'off', importantForAutofill: 'no' }],
  [{ autoComplete: 'address-line1' }, { autoComplete: 'street-address' }],
  [{ autoComplete: 'address-line2' }, { autoComplete: 'postal-address-extended' }],
  [{ autoCompleteAndroid: 'tel', autoComplete: 'email' }, { autoComplete: 'email' }],
  [{ maxLength: undefined }, { maxLength: 40 }],
])('sets the field up with %j', (props, expected) => {
  render(<TextInput {...props} />);
  expect(field().props).toMatchObject(expected);
});

// Trimming depends on the email keyboard; with any other the blank at the end stays.
it.each<[TextInputProps, string]>([
  [{ keyboardType: 'email-address' }, 'robin@example.com'],
  [{}, 'robin@example.com '],
])('with %j takes a completed address as "%s"', (props, taken) => {
  const onChangeText = jest.fn();
  render(<TextInput {...props} onChangeText={onChangeText} />);
  fireEvent.changeText(field(), 'robin@example.com ');
  expect(onChangeText.mock.calls).toEqual([[taken]]);
});
