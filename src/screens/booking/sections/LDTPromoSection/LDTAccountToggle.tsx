/*
 * Draws the account number beside a switch. The row keeps no state: it shows useCID and hands each
 * new value up, where the promo section also decides whether to open the code field. While a
 * booking is being changed, the switch is disabled.
 */
import { View } from 'react-native';

import { Text, Toggle } from '@/design-system';
import { tx } from '@/localization';
import { styles } from './styles';

interface LDTAccountToggleProps {
  contractNumber: string;
  useCID: boolean;
  /**
   * Gets the value after the flip.
   */
  handleToggleCID: (isUsed: boolean) => void;
  isModify: boolean;
}

/** Whether the account in the member's profile pays. */
export function LDTAccountToggle({
  contractNumber,
  useCID,
  handleToggleCID,
  isModify,
}: LDTAccountToggleProps) {
  const title = tx('kovara_corporate_account_number_use_toggle_title');
  return (
    <View style={[styles.row, styles.line]}>
      <Text variant="bodyLg" flexStyle={styles.text}>
        {title} <Text variant="bodyLgBold">{contractNumber}</Text>
      </Text>
      <Toggle
        value={useCID}
        onValueChange={handleToggleCID}
        disabled={isModify}
        accessibilityLabel={`${title} ${contractNumber}`}
      />
    </View>
  );
}
