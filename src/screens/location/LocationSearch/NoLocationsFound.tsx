/*
 * Tells the user that the query found nothing and offers two ways on: a call or the current
 * location. The polite live region lets Android's screen reader announce the message once it has
 * finished speaking; it covers the texts and leaves out the two ways below.
 */
import { View } from 'react-native';

import { FirstLine, Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { CallToAction } from './CallToAction';
import { NoLocationFoundId, noneFoundStyles as styles } from './styles';

export const NoLocationsFound = ({ query }: { query: string }) => (
  <View testID={NoLocationFoundId}>
    <View style={styles.block} accessibilityLiveRegion="polite">
      <FirstLine variant="body">
        <Icon name="caution2" size={IconSize.large} color={Colors.utilityError} />
      </FirstLine>
      <View style={styles.texts}>
        <Text color={Colors.utilityError}>{tx('locations_empty_query_title', null, { query }, true)}</Text>
        <Text>{tx('locations_empty_query_subtitle')}</Text>
      </View>
    </View>
    <View style={styles.ways}>
      <CallToAction variant="callUs" />
      <CallToAction variant="currentLocation" />
    </View>
  </View>
);
