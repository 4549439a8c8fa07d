import { DnrErrorModal } from '@/components/NoticeModals';
import { Toast, ToastControl } from '@/design-system';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { tx } from '@/localization';
import { useLocalRouteParams } from '@/navigation';
import { hideModal, showModal } from '@/state/app-slices';
import { selectContractInformation, selectDNRError } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { AccountOnProfileModal } from './AccountOnProfileModal';

/** What there is to say to somebody who has just signed in for this booking. */
export function DriverDetailsModals() {
  const { fromSignIn } = useLocalRouteParams<'driverDetails'>();
  const isUserLoggedIn = useAppSelector(tovoLoginStatus);
  const mayNotRent = useAppSelector(selectDNRError);
  const cid = useAppSelector(selectContractInformation).contractName;
  const contactUs = useAppSelector(selectContactUs);

  useOnceInFocus(String(fromSignIn), () => {
    if (fromSignIn !== 'true') return;
    if (isUserLoggedIn && mayNotRent) showModal(ModalIds.driverDetailsDnrError);
    else if (cid) showModal(ModalIds.accountOnProfile);
  });

  return (
    <>
      <AccountOnProfileModal cid={cid} />
      <DnrErrorModal
        id={ModalIds.driverDetailsDnrError}
        contactUs={contactUs}
        onPressDnrContinueCta={() => hideModal(ModalIds.driverDetailsDnrError)}
      />
      <ToastControl id={ToastIds.driverDetailSignInSuccess}>
        <Toast position="bottom" text={tx('reservation_driver_info_toast')} />
      </ToastControl>
    </>
  );
}
