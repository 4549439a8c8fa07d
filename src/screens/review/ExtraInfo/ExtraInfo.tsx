/*
 * Renders up to three HTML texts about an extra: the main content, a small print and the
 * exclusions, which unfold on a press. A link in any of them does not open at once: it goes to
 * askToLeave, which remembers it and shows the modal, and the modal's continue button then opens
 * it. The texts and the unfolded state come from the hook; layout and link styling are settled
 * here.
 */
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { Icon, Screen, Text } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { AboutToLeaveAppModal } from '@/design-system/components/leave-app-modal';
import { Colors, IconSize, Padding, Sizes, Spacing } from '@/design-system/theme';
import { HTMLRenderTagStyles } from '@/foundation/constants';
import { tx } from '@/localization';
import { useExtraInfo } from './useExtraInfo';

export const ExtraInfoTestIds = { container: 'extraInfo' } as const;

/** All that is to say about a protection or a piece of equipment. */
export function ExtraInfo() {
  const info = useExtraInfo();
  const { width } = useWindowDimensions();
  // Shared by the three web views. The width leaves out the padding on both sides and so has to
  // agree with paddingHorizontal in styles.content; if only one of them changes, the text no
  // longer fits its column.
  const text = {
    contentWidth: width - 2 * Padding.xxSmall,
    tagsStyles: HTMLRenderTagStyles.extraInfo,
    renderersProps: { a: { onPress: (_event: unknown, link: string) => info.askToLeave(link) } },
  };
  // Boolean() matters in the conditions below: an empty string before && would itself become a
  // child, and React Native accepts strings only inside Text. The small print sets tagsStyles
  // after the spread, so that its own styles win over the shared ones.
  return (
    <Screen
      hasFields={false}
      scrollProps={{ bounces: false, overScrollMode: 'never' }}
      contentStyle={styles.content}
      modals={<AboutToLeaveAppModal onContinuePress={info.handleExternalLinkNavigation} />}
      testID={ExtraInfoTestIds.container}
    >
      <KWebView {...text} source={{ html: info.content }} />
      {Boolean(info.inconspicuousDisclosure) && (
        <KWebView {...text} source={{ html: info.inconspicuousDisclosure }} tagsStyles={smallPrint} />
      )}
      {Boolean(info.exclusionPolicyText) && (
        <Pressable
          accessibilityRole="button"
          aria-expanded={info.isShowingExclusions}
          onPress={info.toggleIsShowingExclusions}
          style={styles.exclusions}
        >
          <Text variant="bodySmLink" color={Colors.primary1} textDecorationLine="underline">
            {tx('extras_protections_details_view_exclusions_link')}
          </Text>
          <Icon
            name={info.isShowingExclusions ? 'chevronUp' : 'chevronDown'}
            size={IconSize.xSmall}
            color={Colors.primary1}
          />
        </Pressable>
      )}
      {info.isShowingExclusions && <KWebView {...text} source={{ html: info.exclusionPolicyText }} />}
    </Screen>
  );
}

/**
 * Later spreads win: the inconspicuous style overrides the product one where both set a tag, and
 * the last entry makes links look as they do in the main text.
 */
const smallPrint = {
  ...HTMLRenderTagStyles.productDisclosure,
  ...HTMLRenderTagStyles.inconspicuousDisclosure,
  a: HTMLRenderTagStyles.extraInfo.a,
};

/**
 * alignSelf keeps the pressable area as wide as the link and its icon instead of the whole row.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.xxLarge },
  exclusions: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.quark,
  },
});
