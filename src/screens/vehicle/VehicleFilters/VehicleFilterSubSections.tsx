/*
 * Draws one group of filters as a title that opens and closes a list of checkboxes, each with the
 * lowest price of its option. Only whether it is open is kept here; what is ticked comes from the
 * parent and changes through updateFilter. That function is called for every option while the list
 * is drawn, and the function it returns runs on the press, so the outer call must not change
 * anything.
 */
import { useState } from 'react';
import { Animated, Pressable, View } from 'react-native';

import type { Money } from '@/client-library/records';
import { Checkbox, Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { useRotateAnimation } from '@/hooks/useRotateAnimation';
import { tx } from '@/localization';
import type { VehicleFilterOption } from '@/state/selectors/vehicle-filters';
import { styles } from './styles';

interface VehicleFilterSubSectionsProps {
  titleText: string;
  filterOptions: readonly VehicleFilterOption[];
  /** Gives the action of an option's box. */
  updateFilter: (option: VehicleFilterOption) => () => void;
  /** The values of the ticked options. */
  currentSelections: readonly string[];
}

/** One thing to filter by, closed at first. */
export function VehicleFilterSubSections({
  titleText,
  filterOptions,
  updateFilter,
  currentSelections,
}: VehicleFilterSubSectionsProps) {
  // Closing the group removes the list from the tree. The ticks survive, since they are held by
  // the parent.
  const [isOpen, setIsOpen] = useState(false);
  // The arrow points down while the group is closed and makes half a turn when it opens.
  const { rotateDeg } = useRotateAnimation({
    isRotateUp: isOpen,
    outPutRangeDeg: ['0deg', '180deg'],
    rotationPoints: [0, 1],
  });
  return (
    <View style={styles.section}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={titleText}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.title}
      >
        <Text variant="bodyLgBold" flexStyle={styles.fill}>
          {titleText}
        </Text>
        <Animated.View style={{ transform: [{ rotate: rotateDeg }] }}>
          <Icon name="chevronDown" size={IconSize.large} color={Colors.primary1} />
        </Animated.View>
      </Pressable>
      {isOpen && (
        <View style={styles.options}>
          <Text variant="bodySmBold" textAlign="right">
            {tx('car_select_filter_total_from')}
          </Text>
          {filterOptions.map(option => (
            <View key={option.value} style={styles.option}>
              <Checkbox
                title={option.label}
                status={currentSelections.includes(option.value) ? 'checked' : 'unchecked'}
                onPress={updateFilter(option)}
                style={styles.fill}
              />
              <Text>{roundedUp(option.startingPrice)}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

function roundedUp(price: Money | undefined): string {
  // Rounds up, so the whole number is never below the real price: '40.10' becomes 41 and '40.00'
  // stays 40. A missing amount parses to NaN and is shown as a dash.
  const amount = Math.ceil(Number.parseFloat(price?.amount ?? ''));
  return price && !Number.isNaN(amount) ? `${price.symbol}${amount}` : '-';
}
