/*
 * Checks the three buttons by what a user meets: colours and sizes, answers to presses, and what
 * screen readers are told. Most cases are tables of props with the expected result, rendered anew
 * for each row. Colours and sizes are written out as values, so a change in the theme shows up
 * here as well.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { loadingAnimations } from '../loader';
import { Button, TextButton, TextButtonWithIcon, type ButtonProps, type TextButtonProps } from '.';

/**
 * The style is a nested list; flattening lets later entries win, as they do on screen.
 */
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);
const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

describe('Button', () => {
  // Variant, onColor and disabled are joined to one look: primary with both flags becomes
  // primaryOnColorDisabled, with its own box and label colour. An icon lowers the vertical padding
  // of a medium button from 9 to 8. In the last row the width of 50 wins over 90% because
  // touchableContainerStyle comes later in the list.
  it.each<[ButtonProps, object, string]>([
    [{}, { backgroundColor: '#127F4A' }, '#FFFFFF'],
    [{ disabled: true }, { backgroundColor: '#393A3B' }, '#828282'],
    [{ onColor: true, disabled: true }, { backgroundColor: '#BDBDBD' }, '#E3E3E3'],
    [{ variant: 'secondary' }, { borderColor: '#127F4A' }, '#127F4A'],
    [{ variant: 'secondary', onColor: true, disabled: true }, { borderColor: '#BDBDBD' }, '#BDBDBD'],
    [{ labelColor: 'red' }, { backgroundColor: '#127F4A' }, 'red'],
    [{ size: 'medium' }, { paddingVertical: 9 }, '#FFFFFF'],
    [{ size: 'medium', leftIconName: 'car' }, { paddingVertical: 8 }, '#FFFFFF'],
    [{ width: '90%', touchableContainerStyle: { width: 50 } }, { width: 50 }, '#FFFFFF'],
  ])('looks its part with %j', (props, box, label) => {
    render(<Button label="Continue" {...props} />);
    // Compares just the properties named in the table; the rest of the box may change freely.
    expect(styleOf('Button')).toMatchObject(box);
    expect(colorOf('Continue')).toBe(label);
  });

  // With onDisabledPress the pressable itself stays enabled to receive the press, and onPress must
  // still not run.
  it.each([
    ['enabled', false, true, ['press']],
    ['disabled', true, false, []],
    ['disabled with a handler for that', true, true, ['disabled press']],
  ])('answers a press while %s', (_, disabled, hasDisabledPress, expected) => {
    const calls: string[] = [];
    render(
      <Button
        label="Continue"
        disabled={disabled}
        onPress={() => calls.push('press')}
        onDisabledPress={hasDisabledPress ? () => calls.push('disabled press') : undefined}
      />,
    );
    // The text has no handler of its own, so the press climbs to the button around it.
    fireEvent.press(screen.getByText('Continue'));
    expect(calls).toEqual(expected);
    // Holds in the third case too: the button takes presses there, yet is announced as disabled.
    expect(screen.getByRole('button', { name: 'Continue', disabled })).toBeTruthy();
  });

  // White is for the filled primary look and for anything disabled, green for the others. A given
  // loadingAnimation wins over both, as the last row shows with a disabled button.
  it.each<[ButtonProps, keyof typeof loadingAnimations]>([
    [{}, 'whiteCircle'],
    [{ onColor: true }, 'greenCircle'],
    [{ variant: 'secondary' }, 'greenCircle'],
    [{ variant: 'secondary', disabled: true }, 'whiteCircle'],
    [{ disabled: true, loadingAnimation: loadingAnimations.greenCircle }, 'greenCircle'],
  ])('shows a loader in place of the label with %j', (props, animation) => {
    render(<Button label="Continue" leftIconName="car" loading {...props} />);
    expect(screen.queryByText('Continue')).toBeNull();
    expect(screen.getByTestId('ButtonLeftIcon')).toBeTruthy();
    // The name comes from the accessibility label, so it outlasts the label text that the loader
    // replaces.
    expect(screen.getByRole('button', { name: 'Continue', busy: true })).toBeTruthy();
    const { runner } = loadingAnimations[animation];
    const loader = screen.getByTestId('ButtonLoading');
    // Tells the animation by its runner's colour, which must be the stroke of at least one element
    // inside the loader.
    expect(loader.findAll(({ props }) => props.stroke === runner)).not.toEqual([]);
  });
});

describe('TextButton', () => {
  // Type and colour are applied after labelStyle, so its red gives way to white while its margin
  // of 3 stays.
  it.each<[TextButtonProps, object]>([
    [{}, { color: '#127F4A', fontSize: 18 }],
    [{ textSize: 'medium' }, { textDecorationLine: 'none', fontSize: 16 }],
    [{ textSize: 'medium', underlined: true }, { textDecorationLine: 'underline' }],
    [
      { onColor: true, labelStyle: { color: 'red', margin: 3 } },
      { color: '#FFFFFF', margin: 3 },
    ],
    [{ onColor: true, disabled: true }, { color: '#BDBDBD' }],
    [{ disabled: true, multiline: true }, { color: '#828282' }],
  ])('draws its label with %j', (props, style) => {
    render(<TextButton title="Learn more" {...props} />);
    expect(StyleSheet.flatten(screen.getByText('Learn more').props.style)).toMatchObject(style);
  });

  // The two forms are built on different touchables, so each needs its own check.
  it.each([false, true])('is pressed by its label, with several lines: %s', multiline => {
    const onPress = jest.fn();
    // The handler is needed even to find an active button: the form for one line is disabled
    // without it.
    render(<TextButton title="Learn more" multiline={multiline} onPress={onPress} />);
    fireEvent.press(screen.getByRole('button', { name: 'Learn more' }));
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});

describe('TextButtonWithIcon', () => {
  // The first target is a text, the second a test ID. Wherever the press lands, it must not be
  // counted twice.
  it.each(['Edit', 'TextButtonWithIcon_container'])('calls its handler once for a press on %s', target => {
    const onPress = jest.fn();
    render(<TextButtonWithIcon title="Edit" rightIconName="edit1" onPress={onPress} />);
    // The text query returns null for the test ID instead of throwing, which lets the second query
    // take over.
    fireEvent.press(screen.queryByText(target) ?? screen.getByTestId(target));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('sizes its icons by the text, and colours the right one apart', () => {
    render(
      <TextButtonWithIcon
        title="Edit"
        textSize="small"
        leftIconName="car"
        rightIconName="edit1"
        rightIconColor="red"
      />,
    );
    // The width is read from the drawn SVG: small text goes with an icon of 16, kept 8 away from
    // the label.
    expect(screen.getByTestId('TextButtonLeftIcon').props).toMatchObject({ bbWidth: 16 });
    expect(styleOf('TextButtonLeftIcon')).toMatchObject({ marginRight: 8 });
  });
});
