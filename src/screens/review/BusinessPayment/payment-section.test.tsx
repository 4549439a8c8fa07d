/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';

import { commitBooking, makeCommitBody } from '@/services/booking/commit';
import { switchPayment } from '@/services/booking/car-changes';
import { commitAdditionalInfo } from '@/services/booking/commit-state-setters';
import {
  initiateReservation,
  modifyStart,
  setBillingAccountType,
  setPaymentIds,
} from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import {
  retrieveReservation,
  selectVehicleAndUpdateRes,
  startAnotherReservation,
} from '@/services/calls/booking';
import { getCurrentSession, loginService } from '@/services/calls/session';
import { sampleTrip, startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { globalState } from '@/state/global-store';
import { selectCommitState, selectConfirmationBillingAccountNumber } from '@/state/selectors/commit-state';
import { SAMPLE_PASSWORD } from '../../../../sandbox/data/people';
import { usePaymentMethodSection } from './usePaymentMethodSection';
import { useShouldDisplayPaymentSection } from './useShouldDisplayPaymentSection';

/**
 * One sandbox serves all tests, and the store outlives each of them too, so both are put back
 * before every test.
 */
let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
// The sandbox goes first, so that the session fetched next is already that of the reset server.
// Cleaning the reservation then drops what an earlier test had booked in the store.
beforeEach(async () => {
  sandbox.reset();
  await getCurrentSession(true);
  reservationClean();
});
afterAll(() => sandbox.close());

const signIn = (member: string) =>
  loginService({
    username: `${member}@example.com`,
    password: SAMPLE_PASSWORD,
    remember_credentials: false,
  });

/**
 * Goes as far as a review page needs: a member, a reservation under the contract, and a car. The
 * sign-in comes first, so that the reservation is started as this member.
 */
async function begin(member: string, contract_number?: string) {
  await signIn(member);
  await initiateReservation({ payload: { ...sampleTrip, contract_number } });
  await selectVehicleAndUpdateRes({ code: 'ECAR' }, false);
}

/** Opens the section as a review page does, and tells what the booking would be sent with. */
function open() {
  // Each call mounts a hook of its own on the shared store, so two sections can be open at once.
  // Presses read result.current when they happen and so use the handlers of the latest render.
  // billedTo gives undefined before the first report, and null once the renter pays.
  const handleChangeBilling = jest.fn();
  const { result } = renderHook(() => usePaymentMethodSection({ handleChangeBilling }), { wrapper });
  return {
    section: () => result.current,
    billedTo: () => handleChangeBilling.mock.lastCall?.[0],
    choose: (press: (section: typeof result.current) => void) => act(() => press(result.current)),
  };
}
/**
 * What the store would send, as saved ids, typed number and type. Undefined in the first place
 * means that there are no payment ids at all.
 */
const booked = () => {
  const {
    payment_ids: ids,
    billing_account: number,
    billing_account_type: type,
  } = selectCommitState(globalState()) ?? {};
  return [ids?.join(), number, type];
};

test('a company is billed by a saved or a typed number, and not once the renter pays', async () => {
  // This member has the saved numbers 55501 and 55502 and no saved card. Index 2 is therefore the
  // typed number.
  await begin('carl', 'CORP1');
  expect(renderHook(useShouldDisplayPaymentSection, { wrapper }).result.current).toBe(true);
  const { section, billedTo, choose } = open();
  // With no number carried along, findChoice lets the renter pay. bookFirstChoice writes neither a
  // missing card nor NONE, so the booking stays untouched until something is pressed.
  expect(booked()).toEqual([undefined, undefined, undefined]);

  choose(({ toggleBillingCheckbox }) => toggleBillingCheckbox());
  // A saved number travels among the payment ids with the type NONE; billing_account is for typed
  // numbers only.
  expect([...booked(), billedTo()]).toEqual(['55501', undefined, 'NONE', expect.any(String)]);
  choose(({ togglePayCheckbox }) => togglePayCheckbox());
  expect([...booked(), billedTo()]).toEqual([undefined, undefined, 'NONE', null]);
  // NONE without an id points behind the saved cards, which is index 0 when there are none.
  expect(section()).toMatchObject({ isBilled: false, cardIndex: 0 });

  choose(({ toggleBillingCheckbox }) => toggleBillingCheckbox());
  choose(({ chooseBilling }) => chooseBilling(2));
  choose(({ typeNumber }) => typeNumber('7788'));
  expect([...booked(), section().isNumberTyped]).toEqual([undefined, '7788', 'CUSTOM', true]);
  // Choosing a saved number removes the typed one from the booking, but the section remembers it,
  // so going back to index 2 books 7788 again.
  choose(({ chooseBilling }) => chooseBilling(1));
  expect(booked()).toEqual(['55502', undefined, 'NONE']);
  choose(({ chooseBilling }) => chooseBilling(2));
  expect(booked()).toEqual([undefined, '7788', 'CUSTOM']);

  // A review page above this one.
  const above = open();
  // The second section has no earlier choice of its own. It reads CUSTOM and 7788 from the booking
  // and so starts on the typed number.
  expect([above.section().isBilled, above.section().typedNumber, above.billedTo()]).toEqual([
    true,
    '7788',
    'Acme Ltd',
  ]);
  above.choose(({ chooseBilling }) => chooseBilling(0));
  // The section below follows the booking to index 0, yet still knows 7788 from its own last
  // choice.
  expect(section()).toMatchObject({ isBilled: true, billingIndex: 0, typedNumber: '7788' });

  commitAdditionalInfo({ id: '1', sequence: 1, value: 'Sales' });
  await commitBooking(makeCommitBody);
  // Only the ending is compared, and it is that of 55501.
  expect(selectConfirmationBillingAccountNumber(globalState())).toMatch(/01$/);
});

test('the renter pays with the preferred card, another one or one that is not saved', async () => {
  await begin('ann', 'BILL1');
  const { section, billedTo, choose } = open();
  // Four saved cards, and behind them at index 4 the one that is not saved.
  expect(section().cardOptions).toHaveLength(5);
  // The first card is booked at once as the preferred one. The type stays unset, because
  // bookFirstChoice does not write NONE.
  expect(booked()).toEqual(['K2-4', undefined, undefined]);
  choose(({ chooseCard }) => chooseCard(4));
  // There is no saved card at index 4, so the ids are cleared. NONE without an id is what
  // findChoice later reads as index 4 again.
  expect(booked()).toEqual([undefined, undefined, 'NONE']);
  expect(section().cardIndex).toBe(4);

  choose(({ toggleBillingCheckbox }) => toggleBillingCheckbox());
  // The contract has its own account, so EXISTING is enough and neither an id nor a number is
  // sent.
  expect([...booked(), billedTo()]).toEqual([undefined, undefined, 'EXISTING', '700100']);
  choose(({ togglePayCheckbox }) => togglePayCheckbox());
  // While the company was billed, the card index was kept from the last choice.
  expect(section().cardIndex).toBe(4);
});

test('a booking that is billed already stays so when it is changed', async () => {
  await signIn('carl');
  await retrieveReservation({ confirmationNumber: '70033', firstName: 'Carl', lastName: 'Meyer' });
  await modifyStart();
  const { section, billedTo, choose } = open();
  const number = selectConfirmationBillingAccountNumber(globalState());
  // In a changed booking the carried number is the confirmed one. It matches no saved number, so
  // it counts as typed.
  expect(section()).toMatchObject({ isBilled: true, isNumberTyped: true, typedNumber: number });
  expect([...booked(), billedTo()]).toEqual([undefined, number, 'CUSTOM', 'Acme Ltd']);
  // Committed without a press, to show that merely opening the section keeps the number.
  await commitBooking(makeCommitBody);
  expect(selectConfirmationBillingAccountNumber(globalState())).toBe(number);
  choose(({ typeNumber }) => typeNumber(''));
  // An emptied field is still a typed number: bookChoice unsets the account only when the number
  // is undefined.
  expect(booked()).toEqual([undefined, '', 'CUSTOM']);
});

test('a new booking is not billed as one that was given up, though the server repeats its number', async () => {
  await retrieveReservation({ confirmationNumber: '70024', firstName: 'Ann', lastName: 'Lee' });
  await startAnotherReservation(['corporate_account', 'billing_number']);
  reservationClean();
  await initiateReservation({ payload: { ...sampleTrip, contract_number: 'CORP1' }, fullyReset: true });
  // Makes sure that the server does repeat a number; otherwise the checks below would prove
  // nothing.
  expect(selectConfirmationBillingAccountNumber(globalState())).not.toBeNull();
  const { section } = open();
  // isBilled is false only because selectCarriedNumber gives undefined here. Even an empty carried
  // number would count as billed.
  expect(section()).toMatchObject({ isBilled: false, typedNumber: '' });
  expect(booked()).toEqual([undefined, undefined, undefined]);
});

test('whoever pays now pays by card, and finds the earlier choice when paying later after all', async () => {
  // Builds the body that a commit would send and looks at its three payment fields, without
  // committing.
  const sent = (cardSessionId?: string) => {
    const { payment_ids, billing_account, billing_account_type } = makeCommitBody(cardSessionId);
    return [payment_ids, billing_account, billing_account_type];
  };
  await begin('carl', 'CORP1');
  await selectVehicleAndUpdateRes({ code: 'ICAR' }, false);
  open().choose(({ toggleBillingCheckbox }) => toggleBillingCheckbox());
  // Kept for the comparison after switching there and back: 55501 with the type NONE.
  const chosen = booked();

  const { result: isOffered } = renderHook(useShouldDisplayPaymentSection, { wrapper });
  await act(switchPayment);
  expect(isOffered.current).toBe(false);
  // The new card takes the place of 55501, and both billing fields are left out.
  expect(sent('new-card')).toEqual([['new-card'], undefined, undefined]);
  await act(switchPayment);
  // Paying now has only left the choice out of the body; in the store it stayed as it was.
  expect([isOffered.current, booked()]).toEqual([true, chosen]);

  // A change of what is paid already needs no new card.
  await retrieveReservation({ confirmationNumber: '70021', firstName: 'Ann', lastName: 'Lee' });
  await modifyStart();
  // Billing values are set on purpose, to show that none of them reaches the body of a booking
  // that is already paid.
  setBillingAccountType('EXISTING');
  setPaymentIds(['55501']);
  expect(sent()).toEqual([['paid-before'], undefined, undefined]);
});
