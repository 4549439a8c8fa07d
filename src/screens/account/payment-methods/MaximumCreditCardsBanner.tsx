/*
 * Draws a strip with a caution icon and a text that tells how many cards can be saved. It makes no
 * check itself: the caller decides when it appears and passes the limit.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

export const MaximumCreditCardsBannerTestIDs = {
  container: 'MaximumCreditCardsBanner',
  icon: 'MaximumCreditCardsBanner_Icon',
  text: 'MaximumCreditCardsBanner_Text',
} as const;

/** Takes the place of the button for another card. */
export function MaximumCreditCardsBanner({ maxCards }: { maxCards: number }) {
  // The bold title sits inside the outer Text, so both parts flow as one paragraph. The explicit
  // space is needed because JSX drops the line break between them. The limit is passed to the
  // translation as text.
  return (
    <View style={styles.strip} testID={MaximumCreditCardsBannerTestIDs.container}>
      <Icon
        name="caution2"
        size={IconSize.large}
        color={Colors.primaryBlack}
        testID={MaximumCreditCardsBannerTestIDs.icon}
      />
      <Text variant="bodySm" flexStyle={styles.text} testID={MaximumCreditCardsBannerTestIDs.text}>
        <Text variant="bodySmBold">{tx('profile_payment_options_max_credit_card_title')}</Text>{' '}
        {tx('profile_payment_options_max_credit_card_text', null, { count: String(maxCards) }, true)}
      </Text>
    </View>
  );
}

/**
 * The text takes the width beside the icon and wraps there.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    backgroundColor: Colors.utilityAlert,
  },
  text: { flex: 1 },
});
