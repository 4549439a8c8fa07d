/*
 * Offers two ways out when the filters match nothing: edit them or clear them. Both actions and
 * the close button end in the same `close`, which hides the modal by its id; whether it shows is
 * not kept here.
 */
import { Modal } from '@/design-system';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { cleanActiveVehicleClassFilters } from '@/services/booking/vehicle-class-filter';
import { hideModal } from '@/state/app-slices';
import { Filters } from '@/state/constants/filters';
import { initialAppState } from '@/state/initial-app-state';
import { setFilterLocations } from '@/state/slices/location';

interface NoLocationsFoundModalProps {
  /** The map looks for the return branch of a one-way trip. The filters get to know it. */
  isOneWayReturn: boolean;
}

const close = () => hideModal(ModalIds.noLocationsFoundModal);

/** Offers to change or clear filters that no branch passes. Shows as `noLocationsFoundModal`. */
export function NoLocationsFoundModal({ isOneWayReturn }: NoLocationsFoundModalProps) {
  const editFilters = () => {
    // Passed as text, so the filters receive 'true' or 'false' and not a boolean.
    navigateTo({ pathname: RouteConstants.locationFilters, params: { isOneWay: String(isOneWayReturn) } });
    close();
  };
  const clearFilters = () => {
    // The chosen vehicle classes are cleared by a call of their own, because they are set apart
    // from the other filters that `setFilterLocations` puts back to their initial values.
    cleanActiveVehicleClassFilters(Filters.locationVehicleFilter);
    setFilterLocations(initialAppState.locationFilter);
    close();
  };
  return (
    <Modal.Root id={ModalIds.noLocationsFoundModal}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('no_locations_modal_title')} />
      <Modal.Description title={tx('no_locations_modal_details')} />
      <Modal.Button label={tx('no_locations_modal_edit_filters')} onPress={editFilters} />
      <Modal.Button variant="secondary" label={tx('no_locations_modal_clear_all')} onPress={clearFilters} />
    </Modal.Root>
  );
}
