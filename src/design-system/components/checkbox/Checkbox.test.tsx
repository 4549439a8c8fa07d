/*
 * Checks what `Checkbox` shows and tells screen readers for each status, how it gets a label from
 * its title, and which handler answers a press on each of its parts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Checkbox, type CheckboxProps } from '.';

// Each row has the props, the test id of the icon and the state told to screen readers. The cast
// lets "maybe" past the type check, to show that an unknown status falls back to the unchecked
// look.
it.each<[CheckboxProps, string, object]>([
  [{ status: 'checked' }, 'Checked_Icon', { name: 'Terms', checked: true, disabled: false }],
  [{}, 'UnChecked_Icon', { name: 'Terms', checked: false }],
  [{ status: 'maybe' as 'checked' }, 'UnChecked_Icon', { name: 'Terms', checked: false }],
  [{ status: 'disabled' }, 'Disabled_Icon', { name: 'Terms', checked: false, disabled: true }],
  [{ status: 'error' }, 'Error_Icon', { name: 'Terms error needs attention', checked: false }],
])('shows and tells %j', (props, icon, state) => {
  render(<Checkbox title="Terms" {...props} />);
  expect(screen.getByTestId(icon)).toBeTruthy();
  expect(screen.getByRole('checkbox', state)).toBeTruthy();
  expect(screen.queryByTestId('Error_Message') !== null).toBe(props.status === 'error');
});

it('reads the words out of a title made of elements', () => {
  const title = (
    <Text>
      I accept <Text>the {2} terms</Text>{' '}
    </Text>
  );
  render(<Checkbox title={title} />);
  expect(screen.getByTestId('Checkbox_Pressable').props.accessibilityLabel).toBe('I accept the  terms ');
});

/**
 * The handlers in the table look this variable up when pressed, so each run can start with a new
 * array.
 */
let calls: string[];

it.each<[string, CheckboxProps, string[]]>([
  ['without a second handler', {}, ['box', 'box', 'box']],
  ['though it looks disabled', { status: 'disabled' }, ['box', 'box', 'box']],
  ['with a second handler', { secondaryPressFunction: () => calls.push('title') }, ['box', 'title', 'box']],
  [
    'with an element behind the title',
    { appendableElement: <Text onPress={() => calls.push('link')}>link</Text> },
    ['box', 'box', 'link'],
  ],
])('answers presses on box, title and the text behind it, %s', (_, props, expected) => {
  calls = [];
  // `props` comes last, so a row can replace the plain "link" with an element.
  render(<Checkbox title="Terms" appendableElement="link" onPress={() => calls.push('box')} {...props} />);
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText('Terms'));
  fireEvent.press(screen.getByText('link'));
  expect(calls).toEqual(expected);
});
