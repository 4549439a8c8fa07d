/*
 * Draws the modals that do not belong to one screen. The store holds the id of the modal to show,
 * and VisibleModal turns it into a component, so showing or hiding one from anywhere only takes a
 * change of that id. The loading cover for links and the notice on the terms of use stand beside
 * it, outside that switch.
 */
import { DefaultInfoModal } from '@/components/NoticeModals';
import { DefaultErrorModal } from '@/design-system/components/error-modals/DefaultErrorModal';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { LateNewsModal } from '../late-news/LateNewsModal';
import { TermsOfUseUpdatedModal } from '../terms-of-use/TermsOfUseUpdatedModal';
import { DeepLinkLoadingModal } from './DeepLinkLoadingModal';
import { FallbackErrorModal } from './FallbackErrorModal';
import { LocationBGPermissionUnavailableModal } from './LocationBGPermissionUnavailableModal';
import { LocationFGPermissionUnavailableModal } from './LocationFGPermissionUnavailableModal';
import { NetworkErrorModal } from './NetworkErrorModal';
import { SessionTimeoutModal } from './SessionTimeoutModal';

/** What can show over any screen. None is drawn before it shows, or the first page would wait for all of them. */
export function AppModals() {
  // The last two are mounted all the time, so they can show together with whatever VisibleModal
  // draws.
  return (
    <>
      <VisibleModal />
      <DeepLinkLoadingModal />
      <TermsOfUseUpdatedModal />
    </>
  );
}

/**
 * One id is visible at a time, so a new one takes the place of the modal before it, which unmounts
 * and loses its local state.
 */
function VisibleModal() {
  switch (useAppSelector(selectModalVisible)) {
    case ModalIds.sessionTimeout:
      return <SessionTimeoutModal id={ModalIds.sessionTimeout} />;
    case ModalIds.networkErrorModal:
      return <NetworkErrorModal />;
    case ModalIds.mainFallbackErrorModal:
      return <FallbackErrorModal />;
    // Can still draw nothing, as LateNewsModal also looks at the stored news.
    case ModalIds.lateNews:
      return <LateNewsModal />;
    // DefaultInfoModal is given text keys here, while DefaultErrorModal below gets texts already
    // translated with tx. Mind the difference when a case moves from one to the other.
    case ModalIds.checkInLost:
      return (
        <DefaultInfoModal
          modalId={ModalIds.checkInLost}
          title="check_in_lost_title"
          description="check_in_lost_text"
        />
      );
    case ModalIds.checkInChangeLost:
      return (
        <DefaultInfoModal
          modalId={ModalIds.checkInChangeLost}
          title="check_in_change_lost_title"
          description="check_in_change_lost_text"
        />
      );
    case ModalIds.renterAge:
      return (
        <DefaultErrorModal
          modalId={ModalIds.renterAge}
          title={tx('renter_age_title')}
          buttonLabel={tx('standard_button_gotit')}
        />
      );
    // Shares its title with LateNewsModal, which uses the same key for a change made while signed
    // out.
    case ModalIds.offerChanged:
      return (
        <DefaultErrorModal
          modalId={ModalIds.offerChanged}
          title={tx('offer_changed_title')}
          buttonLabel={tx('standard_button_gotit')}
        />
      );
    case ModalIds.extrasLost:
      return (
        <DefaultErrorModal
          modalId={ModalIds.extrasLost}
          title={tx('extras_lost_title')}
          buttonLabel={tx('standard_button_gotit')}
        />
      );
    case ModalIds.beginBookingLoader:
      return <LoadingModal id={ModalIds.beginBookingLoader} />;
    case ModalIds.locationBGPermissionUnavailable:
      return <LocationBGPermissionUnavailableModal />;
    case ModalIds.locationFGPermissionUnavailable:
      return <LocationFGPermissionUnavailableModal />;
    // Ids without a case here, such as deepLinkCheckinLogout, have their modals drawn by a screen
    // of their own.
    default:
      return null;
  }
}
