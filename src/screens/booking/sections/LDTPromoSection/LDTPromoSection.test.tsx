/*
 * Checks which rows the promo section shows for each mix of props, and how they replace one
 * another. A small parent component keeps the state that the section itself does not hold, so
 * presses have their real effect. Tracked actions and the cancelling of a deal go into one list,
 * which shows their order as well.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { ToggleTestIds } from '@/design-system';
import { LDTButtonTestIds } from '@/components/LDTButton/LDTButton';
import { LDTPromoSection, type LDTPromoSectionProps } from './LDTPromoSection';
import { LDTPromoInputTestIds } from './styles';

/**
 * Starts with mock so that the lifted factory below may use it.
 */
const mockEvents: string[] = [];
// The rest of the module stays real, so the section still finds its AnalyticsAction values.
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  trackActionForAdobe: ({ action }: { action: string }) => void mockEvents.push(action),
}));

/**
 * Makes a callback that leaves its name in the list when it runs.
 */
const note = (name: string) => () => void mockEvents.push(name);

/** Holds what the screen holds. */
function Section(props: Partial<LDTPromoSectionProps>) {
  // An account is in use from the start when there is one. A case that passes useCID itself
  // overrides this, because its props are spread last.
  const [useCID, setUseCID] = useState(props.contractNumber !== undefined);
  const [isOpen, setIsOpen] = useState(false);
  const [promoCode, setPromoCode] = useState('');
  return (
    <LDTPromoSection
      contractNumber=""
      isModify={false}
      useCID={useCID}
      setUseCID={setUseCID}
      showPromoInput={isOpen}
      onShowPromoInput={() => setIsOpen(true)}
      onHidePromoInput={() => setIsOpen(false)}
      promoCode={promoCode}
      onChangePromoCode={setPromoCode}
      handleOnDealSelectedCancel={note('no deal')}
      {...props}
    />
  );
}

/**
 * Functions and not results, so that each call looks at the screen as it is then.
 */
const rows = {
  deal: () => screen.queryByText('Weekend Special'),
  contract: () => screen.queryByText('Acme Ltd'),
  account: () => screen.queryByTestId(ToggleTestIds.container),
  button: () => screen.queryByTestId(LDTButtonTestIds.ldtButtonTestId),
  input: () => screen.queryByTestId(LDTPromoInputTestIds.ldtPromoTestId),
};
/**
 * Names the rows that are found, in the order of the keys above and not of the screen. Expected
 * lists must keep that order: 'account' before 'button'.
 */
const shown = () => Object.entries(rows).flatMap(([name, find]) => (find() ? [name] : []));
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

const dealSelected = { contract_name: 'Weekend Special' };
const prepopulatedContract = { contract_name: 'Acme Ltd' };

beforeEach(() => void (mockEvents.length = 0));

// Each case gives the props and the rows they must lead to. The deal case also has an account, and
// the first change also has a deal, so they prove which one goes first.
test.each<[string, Partial<LDTPromoSectionProps>, string[]]>([
  ['a guest', {}, ['button']],
  ['a member with an account', { contractNumber: 'CORP1' }, ['account']],
  ['a member who does not use it', { contractNumber: 'CORP1', useCID: false }, ['account', 'button']],
  ['a deal, whatever else there is', { contractNumber: 'CORP1', dealSelected }, ['deal']],
  [
    'a change of a booking with a contract',
    { isModify: true, prepopulatedContract, dealSelected },
    ['contract'],
  ],
  [
    'a change of one without',
    { isModify: true, contractNumber: 'CORP1', useCID: false },
    ['account', 'button'],
  ],
  ['a new booking after one with a contract', { prepopulatedContract }, ['button']],
])('%s shows its one way to a discount', (_, props, expected) => {
  render(<Section {...props} />);
  expect(shown()).toEqual(expected);
  // Only the cases that change a booking go on to the presses.
  if (!props.isModify) return;

  // What is booked stays.
  for (const button of screen.queryAllByRole('button')) fireEvent.press(button);
  // The same rows and an empty list: no press opened the field, dropped the contract or tracked
  // anything.
  expect([shown(), mockEvents]).toEqual([expected, []]);
});

test('without the account a code can be entered at once, and what is cleared does not come back', () => {
  render(<Section contractNumber="CORP1" />);
  const use = (isUsed: boolean) =>
    fireEvent(screen.getByTestId(ToggleTestIds.container), 'valueChange', isUsed);
  // CORP1 starts in use, so the first flip is to off, and it must bring the field without a press
  // on the button.
  use(false);
  expect(shown()).toEqual(['account', 'input']);
  // Opening the field is tracked before the toggle, because the section opens it first.
  expect(mockEvents).toEqual(['date_time:contract id open', 'date time:home:contract id toggle off']);

  // The code is typed and cleared, which brings the button back; pressing that must then show an
  // empty field and not PROMO1.
  fireEvent.changeText(screen.getByTestId(LDTPromoInputTestIds.ldtPromoTestId), 'PROMO1');
  press(LDTPromoInputTestIds.ldtPromoClearButtonTestId);
  expect(shown()).toEqual(['account', 'button']);
  press(LDTButtonTestIds.ldtButtonTestId);
  // The server knows codes in capitals only.
  expect(screen.getByTestId(LDTPromoInputTestIds.ldtPromoTestId).props).toMatchObject({
    value: '',
    autoCapitalize: 'characters',
  });
  // The field is still open in the parent's state here, yet it must leave the screen.
  use(true);
  expect(shown()).toEqual(['account']);
  expect(mockEvents.at(-1)).toBe('date time:home:contract id toggle on');
});
