/*
 * Draws the box beside a class's name in one of three forms: a hint on how to get a price, a note
 * that the price is unavailable, or the total amount. The first form is settled before the others
 * and ends there. The other two share a frame with a chevron, which becomes a button if there is
 * something to press.
 */
import { Pressable, View } from 'react-native';

import type { VehicleClass } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, useTextSize } from '@/design-system/theme';

import { tx } from '@/localization';
import { getShownPrice, isCallForAvailability, isNetRate } from '@/state/formatters/vehicle-class';
import { Amount } from '../Amount';
import { styles } from './styles';

export type PricedClass = Pick<VehicleClass, 'status' | 'charges'>;

interface PriceBoxProps {
  item: PricedClass;
  isBookedElsewhere: boolean;
  onPress?: () => void;
}

/** What a class costs, or how its price can be had. */
export function PriceBox({ item, isBookedElsewhere, onPress }: PriceBoxProps) {
  const { isTextLarge } = useTextSize();
  // With large text this is `false`, which a style array skips, so the box has no width of its own
  // from here.
  const width = !isTextLarge && (isNetRate(item) ? styles.netRateWidth : styles.width);
  // A class booked elsewhere takes precedence over one to call for, also in the wording. This form
  // ignores `onPress` and is a plain view.
  const hasNoPrice = isBookedElsewhere || isCallForAvailability(item);
  if (hasNoPrice) {
    return (
      <View style={[styles.box, styles.boxWithoutPrice, width]}>
        <Text variant="bodyBold" color={Colors.primaryWhite}>
          {tx(
            isBookedElsewhere
              ? 'reservation_price_leave_the_app'
              : 'reservation_call_for_availability_prompt_call_title',
          )}
        </Text>
      </View>
    );
  }
  const style = [styles.box, width];
  const price = (
    <>
      <View style={styles.amount}>
        {isNetRate(item) ? (
          <Text variant="bodyBold" color={Colors.primaryWhite}>
            {tx('reservation_price_unavailable')}
          </Text>
        ) : (
          <Price item={item} />
        )}
      </View>
      <Icon name="chevronRight" size={IconSize.small} color={Colors.primaryWhite} />
    </>
  );
  // Without a handler it must not be a button, since the card around it may be one itself.
  return onPress ? (
    <Pressable accessibilityRole="button" onPress={onPress} style={style}>
      {price}
    </Pressable>
  ) : (
    <View style={style}>{price}</View>
  );
}

function Price({ item }: { item: PricedClass }) {
  return (
    <>
      <Amount
        price={getShownPrice(item)}
        variant="headingLgBold"
        smallVariant="body"
        color={Colors.primaryWhite}
      />
      <Text variant="bodyDisclaimer" color={Colors.primaryWhite}>
        {tx('reservation_price_total_subtitle')}
      </Text>
    </>
  );
}
