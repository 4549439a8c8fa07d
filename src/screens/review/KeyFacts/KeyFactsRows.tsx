/*
 * Draws the protections, equipment and rules of the rental contract as pressable rows. A row
 * carries just its code to the policy route, where the text is looked up again from that code.
 * Protections and equipment share one row layout, while rules are plain text links.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { Extra, KeyFactsPolicy } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Sizes, Spacing, useTextSize } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { titleCase } from '@/foundation/texts';
import { navigateTo } from '@/navigation';

/**
 * Passes no price, so the row shows the name alone.
 */
export const KeyFactsProtections = ({ protections }: { protections: KeyFactsPolicy[] }) =>
  protections.map(({ code, description }) => <ProductRow key={code} code={code} name={description} />);

/**
 * A rate shown as "£5.00" becomes "£5.00 / " and the title-cased unit, or stays "£5.00" without a
 * unit. Without a rate the row has no price text.
 */
export const KeyFactsEquipment = ({ equipment }: { equipment: Extra[] }) =>
  equipment.map(extra => (
    <ProductRow key={extra.code} code={extra.code} name={extra.name} price={priceOf(extra)} />
  ));

/**
 * A missing list counts as empty. The " >" is for the eye only: the accessibility label holds the
 * bare description.
 */
export const KeyFactsPolicies = ({ policies = [] }: { policies?: KeyFactsPolicy[] }) =>
  policies.map(({ code, description }) => (
    <Pressable
      key={code}
      accessibilityRole="link"
      accessibilityLabel={description}
      onPress={openPolicy(code)}
      style={styles.link}
      testID={code}
    >
      <Text color={Colors.primary1}>{`${description} >`}</Text>
    </Pressable>
  ));

function ProductRow({ code, name, price }: { code: string; name: string; price?: string }) {
  // Large text puts the price below the name, so that they don't compete for the width.
  const { isTextLarge } = useTextSize();
  return (
    <Pressable accessibilityRole="link" onPress={openPolicy(code)} style={styles.product} testID={code}>
      <View style={[styles.texts, isTextLarge && styles.stacked]}>
        <Text variant="bodyBold" color={Colors.primary1} flexStyle={styles.name}>
          {name}
        </Text>
        {price && <Text variant="bodySm">{price}</Text>}
      </View>
      <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} />
    </Pressable>
  );
}

/** The server may leave out both. */
const priceOf = ({ rate_amount_view: rate, rate_type: unit }: Partial<Extra>) =>
  unit ? rate && `${rate.format} / ${titleCase(unit)}` : rate?.format;

/**
 * Called while rendering, it only returns the handler; the navigation waits for the press.
 */
const openPolicy = (code: string) => () =>
  navigateTo({ pathname: RouteConstants.keyFactsPolicyWebView, params: { code } });

const styles = StyleSheet.create({
  link: { minHeight: Sizes.xxLarge, justifyContent: 'center', alignSelf: 'flex-start' },
  product: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingVertical: Padding.nano,
  },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  name: { flexGrow: 1, flexShrink: 1 },
});
