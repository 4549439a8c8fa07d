/*
 * Mounts the two modals of the driver details screen and decides which of them, if any, opens
 * after a sign-in. The route says whether the user came from signing in, and the store supplies
 * the login status, the rental refusal and the account name. The decision waits until the renter's
 * age is settled, then opens at most one modal.
 */
import { DnrErrorModal } from '@/components/NoticeModals';
import { ModalIds } from '@/foundation/constants';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { useLocalRouteParams } from '@/navigation';
import { selectIsAgeOpen } from '@/services/booking/renter-age';
import { hideModal, showModal } from '@/state/app-slices';
import type { Selector } from '@/state/selecting';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectContractInformation, selectDNRError } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { AccountOnProfileModal } from './AccountOnProfileModal';

/**
 * The age counts as unsettled while its question is open, or while the loading or the age modal is
 * on display.
 */
const selectIsSettlingAge: Selector<boolean> = state => {
  const visible = selectModalVisible(state);
  return selectIsAgeOpen(state) || visible === ModalIds.loadingModal || visible === ModalIds.renterAge;
};

/** What there is to say to somebody who has just signed in for this booking. */
export function DriverDetailsModals() {
  const { fromSignIn } = useLocalRouteParams<'driverDetails'>();
  const isUserLoggedIn = useAppSelector(tovoLoginStatus);
  const mayNotRent = useAppSelector(selectDNRError);
  const cid = useAppSelector(selectContractInformation).contractName;
  const isSettlingAge = useAppSelector(selectIsSettlingAge);
  const contactUs = useAppSelector(selectContactUs);

  useOnceInFocus(
    String(fromSignIn),
    () => {
      // Route params are text, so the comparison is with 'true'; a missing param becomes
      // 'undefined' in the key above and ends here.
      if (fromSignIn !== 'true') return;
      // The refusal goes first: a logged-in member who may not rent is not offered an account as
      // well.
      if (isUserLoggedIn && mayNotRent) showModal(ModalIds.driverDetailsDnrError);
      else if (cid) showModal(ModalIds.accountOnProfile);
    },
    // It would take the place of what the age of the member changes.
    isSettlingAge,
  );

  return (
    <>
      <AccountOnProfileModal cid={cid} />
      <DnrErrorModal
        id={ModalIds.driverDetailsDnrError}
        contactUs={contactUs}
        onPressDnrContinueCta={() => hideModal(ModalIds.driverDetailsDnrError)}
      />
    </>
  );
}
