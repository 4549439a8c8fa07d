/*
 * Checks what the text message choice, the offers box and saveDriverData leave in the commit
 * state, without rendering the screen. The tests write login, country and modify flags straight
 * into the shared store, and those are reset before each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { CommitDriver, Country } from '@/client-library/records';
import { reservationClean } from '@/services/booking/resets';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectCommitState } from '@/state/selectors/commit-state';
import { setSelectedRegionCode } from '@/state/slices/account';
import { store } from '@/state/store';
import { useSmsNotificationRadioBtn } from '../SmsNotificationRadioBtn/useSmsNotificationRadioBtn';
import { saveDriverData } from './driver-form';
import { usePromotionalUpdates } from './usePromotionalUpdates';

// An empty module is enough here: the imports can be resolved, and none of these tests navigates.
jest.mock('@/navigation', () => ({}));

/**
 * The hooks read the same store that commit and the helpers below use, so a dispatch from outside
 * reaches them.
 */
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const commit = () => selectCommitState(globalState());

/**
 * Both values are written each time, so signIn(false) also removes a preference left by the
 * previous test.
 */
const signIn = (isSignedIn: boolean, special_offers?: boolean) => {
  globalDispatch(setNuviState(key('nuvi.session.tovo.logged_in'), isSignedIn));
  globalDispatch(
    setNuviState(key('nuvi.session.prax.profile.preference.email_preference.special_offers'), special_offers),
  );
};
const changeBooking = (isChanging: boolean) =>
  globalDispatch(setNuviState(key('nuvi.session.tovo.reservation.modify'), isChanging));
/**
 * GB becomes the only country in the list; rows that need a ticked box turn its flag on.
 */
const letBritainTick = (default_email_opt_in: boolean) =>
  globalDispatch(
    setNuviState(key('nuvi.tovo.location.countries.countries'), [
      { country_code: 'GB', country_content: { default_email_opt_in } } as Country,
    ]),
  );

// The booking is cleaned first, then the flags that decide the default answers are put back to a
// guest with a new booking.
beforeEach(() => {
  reservationClean();
  signIn(false);
  changeBooking(false);
  letBritainTick(false);
});

// Consent is recorded on mount, before any press. Afterwards the statuses must read unselected,
// selected, in the order of the buttons.
test('Whoever is asked about text messages agrees until they say no', () => {
  const { result } = renderHook(() => useSmsNotificationRadioBtn(false), { wrapper });
  expect(commit()?.auto_comms_consent_opt_in).toBe(true);
  act(() => result.current.buttons[1]?.onPress?.());
  expect(commit()?.auto_comms_consent_opt_in).toBe(false);
  expect(result.current.buttons.map(({ status }) => status)).toEqual(['unselected', 'selected']);
});

// A guest's answer starts from the country default, a member's from the profile: the member
// without offers gets false although the default is true.
test.each([
  ['a guest', false, undefined, false, { asks: true, answer: false }],
  ['a guest where the box is ticked beforehand', false, undefined, true, { asks: true, answer: true }],
  ['a member without offers', true, false, true, { asks: true, answer: false }],
  ['a member with offers', true, true, false, { asks: false, answer: true }],
])('Offers by e-mail for %s', (_, isMember, receivesOffers, isTicked, { asks, answer }) => {
  signIn(isMember, receivesOffers);
  letBritainTick(isTicked);
  const { result } = renderHook(usePromotionalUpdates, { wrapper });
  expect(result.current).toMatchObject({ shouldShow: asks, isChecked: answer });
  expect(commit()?.driver_info?.request_email_promotions).toBe(answer);
  act(() => result.current.onCheckboxPress());
  expect(commit()?.driver_info?.request_email_promotions).toBe(!answer);
});

// The login comes after the mount, so this covers the answer being renewed and not only its first
// value.
test('A guest who turns out to be a member keeps the offers of the profile', () => {
  renderHook(usePromotionalUpdates, { wrapper });
  act(() => signIn(true, true));
  expect(commit()?.driver_info?.request_email_promotions).toBe(true);
});

/**
 * Replaces the typed contact in the last two rows; the dots are what mark the number as masked.
 */
const masked = { phoneNumber: '•••••0123', emailAddress: 'a•••@example.com' };

// The same masked number ends differently: a new booking drops the phone, a changed one keeps it
// with its dots.
test.each<[string, boolean, Partial<typeof masked>, CommitDriver]>([
  ['typed', false, {}, { phone: { phone_number: '0123456', country_code: 'FR', phone_type: 'HOME' } }],
  ['the profile has', false, masked, { email_address: masked.emailAddress }],
  [
    'the changed booking has',
    true,
    masked,
    {
      email_address: masked.emailAddress,
      phone: { phone_number: masked.phoneNumber, country_code: 'FR', phone_type: 'HOME' },
    },
  ],
])('The booking takes the driver as %s', (_, isChanging, contact, expected) => {
  changeBooking(isChanging);
  // Selected before saving, because the country of a committed phone is taken from this setting.
  setSelectedRegionCode('FR');
  const typed = { firstName: ' Gwen ', lastName: 'Guest', phoneNumber: '0123456', emailAddress: 'g@x.com ' };
  // Puts a phone into the booking first, so that the row without one shows a real removal.
  saveDriverData({ ...typed, phoneNumber: '99' });
  saveDriverData({ ...typed, ...contact });
  // The row's expectation is spread last, so its e-mail address overrides the typed one. The name
  // has lost the spaces around ' Gwen '.
  expect(commit()?.driver_info).toEqual({
    first_name: 'Gwen',
    last_name: 'Guest',
    email_address: 'g@x.com',
    ...expected,
  });
});
