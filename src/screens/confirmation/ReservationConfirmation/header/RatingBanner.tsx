/*
 * Draws a banner that asks for a rating, with one button to accept and one to dismiss. It holds no
 * state and passes both presses straight to the parent.
 */
import { View } from 'react-native';

import { Button, Text } from '@/design-system';
import { tx } from '@/localization';
import { RatingBannerTestIds, styles } from './styles';

interface RatingBannerProps {
  onRatePress: () => void;
  /**
   * Nothing here hides the banner, so it stays until the parent stops rendering it.
   */
  onDismissPress: () => void;
}

export const RatingBanner = ({ onRatePress, onDismissPress }: RatingBannerProps) => (
  <View style={styles.rating} testID={RatingBannerTestIds.banner}>
    <Text variant="bodyLgBold" accessibilityRole="header" testID={RatingBannerTestIds.title}>
      {tx('confirmation_rating_title')}
    </Text>
    <Text testID={RatingBannerTestIds.subtitle}>{tx('confirmation_rating_subtitle')}</Text>
    <Button
      width="100%"
      label={tx('confirmation_rating_rate_us_button_title')}
      onPress={onRatePress}
      testID={RatingBannerTestIds.rate}
    />
    <Button
      variant="secondary"
      width="100%"
      label={tx('confirmation_rating_dismiss_button_title')}
      onPress={onDismissPress}
      testID={RatingBannerTestIds.dismiss}
    />
  </View>
);
