/*
 * Shows the name of a contract or deal as applied, in grey, with a clear button at the end. The
 * button is drawn in both uses; whether onRemove is given decides if it can be pressed, and its
 * accessibility state says the same to a screen reader.
 */
import { View } from 'react-native';

import { Icon, IconButton, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { styles } from './styles';

interface LdtPrepopulatedContractProps {
  /**
   * Also part of the clear button's label, so that a screen reader says what would be removed.
   * Without a name the second line stays blank.
   */
  contractName?: string;
  /** Absent when the contract stays. */
  onRemove?: () => void;
}

/** A contract that the booking has already. */
export const LdtPrepopulatedContract = ({ contractName, onRemove }: LdtPrepopulatedContractProps) => (
  <View style={[styles.row, styles.line]}>
    <Icon name="check2" size={IconSize.large} color={Colors.secondary6} />
    <View style={styles.text}>
      <Text variant="bodyLg" color={Colors.secondary6}>
        {tx('reservation_promotion_applied')}
      </Text>
      <Text variant="bodyLg" color={Colors.secondary6}>
        {contractName}
      </Text>
    </View>
    <IconButton
      name="x2"
      size={IconSize.large}
      color={Colors.secondary6}
      disabledWithNoStyle={!onRemove}
      buttonAccessibilityState={{ disabled: !onRemove }}
      buttonAccessibilityLabel={`${tx('standard_button_clear')} ${contractName ?? ''}`}
      onPress={onRemove}
    />
  </View>
);
