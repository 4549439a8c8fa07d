import { View } from 'react-native';

import type { VehicleClass } from '@/client-library/records';
import { Text } from '@/design-system';
import { Colors, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { getRateTitle, isOnRequest } from '@/state/formatters/vehicle-class';
import { selectContractDetails } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { Tag, TagTypeConstants } from '../Tag';
import { PriceBox, type PricedClass } from './PriceBox';
import { styles } from './styles';

/** What a header shows of a class. With `titleOnly` the name and the model are enough. */
type HeadedClass = Pick<VehicleClass, 'name' | 'make_model_or_similar_text'> &
  Partial<PricedClass & Pick<VehicleClass, 'vehicle_attribute'>>;

interface VehicleCardHeaderProps {
  item: HeadedClass;
  /** The class is booked on a web site of its own. */
  shouldNavigateToTruckUrl?: boolean;
  /** Leaves out tags and price. */
  titleOnly?: boolean;
  /** A press on the price. Absent in a card that is a button itself. */
  onPress?: () => void;
  testID?: string;
}

/** The name of a class, and beside it what it costs. */
export function VehicleCardHeader({
  item,
  shouldNavigateToTruckUrl = false,
  titleOnly = false,
  onPress,
  testID,
}: VehicleCardHeaderProps) {
  const { contract_number: contractNumber } = useAppSelector(selectContractDetails);
  const { isTextLarge } = useTextSize();
  const rateTitle = getRateTitle(item);
  const { status, name, make_model_or_similar_text: make_model } = item;
  const title = (
    <>
      <Text variant="headingLgBold">{name}</Text>
      <Text variant="bodySm">{tx('reservation_car_class_make_model_title', null, { make_model }, true)}</Text>
    </>
  );
  if (titleOnly || !status) {
    return (
      <View style={styles.title} testID={testID}>
        {title}
      </View>
    );
  }
  return (
    <View style={[styles.header, isTextLarge && styles.stacked]} testID={testID}>
      <View style={[styles.title, !isTextLarge && styles.besidePrice]}>
        {item.vehicle_attribute === 'top' && (
          <Tag
            text={tx('class_select_recommended_title')}
            iconName="star2"
            type={TagTypeConstants.highlight}
          />
        )}
        {isOnRequest({ status }) && <Tag text={tx('on_request_vehicle_tag')} iconName="caution2" />}
        {title}
      </View>
      <View style={isTextLarge ? styles.priceBelow : styles.price}>
        {Boolean(contractNumber && rateTitle) && (
          <Text variant="allCapsSmall" color={Colors.primary1} flexStyle={styles.rate}>
            {rateTitle}
          </Text>
        )}
        <PriceBox item={{ ...item, status }} isBookedElsewhere={shouldNavigateToTruckUrl} onPress={onPress} />
      </View>
    </View>
  );
}
