/*
 * Runs the text, drop-down and date fields and the return-key handler inside a real
 * react-hook-form form, under fake timers. `inForm` wraps the fields in the theme and in `Form`,
 * whose effect publishes the form's methods in the shared variable `form`. Tests act on the screen
 * and then compare what the form holds, what is shown and which callbacks ran. Focus is observed
 * through a mock on the native input's prototype, which has to be cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, type ReactNode } from 'react';
import { useForm, type DefaultValues, type UseFormReturn } from 'react-hook-form';
import { Keyboard, TextInput as NativeTextInput } from 'react-native';

import { i18n } from '@/localization';

import { ThemeProvider } from '../theme';
import { FormFieldDropDown, type FormFieldDropDownProps } from './drop-down-field';
import { FormFieldInput, type FormFieldInputProps } from './input-field';
import { useFormReturnKeyHandler } from './return-key-order';
import { FormDate, type FormDateProps } from './split-date-field';
import type { DateFormType } from './validators';

/**
 * `hidden` has no field on the screen in these tests. The return-key test lists it to show that
 * such a name is skipped.
 */
interface TestForm {
  name: string;
  city: string;
  country?: string;
  date?: DateFormType;
  hidden: string;
}

/**
 * `jest.mocked` changes only the type. The method must already be a mock, or `mockClear` below
 * would throw.
 */
const focus = jest.mocked(NativeTextInput.prototype.focus);

beforeEach(() => {
  // The fields take the focus after a delay, and fake timers let `wait` stop just before it and
  // exactly on it.
  jest.useFakeTimers();
  // All inputs share this one mock through the prototype, so calls from an earlier test would
  // count in the next.
  focus.mockClear();
  i18n.install('en_GB', { standard_button_clear: 'Clear', done_button_title_key: 'Done' });
});

/**
 * Unset until a `Form` has mounted. After a second `render` in the same test it belongs to the
 * newer form.
 */
let form: UseFormReturn<TestForm>;

function Form({
  start,
  children,
}: {
  start?: DefaultValues<TestForm>;
  children: (form: UseFormReturn<TestForm>) => ReactNode;
}) {
  const own = useForm<TestForm>({ defaultValues: start });
  // Done in an effect, since rendering itself should not write to a variable outside the
  // component.
  useEffect(() => {
    form = own;
  }, [own]);
  return children(own);
}

const inForm = (children: (form: UseFormReturn<TestForm>) => ReactNode, start?: DefaultValues<TestForm>) => (
  <ThemeProvider>
    <Form start={start}>{children}</Form>
  </ThemeProvider>
);

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
/** The form asks for the focus a moment later, and the field then takes it a moment later. */
const requestFocus = () => {
  act(() => form.setFocus('city'));
  // Separate `act` calls let React commit what the form's focus request caused before the 50 ms of
  // the field begin to pass.
  wait(0);
  wait(50);
};
/**
 * The submit callback is empty because only the validation before it matters. It runs
 * asynchronously, so the result has to be awaited.
 */
const submit = () => act(() => form.handleSubmit(() => {})());

describe('a field that folds to a chip', () => {
  type Settings = Partial<FormFieldInputProps<TestForm>>;
  // The settings are spread last, so a test can even switch `isChipField` off. Without a start
  // value the field begins filled, and therefore as a chip.
  const field = (settings?: Settings, start?: DefaultValues<TestForm>) =>
    inForm(
      ({ control }) => (
        <FormFieldInput control={control} formName="city" label="City" isChipField {...settings} />
      ),
      start ?? { city: 'Berlin' },
    );
  const input = () => screen.getByTestId('TextInput');
  // A chip renders no text input, so the absence of one counts as folded. `queryByTestId` returns
  // null where `getByTestId` would throw.
  const isChip = () => screen.queryByTestId('TextInput') === null;
  // A whole visit with focus, text and blur. It matters that somebody was in the field: one that
  // nobody has entered stays a chip when the form asks for the focus.
  const fold = () => {
    fireEvent(input(), 'focus');
    fireEvent.changeText(input(), 'Bonn');
    fireEvent(input(), 'blur');
  };

  it('starts as a chip when it is filled, and its X opens an empty input with the focus', () => {
    render(field());
    expect(isChip()).toBe(true);
    fireEvent.press(screen.getByRole('button', { name: 'Clear Berlin' }));
    expect(input().props.value).toBe('');
    // 49 ms must not be enough and one more must be, which pins the delay at 50 ms after the
    // press.
    wait(49);
    expect(focus).not.toHaveBeenCalled();
    wait(1);
    expect(focus).toHaveBeenCalledTimes(1);
    fireEvent.changeText(input(), 'B');
    expect(form.getValues('city')).toBe('B');
  });

  it('folds when it is left with a text, and stays open without one', () => {
    render(field({}, { city: '' }));
    fireEvent(input(), 'focus');
    fireEvent(input(), 'blur');
    expect(isChip()).toBe(false);
    fold();
    expect(isChip()).toBe(true);
  });

  // Each case ends the editing while the delayed focus is still pending. The later wait of 100 ms
  // is twice the delay, so a timer that was not cancelled or ignored would show up as a call.
  it.each(['folded again', 'left empty', 'gone'])('takes no late focus when it is %s by then', end => {
    const { unmount } = render(field());
    fireEvent.press(screen.getByRole('button', { name: 'Clear Berlin' }));
    if (end === 'gone') unmount();
    else {
      if (end === 'folded again') fireEvent.changeText(input(), 'Bonn');
      fireEvent(input(), 'blur');
    }
    wait(100);
    expect(focus).not.toHaveBeenCalled();
  });

  // Each row gives the raw text that the input reports after opening on "Bonn", and what the form
  // keeps of it. An addition keeps only the new part, so "Bonnx" leaves "x"; a deletion leaves
  // nothing; a replacement such as "Köln" stays whole; a text that still has mask dots in it is
  // dropped.
  it.each([
    ['a letter more', 'Bonnx', 'x'],
    ['a letter less', 'Bon', ''],
    ['another text in its place', 'Köln', 'Köln'],
    ['a letter inside a masked text', 'Bxo••', ''],
  ])("opens for the form's focus once it was left, and is then typed anew: %s", (_, edit, left) => {
    render(field({}, { city: '' }));
    fold();
    requestFocus();
    expect(input().props.value).toBe('Bonn');
    expect(focus).toHaveBeenCalledTimes(1);
    fireEvent.changeText(input(), edit);
    expect(form.getValues('city')).toBe(left);
    // The second edit is taken as it is, so the special treatment of the old text ends after the
    // first.
    fireEvent.changeText(input(), 'K');
    expect(form.getValues('city')).toBe('K');
  });

  it('is typed anew also by quick letters, which find the old text still there', () => {
    render(field({}, { city: '' }));
    fold();
    requestFocus();
    // Both events still carry the old text, as if the second letter came before the input was
    // redrawn. It has to be cut from each of them: "BonnK" gives "K" and "BonnKö" gives "Kö".
    for (const text of ['BonnK', 'BonnKö']) fireEvent.changeText(input(), text);
    expect(form.getValues('city')).toBe('Kö');
  });

  it("stays a chip for the form's focus while nobody was in it, or when told so", () => {
    render(field());
    requestFocus();
    expect(isChip()).toBe(true);

    // A second, separate form. `screen` and `form` refer to this one from here on.
    render(field({ focusesChipFields: false }, { city: '' }));
    fold();
    requestFocus();
    expect(isChip()).toBe(true);
  });

  it('takes each text from outside, and folds only where it may', () => {
    const { rerender } = render(field({}, { city: '' }));
    // The rerender keeps the mounted form, so the default "Berlin" that comes with it has no
    // effect. "Köln" can only stem from `customContent`.
    rerender(field({ customContent: 'Köln' }));
    expect([form.getValues('city'), isChip()]).toEqual(['Köln', true]);
    // Clearing opens the field first, which shows that a further text from outside is taken, and
    // folds the field, while it stands open.
    fireEvent.press(screen.getByRole('button', { name: 'Clear Köln' }));
    rerender(field({ customContent: 'Bonn' }));
    expect([form.getValues('city'), isChip()]).toEqual(['Bonn', true]);

    // Without `isChipField` the text still reaches the form, but the input stays.
    render(field({ customContent: 'Köln', isChipField: false }));
    expect([form.getValues('city'), isChip()]).toEqual(['Köln', false]);
  });
});

// The columns are the case, the field's settings, the start text and the messages expected on the
// screen. An empty list of messages does not mean that the field passes: every row must end
// invalid.
it.each<[string, Partial<FormFieldInputProps<TestForm>>, string, string[]]>([
  ['a required field', { fieldRequiredErrorMessage: 'Enter a city.' }, '', ['Enter a city.']],
  ['a required field without a message', {}, '', []],
  ['a short text', { minAllowed: 3 }, 'Ab', []],
  ['a rule that answers later', { validate: async () => 'Unknown city.' }, 'Ab', ['Unknown city.']],
])('marks %s, with its message if there is one', async (_, settings, city, messages) => {
  render(
    inForm(({ control }) => <FormFieldInput control={control} formName="city" {...settings} />, { city }),
  );
  await submit();
  expect(form.getFieldState('city').invalid).toBe(true);
  // The messages in the table end with a full stop, and this pattern finds them by it.
  expect(screen.queryAllByText(/\.$/).map(text => text.props.children)).toEqual(messages);
});

// The number is how many Clear buttons there are before anything is typed. `hasClearButton` offers
// one for the text that is there from the start, `hasClearFocusButton` only after a change.
it.each([
  ['once it has changed', { hasClearFocusButton: true }, 0],
  ['while there is one', { hasClearButton: true }, 1],
])('offers to clear a text %s', (_, settings, buttonsAtFirst) => {
  render(
    inForm(({ control }) => <FormFieldInput control={control} formName="city" {...settings} />, {
      city: 'Berlin',
    }),
  );
  expect(screen.queryAllByRole('button', { name: 'Clear' })).toHaveLength(buttonsAtFirst);
  fireEvent.changeText(screen.getByTestId('TextInput'), 'Bonn');
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(form.getValues('city')).toBe('');
});

describe('a drop-down field', () => {
  // The order counts, since the tests below expect Germany as the choice by default and the
  // indexes 1 for France and 2 for the United Kingdom.
  const countries = [
    { value: 'DEU', label: 'Germany' },
    { value: 'FRA', label: 'France' },
    { value: 'GBR', label: 'United Kingdom' },
  ];
  const onSelect = jest.fn();
  const onChipStateChange = jest.fn();
  const field = (settings?: Partial<FormFieldDropDownProps<TestForm>>, start?: DefaultValues<TestForm>) =>
    inForm(
      ({ control }) => (
        <FormFieldDropDown
          control={control}
          formName="country"
          label="Country"
          dropDownItems={countries}
          onSelect={onSelect}
          {...settings}
        />
      ),
      start,
    );
  // Both mocks live as long as the block, and the tests compare whole lists of calls.
  beforeEach(() => {
    onSelect.mockClear();
    onChipStateChange.mockClear();
  });

  it('holds a choice from the start, and follows the preselected one', () => {
    const { rerender } = render(field());
    rerender(field({ preselectedItem: countries[2] }));
    // This item is not in the list, so it must neither change the value nor cause a third call.
    rerender(field({ preselectedItem: { value: 'XXX', label: 'Nowhere' } }));
    expect(onSelect.mock.calls).toEqual([
      ['DEU', 0],
      ['GBR', 2],
    ]);
    expect(form.getValues('country')).toBe('GBR');
  });

  // Turns "AL NY" into two items whose labels equal their codes. The filter drops the blank word
  // that splitting an empty string yields, so that string stands for an empty list.
  const items = (codes: string) =>
    codes
      .split(' ')
      .filter(Boolean)
      .map(value => ({ value, label: value }));
  // An empty list leaves the value alone; only a filled list that lacks it moves the choice to its
  // first item. In the third row NY outlives the empty list and is found again, whereas in the
  // second it gives way to AB once "AB ON" arrives.
  it.each<[string, string[], string]>([
    ['NY', ['AL NY', 'AB ON'], 'AB'],
    ['NY', ['AL NY', '', 'AB ON'], 'AB'],
    ['NY', ['AL NY', '', 'AL NY'], 'NY'],
    ['NY', ['', 'AL NY'], 'NY'],
    ['', ['', 'AL NY'], 'AL'],
  ])('begins with %j, gets the lists %j and ends with %j', (country, lists, expected) => {
    const { rerender } = render(field({ dropDownItems: items(lists[0] ?? '') }, { country }));
    // The first list is passed a second time as a new array with equal items, so a choice must not
    // depend on the identity of the array.
    for (const list of lists) rerender(field({ dropDownItems: items(list) }));
    expect(form.getValues('country')).toBe(expected);
    expect(onSelect.mock.lastCall?.[0]).toBe(expected);
    expect(screen.getByText(expected)).toBeTruthy();
  });

  it('drops a masked value with its list, and is judged anew', async () => {
    const masked = { preselectedItem: { value: '••', label: 'Your state' }, errorMessage: 'Not here.' };
    // Only AB passes. The masked value therefore fails at the submit, and the message has to go
    // once the new list has moved the value to AB.
    const validate = (value: string) => value === 'AB';
    const { rerender } = render(
      field({ ...masked, validate, dropDownItems: items('AL NY') }, { country: '••' }),
    );
    await submit();
    expect(screen.getByText('Not here.')).toBeTruthy();
    rerender(field({ ...masked, validate, dropDownItems: items('AB ON') }));
    // Gives the asynchronous validation of the new value time to finish before the message is
    // looked for.
    await act(async () => {});
    expect(form.getValues('country')).toBe('AB');
    expect(screen.queryByText('Not here.')).toBeNull();
  });

  it('keeps its value while the wheel is open and its list still loads', () => {
    const { rerender } = render(field({ dropDownItems: [] }, { country: 'GBR' }));
    const pressDone = () =>
      fireEvent.press(screen.getByRole('button', { name: 'Done' }), { nativeEvent: {} });
    const open = () => fireEvent.press(screen.getByRole('button', { name: 'Country' }));
    open();
    pressDone();
    // Done on an empty list writes nothing and reports nothing, so the value that waits for its
    // list survives.
    expect([form.getValues('country'), onSelect.mock.calls]).toEqual(['GBR', []]);
    open();
    // The list arrives while the wheel is open. The selected index must follow to 2 before Done is
    // pressed, or Done would write the item at the old index over GBR.
    rerender(field());
    pressDone();
    expect(form.getValues('country')).toBe('GBR');
  });

  it('shows the preselected label for a masked value', () => {
    render(field({ preselectedItem: { value: '••', label: 'Your country' } }, { country: '••' }));
    expect(screen.getByText('Your country')).toBeTruthy();
    expect(form.getValues('country')).toBe('••');
  });

  it('holds what the wheel rests on, and tells it when that is done', () => {
    render(field());
    // Forgets the report of the first choice, which was made when the field appeared.
    onSelect.mockClear();
    fireEvent.press(screen.getByRole('button', { name: 'Country, Germany' }));
    const size = { width: 400, height: 200 };
    // The event is fired at a text within the wheel and climbs to the ancestor that handles it.
    // The offset decides, not the text: 40 selects index 1, which is France.
    fireEvent(screen.getByText('United Kingdom'), 'momentumScrollEnd', {
      nativeEvent: { contentOffset: { x: 0, y: 40 }, contentSize: size, layoutMeasurement: size },
    });
    expect(form.getValues('country')).toBe('FRA');
    expect(onSelect).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole('button', { name: 'Done' }), { nativeEvent: {} });
    expect(onSelect.mock.calls).toEqual([['FRA', 1]]);
    expect(screen.queryByText('Done')).toBeNull();
  });

  it('begins as a chip when told so, until the X is pressed', () => {
    render(field({ isChipField: true, chipFieldContent: 'Te•••', onChipStateChange }));
    fireEvent.press(screen.getByRole('button', { name: 'Clear Te•••' }));
    expect(screen.getByText('Germany')).toBeTruthy();
    // The state is reported once for the chip at the start and once when the X opens the
    // drop-down.
    expect(onChipStateChange.mock.calls).toEqual([[true], [false]]);
  });
});

describe('a date field', () => {
  // These texts also serve as handles: `box` finds a part by its placeholder, wherever the format
  // has put it.
  const placeholder = { mm: 'MM', dd: 'DD', yyyy: 'YYYY' };
  const field = (settings?: Partial<FormDateProps<TestForm>>) =>
    inForm(({ control }) => (
      <FormDate control={control} formName="date" label="Expiry" placeholder={placeholder} {...settings} />
    ));
  const boxes = () => screen.getAllByTestId('TextInput');
  const box = (part: string) => screen.getByPlaceholderText(part);
  const type = (part: string, text: string) => {
    fireEvent(box(part), 'focus');
    fireEvent.changeText(box(part), text);
  };

  // The order of the parts is what counts, not the letters used: "TT/MM/JJJJ" puts the day first,
  // and so does a missing format.
  it.each([
    ['MM/DD/YYYY', 'MM DD YYYY'],
    ['DD/MM/YYYY', 'DD MM YYYY'],
    ['TT/MM/JJJJ', 'DD MM YYYY'],
    [undefined, 'DD MM YYYY'],
  ])('orders its boxes for %s as %s, and two digits lead on', (dateFormat, order) => {
    render(field({ dateFormat }));
    expect(boxes().map(({ props }) => props.placeholder)).toEqual(order.split(' '));
    const [first = '', second = ''] = order.split(' ');
    type(first, '0');
    expect(focus).not.toHaveBeenCalled();
    type(first, '01');
    type(second, '02');
    // `focus` is called without telling arguments, but `mock.contexts` holds the `this` of each
    // call, which is the input that was focused. One digit caused no call, "01" leads to the
    // second box and "02" to the year.
    expect(focus.mock.contexts.map(input => (input as { props: object }).props)).toMatchObject([
      { placeholder: second },
      { placeholder: 'YYYY' },
    ]);
  });

  it('has the old date typed anew as a whole, once, and takes a later scan', () => {
    const { rerender } = render(field({ preFilledDate: '20••-05-01' }));
    expect(boxes().map(({ props }) => props.value)).toEqual(['01', '05', '20••']);
    // The first edit empties the whole old date, so a new month never mixes with the old day or
    // the masked year. The second edit no longer does so, which is why 12 is still there beside
    // 24.
    type('MM', '12');
    type('DD', '24');
    expect(form.getValues('date')).toEqual({ dd: '24', mm: '12', yyyy: '' });
    // The blur of the month arrives after the day has taken the focus. It must not take the Clear
    // button away from the day, which is then emptied alone.
    fireEvent(box('MM'), 'blur');
    fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
    expect(form.getValues('date')).toEqual({ dd: '', mm: '12', yyyy: '' });
    rerender(field({ preFilledDate: '2031-05-01' }));
    expect(form.getValues('date')).toEqual({ dd: '01', mm: '05', yyyy: '2031' });
  });

  it('keeps the reason why it was emptied until somebody types', async () => {
    render(field({ validate: date => (typeof date === 'object' && date.dd !== '') || 'Enter a date.' }));
    await submit();
    // Replaces the rule's own message by hand, so the test can tell whether a later validation has
    // overwritten it.
    act(() => form.setError('date', { type: 'validate', message: 'The licence has expired.' }));
    // The asynchronous `act` lets any validation that the focus might set off finish, so a lost
    // message would be noticed.
    await act(async () => fireEvent(box('DD'), 'focus'));
    expect(screen.getByText('The licence has expired.')).toBeTruthy();
    // After a submit, react-hook-form validates again on change by default. A day of "2" satisfies
    // the rule above, and the error goes.
    await act(async () => fireEvent.changeText(box('DD'), '2'));
    expect(screen.queryByText('The licence has expired.')).toBeNull();
  });

  it('shows its message once', async () => {
    render(field({ validate: () => 'The licence has expired.' }));
    await submit();
    // Three boxes share one form field, so its error could easily be drawn once for each.
    expect(screen.getAllByText('The licence has expired.')).toHaveLength(1);
  });
});

it('leads with the return key to the next field that is shown, and closes the keyboard after the last', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const setFocus = jest.fn();
  // Read by `Fields` at each render, so assigning a new list and rendering again removes fields
  // from the screen.
  let shown: ('name' | 'city' | 'country')[] = ['name', 'city', 'country'];
  function Fields({ control }: Pick<UseFormReturn<TestForm>, 'control'>) {
    // `hidden` is in the order but not rendered, while `country` is rendered but not in the order.
    // The first must be skipped and the second must lead nowhere.
    const { onSubmitEditingHandler } = useFormReturnKeyHandler<TestForm>({
      orderedFormNames: ['name', 'hidden', 'city'],
      setFocus,
      control,
    });
    return shown.map(name => (
      <FormFieldInput
        key={name}
        control={control}
        formName={name}
        testID={name}
        onSubmitEditing={onSubmitEditingHandler(name)}
      />
    ));
  }
  const page = () => inForm(({ control }) => <Fields control={control} />);
  const { rerender } = render(page());
  const pressReturn = (name: string) => fireEvent(screen.getByTestId(name), 'submitEditing');
  // A field outside the order neither moves the focus nor closes the keyboard.
  pressReturn('country');
  expect([setFocus.mock.calls, dismiss.mock.calls]).toEqual([[], []]);
  pressReturn('name');
  expect(setFocus.mock.calls).toEqual([['city']]);
  pressReturn('city');
  expect(dismiss).toHaveBeenCalledTimes(1);

  // A country without cities.
  shown = ['name'];
  // `city` is still in the order but has left the screen, so `name` is now the last field that is
  // shown.
  rerender(page());
  pressReturn('name');
  // The focus was still set only once, and the keyboard was closed a second time.
  expect([setFocus.mock.calls.length, dismiss.mock.calls.length]).toEqual([1, 2]);
});
