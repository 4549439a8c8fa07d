/*
 * Draws the checklist section: a highlighted card with the heading, a divider, and three tips that
 * each end in a link to a policy. The press handlers come from useRentalChecklist, which gets the
 * location and does the tracking and the navigation, so this code only lays things out. Tip builds
 * on RentalCheckCard, which sets an icon beside whatever children it gets.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';

import { FirstLine, Icon, Text, TextButton, type IconName } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { Colors, IconSize, Padding, Spacing, Strokes } from '@/design-system/theme';
import { tx, type TextKey } from '@/localization';
import { useRentalChecklist } from './useRentalChecklist';

interface RentalChecklistProps {
  /** Whose policies the links open. */
  locationId: string;
}

/** What to have at hand at the counter. */
export function RentalChecklist({ locationId }: RentalChecklistProps) {
  const { goToDriverLicensePolicy, goToPaymentMethodsPolicy, goToPolicies } = useRentalChecklist(locationId);
  return (
    <ReservationSection title={tx('rental_checklist_title')} containerStyle={styles.checklist}>
      <RentalCheckCard iconName="book2" color={Colors.primary1}>
        <Text variant="bodyLgBold">{tx('rental_checklist_subtitle')}</Text>
        <Text>{tx('rental_checklist_subtext')}</Text>
      </RentalCheckCard>
      <View style={styles.divider} />
      <Tip
        text="rental_checklist_driver_license"
        link="rental_checklist_driver_license_link"
        onPress={goToDriverLicensePolicy}
      />
      <Tip
        text="rental_checklist_payment_methods"
        link="rental_checklist_payment_methods_link"
        onPress={goToPaymentMethodsPolicy}
      />
      <Tip text="rental_checklist_policies" link="rental_checklist_policies_link" onPress={goToPolicies} />
    </ReservationSection>
  );
}

/**
 * Takes text keys and translates them here, so callers pass no finished words. It gives no colour,
 * so its icon gets the black default of RentalCheckCard, unlike the heading card.
 */
const Tip = ({ text, link, onPress }: { text: TextKey; link: TextKey; onPress: () => void }) => (
  <RentalCheckCard iconName="check2">
    <Text>{tx(text)}</Text>
    <TextButton title={tx(link)} textSize="small" underlined labelStyle={styles.link} onPress={onPress} />
  </RentalCheckCard>
);

interface RentalCheckCardProps {
  iconName: IconName;
  color?: ColorValue;
  children: ReactNode;
}

/**
 * The icon keeps its own width and the content takes the rest of the row through flex 1, so a long
 * text wraps beside the icon instead of pushing past the edge.
 */
const RentalCheckCard = ({ iconName, color = Colors.primaryBlack, children }: RentalCheckCardProps) => (
  <View style={styles.card}>
    <FirstLine variant="body">
      <Icon name={iconName} size={IconSize.large} color={color} />
    </FirstLine>
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * In content, flex-start replaces the default stretch, so a link button is no wider than it needs
 * to be.
 */
const styles = StyleSheet.create({
  checklist: { backgroundColor: Colors.primaryWhite },
  divider: { height: Strokes.hairline, backgroundColor: Colors.secondary4 },
  card: { flexDirection: 'row', gap: Spacing.xxxSmall, padding: Padding.xxSmall },
  link: { textAlign: 'left' },
  content: { flex: 1, alignItems: 'flex-start', gap: Spacing.quark },
});
