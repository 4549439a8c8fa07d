import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { cleanActiveVehicleClassFilters } from '@/services/booking/vehicle-class-filter';
import { showModal } from '@/state/app-slices';
import { Filters } from '@/state/constants/filters';

export function openFilter(): void {
  trackActionForAdobe({ action: AnalyticsAction.searchByVehicleOpen });
  navigateTo({ pathname: RouteConstants.filterByVehicleClass });
}

/** The screen says in that modal what the filter does, or why there is none for a one-way trip. */
export function explainFilter(): void {
  trackActionForAdobe({ action: AnalyticsAction.searchByVehicleTooltip });
  showModal(ModalIds.ldtVehicleModal);
}

export function clearFilter(): void {
  trackActionForAdobe({ action: AnalyticsAction.searchByVehiclesClearAll });
  cleanActiveVehicleClassFilters(Filters.ldtVehicleFilter);
}
