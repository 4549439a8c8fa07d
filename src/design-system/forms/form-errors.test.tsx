/*
 * Checks when the error banner shows, which lines it lists and when it scrolls, using a real
 * react-hook-form form. `Banner` registers two fields without inputs, and their rules answer with
 * the texts that a test passes in. Errors arise either from a submit or directly through `refuse`,
 * and `texts` reads back what is drawn.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, type RefObject } from 'react';
import { useForm, type UseFormReturn } from 'react-hook-form';
import type { ScrollView } from 'react-native';

import { i18n } from '@/localization';

import { FormErrors, type FormErrorsProps } from './form-errors';

interface Names {
  first: string;
  last: string;
}

let form: UseFormReturn<Names>;
const scrollTo = jest.fn();
/**
 * The banner calls nothing but `scrollTo` on the ref, so a bare object behind a cast is enough.
 */
const scrollView = { current: { scrollTo } } as unknown as RefObject<ScrollView>;

function Banner({ rules = {}, ...settings }: Partial<FormErrorsProps<Names>> & { rules?: Partial<Names> }) {
  const own = useForm<Names>({ defaultValues: { first: '', last: '' } });
  // A text makes the field fail with that message, and undefined lets it pass. Registering at each
  // render keeps the rules in step with the props.
  for (const name of ['first', 'last'] as const) own.register(name, { validate: () => rules[name] });
  useEffect(() => {
    form = own;
  }, [own]);
  return (
    <FormErrors
      title="Check these"
      formStates={own.formState}
      parentScrollViewRef={scrollView}
      {...settings}
    />
  );
}

beforeEach(() => {
  scrollTo.mockClear();
  i18n.install('en_GB', { duplicate_email_inline_error: 'Already in use' });
});

const submit = () => act(() => form.handleSubmit(() => {})());
/**
 * The title comes first, then all error lines as one string. A hidden banner gives an empty list.
 */
const texts = () => screen.queryAllByTestId('Text').map(({ props }) => props.children);
const refuse = (name: keyof Names, type: string, message = '') =>
  act(() => form.setError(name, { type, message }));

it("lists the form's own errors after a submit, and scrolls to them once", async () => {
  render(<Banner rules={{ first: 'No first name', last: 'No last name' }} />);
  // Validates without a submit: the errors exist, but the form's own must not show yet.
  await act(() => form.trigger());
  expect(texts()).toEqual([]);
  await submit();
  // `isSubmitted` stays true from the first submit on, so the effect that scrolls does not run
  // again.
  await submit();
  expect(texts()).toEqual(['Check these', '•  No first name\n•  No last name']);
  expect(scrollTo.mock.calls).toEqual([[{ y: 0, animated: true }]]);
});

// An unlisted error counts as a one-letter entry. As the first entry it suppresses the block of
// lines, so only the title is left; as the last it draws nothing, and "Missing" keeps its line
// break. In the third row "Missing_first" has no entry in the map, so only "Last name" appears.
it.each<[string, Partial<Names>, Partial<FormErrorsProps<Names>>, string[]]>([
  ['an unlisted one first', { first: 'NON_DISPLAY_ERROR', last: 'Missing' }, {}, ['Check these']],
  [
    'an unlisted one last',
    { first: 'Missing', last: 'NON_DISPLAY_ERROR' },
    {},
    ['Check these', '•  Missing\n'],
  ],
  [
    'one text for two fields',
    { first: 'Missing', last: 'Missing' },
    { useAppendedFormNames: true, errorToKeyMap: { Missing_last: 'Last name' } },
    ['Check these', '•  Last name'],
  ],
  ['an address in use', { first: 'Missing', last: 'Already in use' }, {}, []],
])('shows for %s what it should', async (_, rules, settings, expected) => {
  render(<Banner rules={rules} {...settings} />);
  await submit();
  expect(texts()).toEqual(expected);
});

it('shows what the server refused at once, until an error of the form comes after it', () => {
  render(<Banner errorToKeyMap={{ RNTR1: 'Name as in your passport' }} />);
  // The code after "=" is looked up in the map, and the message beside it is not shown. No submit
  // is needed for such an error.
  refuse('first', 'api=RNTR1', 'Not accepted');
  expect(texts()).toEqual(['Check these', '•  Name as in your passport']);
  refuse('last', 'validate', 'Missing');
  // The last error read decides the source. It is now one of the form's own, which waits for a
  // submit, so the whole banner goes.
  expect(texts()).toEqual([]);
  expect(scrollTo).not.toHaveBeenCalled();
});
