/*
 * Renders up to two cards: a disclaimer, and a card that holds the policy HTML, the page-level
 * disclosure or both. It reads nothing from the store, so the props alone decide what shows. With
 * both flags false and no policy text, nothing is drawn.
 */
import { useWindowDimensions, View } from 'react-native';

import { Text } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { Padding, Spacing, textStyles } from '@/design-system/theme';
import { tx } from '@/localization';
import { cardStyles } from './styles';

export const ExtrasFooterCardTestIds = {
  disclaimer: 'extrasFooterCardDisclaimer',
  policy: 'extrasFooterCardPolicy',
} as const;

interface ExtrasFooterCardProps {
  /** There are protections to choose, which can also be had at the branch. */
  showNotReadyToDecideDisclaimer: boolean;
  /** Whoever goes on confirms something. */
  isPageLevelAcknowledgement: boolean;
  /**
   * HTML. While it is empty the web view is left out, and without an acknowledgement the whole
   * second card goes with it.
   */
  htmlPolicyText: string;
}

/** What to know about protections, below their list. */
export function ExtrasFooterCard({
  showNotReadyToDecideDisclaimer,
  isPageLevelAcknowledgement,
  htmlPolicyText,
}: ExtrasFooterCardProps) {
  // The HTML view takes its width as a number: the window less Padding.xxSmall twice. The hook
  // renders again when the window changes, as on rotation, so the width follows.
  const { width } = useWindowDimensions();
  return (
    <>
      {showNotReadyToDecideDisclaimer && (
        <View style={[cardStyles.card, cardStyles.border]} testID={ExtrasFooterCardTestIds.disclaimer}>
          <Text variant="bodyBold">{tx('extras_protections_disclaimer_section_title')}</Text>
          <Text variant="bodySm">{tx('extras_protections_disclaimer_section_description')}</Text>
        </View>
      )}
      {(isPageLevelAcknowledgement || Boolean(htmlPolicyText)) && (
        <View style={cardStyles.card} testID={ExtrasFooterCardTestIds.policy}>
          {Boolean(htmlPolicyText) && (
            <KWebView
              source={{ html: htmlPolicyText }}
              contentWidth={width - 2 * Padding.xxSmall}
              baseStyle={textStyles.bodySm}
              tagsStyles={policyStyles}
            />
          )}
          {isPageLevelAcknowledgement && (
            <Text variant="bodySm">{tx('extras_protections_page_level_disclosure_text')}</Text>
          )}
        </View>
      )}
    </>
  );
}

/**
 * Without a top margin the first paragraph starts level with the content's edge.
 */
const policyStyles = { p: { marginTop: 0, marginBottom: Spacing.quark } };
