/*
 * Draws one class of the list with picture, price and, for members, the points it takes. A press
 * on the card or on the keep button hands the item to the parent, which decides what follows.
 * Whether the class is booked on the truck site is worked out once and shared with header, footer
 * and spoken label, so the three agree. The spoken label is put together separately in describe,
 * so a change to what the card shows may need one there too.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { VehicleCardHeader } from '@/components/VehicleCardHeader/VehicleCardHeader';
import { getFeatures } from '@/components/VehicleFeatures';
import { Button, Text } from '@/design-system';
import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { formattedImage } from '@/foundation/images';
import { tx } from '@/localization';
import {
  getRateTitle,
  getShownPrice,
  isBookedOnTruckSite,
  isOnRequest,
  offersRedemption,
} from '@/state/formatters/vehicle-class';
import { selectShowRedemptionPoints } from '@/state/selectors/app-ui';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { RedemptionDaysAndPoints } from '../RedemptionDaysAndPoints';
import type { ListedClass } from './class-list';
import { VehicleCardFooter } from './VehicleCardFooter';

export const VehicleCardTestIDs = {
  container: 'vehicleCardContainer',
  unlimitedMileage: 'vehicleCardUnlimitedMileage',
  keepSelection: 'vehicleCardKeepSelection',
} as const;

interface VehicleCardProps {
  item: ListedClass;
  /** Its place in the list. */
  index: number;
  /**
   * Runs for the card and for the keep button alike, with the same item, so the handler can't tell
   * from its argument which one was pressed.
   */
  handleOnPressCard: (item: ListedClass) => void;
  /**
   * Comes from the footer, which lies outside the pressable area, so asking for details doesn't
   * choose the class.
   */
  onMoreDetailsClicked: (item: ListedClass) => void;
  /** It is the class of the earlier booking, and a button keeps it. */
  shouldShowKeepSelection?: boolean;
  /**
   * Matters only for cards that aren't highlighted; highlighted ones have a frame and no divider.
   */
  hideTopBorder?: boolean;
}

/** A class to choose, with what it costs. */
export function VehicleCard({
  item,
  index,
  handleOnPressCard,
  onMoreDetailsClicked,
  shouldShowKeepSelection = false,
  hideTopBorder = false,
}: VehicleCardProps) {
  const isSignedIn = useAppSelector(tovoLoginStatus);
  // One of three conditions for the points row: the user is signed in, points are switched on for
  // display, and the class offers redemption.
  const isShowingPoints = useAppSelector(selectShowRedemptionPoints);
  const isBookedElsewhere = isBookedOnTruckSite(item);
  const choose = () => handleOnPressCard(item);
  // Highlighted cards draw their sides and bottom, and only the card at index 0 adds a top. With
  // the first two highlighted, the line between them is the bottom of the first, so it isn't drawn
  // twice.
  return (
    <View testID={VehicleCardTestIDs.container}>
      {!item.is_highlighted && !hideTopBorder && <View style={styles.divider} />}
      {shouldShowKeepSelection && (
        <Button
          label={tx('reservation_car_class_previous_selection')}
          width="100%"
          onPress={choose}
          containerStyle={styles.keep}
          testID={VehicleCardTestIDs.keepSelection}
        />
      )}
      <View style={item.is_highlighted && [styles.highlighted, index === 0 && styles.firstHighlighted]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={describe(item, isBookedElsewhere)}
          onPress={choose}
        >
          <VehicleCardHeader item={item} shouldNavigateToTruckUrl={isBookedElsewhere} />
          <VehiclePicture key={item.code} address={formattedImage(item.images)} style={styles.picture} />
          {item.mileage_info?.unlimited_mileage && (
            <Text variant="bodySm" flexStyle={styles.mileage} testID={VehicleCardTestIDs.unlimitedMileage}>
              {tx('price_section_mileage_unlimited')}
            </Text>
          )}
          {isSignedIn && isShowingPoints && offersRedemption(item) && <RedemptionDaysAndPoints item={item} />}
        </Pressable>
        <VehicleCardFooter
          item={item}
          shouldNavigateToTruckUrl={isBookedElsewhere}
          handleMoreDetailsClicked={() => onMoreDetailsClicked(item)}
        />
      </View>
    </View>
  );
}

/** The whole card in a sentence, for screen readers: they read it in place of the card's texts. */
function describe(item: ListedClass, isBookedElsewhere: boolean): string {
  // May be undefined when there is no price to show; the label then says that the price is
  // unavailable.
  const total = getShownPrice(item)?.amount;
  // Conditions that don't hold leave false or undefined in the list, to be filtered out at the
  // end. The closing part is chosen in order: the truck site wins over a phone number, and only a
  // class with neither gets a total and the hint to press.
  const parts = [
    `Vehicle type is ${item.name}`,
    item.make_model_or_similar_text,
    ...getFeatures(item).map(({ text }) => text),
    item.vehicle_attribute === 'top' && tx('class_select_recommended_title'),
    isOnRequest(item) && tx('on_request_vehicle_tag'),
    item.mileage_info?.unlimited_mileage && tx('price_section_mileage_unlimited'),
    getRateTitle(item),
    ...(isBookedElsewhere
      ? ['exit the app to book']
      : item.call_for_availability_phone_number
        ? ['call for availability']
        : [
            total ? `total cost is ${total}` : tx('reservation_price_unavailable'),
            'press to select vehicle extras',
          ]),
  ];
  // A class named Compact with a total of 50.00 and none of the optional parts reads "{Vehicle
  // type is Compact, total cost is 50.00, press to select vehicle extras}".
  return `{${parts.filter(Boolean).join(', ')}}`;
}

/**
 * Holds the colour only. Which edges show depends on the widths that the two highlighted styles
 * add.
 */
const frame = { borderColor: Colors.primary1 };

const styles = StyleSheet.create({
  divider: { height: Spacing.nano, backgroundColor: Colors.secondary3 },
  keep: { padding: Padding.xxSmall },
  highlighted: {
    ...frame,
    borderLeftWidth: Strokes.thick,
    borderRightWidth: Strokes.thick,
    borderBottomWidth: Strokes.thick,
  },
  firstHighlighted: { ...frame, borderTopWidth: Strokes.thick },
  picture: { width: 240, height: 180, marginLeft: 0, alignSelf: 'center' },
  mileage: { paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.xxSmall },
});
