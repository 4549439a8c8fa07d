/*
 * Draws one titled group of checkboxes and keeps no state: the parent holds the ticks and learns
 * of each press by name.
 */
import { View } from 'react-native';

import { Checkbox, Text } from '@/design-system';
import { styles } from './styles';

interface VehicleSectionProps {
  title: string;
  /**
   * Each name serves as key, label and value, so it must be unique within the section.
   */
  options: readonly string[];
  /**
   * May also hold names from other sections; they have no effect here.
   */
  selectedOptions: readonly string[];
  onToggle: (option: string) => void;
}

/** A category of vehicles with its classes. */
export const VehicleSection = ({ title, options, selectedOptions, onToggle }: VehicleSectionProps) => (
  <View style={styles.section}>
    <Text variant="bodyLgBold" accessibilityRole="header">
      {title}
    </Text>
    <View style={styles.options}>
      {options.map(option => (
        <Checkbox
          key={option}
          title={option}
          status={selectedOptions.includes(option) ? 'checked' : 'unchecked'}
          onPress={() => onToggle(option)}
          style={styles.option}
        />
      ))}
    </View>
  </View>
);
