/*
 * Shows the classes as a scrolling list, with banners and the class kept from an earlier booking
 * above it, and a footnote and the link to the terms below. The state comes from one hook, whose
 * whole result is spread into the modals, so they and the cards work on the same pending class. A
 * press on a card goes back into that hook, which decides whether a modal, a booking or another
 * screen follows.
 */
import { FlashList } from '@shopify/flash-list';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FooterButton, Screen, Text } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { tapsOnList } from '@/platform/taps';
import { ClassModals } from './ClassModals';
import { ListBanners } from './ListBanners';
import { styles, VehicleClassScreenTestIDs } from './styles';
import { useVehicleClass } from './useVehicleClass';
import { VehicleCard } from './VehicleCard';

/** The classes that the branch has for the trip. */
export function VehicleClassScreen() {
  const list = useVehicleClass();
  const { bottom } = useSafeAreaInsets();
  // Only the topmost card may lose its line: the current vehicle when there is one, otherwise the
  // card at index 0.
  const { first, currentVehicle, hideTopBorder } = list;
  // Shared by the cards of the list and the one in the header, so that both react alike to a
  // press.
  const card = {
    handleOnPressCard: list.handleOnPressCard,
    onMoreDetailsClicked: list.fetchVehicleClassDetails,
  };
  return (
    <Screen
      scrolls={false}
      hasFields={false}
      modals={<ClassModals {...list} />}
      testID={VehicleClassScreenTestIDs.container}
    >
      <FlashList
        {...tapsOnList}
        data={list.vehicleClasses}
        keyExtractor={({ code }) => code}
        renderItem={({ item, index }) => (
          <VehicleCard
            {...card}
            item={item}
            index={index}
            hideTopBorder={hideTopBorder && index === 0 && !currentVehicle}
          />
        )}
        contentContainerStyle={{ paddingBottom: bottom }}
        ListHeaderComponent={
          <>
            <ListBanners
              first={first}
              isTruckLocation={list.isTruckLocation}
              shouldShowNotEnoughPoints={list.shouldShowNotEnoughPoints}
            />
            {currentVehicle && (
              <VehicleCard
                {...card}
                item={currentVehicle}
                index={0}
                hideTopBorder={hideTopBorder}
                shouldShowKeepSelection
              />
            )}
          </>
        }
        ListFooterComponent={
          <>
            <Text variant="bodyDisclaimer" flexStyle={styles.footnote}>
              {tx('class_select_make_model_footnote_title')}
            </Text>
            <FooterButton
              title={tx('eu_terms_footer_text')}
              topBorder
              onPress={() => navigateTo({ pathname: RouteConstants.vehicleClassRentalTerms })}
            />
          </>
        }
      />
    </Screen>
  );
}
