/*
 * Shows a strip with a short notice and a link to read on in French. It neither decides who sees
 * it nor opens anything itself: the summary screen renders it for renters from Quebec and passes
 * the handler of the link.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { tx } from '@/localization';
import { styles } from './styles';

export const QuebecBannerTestIDs = {
  banner: 'QuebecBannerContainer',
  title: 'QuebecBannerTitle',
  continueButton: 'QuebecBannerContinueButton',
} as const;

/** The law of Quebec has charges told in French. */
export const QuebecBanner = ({ handleLinkPressed }: { handleLinkPressed: () => void }) => (
  <View style={styles.banner} testID={QuebecBannerTestIDs.banner}>
    <Text variant="bodySm" flexStyle={styles.fill} testID={QuebecBannerTestIDs.title}>
      {tx('rental_charges_in_french_banner')}
    </Text>
    <TextLink
      text={tx('rental_charges_in_french_continue_link')}
      showIcon
      onClick={handleLinkPressed}
      testID={QuebecBannerTestIDs.continueButton}
    />
  </View>
);
