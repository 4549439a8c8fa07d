import { View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { IconSize } from '@/design-system/theme';
import { tx, txWithComponents } from '@/localization';
import { styles } from './styles';

interface InvalidComboBannerProps {
  /** The map looks for the return branch of a one-way trip. */
  isOneWayReturn: boolean;
  /** Leads to where another place is searched. */
  handleLinkPress: () => void;
}

/** Says above the map that no branch on it fits the other one of the trip. */
export function InvalidComboBanner({ isOneWayReturn, handleLinkPress }: InvalidComboBannerProps) {
  const text = isOneWayReturn ? 'mapview_return_location_error' : 'mapview_pickup_location_error';
  // On this ground the green of usual links is hard to read.
  const link = (
    <Text
      key="link"
      accessibilityRole="link"
      variant="bodySmBold"
      textDecorationLine="underline"
      onPress={handleLinkPress}
    >
      {tx('mapview_try_diferent_search_link')}
    </Text>
  );
  return (
    <View style={styles.banner}>
      <Icon name="caution2" size={IconSize.medium} />
      <Text variant="bodySmBold" flexStyle={styles.bannerText}>
        {txWithComponents(text, null, { search_link: link }, true)}
      </Text>
    </View>
  );
}
