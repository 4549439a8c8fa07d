/*
 * Fills the body of the screen when neither section has a deal, with an icon, two texts and a
 * button that calls onStartReservationPress. The content can scroll, which keeps the button within
 * reach in a low window or with large fonts, and it is centred where there is room to spare.
 */
import { ScrollView } from 'react-native';

import { Button, Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import { styles } from './styles';

interface NoDealsProps {
  onStartReservationPress: () => void;
  testID: string;
}

/** Offers a booking at the usual price. */
export const NoDeals = ({ onStartReservationPress, testID }: NoDealsProps) => (
  <ScrollView {...tapsOnList} contentContainerStyle={styles.noDeals} testID={testID}>
    <Icon name="tagRipped" size={IconSize.huge} color={Colors.primary1} />
    <Text variant="allCapsLg" textAlign="center" accessibilityRole="header">
      {tx('deals_nodeal_title').toUpperCase()}
    </Text>
    <Text textAlign="center">{tx('deals_nodeal_subtitle')}</Text>
    <Button
      label={tx('deals_nodeal_cta')}
      variant="secondary"
      width="100%"
      onPress={onStartReservationPress}
    />
  </ScrollView>
);
