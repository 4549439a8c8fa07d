/*
 * Lists protections under a text about them, each with a link to its details. The list comes ready
 * from the parent, which leaves the banner out when nothing is missing. A tap goes through
 * showDetails, which stores the text, tracks the tap and opens the details page.
 */
import { StyleSheet, View } from 'react-native';

import { AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { Text, TextButton } from '@/design-system';
import { Colors, Padding, Spacing } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import type { RecommendedProtection } from '@/state/selectors/reservation-view';
import { setExtraInfo } from '@/state/slices/booking';

interface RecommendedProtectionsBannerProps {
  description: string;
  /** Those that are not chosen yet. */
  protections: RecommendedProtection[];
}

/** Which protections the country of the branch wants. */
export const RecommendedProtectionsBanner = ({
  description,
  protections,
}: RecommendedProtectionsBannerProps) => (
  <View style={styles.banner}>
    <Text variant="bodySm">{description}</Text>
    {protections.map(protection => (
      <View key={protection.protectionCode} style={styles.row}>
        <Text variant="bodySmBold" flexStyle={styles.name}>
          {protection.protectionName} ({protection.protectionCode})
        </Text>
        <TextButton
          title={tx('LAC_Legal_Details')}
          textSize="bodySmBold"
          underlined
          onPress={() => showDetails(protection)}
        />
      </View>
    ))}
  </View>
);

/**
 * The order counts: the route gets no parameters, so name and text are handed over by setExtraInfo
 * before navigateTo opens the page. A missing description becomes an empty text.
 */
function showDetails({ protectionName, detailedDescription }: RecommendedProtection): void {
  setExtraInfo({ name: protectionName, content: detailedDescription || '' });
  // The name is tracked in lower case: "Roof Rack" would be sent as "roof rack".
  const action = {
    template: AnalyticsActionValues.lacExtraDetails,
    params: { product: protectionName.toLowerCase() },
  };
  trackActionForAdobe({ action });
  navigateTo({ pathname: RouteConstants.extraInfo });
}

const styles = StyleSheet.create({
  banner: { gap: Spacing.nano, padding: Padding.xxSmall, backgroundColor: Colors.secondary2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  name: { flex: 1 },
});
