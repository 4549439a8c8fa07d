/*
 * Lays out the search on the map: the filters and the map in the middle, the list of branches as
 * the bottom bar, and the modals in a slot of their own. Nearly all data and handlers come from
 * useMap, and this component only hands them to the parts. The list and the map share one
 * selection: a press on a pin sets it, and a touch beside the pins clears it with the same handler
 * that the list gets. The banner stands between filters and map only while isInvalidCombo holds.
 */
import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { navigateToLdt } from '@/components/BookingRoutes/booking-routes';
import { OneWayInvalidComboModal } from '@/components/OneWay/OneWayInvalidComboModal';
import { OneWayRentalInfoModal, Policies } from '@/components/OneWay/OneWayRentalInfoModal';
import { Icon, Screen, Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { AfterHoursModal } from '../AfterHoursModal/AfterHoursModal';
import { LocationList } from '../LocationList/LocationList';
import { MapFilter } from '../MapFilterBar/MapFilter';
import { NoLocationsFoundModal } from '../MapFilterBar/NoLocationsFoundModal';
import { ServicePartnersModal } from '../MapFilterBar/ServicePartnersModal';
import { Tooltip } from '../MapFilterBar/Tooltip';
import { OffBrandModal } from '../OffBrandModal/OffBrandModal';
import { InvalidComboBanner } from './InvalidComboBanner';
import { MapComponent } from './MapComponent';
import { styles } from './styles';
import { useMap } from './useMap';

/** Finds the branch where a trip starts or, one-way, ends: around a place, or in a country. */
export function MapScreen() {
  // Needed only for the link in the banner, which leaves for another search and names the map as
  // the route it comes from.
  const navigation = useNavigation();
  // Points at the plain view around the filters, which the tooltip measures. That view is marked
  // as not collapsable, since Android may otherwise drop a view that only does layout, and there
  // would be nothing to measure.
  const filterBar = useRef<View>(null);
  // Stays 0 until the header has been laid out and follows each later layout, so the list has to
  // cope with a first render at height 0.
  const [headerHeight, setHeaderHeight] = useState(0);
  // The list gets filteredLocations and moreLocations, the map gets allLocations, so the two need
  // not show the same branches.
  const map = useMap();
  // The selection may be absent. The map then gets no selectedId, and the modal for after hours
  // falls back from the name of the selected branch to locationFromList.
  const { isOneWayReturn, locationSelected } = map;
  return (
    <Screen
      scrolls={false}
      header={
        <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
          <BackHeader title={map.title} />
        </View>
      }
      bottomBar={
        <LocationList
          headerHeight={headerHeight}
          hasSearched={map.hasSearched}
          hasFailed={map.hasFailed}
          filteredLocations={map.filteredLocations}
          moreLocations={map.moreLocations}
          isOneWayReturn={isOneWayReturn}
          locationSelected={locationSelected}
          clearLocationSelected={map.clearLocationSelected}
          onPress={map.handleOnLocationPress}
          handleOnLocationDetailsPress={map.navigateToLocationDetails}
          onPressAfterHoursAbout={map.onPressAfterHoursAbout}
          setLocationFromList={map.setLocationFromList}
        />
      }
      modals={
        <>
          <Tooltip
            isVisible={map.isLocationFilterTooltipVisible}
            onCloseTooltip={map.onCloseLocationFilterTooltip}
            viewRef={filterBar}
          >
            <View style={styles.hint}>
              <Text variant="bodyDisclaimer" color={Colors.primaryWhite} flexStyle={styles.hintText}>
                {tx('mapview_enter_dates_times_black_tooltip')}
              </Text>
              <Icon name="close" size={12} color={Colors.primaryWhite} />
            </View>
          </Tooltip>
          <AfterHoursModal location={locationSelected?.name ?? map.locationFromList} />
          <OneWayInvalidComboModal
            modalId={ModalIds.mapOneWayInvalidCombo}
            pickupLocation={map.pickupLocationName}
            returnLocation={map.returnLocationName}
            ctaLabel={tx('eligible_with_my_pickup_location_modal_change_pickup_cta')}
            onNewReturnLocationPress={() => map.navigateToReturnLocationSearch('return')}
            onChangePickupLocationPress={() => map.navigateToReturnLocationSearch('pickup')}
          />
          <OneWayRentalInfoModal
            modalId={ModalIds.mapOneWayRentalInfo}
            locationId={map.currentPickupLocationId}
            code={Policies.ONE_WAY_RENTAL_INFO}
          />
          <OffBrandModal modalId={ModalIds.mapOffBrand} brandType={map.selectedBrand} />
          <ServicePartnersModal />
          <NoLocationsFoundModal isOneWayReturn={isOneWayReturn} />
        </>
      }
    >
      {/* The tooltip measures it. */}
      <View ref={filterBar} collapsable={false}>
        <MapFilter
          isOneWayReturn={isOneWayReturn}
          onPressFilterButton={map.onPressFilterButton}
          showOneWayCheckbox={map.showOneWayCheckbox}
          onOneWayInfoIconPress={map.handleShowMapOneWayRentalInfo}
        />
      </View>
      {map.isInvalidCombo && (
        <InvalidComboBanner
          isOneWayReturn={isOneWayReturn}
          handleLinkPress={() => navigateToLdt(navigation, RouteConstants.map)}
        />
      )}
      <MapComponent
        centre={map.centre}
        startKey={map.startKey}
        isSettled={map.isSettled}
        allLocations={map.allLocations}
        selectedId={locationSelected?.id}
        showUserLocation={map.showUserLocation}
        onLocationSelect={map.handleSelectLocation}
        handleOnMapTouch={map.clearLocationSelected}
        onMove={map.searchAround}
      />
    </Screen>
  );
}
