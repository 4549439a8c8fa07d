/*
 * Draws a deal as a row with its title and a chevron, and hands a press anywhere on it to
 * onDealPress; the title takes the free width, so a long one wraps and leaves the icon in place.
 */
import { TouchableOpacity } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { styles } from './styles';

interface InternationalDealProps {
  title: string;
  onDealPress: () => void;
  testID: string;
}

export const InternationalDeal = ({ title, onDealPress, testID }: InternationalDealProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onDealPress} style={styles.row} testID={testID}>
    <Text variant="bodyLg" flexStyle={styles.rowText}>
      {title}
    </Text>
    <Icon name="chevronRight" size={IconSize.large} color={Colors.primary1} />
  </TouchableOpacity>
);
