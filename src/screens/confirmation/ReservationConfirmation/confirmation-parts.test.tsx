/*
 * Tests three parts of the confirmation page by the words people read: the limited inventory
 * banner, the driver details and the prepay cancellation modal. Each test puts a reservation into
 * the real store, renders the part under a Provider and looks for English texts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { Extra, LogisticsStop, Reservation } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { i18n } from '@/localization/i18n';
import { texts } from '@/localization/testing';
import { showModal } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { ConfirmCancelPrepayModal } from './modals/CancelModals';
import { DriverDetails } from './sections/DriverDetails';
import { LimitedInventoryConfirmationBanner } from './sections/LimitedInventoryConfirmationBanner';

// Jest hoists this above the imports, so the banner gets the fixed number that the expected
// messages contain.
jest.mock('@/hooks/useLocationSupportContact', () => ({ useLocationSupportContact: () => '0800 1' }));

// Without the installed texts the parts could not show the English sentences that the tests search
// for.
beforeAll(() => i18n.install('en_GB', texts));

function show(part: ReactElement, reservation: object) {
  // The store is filled before rendering, so the very first render already has the reservation; no
  // test relies on a later update.
  globalDispatch(setNuviState(key('nuvi.session.prax.reservation'), reservation as Reservation));
  render(<Provider store={store}>{part}</Provider>);
}

const ramp = { name: 'Ramp', adaptive_equipment: true } as Extra;
const seat = { name: 'Seat', allocation: 'ON_REQUEST' } as Extra;
const pending = { rental_state: 'PENDING_CONFIRMATION' };
/**
 * It extends pending, so the one difference between the last two banner cases is the advance
 * notice flag.
 */
const noticeNeeded = { ...pending, limited_advance_notice_indicator: true };

// The third case has both a seat on request and a ramp, and shows that the message for adaptive
// equipment wins over the general one.
test.each([
  ['a car', [], pending, /^You've booked a vehicle with limited inventory\. You will be contacted/],
  ['equipment', [seat], pending, /^You've booked a vehicle and\/or equipment with .* You will be contacted/],
  ['a ramp', [seat, ramp], pending, /^You've booked adaptive .* or contact us at 0800 1\.$/],
  ['a ramp that takes time', [ramp], noticeNeeded, /Please call 0800 1 to confirm/],
])('%s may still have to be confirmed', (_, selectedExtras, reservation, message) => {
  show(<LimitedInventoryConfirmationBanner selectedExtras={selectedExtras} />, reservation);
  screen.getByText(message);
  const title = screen.queryByText('Call to Confirm Reservation Details');
  // The extra title belongs to the advance notice case alone, so the test compares the fixture by
  // identity.
  expect(title !== null).toBe(reservation === noticeNeeded);
});

const stop = (street: string): LogisticsStop => ({
  address: { street_addresses: [street], city: 'York', postal: 'YO1' },
  phone: { phone_number: '07700' },
});

test.each([
  ['where it was brought', stop('1 Hill Road'), 1, 'Same as delivery details'],
  ['elsewhere', stop('2 Dock Road'), 2, '2 Dock Road'],
])('the car is fetched %s', (_, collection_info, phones, text) => {
  // Delivery is the same in both cases. An equal collection address collapses into one sentence
  // and leaves one phone number on screen; a different one is written out with its own phone,
  // which makes two.
  const vehicle_logistics = { delivery_info: stop('1 Hill Road'), collection_info };
  // With the airline code WU the section says there is no flight, and the flight number stays
  // hidden although it is set.
  show(<DriverDetails />, { vehicle_logistics, airline_info: { code: 'WU', flight_number: 'KV1' } });
  screen.getByText(text);
  expect(screen.getAllByText('07700')).toHaveLength(phones);
  screen.getByText("I don't have a flight");
  expect(screen.queryByText('KV1')).toBeNull();
});

const money = (format: string) => ({ format });
const paid = { payments: [{ amount: money('£90') }] };
/**
 * The amounts fit together, 90 paid less a fee of 20 gives 70 back, and they are expected on
 * screen in that order.
 */
const fee = {
  fee_apply: true,
  original_amount_view: money('£90'),
  fee_amount_view: money('£20'),
  refund_amount_view: money('£70'),
};

test.each([
  ['what comes back', { cancellation_details: { cancel_fee_details: [fee] } }, ['£90', '£20', '£70']],
  ['only what was paid while no fee is known', {}, ['£90']],
])('before a cancellation people see %s', (_, details, amounts) => {
  const seen: string[] = [];
  // This records which modal is visible at the moment a handler runs, not afterwards. An empty
  // string proves that the modal was closed first.
  const note = () => void seen.push(selectModalVisible(globalState()) ?? '');
  show(<ConfirmCancelPrepayModal onCancelReservation={note} onPressTerms={note} />, { ...paid, ...details });
  for (const button of ['Pay Now Terms & Conditions', 'Yes, Cancel Reservation']) {
    // Each press closes the modal, so it has to be shown again before the second button can be
    // tried.
    act(() => showModal(ModalIds.confirmCancelPrepay));
    expect(screen.getAllByText(/^£/).map(({ props }) => props.children)).toEqual(amounts);
    fireEvent.press(screen.getByText(button));
  }
  // The modal is gone before anything else happens.
  expect(seen).toEqual(['', '']);
});
