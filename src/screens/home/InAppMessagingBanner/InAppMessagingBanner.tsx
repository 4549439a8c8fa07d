/*
 * Draws the notice that useInAppMessagingBanner keeps in its state, or nothing. The outer
 * component decides whether there is something to show; the inner one turns the notice into
 * colours and words with the help of banner-config. The country is checked here, while drawing,
 * because the choice of the notice leaves it out.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { IconSize, Padding, Spacing } from '@/design-system/theme';
import {
  getActiveBannerStyles,
  getTextContent,
  isSupportedBannerLocale,
  type MessagingBannerConfig,
} from './banner-config';
import { ErrorBoundaryWrapper } from './ErrorBoundaryWrapper';
import { useInAppMessagingBanner } from './useInAppMessagingBanner';

/** A notice to all customers, as long as there is one. */
export function InAppMessagingBanner() {
  const { activeBanner, onLearnMorePress } = useInAppMessagingBanner();
  // A missing notice already ends at the first test, so isSupportedBannerLocale, which takes its
  // argument apart, gets an entry whenever it is called.
  if (!activeBanner?.banner_enabled || !isSupportedBannerLocale(activeBanner)) return null;
  return (
    <ErrorBoundaryWrapper>
      <Banner entry={activeBanner} onLearnMorePress={onLearnMorePress} />
    </ErrorBoundaryWrapper>
  );
}

interface BannerProps {
  entry: MessagingBannerConfig;
  onLearnMorePress: () => void;
}

/**
 * Styles and texts are worked out in here and not in the parent, because an error boundary catches
 * only what is thrown below it.
 */
function Banner({ entry, onLearnMorePress }: BannerProps) {
  const look = getActiveBannerStyles(entry);
  // A notice without a banner or content gives three undefined parts, whose texts then read as ''.
  const { title, description, learn_more } = entry.banner?.content ?? {};
  const linkText = getTextContent(learn_more?.text);
  return (
    <View style={[styles.banner, look.banner, look.banner.borderColor !== undefined && styles.border]}>
      <Icon {...look.icon} size={IconSize.small} style={styles.icon} />
      <View style={styles.texts}>
        <Text {...look.title}>{getTextContent(title?.text)}</Text>
        <Text {...look.description}>
          {getTextContent(description?.text)}
          {linkText !== '' && ' '}
          {linkText !== '' && (
            <Text
              {...look.learnMoreLink}
              variant="bodyLink"
              textDecorationLine="underline"
              accessibilityRole="link"
              onPress={onLearnMorePress}
            >
              {linkText}
            </Text>
          )}
        </Text>
      </View>
    </View>
  );
}

/**
 * The border is a style of its own, since Banner adds it just for a notice that names a border
 * colour.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', gap: Spacing.nano, padding: Padding.xxSmall },
  border: { borderWidth: StyleSheet.hairlineWidth },
  icon: { marginTop: Spacing.smallest },
  texts: { flex: 1, gap: Spacing.quark },
});
