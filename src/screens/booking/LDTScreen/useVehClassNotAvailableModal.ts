/*
 * Gives the modal for sold-out vehicle classes its texts and its button handlers. The typed code
 * alone picks between two sets of texts and analytics actions, one about the account and one about
 * the branch. The handlers report the press and hand over to the callbacks of the caller, which
 * makes the next attempt.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { cleanActiveVehicleClassFilters } from '@/services/booking/vehicle-class-filter';
import { hideModal } from '@/state/app-slices';
import { Filters } from '@/state/constants/filters';

export interface VehicleClassNotAvailableModalProps {
  /** The typed code that the booking was tried with. The renter may want to go without it. */
  promoCode: string;
  /**
   * Called once the modal is hidden and the chosen classes are cleared. Its result is not awaited.
   */
  onContinue: () => void;
  /** Removes that code, or without one shows the branches nearby. */
  onSecondButtonPress: () => void;
}

/**
 * `as const` keeps the text keys as literal types, so that a misspelt one can be caught where tx
 * is called.
 */
const variants = {
  account: {
    title: 'account_vehicle_class_modal_title',
    body: 'account_vehicle_class_modal_body',
    secondButton: 'remove_account',
    continued: AnalyticsAction.vhclClassNotAvailableContinue,
    secondPressed: AnalyticsAction.vhclClassNotAvailableRemove,
  },
  branch: {
    title: 'no_vehicle_classes_avail_title',
    body: 'no_vehicle_classes_avail_body',
    secondButton: 'no_vehicle_classes_avail_view_nearby',
    continued: AnalyticsAction.noVehicleAvlblContinue,
    secondPressed: AnalyticsAction.noVehicleAvlblViewAvailability,
  },
} as const;

const hide = () => hideModal(ModalIds.ldtVehicleClassNotAvailableModal);

export function useVehClassNotAvailableModal({
  promoCode,
  onContinue,
  onSecondButtonPress,
}: VehicleClassNotAvailableModalProps) {
  // "PROMO1" gives the account texts, an empty string those of the branch.
  const variant = variants[promoCode ? 'account' : 'branch'];
  return {
    vehicleClassModalTitle: tx(variant.title),
    vehicleClassModalBody: tx(variant.body),
    vehicleClassModalCta2Label: tx(variant.secondButton),
    /** Goes on with whatever classes there are. */
    onNotAvailableClassContinue: () => {
      hide();
      // Must come before onContinue, or the next attempt would ask for the same sold-out classes
      // and end at this modal again.
      cleanActiveVehicleClassFilters(Filters.ldtVehicleFilter);
      trackActionForAdobe({ action: variant.continued });
      onContinue();
    },
    // Does not hide the modal; that is left to the callback, which knows whether a new attempt or
    // the map comes next.
    handleSecondaryButtonPress: () => {
      trackActionForAdobe({ action: variant.secondPressed });
      onSecondButtonPress();
    },
    // Only closes: the classes and the code stay as chosen, so the next Continue asks for the same
    // again.
    onClose: () => {
      trackActionForAdobe({ action: AnalyticsAction.ldtNoVehicleAvailableClose });
      hide();
    },
  };
}
