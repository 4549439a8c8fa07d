/*
 * Keeps the live notice in state, reports it to analytics and opens its link. The list is read
 * when the screen comes into view and whenever the flag changes; the result goes into the state,
 * which redraws the banner and sets off the report. A failed read goes to defaultCatcher and
 * leaves the former notice in place.
 */
import { useEffect, useState } from 'react';

import { AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { openUrl } from '@/foundation/links';
import { getLanguageTag } from '@/foundation/locale';
import { removeNonAlphaNumericAndSpace } from '@/foundation/texts';
import { defaultCatcher } from '@/services/errors';
import {
  BANNER_FLAG,
  getActiveBannerConfig,
  getTextContent,
  type BannerTextBlock,
  type MessagingBannerConfig,
} from './banner-config';
import { useListenToFeatureFlagChanges } from './useListenToFeatureFlagChanges';

export const InAppMessagingBannerContext = {
  isBannerVisible: 'banner.visible',
  bannerTopic: 'banner.topic',
} as const;

/** The notice that is live now, in whatever country. */
export function useInAppMessagingBanner() {
  const [activeBanner, setActiveBanner] = useState<MessagingBannerConfig>();
  useListenToFeatureFlagChanges({
    eventKey: `change:${BANNER_FLAG}`,
    // The listener of the first render stays in use. That works because it reads the flag anew and
    // touches nothing of the render but the state setter, which React keeps the same.
    onDynamicFlagChange: () =>
      void getActiveBannerConfig()
        .then(setActiveBanner)
        .catch(defaultCatcher('useInAppMessagingBanner_onDynamicFlagChange')),
  });

  // Follows the identity of the notice: other renders report nothing, but an equal notice that
  // arrives as a new object is reported again.
  useEffect(() => {
    if (activeBanner?.banner_enabled) trackImpression(activeBanner);
  }, [activeBanner]);

  return { activeBanner, onLearnMorePress: () => learnMore(activeBanner) };
}

const trackImpression = ({ banner }: MessagingBannerConfig) =>
  trackActionForAdobe({
    action: AnalyticsActionValues.inAppMessagingEnabled,
    optionalContext: {
      [InAppMessagingBannerContext.isBannerVisible]: true,
      [InAppMessagingBannerContext.bannerTopic]: topicOf(banner?.content?.title?.text),
    },
  });

function learnMore(entry: MessagingBannerConfig | undefined): void {
  const { text, url } = entry?.banner?.content?.learn_more ?? {};
  trackActionForAdobe({
    action: {
      template: AnalyticsActionValues.inAppMessagingLearnMorePress,
      params: { linkText: topicOf(text) },
    },
  });
  // An address that is empty in the user's language stays empty and opens nothing; just a missing
  // one gives way to American English.
  const address = url?.[getLanguageTag()] ?? url?.en_US;
  if (address) void openUrl(address);
}

const topicOf = (text: BannerTextBlock | undefined): string =>
  removeNonAlphaNumericAndSpace(getTextContent(text).toLowerCase());
