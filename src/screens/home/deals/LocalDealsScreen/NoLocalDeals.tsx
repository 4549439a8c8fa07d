import { View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { LocalDealsTestIds, styles } from './styles';

/** Stands above the deals of other countries. */
export const NoLocalDeals = () => (
  <View style={styles.row} testID={LocalDealsTestIds.noLocalDeals}>
    <Icon name="tagRipped" size={IconSize.xLarge} color={Colors.primary1} />
    <Text flexStyle={styles.rowText}>{tx('deals_nolocaldeal')}</Text>
  </View>
);
