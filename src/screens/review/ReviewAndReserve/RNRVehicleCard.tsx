/*
 * Shows the chosen car class from the store, with its name, model, transmission and picture, as
 * one large button. Parts that the class lacks are left out or stay empty. Whether an upgrade
 * offer follows changes only the space at the bottom, not the content.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { VehiclePicture } from '@/components/RentalInfoWithImage/VehiclePicture';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing, Strokes, useTextSize } from '@/design-system/theme';
import { formattedImage } from '@/foundation/images';
import { tx } from '@/localization';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

interface RNRVehicleCardProps {
  /**
   * Runs for a press anywhere on the card; the chevron is only a sign and has no handler of its
   * own.
   */
  onPress: () => void;
  /** An offer follows, which points at the card. */
  isUpgradePossible: boolean;
}

/** The chosen class, which leads to where another one is chosen. */
export function RNRVehicleCard({ onPress, isUpgradePossible }: RNRVehicleCardProps) {
  // May be undefined, so the reads below are guarded.
  const { carClassDetails: vehicle } = useAppSelector(selectReservationSession);
  // With large text the row may wrap and lines up at its end, since the picture's fixed width of
  // 194 leaves little room beside it.
  const { isTextLarge } = useTextSize();
  // Any step on the way may be missing. Without a description the icon goes too, but the box
  // around them stays: it grows into the free width and so keeps the picture and chevron at the
  // right.
  const transmission = vehicle?.filters?.TRANSMISSION?.filter_description;
  const make_model = vehicle?.make_model_or_similar_text ?? '';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`Press to edit the vehicle clas, ${vehicle?.name ?? ''}`}
      onPress={onPress}
      style={[styles.card, !isUpgradePossible && styles.last]}
    >
      <Text variant="headingLg">{vehicle?.name}</Text>
      <Text variant="bodySm">{tx('reservation_car_class_make_model_title', null, { make_model }, true)}</Text>
      <View style={[styles.row, isTextLarge && styles.stacked]}>
        <View style={styles.feature}>
          {Boolean(transmission) && (
            <>
              <Icon name="transmission2" size={IconSize.medium} color={Colors.primaryBlack} />
              <Text variant="bodyDisclaimerBold">{transmission}</Text>
            </>
          )}
        </View>
        {vehicle?.images && <VehiclePicture address={formattedImage(vehicle.images)} style={styles.image} />}
        <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * In last, paddingBottom wins over the card's general padding, so the other three sides keep
 * theirs.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.quark,
    padding: Padding.xxSmall,
    borderTopWidth: Strokes.hairline,
    borderTopColor: Colors.secondary4,
  },
  last: { paddingBottom: Padding.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  stacked: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  image: { width: 194, height: 119, marginLeft: 0 },
  feature: {
    flexGrow: 1,
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingBottom: Padding.nano,
  },
});
