/*
 * Draws the header row of a section, with an optional step number, a chevron and a banner below.
 * It keeps no open or closed state of its own: isExpanded comes in, a tap goes out through
 * onPress, and the parent answers with a new isExpanded that turns the chevron.
 */
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';
import { useRotateAnimation } from '@/hooks/useRotateAnimation';
import type { ExtrasSection } from '@/state/formatters/extras-sections';

export const ExtraSectionHeaderTestID = {
  container: 'extraSectionHeader',
  chevron: 'extraSectionHeaderChevron',
  banner: 'extraSectionHeaderBanner',
} as const;

interface ExtrasListSectionProps
  extends Pick<ExtrasSection, 'title' | 'banner' | 'step' | 'canExpand' | 'selectedSection'> {
  /**
   * Has an effect only together with canExpand, since the chevron and aria-expanded both depend on
   * that.
   */
  isExpanded: boolean;
  onPress: () => void;
}

/** The title above a group of extras. Some groups open and close with it. */
export function ExtrasListSection({
  title,
  banner,
  step,
  canExpand = false,
  selectedSection = false,
  isExpanded,
  onPress,
}: ExtrasListSectionProps) {
  // Without canExpand the Pressable is a plain heading: disabled, with the role of a header and no
  // expanded state for screen readers. That is why callers can pass onPress for any section. Step
  // 1 draws numberOne, another step numberTwo, and a missing step no icon.
  return (
    <Pressable
      accessibilityRole={canExpand ? 'button' : 'header'}
      aria-expanded={canExpand ? isExpanded : undefined}
      disabled={!canExpand}
      onPress={onPress}
      testID={ExtraSectionHeaderTestID.container}
    >
      <View style={[styles.row, !selectedSection && styles.lineBelow]}>
        {step && <Icon name={step === 1 ? 'numberOne' : 'numberTwo'} size={IconSize.medium} />}
        <Text variant="bodySmBold" flexStyle={styles.title}>
          {title}
        </Text>
        {canExpand && <TurningChevron isExpanded={isExpanded} />}
      </View>
      {Boolean(banner) && (
        <View style={styles.banner} testID={ExtraSectionHeaderTestID.banner}>
          <Text variant="bodyDisclaimer">{banner}</Text>
        </View>
      )}
    </Pressable>
  );
}

function TurningChevron({ isExpanded }: { isExpanded: boolean }) {
  // The two ranges pair up: point 0 is 0deg and point 1 is 180deg, so half a turn makes the down
  // chevron point up.
  const { rotateDeg } = useRotateAnimation({
    isRotateUp: isExpanded,
    outPutRangeDeg: ['0deg', '180deg'],
    rotationPoints: [0, 1],
  });
  return (
    <Animated.View style={{ transform: [{ rotate: rotateDeg }] }} testID={ExtraSectionHeaderTestID.chevron}>
      <Icon name="chevronDown" size={IconSize.medium} color={Colors.primary1} />
    </Animated.View>
  );
}

/**
 * The row sets a colour for its bottom border but no width. The width comes with lineBelow, which
 * a selected section goes without.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    borderTopWidth: Strokes.heavy,
    borderTopColor: Colors.secondary3,
    borderBottomColor: Colors.secondary5,
  },
  lineBelow: { borderBottomWidth: Strokes.hairline },
  title: { flex: 1 },
  banner: { padding: Padding.xxSmall, backgroundColor: Colors.secondary2 },
});
