import { LocationInput } from '@/components/StartReservation/LocationInput';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { ErrorBanner } from './ErrorBanner';
import { InfoBanner } from './InfoBanner';
import { LocationItem } from './LocationItem';
import { styles } from './styles';
import { useLDTLocationSection } from './useLDTLocationSection';

export interface LDTLocationSectionProps {
  /** "LOCATION" when absent. */
  title?: string;
  /** Shows the return branch in place of the one for pick-up. */
  isOneWay?: boolean;
  /** Asks for the dates that a one-way trip needs. */
  showBanner?: boolean;
  /** Tells that nobody can return the car here. */
  showErrorBanner?: boolean;
  /** Opens the map around the branch. */
  navigateToMap: () => void;
  testID?: string;
}

/** The branch of the booking: a press on it leads to the search, one on its map icon to the map. */
export function LDTLocationSection({
  title = tx('reservation_location_selection_pickup_header_fallback_title'),
  isOneWay = false,
  showBanner = false,
  showErrorBanner = false,
  navigateToMap,
  testID,
}: LDTLocationSectionProps) {
  const { locationName, locationType, navigateToLocationSearch } = useLDTLocationSection(isOneWay);
  const isRefused = isOneWay && showErrorBanner;
  return (
    <ReservationSection title={title} testID={testID}>
      {isOneWay && showBanner && (
        <InfoBanner message={tx('reservation_ldt_oneway_return_location_date_time_needed')} />
      )}
      {locationName ? (
        <LocationItem
          locationName={locationName}
          locationType={locationType}
          onPress={navigateToLocationSearch}
          onMapPress={navigateToMap}
          containerStyle={isRefused && styles.refused}
        />
      ) : (
        <LocationInput
          isOneWay={isOneWay}
          placeholder={isOneWay ? tx('reservation_ldt_oneway_return_location_entry_field') : undefined}
        />
      )}
      {isRefused && (
        <ErrorBanner
          title={tx('mapview_one_way_not_eligible_error')}
          link={tx('mapview_one_way_not_eligible_find_return_location_error')}
          onPress={navigateToMap}
        />
      )}
    </ReservationSection>
  );
}
