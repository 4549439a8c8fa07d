/*
 * Checks what the banner says and does on different screens, for different balances and bookings.
 * It runs with a real router and the global store, because the banner takes its behaviour from the
 * route name and from session state. Each test calls show to fill the store and render, then
 * presses the button or reads the text.
 */
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { TestRoot } from '@/navigation/testing-root';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { hideModal } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalText, selectModalVisible, selectShowRedemptionPoints } from '@/state/selectors/app-ui';
import { setShowRedemptionPoints } from '@/state/slices/booking';
import { KovaraPlusBanner, type KovaraPlusBannerProps } from './KovaraPlusBanner';
import { SolvaneClubBannerIds as ids } from './styles';

// The route name decides between the banner's texts, so the router and the routes have to be the
// real ones here.
jest.unmock('expo-router');
jest.unmock('@/navigation/routes');
// Just the tracking call is replaced; the hook still needs the real AnalyticsAction values.
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  trackActionForAdobe: jest.fn(),
}));
// Resolves with nothing by default, so a test that wants a failure has to ask for it.
jest.mock('@/services/calls/booking', () => ({ selectVehicleAndUpdateRes: jest.fn(async () => {}) }));

/**
 * The two codes differ on purpose: the removal test can then tell which one is sent. The 1000
 * points are what a balance is compared with.
 */
const booked = {
  code: 'ECAR',
  selected_car_class_code: 'ICAR',
  name: 'Intermediate',
  redemption_points: 1000,
  redemption_day_count: 0,
};

interface Situation {
  balance?: { points_to_date?: number; points_balance_status_type?: string; points_expiration_date?: string };
  days?: number;
  reason?: string;
  props?: KovaraPlusBannerProps;
}

/**
 * The store outlives a single test, so the modal and the points flag are reset before each render.
 */
function show(route: string, { balance, days = 0, reason, props }: Situation = {}) {
  act(() => {
    hideModal();
    setShowRedemptionPoints(false);
    // 5000 points unless balance says otherwise, since it is spread last.
    const profile = { profile: { basic_profile: { loyalty_data: { points_to_date: 5000, ...balance } } } };
    void globalDispatch(setNuviState(key('nuvi.session.prax.profile'), profile as never));
    // The return on 9 July is the yardstick for expiry: points that end on the 8th are lost before
    // it, those that end on the 9th are not.
    const reservation = {
      return_time: '2026-07-09T10:00',
      car_classes: [{ code: 'ECAR', kplus_max_redemption_days_reason: reason }],
      car_class_details: { ...booked, redemption_day_count: days },
    };
    void globalDispatch(setNuviState(key('nuvi.session.prax.reservation'), reservation as never));
  });
  const Page = () => <KovaraPlusBanner {...props} />;
  const Other = () => null;
  return renderRouter(
    { _layout: TestRoot, [route]: Page, redeemPointsScreen: Other },
    { initialUrl: `/${route}` },
  );
}

/**
 * Looks the button up anew at each press, as its label changes in between.
 */
const press = () => act(() => fireEvent.press(screen.getByTestId(ids.textButton)));

const tooFew = { shouldShowNotEnoughPoints: true };
const suspended = { points_balance_status_type: 'Suspended' };

test.each<[string, Situation, string]>([
  ['vehicleClass', {}, 'redemption_header_points_show_label'],
  ['vehicleClass', { balance: suspended }, 'redemption_header_points_show_label'],
  ['vehicleClass', { props: tooFew }, 'redemption_header_points_show_label'],
  ['vehicleClass', { props: tooFew, balance: { points_to_date: 1000 } }, 'not_enough_points'],
  ['vehicleClass', { balance: { points_expiration_date: '2026-07-08' } }, 'points_expire_black_banner'],
  ['vehicleClass', { balance: { points_expiration_date: '2026-07-09' } }, 'points_show_label'],
  ['vehicleClass', { props: { isTruckLocation: true } }, 'truck_location_vehicle_no_redemption_auth'],
  ['reviewAndReserve', {}, 'redemption_redeem_points'],
  ['reviewAndReserve', { days: 2 }, 'redemption_remove_point_button_title'],
  ['reviewAndReserve', { balance: suspended }, 'not_enough_points'],
])('on %s with %j it says %s', (route, situation, text) => {
  show(route, situation);
  // The button and the plain text exclude each other, so whichever is found holds the words.
  const right = screen.queryByTestId(ids.textButton)?.props.accessibilityLabel as string | undefined;
  const words = right ?? (screen.getByTestId(ids.textWithoutButton).props.children as string);
  expect(words).toContain(text);
});

it('shows the points on the cards, and hides them again', () => {
  show('vehicleClass');
  const seen = [press, press].map(act => {
    act();
    return selectShowRedemptionPoints(globalState());
  });
  expect(seen).toEqual([true, false]);
});

// One day is redeemed here as well, which shows that this check comes before the removal.
it('says so when nothing can be paid with points', () => {
  show('reviewAndReserve', { reason: 'REDEMPTION_NOT_ALLOWED', days: 1 });
  press();
  expect(selectModalVisible(globalState())).toBe('noRedemptionAllowed');
  expect(selectVehicleAndUpdateRes).not.toHaveBeenCalled();
});

it('takes the points back from the class of the booking, and shows what the server says against it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest
    .mocked(selectVehicleAndUpdateRes)
    .mockRejectedValueOnce({ code: 'X', message: 'Not now', priority: 'ERROR' });
  show('reviewAndReserve', { days: 2 });
  // The async act lets the rejected call settle before the modal is read.
  await act(async () => void fireEvent.press(screen.getByTestId(ids.textButton)));
  expect(selectVehicleAndUpdateRes).toHaveBeenCalledWith({
    code: 'ICAR',
    name: 'Intermediate',
    redemption_day_count: 0,
  });
  expect([selectModalVisible(globalState()), selectModalText(globalState())]).toEqual([
    'defaultError',
    'Not now',
  ]);
});
