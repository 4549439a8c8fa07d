/*
 * Lays out a summary of the rental terms: damage liability, protections, equipment, policies,
 * contact and traffic rules. The hook has already sorted the products into included and optional,
 * and this page puts each list under its own title or a sentence saying there is none. Longer
 * texts sit in folds. Links to outside pages go through one of two modals: one for the traffic
 * rules, the other for the fees schedule.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BulletText, FooterButton, Screen, Text } from '@/design-system';
import { Accordion } from '@/design-system/components/accordion';
import { AboutToLeaveAppModal } from '@/design-system/components/leave-app-modal';
import { TextLink } from '@/design-system/components/text-link';
import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { tx, txWithComponents, type TextKey } from '@/localization';
import { KeyFactsEquipment, KeyFactsPolicies, KeyFactsProtections } from './KeyFactsRows';
import { TrafficRulesModal } from './TrafficRulesModal';
import { useKeyFactsAboutRental } from './useKeyFactsAboutRental';

/** What the rental agreement will contain, in short. */
export function KeyFactsAboutRental() {
  const facts = useKeyFactsAboutRental();
  const { keyFactPolicySections: sections, protections, includedEquipment, optionalEquipment } = facts;
  // Fills the policy slot of the summary sentence, so each translation decides where in the
  // sentence the link stands. A press only asks; the schedule opens from the modal's continue
  // button.
  const fees = (
    <TextLink
      key="fees"
      text={tx('key_facts_summary_section_eu_fees_schedule_link')}
      onClick={facts.askToOpenFees}
    />
  );
  // Included products come before optional ones, an order the tests check. Each isEmpty must be
  // computed from the same list that goes to the rows inside it, or title and rows would
  // contradict each other. At the end, isUKCORS decides between two buttons, UK and EU, and a
  // single one with a general title; that single button uses the EU handler too.
  return (
    <Screen
      hasFields={false}
      modals={
        <>
          <TrafficRulesModal url={facts.trafficURL} />
          <AboutToLeaveAppModal onContinuePress={facts.handlePressEUFeesScheduleLink} />
        </>
      }
    >
      <View style={[styles.block, styles.divider]}>
        <Text variant="headingLgBold" accessibilityRole="header">
          {tx('key_facts_header_title')}
        </Text>
        <Text>{txWithComponents('key_facts_summary_section', null, { policy: fees })}</Text>
      </View>
      <View style={styles.divider}>
        <Fold titleKey="key_facts_damage_liability_title">
          <Text>{tx('key_facts_damage_theft')}</Text>
        </Fold>
      </View>
      <View style={[styles.block, styles.divider]}>
        <Title titleKey="key_facts_protection_products_title" />
        <Products
          titleKey="key_facts_included_protections_subtitle"
          noneKey="key_facts_no_included_protections"
          isEmpty={protections.productIncluded.length === 0}
        >
          <KeyFactsProtections protections={protections.productIncluded} />
        </Products>
        <Products
          titleKey="key_facts_optional_bookable_protections_subtitle"
          noneKey="key_facts_no_protections"
          isEmpty={protections.productNotIncluded.length === 0}
        >
          <KeyFactsProtections protections={protections.productNotIncluded} />
        </Products>
      </View>
      <View style={[styles.block, styles.divider]}>
        <Title titleKey="key_facts_equipment_products_title" />
        <Products
          titleKey="key_facts_included_equipment_subtitle"
          noneKey="key_facts_no_included_equipment"
          isEmpty={includedEquipment.length === 0}
        >
          <KeyFactsEquipment equipment={includedEquipment} />
        </Products>
        <Products
          titleKey="key_facts_optional_equipment_subtitle"
          noneKey="key_facts_no_equipment"
          isEmpty={optionalEquipment.length === 0}
        >
          <KeyFactsEquipment equipment={optionalEquipment} />
        </Products>
      </View>
      <View style={styles.divider}>
        <Fold titleKey="key_facts_minimum_requirements_title">
          <Text>{tx('key_facts_minimum_requirements_subtitle')}</Text>
          <KeyFactsPolicies policies={sections.MINIMUM_REQUIREMENTS} />
        </Fold>
        <Fold titleKey="key_facts_additional_rental_policies_title">
          <Text>{tx('key_facts_additional_rental_policies_subtitle')}</Text>
          <KeyFactsPolicies policies={sections.ADDITIONAL} />
        </Fold>
        <Fold titleKey="key_facts_additional_liabilites_title">
          <Text>{tx('key_facts_additional_rental_policies_subtitle')}</Text>
          {liabilities.map(liability => (
            <BulletText key={liability} variant="bodySmBold">
              {tx(liability)}
            </BulletText>
          ))}
          <Text>{tx('key_facts_additional_liabilities_rental_agreement')}</Text>
        </Fold>
        <Fold titleKey="key_facts_contact_information_title">
          <Text>{tx('key_facts_contact_information_branch')}</Text>
        </Fold>
      </View>
      <Text flexStyle={styles.block}>{tx('key_facts_rules_of_the_road_traffic_laws')}</Text>
      {facts.isUKCORS && (
        <FooterButton
          topBorder
          buttonTextVariant="bodyBold"
          title={tx('key_facts_uk_road_traffic_rules_link')}
          onPress={facts.handleShowTrafficModalUK}
        />
      )}
      <FooterButton
        topBorder
        buttonTextVariant="bodyBold"
        title={tx(
          facts.isUKCORS ? 'key_facts_eu_road_traffic_rules_link' : 'key_facts_rules_of_the_road_view',
        )}
        onPress={facts.handleShowTrafficModalEU}
      />
    </Screen>
  );
}

/**
 * The header role lets screen reader users jump from section to section.
 */
const Title = ({ titleKey }: { titleKey: TextKey }) => (
  <Text variant="bodyLgBold" accessibilityRole="header">
    {tx(titleKey)}
  </Text>
);

/**
 * The keys are typed as TextKey, so a text that doesn't exist fails at compile time.
 */
interface ProductsProps {
  titleKey: TextKey;
  /** Takes the place of the title when there are none. */
  noneKey: TextKey;
  /**
   * Has to be told, since the children can't reveal it: the element for the rows exists even when
   * its list is empty.
   */
  isEmpty: boolean;
  children: ReactNode;
}

/**
 * The children render in either case; an empty list just adds no rows below the sentence. With no
 * included protections, for example, key_facts_no_included_protections takes the title's place.
 */
const Products = ({ titleKey, noneKey, isEmpty, children }: ProductsProps) => (
  <View>
    <Text>{tx(isEmpty ? noneKey : titleKey)}</Text>
    {children}
  </View>
);

/**
 * Brings its own side padding, so the sections around folds use the divider style without block;
 * with both, the text would be indented twice.
 */
const Fold = ({ titleKey, children }: { titleKey: TextKey; children: ReactNode }) => (
  <Accordion useLayoutAnimation title={tx(titleKey)} titleStyle={styles.foldTitle}>
    <View style={styles.fold}>{children}</View>
  </Accordion>
);

/**
 * Shown in this order. Each key also serves as the React key, so none may occur twice, and as
 * const keeps them literal, which tx needs to accept them as text keys. Like the components above,
 * this constant may stand below the page because it is read only on rendering, after the module
 * has loaded.
 */
const liabilities = [
  'key_facts_additional_liabilities_modification_charges',
  'key_facts_additional_liabilities_damage_theft',
  'key_facts_additional_liabilities_fines_penalty_charges',
  'key_facts_additional_liabilities_legal_fees',
  'key_facts_additional_liabilities_collection_fee',
  'key_facts_additional_liabilities_cleaning_fee',
] as const;

/**
 * The divider is kept apart from the padding so that its hairline runs along the whole width of a
 * section.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.xxSmall, padding: Padding.xxSmall },
  divider: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary5 },
  foldTitle: { color: Colors.primary1 },
  fold: { gap: Spacing.nano, paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.xxSmall },
});
