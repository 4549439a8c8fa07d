/*
 * Lists the estimated cost of a rental in a scrolling column, from the vehicle down to the total
 * and its disclosure. One selector supplies the lists of charges and another the price summary, so
 * the total is read from the store and not added up from the rows above it. Vehicle lines get
 * their title from `getVehicleTitle`; the other charges go through `toRow`, here or inside
 * `LineItemSection`. The total is a component of its own because the drawer's header shows the
 * same figure, without the footnote mark.
 */
import { ScrollView, View } from 'react-native';

import { Amount } from '@/components/Amount';
import { Separator, Text } from '@/design-system';
import { useTextSize } from '@/design-system/theme';
import type { TextVariant } from '@/design-system/theme/text-styles';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import { selectEstimatedDrawerData, selectPriceSummary } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { getVehicleTitle } from '../payment/vehicle-title';
import { LineItemSection, noPrice, PriceSection, toRow, type PriceRow } from './PriceLines';
import { styles } from './styles';

/** What the rental will cost, line by line. */
export function EstimatedTotalDetails() {
  // Empty lists are treated in two ways. The vehicle and protection sections stay and show a row
  // of dashes, while extras, adjustments and taxes vanish along with their title and divider. The
  // mileage row is added after that check, so without vehicles the first section still has two
  // rows: the dashes and the mileage.
  const charges = useAppSelector(selectEstimatedDrawerData);
  const { isTextLarge } = useTextSize();
  return (
    <ScrollView {...tapsOnList} style={styles.list} contentContainerStyle={styles.content}>
      <PriceSection
        title={tx('check_in_vehicle_section_title')}
        rows={[
          ...orNone(
            charges.vehicleList.map(line => ({
              left: getVehicleTitle(line),
              right: line.total_amount_view?.format ?? '',
            })),
          ),
          {
            left: tx('car_class_mileage_unlimited'),
            right: tx(charges.isUnlimitedMiles ? 'standard_included_text' : 'standard_declined_text'),
          },
        ]}
      />
      <Separator style={styles.divider} />
      <PriceSection
        title={tx('check_in_protection_section_title')}
        rows={orNone(charges.protectionProductsList.map(toRow))}
      />
      {charges.extrasProductList.length > 0 && (
        <LineItemSection
          sectionTitle={tx('check_in_extras_section_title')}
          listItems={charges.extrasProductList}
        />
      )}
      {charges.adjustmentsList.length > 0 && (
        <LineItemSection
          sectionTitle={tx('check_in_adjustments_section_title')}
          listItems={charges.adjustmentsList}
        />
      )}
      {charges.taxesAndFeesList.length > 0 && (
        <LineItemSection
          sectionTitle={tx('check_in_taxes_fees_section_title')}
          listItems={charges.taxesAndFeesList}
        />
      )}
      <Separator style={styles.divider} />
      {/* A long word needs the whole width when text is large. */}
      <View style={isTextLarge ? styles.above : styles.beside}>
        <View style={!isTextLarge && styles.label}>
          <Text variant="bodyLgBold">{tx('check_in_estimated_total_drawer')}</Text>
          <Text variant="bodySm">{tx('check_in_estimated_total_text')}</Text>
        </View>
        <EstimatedTotal variant="headingXl" mark="*" />
      </View>
      <Separator style={styles.divider} />
      <Text variant="bodyDisclaimer">{tx('check_in_estimated_total_disclosure')}</Text>
    </ScrollView>
  );
}

/**
 * Keeps a title from standing over nothing: no protections give one row of "-" and "-", while two
 * protections come back unchanged.
 */
const orNone = (rows: PriceRow[]): PriceRow[] => (rows.length > 0 ? rows : [noPrice]);

/** `mark` points to a footnote. */
export const EstimatedTotal = (look: { variant: TextVariant; mark?: string }) => (
  <Amount price={useAppSelector(selectPriceSummary)?.estimated_total_view} {...look} />
);
