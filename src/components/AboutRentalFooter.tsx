/*
 * Draws a heading and below it a column of link rows that do nothing but call back, so where a
 * press leads is up to the parent. The two flags decide whether the rows for key facts and prepay
 * terms are there, and the region from the store picks the title of the terms row. Each row goes
 * through `LinkRow`, which translates its title itself but takes the lines below it as finished
 * texts.
 */
import { StyleSheet, View } from 'react-native';

import { FooterButton, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { isInSelectedEuropeanRegion } from '@/foundation/locale';
import { tx, type TextKey } from '@/localization';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * The first id sits on the container, each of the others on one row. Those for key facts and
 * prepay terms are not found while their row is left out.
 */
export const AboutRentalFooterTestIDs = {
  aboutRentalContainer: 'aboutRentalContainer',
  aboutRentalFooterKeyFacts: 'aboutRentalFooterKeyFacts',
  aboutRentalFooterRentalPolicies: 'aboutRentalFooterRentalPolicies',
  aboutRentalFooterRentalTC: 'aboutRentalFooterRentalTC',
  aboutRentalFooterPrepayTerms: 'aboutRentalFooterPrepayTerms',
} as const;

interface AboutRentalFooterProps {
  /** There the key facts are no document of their own. */
  isUSCanada: boolean;
  /**
   * Left out, it counts as false and the prepay row is not drawn.
   */
  isPrepay?: boolean;
  /**
   * Required even where `isUSCanada` hides the row that calls it.
   */
  handleNavigateToKeyFacts: () => void;
  handleNavigateToRentalPolicies: () => void;
  handleNavigateToTC: () => void;
  handleNavigateToPrepayTerms: () => void;
}

/** What the renter agrees to, at the end of a booking. */
export function AboutRentalFooter({
  isUSCanada,
  isPrepay = false,
  handleNavigateToKeyFacts,
  handleNavigateToRentalPolicies,
  handleNavigateToTC,
  handleNavigateToPrepayTerms,
}: AboutRentalFooterProps) {
  // Changes only the wording of the terms row; its handler and test id are the same in every
  // region.
  const region = useAppSelector(selectUserRegion);
  // Policies and terms are always drawn. With `isUSCanada` true and no `isPrepay` these two rows
  // are all; with false and true there are four.
  return (
    <View style={styles.container} testID={AboutRentalFooterTestIDs.aboutRentalContainer}>
      <View style={styles.header}>
        <Text variant="allCaps" accessibilityRole="header">
          {tx('reservation_about_your_rental_section_title_new')}
        </Text>
        <Text variant="bodySm">{tx('reservation_about_your_rental_section_subtitle')}</Text>
      </View>
      {!isUSCanada && (
        <LinkRow
          titleKey="reservation_about_your_rental_key_facts_link"
          lines={[
            tx('reservation_about_your_rental_key_facts_subtitle'),
            `• ${tx('reservation_about_your_rental_key_facts_inclusions_exclusions')}`,
            `• ${tx('reservation_about_your_rental_key_facts_additional_costs')}`,
          ]}
          onPress={handleNavigateToKeyFacts}
          testID={AboutRentalFooterTestIDs.aboutRentalFooterKeyFacts}
        />
      )}
      <LinkRow
        titleKey="reservation_about_your_rental_rental_policies_link"
        lines={[tx('reservation_about_your_rental_rental_policies_subtitle')]}
        onPress={handleNavigateToRentalPolicies}
        testID={AboutRentalFooterTestIDs.aboutRentalFooterRentalPolicies}
      />
      <LinkRow
        titleKey={
          isInSelectedEuropeanRegion(region) ? 'enroll_terms_and_conditions_string' : 'eu_terms_footer_text'
        }
        onPress={handleNavigateToTC}
        testID={AboutRentalFooterTestIDs.aboutRentalFooterRentalTC}
      />
      {isPrepay && (
        <LinkRow
          titleKey="review_prepay_policies"
          onPress={handleNavigateToPrepayTerms}
          testID={AboutRentalFooterTestIDs.aboutRentalFooterPrepayTerms}
        />
      )}
    </View>
  );
}

interface LinkRowProps {
  titleKey: TextKey;
  /**
   * Translated already, as the caller puts bullets in front of some. Each line is also its React
   * key, so the lines of one row must differ.
   */
  lines?: string[];
  onPress: () => void;
  testID: string;
}

/**
 * A row without `lines` gets an empty array as its `underText`.
 */
const LinkRow = ({ titleKey, lines = [], onPress, testID }: LinkRowProps) => (
  <FooterButton
    title={tx(titleKey)}
    buttonTextVariant="bodyBold"
    chevronSize={IconSize.medium}
    bottomBorder
    underText={lines.map(line => (
      <Text key={line} variant="bodySm">
        {line}
      </Text>
    ))}
    onPress={onPress}
    testID={testID}
  />
);

const styles = StyleSheet.create({
  container: { backgroundColor: Colors.secondary3 },
  header: { gap: Spacing.nano, padding: Padding.xxSmall },
});
