import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { BackHeader } from '@/components/BackHeader/BackHeader';
import { Icon, Screen, Text } from '@/design-system';
import { decodeString } from '@/design-system/components/leave-app-modal';
import { Colors } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { MapView } from '@/platform/map-view';
import { selectFilteredLocations } from '@/state/selectors/filtered-locations';
import { useAppSelector } from '@/state/use-app-selector';
import { LocationList } from '../LocationList/LocationList';
import { MapFilter } from '../MapFilterBar/MapFilter';
import { NoLocationsFoundModal } from '../MapFilterBar/NoLocationsFoundModal';
import { ServicePartnersModal } from '../MapFilterBar/ServicePartnersModal';
import { Tooltip } from '../MapFilterBar/Tooltip';
import { styles } from './styles';

const later = () => undefined;

/** Finds a branch around a place, or in a country. */
export function MapScreen() {
  const { title = '', isOneWay } = useLocalRouteParams<'map'>();
  const isOneWayReturn = isOneWay === 'true';
  const branches = useAppSelector(selectFilteredLocations(isOneWayReturn));
  const sheet = useRef<BottomSheet>(null);
  const filterBar = useRef<View>(null);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [isTooltipVisible, setIsTooltipVisible] = useState(false);
  return (
    <Screen
      scrolls={false}
      header={
        <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
          <BackHeader title={decodeString(title)} />
        </View>
      }
      bottomBar={
        <LocationList
          {...branches}
          sheetRef={sheet}
          headerHeight={headerHeight}
          hasSearched
          isOneWayReturn={isOneWayReturn}
          clearLocationSelected={later}
          onPress={later}
          handleOnLocationDetailsPress={later}
          onPressAfterHoursAbout={later}
          setLocationFromList={later}
        />
      }
      modals={
        <>
          <Tooltip
            isVisible={isTooltipVisible}
            onCloseTooltip={() => setIsTooltipVisible(false)}
            viewRef={filterBar}
          >
            <View style={styles.hint}>
              <Text variant="bodyDisclaimer" color={Colors.primaryWhite} flexStyle={styles.hintText}>
                {tx('mapview_enter_dates_times_black_tooltip')}
              </Text>
              <Icon name="close" size={12} color={Colors.primaryWhite} />
            </View>
          </Tooltip>
          <ServicePartnersModal />
          <NoLocationsFoundModal isOneWayReturn={isOneWayReturn} />
        </>
      }
    >
      {/* The tooltip measures it. */}
      <View ref={filterBar} collapsable={false}>
        <MapFilter
          isOneWayReturn={isOneWayReturn}
          onPressFilterButton={() =>
            navigateTo({ pathname: RouteConstants.locationFilters, params: { isOneWay } })
          }
          showOneWayCheckbox={false}
          onOneWayInfoIconPress={later}
        />
      </View>
      <MapView />
    </Screen>
  );
}
