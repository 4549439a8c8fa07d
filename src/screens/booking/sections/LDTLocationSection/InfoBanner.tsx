/*
 * Draws one message on a tinted strip; the section decides when it shows, and a press does
 * nothing.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { InfoBannerTestID, styles } from './styles';

interface InfoBannerProps {
  message: string;
}

export const InfoBanner = ({ message }: InfoBannerProps) => (
  <View style={styles.info} testID={InfoBannerTestID}>
    <Text>{message}</Text>
  </View>
);
