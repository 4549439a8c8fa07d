/*
 * Draws a strip of two cells, the agreement with its number and the car with its plate, side by
 * side or, for large text, one below the other.
 */
import { View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, useTextSize } from '@/design-system/theme';
import { hashPrefix } from '@/foundation/texts';
import { tx } from '@/localization';
import { activeRentalInfoStyle as styles } from './styles';

interface ActiveRentalInfoProps {
  /**
   * Passed in bare; `hashPrefix` is applied when it is drawn.
   */
  ticketNumber: string;
  /** Empty for a rental that was looked up by number. */
  makeModel: string;
  /**
   * Drawn with its label even when `makeModel` is empty.
   */
  licensePlate: string;
}

/** Which rental, and which car. */
export function ActiveRentalInfo({ ticketNumber, makeModel, licensePlate }: ActiveRentalInfoProps) {
  // Both cells must follow the same flag, or one would be styled for a row and the other for a
  // stack.
  const { isTextLarge } = useTextSize();
  // With an empty `makeModel` its label and value are left out. The plate's label then comes first
  // in the cell and goes without `nextLabel`.
  return (
    <View style={[styles.strip, !isTextLarge && styles.columns]}>
      <View style={[styles.cell, !isTextLarge && styles.column]}>
        <Icon name="car1" size={IconSize.xxLarge} color={Colors.primary1} />
        <Text variant="bodyLgBold" accessibilityRole="header">
          {tx('current_rental_subheading')}
        </Text>
        <Text variant="bodySmBold">{tx('current_rental_agreement')}</Text>
        <Text selectable>{hashPrefix(ticketNumber)}</Text>
      </View>
      <View style={[styles.cell, isTextLarge ? styles.lowerCell : [styles.column, styles.rightCell]]}>
        {makeModel !== '' && (
          <>
            <Text variant="bodySmBold">{tx('dashboard_current_rental_vehicle_type_title')}</Text>
            <Text>{makeModel}</Text>
          </>
        )}
        <Text variant="bodySmBold" flexStyle={makeModel !== '' && styles.nextLabel}>
          {tx('current_rental_license_plate')}
        </Text>
        <Text selectable>{licensePlate}</Text>
      </View>
    </View>
  );
}
