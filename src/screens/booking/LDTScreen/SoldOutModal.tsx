/*
 * Tells that the pickup branch has no cars and offers two ways on: the map of other branches, or
 * other times on the page below. `useContinue` opens it by its id, either after asking for classes
 * or when the server refuses the booking. Both ways hide the modal and are tracked as separate
 * actions, while the close icon only hides it.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

const id = ModalIds.ldtSoldOutLocationModal;
const close = () => hideModal(id);

/**
 * Nothing has to be opened for new times, as the booking page beneath already has the date
 * section.
 */
function adjustTimes(): void {
  close();
  trackActionForAdobe({ action: AnalyticsAction.soldOutModalAdjustTime });
}

/** No cars at that time: other branches may have some, or the branch at another time. */
export function SoldOutModal({ handleNavigateToMap }: { handleNavigateToMap: () => void }) {
  const seeNearbyBranches = () => {
    // Hidden before the map opens, so that it isn't left open behind the navigation.
    close();
    trackActionForAdobe({ action: AnalyticsAction.soldOutModalNearby });
    handleNavigateToMap();
  };
  return (
    <Modal.Root id={id} containerStyle={errorModalStyles.heightCap}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('sold_out_modal_title')} />
      <Modal.Description noFocus title={tx('sold_out_modal_body')} />
      <Modal.Button label={tx('sold_out_modal_see_nearby_locations')} onPress={seeNearbyBranches} />
      <Modal.Button
        variant="secondary"
        label={tx('sold_out_modal_adjust_date_time_cta')}
        onPress={adjustTimes}
      />
    </Modal.Root>
  );
}
