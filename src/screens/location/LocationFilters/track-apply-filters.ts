/*
 * Turns the filters into one analytics report, whose `type` is a list of words joined by commas.
 */
import { AnalyticsAction, AnalyticsActionValues, LocationFilterType, trackActionForAdobe } from '@/analytics';
import type { LocationFilterUiState } from '@/state/app-ui-state';

/** Reports what the map is to look for. */
export function trackApplyFilters(filters: LocationFilterUiState): void {
  // The order here is the order in the report. An unset filter leaves `false` or an empty string,
  // which `filter(Boolean)` drops: an airport tick with a pick-up date gives two words and one
  // comma.
  const words = [
    filters.railSelected && LocationFilterType.station,
    filters.portSelected && LocationFilterType.portOfCall,
    filters.airportSelected && LocationFilterType.airport,
    filters.pickupDate && LocationFilterType.pickUpDate,
    filters.pickupTime && LocationFilterType.pickUpTime,
    filters.vehicleAvailability && LocationFilterType.locationsWithAvailability,
    filters.returnDate && LocationFilterType.dropOffDate,
    filters.returnTime && LocationFilterType.dropOffTime,
  ];
  trackActionForAdobe({
    action: AnalyticsAction.locFilterCarClassFilter,
    value: {
      template: AnalyticsActionValues.locationFilterMapSelection,
      params: { type: words.filter(Boolean).join(',') },
    },
  });
}
