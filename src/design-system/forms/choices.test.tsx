import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useForm, type UseFormReturn } from 'react-hook-form';

import { FormCheckbox, type FormCheckboxProps } from './form-checkbox';
import { PasswordRule } from './password-rule';
import { RadioButton, RadioGroup } from './radio';

interface Terms {
  terms: boolean;
}

let form: UseFormReturn<Terms>;

function Box(settings: Partial<FormCheckboxProps<Terms>>) {
  const own = useForm<Terms>({ defaultValues: { terms: false } });
  useEffect(() => {
    form = own;
  }, [own]);
  return (
    <FormCheckbox
      control={own.control}
      formName="terms"
      label="Terms"
      errorMessage="Accept them."
      {...settings}
    />
  );
}

const submit = () => act(() => form.handleSubmit(() => {})());
const press = () => act(async () => void fireEvent.press(screen.getByRole('checkbox')));

it('asks for a required tick, and the form has it after the press was told', async () => {
  const seen: boolean[] = [];
  render(<Box onPress={() => seen.push(form.getValues('terms'))} />);
  await submit();
  expect(screen.getByText('Accept them.')).toBeTruthy();
  await press();
  expect(screen.queryByText('Accept them.')).toBeNull();
  expect(form.getValues('terms')).toBe(true);
  await press();
  expect(form.getValues('terms')).toBe(false);
  expect(seen).toEqual([false, true]);
});

it('never holds up a form with an optional box, unless its own rule fails', async () => {
  render(<Box isOptional />);
  await submit();
  expect(screen.queryByText('Accept them.')).toBeNull();
  render(<Box isOptional validate={terms => terms} />);
  await submit();
  expect(screen.getByText('Accept them.')).toBeTruthy();
});

it('judges a password rule from the first letter on', () => {
  const { rerender } = render(<PasswordRule title="A number" ruleSatisfied newPasswordString="" />);
  expect([screen.queryByTestId('Bullet'), screen.queryByTestId('RuleIcon')]).toEqual([
    expect.anything(),
    null,
  ]);
  rerender(<PasswordRule title="A number" ruleSatisfied={false} newPasswordString="a" />);
  expect([screen.queryByTestId('Bullet'), screen.queryByTestId('RuleIcon')]).toEqual([
    null,
    expect.anything(),
  ]);
});

it('takes presses on all radio buttons but disabled ones, and on none of a group at rest', () => {
  const onPress = jest.fn();
  const buttons = (['selected', 'unselected', 'disabled', 'error'] as const).map(status => ({
    id: status,
    title: status,
    status,
    errorMessage: 'Choose one.',
    onPress: () => onPress(status),
  }));
  const pressAll = () => {
    onPress.mockClear();
    for (const status of ['Selected', 'Unselected', 'Disabled', 'Error']) {
      fireEvent.press(screen.getByTestId(`${status}_Icon`));
    }
    return onPress.mock.calls.flat();
  };
  const { rerender } = render(<RadioGroup buttons={buttons} />);
  expect(pressAll()).toEqual(['selected', 'unselected', 'error']);
  expect(screen.getAllByText('Choose one.')).toHaveLength(1);
  expect(screen.getByRole('radio', { name: 'error error needs attention' })).toBeTruthy();
  expect(screen.getByRole('radio', { name: 'disabled', disabled: true })).toBeTruthy();
  rerender(<RadioGroup buttons={buttons} disableSelections />);
  expect(pressAll()).toEqual([]);
  // The browser may still have the handlers of the time before.
  const [lastHandler] = screen.UNSAFE_getAllByType(RadioButton).map(({ props }) => props.onPress);
  rerender(<RadioGroup buttons={buttons} />);
  lastHandler?.();
  expect(onPress).toHaveBeenCalledWith('selected');
});
