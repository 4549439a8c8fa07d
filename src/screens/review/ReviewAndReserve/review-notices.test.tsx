/*
 * Checks which modal useReviewNotices leaves visible for a signed-in member who is changing a
 * booking. Each case puts a session into the global store, renders the hook and reads the visible
 * modal back from that store.
 */
import { act, renderHook } from '@testing-library/react-native';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { readPlain } from '@/client-library/store/state';
import { wrapper } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { stateWithReservation } from '@/state/selectors/testing';
import { setHasSeenRedeemModal } from '@/state/slices/booking';
import { useReviewNotices } from './useReviewNotices';

// With 0 days the booking is PAYLATER and the modal is expected; with 2 days it is REDEMPTION and
// none is.
test.each([
  [0, 'redeemPointsRNR'],
  [2, ''],
])('A member who changes a booking with %i days on points is shown "%s"', (redeemedDays, modal) => {
  const booking = { chargeType: redeemedDays ? 'REDEMPTION' : 'PAYLATER', redeemedDays } as const;
  const session = readPlain(stateWithReservation('70031', booking, { modifying: true }), key('nuvi.session'));
  // Both cases share one store, so the modal and the seen flag are reset first, or the first case
  // would leak into the second.
  act(() => {
    hideModal();
    setHasSeenRedeemModal(false);
    globalDispatch(
      setNuviState(key('nuvi.session'), { ...session, tovo: { ...session?.tovo, logged_in: true } } as never),
    );
  });
  renderHook(() => useReviewNotices(), { wrapper });
  expect(selectModalVisible(globalState())).toBe(modal);
});
