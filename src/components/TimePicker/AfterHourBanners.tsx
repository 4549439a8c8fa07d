/*
 * Draws the two banners that lie over the bottom edge of the time picker, one for a return that is
 * possible after hours and one for a time that can't be chosen. Both hand their texts to the
 * private `Banner`, which owns the frame, the title row and the body. Neither decides when it is
 * seen: the caller can mount both at once and move them with the animated style it passes in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { Icon, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Colors, IconSize, Padding, Spacing, Strokes } from '@/design-system/theme';
import { splitPlaceholderTextInMiddle } from '@/foundation/texts';
import { tx } from '@/localization';

export const AfterHourBannerTestIDs = {
  afterHourAvailableBanner: 'afterHourAvailableBanner',
  afterHourNotAvailableBanner: 'afterHourNotAvailableBanner',
  afterHourBannerReturnInstruction: 'afterHourBannerReturnInstruction',
} as const;

interface BannerProps {
  /** Where it stands; at the end of the page when absent. */
  style?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
}

/** Tells that the car can be brought back while the branch is closed, and leads to how. */
export function AfterHourAvailableBanner({ style, onPress }: BannerProps & { onPress: () => void }) {
  // The text is requested with a marker in place of the policy's name and then cut in two around
  // it. The link can so stand in mid-sentence, wherever the translation puts it.
  const [before, after] = splitPlaceholderTextInMiddle(
    tx('after_hours_return_eligible_description', null, { policy: '#{policy}' }),
    'policy',
  );
  return (
    <Banner
      style={style}
      icon={<Icon name="afterHours" size={IconSize.small} color={Colors.secondary8} />}
      title={tx('after_hours_return_eligible_title')}
      testID={AfterHourBannerTestIDs.afterHourAvailableBanner}
    >
      {before}
      <TextLink
        text={tx('after_hours_return_policy')}
        variant="bodySmLink"
        onClick={onPress}
        testID={AfterHourBannerTestIDs.afterHourBannerReturnInstruction}
      />
      {after}
    </Banner>
  );
}

/** Asks for a time within the opening hours. */
export function AfterHourNotAvailableBanner({ style }: BannerProps) {
  return (
    <Banner
      style={style}
      title={tx('after_hours_return_not_eligible_title')}
      testID={AfterHourBannerTestIDs.afterHourNotAvailableBanner}
    >
      {tx('after_hours_return_not_eligible_description')}
    </Banner>
  );
}

interface BannerFrameProps extends BannerProps {
  /**
   * Without an icon the title starts at the left padding.
   */
  icon?: ReactNode;
  title: string;
  testID: string;
  /** The body, in one paragraph. */
  children: ReactNode;
}

/**
 * The caller's `style` comes last, so an animated `bottom` wins over the resting 0. The children
 * share one `Text`, which lets a link flow along with the words around it.
 */
function Banner({ style, icon, title, testID, children }: BannerFrameProps) {
  return (
    <Animated.View testID={testID} style={[styles.banner, style]}>
      <View style={styles.title}>
        {icon}
        <Text variant="bodyLg" color={Colors.secondary8} flexStyle={styles.titleText}>
          {title}
        </Text>
      </View>
      <Text variant="bodySm" color={Colors.black}>
        {children}
      </Text>
    </Animated.View>
  );
}

/**
 * Being absolute, a banner covers the rows instead of pushing them up. It has no fixed height and
 * grows upwards with its text, while `titleText` may shrink so that a long title wraps beside the
 * icon.
 */
const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    backgroundColor: Colors.primaryWhite,
    // Sets it apart from the white rows behind.
    borderTopWidth: Strokes.thin,
    borderColor: Colors.secondary5,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  titleText: { flexShrink: 1 },
});
