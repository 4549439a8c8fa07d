/*
 * Lists the protections from the reservation session with name, price and a description that opens
 * on demand, above two footer buttons: one back to the coverages, one onwards without them. All
 * state and navigation live in useRegionMandatedCoverage; the component only draws what the hook
 * returns and passes presses back by protection code.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button, Icon, Screen, Text } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';
import { HTMLRenderTagStyles } from '@/foundation/constants';
import { titleCase } from '@/foundation/texts';
import { tx } from '@/localization';
import { useRegionMandatedCoverage } from './useRegionMandatedCoverage';

/** Tells of protections that the country of the branch wants, before somebody goes on without them. */
export function RegionMandatedCoverage() {
  const page = useRegionMandatedCoverage();
  // The HTML content needs an explicit width: the window's less the padding on both sides. On a
  // window 400 wide with a padding of, say, 16, that makes 368.
  const { width } = useWindowDimensions();
  // The hook gets hold of the scroll view through scrollRef, which it needs to move back to the
  // top when a description closes.
  return (
    <Screen
      hasFields={false}
      scrollRef={page.scrollViewRef}
      scrollProps={{ bounces: false }}
      contentStyle={styles.content}
      footer={
        <>
          <Button
            label={titleCase(tx('LAC_protection_Skip_Modal_Add'))}
            width="100%"
            onPress={page.handleBackToCoverage}
          />
          <Button
            variant="secondary"
            label={titleCase(tx('LAC_protection_Skip_Modal_Skip'))}
            width="100%"
            onPress={page.handleOnContinuePressed}
          />
        </>
      }
    >
      <Text flexStyle={styles.description}>{page.description}</Text>
      {page.protections.map(({ protectionCode, protectionName, price, detailedDescription }) => {
        // A code that was never pressed has no entry, and Boolean turns that undefined into false
        // for aria-expanded. Descriptions open independently, but two protections with the same
        // code would open together and share a key.
        const isVisible = Boolean(page.visibleDescriptions[protectionCode]);
        return (
          <View key={protectionCode} style={styles.protection}>
            <View style={styles.title}>
              <Text variant="bodyBold" flexStyle={styles.name}>
                {protectionName}
              </Text>
              <Text>{page.formattedPrice(price)}</Text>
            </View>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${tx('standard_details_title')}, ${protectionName}`}
              aria-expanded={isVisible}
              onPress={() => page.toggleDescription(protectionCode)}
              style={styles.details}
            >
              <Text variant="bodyLink" color={Colors.primary1}>
                {tx('standard_details_title')}
              </Text>
              <Icon
                name={isVisible ? 'chevronUp' : 'chevronDown'}
                size={IconSize.medium}
                color={Colors.primary1}
              />
            </Pressable>
            {isVisible && (
              <KWebView
                source={{ html: detailedDescription || '' }}
                contentWidth={width - 2 * Padding.xxSmall}
                tagsStyles={HTMLRenderTagStyles.regionMandatedCoverage}
              />
            )}
          </View>
        );
      })}
    </Screen>
  );
}

/**
 * The name takes the free width, so a long one wraps and leaves room for the price. The details
 * row is only as wide as its text and icon, which keeps the rest of the line from reacting to a
 * press, while minHeight gives it a height that is easy to hit.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Padding.xxSmall },
  description: { paddingVertical: Padding.xxSmall },
  protection: {
    paddingTop: Padding.xxSmall,
    borderTopWidth: Strokes.hairline,
    borderTopColor: Colors.secondary5,
  },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.nano },
  name: { flex: 1 },
  details: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.quark,
  },
});
