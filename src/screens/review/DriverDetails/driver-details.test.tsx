/*
 * Checks the driver details against the real store: hooks or the whole screen are rendered, acted
 * upon, and the resulting commit state is compared. Navigation is mocked, so signing in is
 * simulated by writing the login flag directly. The store is shared by all the tests, which is why
 * the booking, login, modify flag and country list are put back before each one.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { CommitDriver, Country, Phone } from '@/client-library/records';
import {
  commitDriverPhoneInformation,
  setDriverEmail,
  setDriverFirstName,
  setDriverLastName,
} from '@/services/booking/reservation';
import { reservationClean } from '@/services/booking/resets';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectCommitState } from '@/state/selectors/commit-state';
import { setSelectedRegionCode } from '@/state/slices/account';
import { store } from '@/state/store';
import { useSmsNotificationRadioBtn } from '../SmsNotificationRadioBtn/useSmsNotificationRadioBtn';
import { DriverDetails } from './DriverDetails';
import { saveDriverData } from './driver-form';
import { DriverDetailsFooterActionsTestIds, DriverDetailsTestIDs } from './styles';
import { useDriverDetails } from './useDriverDetails';
import { usePromotionalUpdates } from './usePromotionalUpdates';

/**
 * Jest lifts the mock calls above this line and lets their factories refer to outer variables only
 * if the names begin with "mock".
 */
const mockBack = jest.fn();
// Empty route params mean that fromSignIn is undefined, so rendering the whole screen opens
// neither of the sign-in modals.
jest.mock('@/navigation', () => ({ navigateTo: () => {}, useLocalRouteParams: () => ({}) }));
// The extra arrow function delays reading mockBack until navigateBack is called; passing it
// directly could read the constant before it is initialised.
jest.mock('@/navigation/routes', () => ({ navigateBack: () => mockBack() }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * Reads the store afresh at each call, so a result taken before an action does not change with it.
 */
const commit = () => selectCommitState(globalState());

/**
 * Leaving out special_offers writes undefined, which also wipes the preference set by an earlier
 * test.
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
 * Replaces the whole country list with a single entry for GB, whose flag decides whether the
 * offers box starts ticked.
 */
const letBritainTick = (default_email_opt_in: boolean) =>
  globalDispatch(
    setNuviState(key('nuvi.tovo.location.countries.countries'), [
      { country_code: 'GB', country_content: { default_email_opt_in } } as Country,
    ]),
  );

// The void operator keeps the callback from returning the spy, as Jest expects a hook to return
// nothing or a promise.
beforeAll(() => void jest.spyOn(console, 'log').mockImplementation());
beforeEach(() => {
  reservationClean();
  signIn(false);
  changeBooking(false);
  letBritainTick(false);
});

// Rendering the hook is enough to record consent as true. The second button is the refusal, and
// pressing it must change both the booking and the buttons' status.
test('Whoever is asked about text messages agrees until they say no', () => {
  const { result } = renderHook(() => useSmsNotificationRadioBtn(false), { wrapper });
  expect(commit()?.auto_comms_consent_opt_in).toBe(true);
  act(() => result.current.buttons[1]?.onPress?.());
  expect(commit()?.auto_comms_consent_opt_in).toBe(false);
  expect(result.current.buttons.map(({ status }) => status)).toEqual(['unselected', 'selected']);
});

// The third row has the country default on and still expects false, so that default applies to
// guests and not to members. In the fourth the question is hidden, yet the booking must hold true.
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
  // The press has to reverse the recorded answer from either starting value, even in the row where
  // the box is not shown.
  act(() => result.current.onCheckboxPress());
  expect(commit()?.driver_info?.request_email_promotions).toBe(!answer);
});

// The hook is mounted for a guest with the default off, then the login arrives. The answer must
// follow the profile without a new mount.
test('A guest who turns out to be a member keeps the offers of the profile', () => {
  renderHook(usePromotionalUpdates, { wrapper });
  act(() => signIn(true, true));
  expect(commit()?.driver_info?.request_email_promotions).toBe(true);
});

const masked = { phoneNumber: '•••••0123', emailAddress: 'a•••@example.com' };

// Each row gives the modify flag, the contact fields that replace the typed ones, and what the
// booking must then hold. The second expects no phone at all; the third keeps the masked number,
// with FR as its country.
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
  setSelectedRegionCode('FR');
  const typed = { firstName: ' Gwen ', lastName: 'Guest', phoneNumber: '0123456', emailAddress: 'g@x.com' };
  // A first save leaves '99' in the booking. The masked case then proves that the second save
  // removes an earlier phone, rather than merely adding none.
  saveDriverData({ ...typed, phoneNumber: '99' });
  saveDriverData({ ...typed, ...contact });
  expect(commit()?.driver_info).toEqual({
    first_name: 'Gwen',
    last_name: 'Guest',
    email_address: 'g@x.com',
    ...expected,
  });
});

// The booking's phone is French while GB is the selected region. Saving untouched details must not
// move the number to GB, so the driver has to equal the copy taken beforehand.
test('A changed booking keeps its driver, also one with a phone from abroad', async () => {
  setDriverFirstName('Bob');
  setDriverLastName('Hay');
  setDriverEmail('b•••@example.com');
  commitDriverPhoneInformation('•••••0123', 'FR', 'HOME');
  const before = commit()?.driver_info;
  signIn(true);
  changeBooking(true);
  setSelectedRegionCode('GB');
  const { result } = renderHook(useDriverDetails, { wrapper });
  expect(result.current).toMatchObject({ driverName: 'Bob Hay', isGuest: false, savesChange: true });
  // The asynchronous act lets the form's validation and the save finish before the expectations
  // run.
  await act(async () => result.current.handleContinueClicked());
  expect(mockBack).toHaveBeenCalledTimes(1);
  expect(commit()?.driver_info).toEqual(before);
});

// The booking starts with a guest's own details while the profile holds different, masked ones.
// Pressing sign-in alone must leave the booking as it was; only the login flag may bring in the
// profile's contact.
test('Only who has really signed in goes on with the phone and the e-mail of the profile', async () => {
  const phone: Phone = {
    phone_number: '',
    mask_phone_number: '•••••0123',
    phone_type: 'HOME',
    country_code: 'US',
  };
  const contact = { mask_email: 'a•••@example.com', phones: [phone] };
  globalDispatch(setNuviState(key('nuvi.session.prax.profile.contact_profile'), contact));
  setDriverEmail('gwen@example.com');
  commitDriverPhoneInformation('0123456', 'GB', 'HOME');
  const { result } = renderHook(useDriverDetails, { wrapper });
  await act(async () => result.current.handleSignInClicked());
  expect(commit()?.driver_info).toMatchObject({
    email_address: 'gwen@example.com',
    phone: { phone_number: '0123456' },
  });

  await act(async () => signIn(true));
  expect(selectBookingDriver(globalState())).toMatchObject({
    email: 'a•••@example.com',
    phoneNumber: '•••••0123',
  });
  // The region follows the profile's phone, US, and no longer the GB of the guest's number.
  expect(result.current.regionCode).toBe('US');
});

// The order of the two rounds matters. The first changes only the ending of a masked address,
// which must be refused, so the booking keeps the .com address. The second types a full address,
// which replaces it.
test('The booking takes no hidden address of which people have changed a part', async () => {
  setDriverEmail('a•••@example.com');
  commitDriverPhoneInformation('•••••0123', 'GB', 'HOME');
  changeBooking(true);
  render(<DriverDetails />, { wrapper });
  for (const [typed, taken] of [
    ['a•••@example.org', 'a•••@example.com'],
    ['alice@example.org', 'alice@example.org'],
  ]) {
    fireEvent.changeText(screen.getByTestId(DriverDetailsTestIDs.emailAddress), typed);
    // The press also counts when the form is invalid, because FooterActions gives its buttons the
    // same handler for disabled presses.
    await act(
      async () => void fireEvent.press(screen.getByTestId(DriverDetailsFooterActionsTestIds.continue)),
    );
    expect(commit()?.driver_info?.email_address).toBe(taken);
  }
});
