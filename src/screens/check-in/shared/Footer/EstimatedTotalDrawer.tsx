import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PullUpDrawer, Separator, Text } from '@/design-system';
import { useTextSize } from '@/design-system/theme';
import type { TextVariant } from '@/design-system/theme/text-styles';
import type { PriceParts } from '@/foundation/texts';
import { tx } from '@/localization';
import { getVehicleTitle } from '../payment/vehicle-title';
import { LineItemSection, noPrice, PriceSection, toRow, type PriceRow } from './PriceLines';
import { styles } from './styles';
import { useEstimatedTotalDrawer } from './useEstimatedTotalDrawer';

const DRAG_BAR_WIDTH = 40;

export interface EstimatedTotalDrawerProps {
  /** The buttons below it. */
  children: ReactNode;
  /** Distance of the open drawer from the top, 250 when absent. */
  maxY?: number;
}

/** What the rental will cost, to be pulled up from the edge. All figures are the server's. */
export function EstimatedTotalDrawer({ children, maxY = 250 }: EstimatedTotalDrawerProps) {
  const { drawer, isBackDrop, onDrawerYChange, total, ...charges } = useEstimatedTotalDrawer();
  const { isTextLarge } = useTextSize();
  // A long word needs the whole width then.
  const besidePrice = isTextLarge ? styles.above : styles.beside;
  const title = tx('check_in_estimated_total_drawer');

  return (
    <>
      {isBackDrop && <View style={[StyleSheet.absoluteFill, styles.backdrop]} />}
      <PullUpDrawer
        ref={drawer}
        maxY={maxY}
        dragBarWidth={DRAG_BAR_WIDTH}
        onYChange={onDrawerYChange}
        childrenAttachToBottom={children}
        headerContent={
          <View style={[besidePrice, styles.header]}>
            <Text flexStyle={!isTextLarge && styles.label}>{title}</Text>
            <Total price={total} variant="headingMdBold" />
          </View>
        }
      >
        <ScrollView style={styles.list} contentContainerStyle={styles.content}>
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
          <View style={besidePrice}>
            <View style={!isTextLarge && styles.label}>
              <Text variant="bodyLgBold">{title}</Text>
              <Text variant="bodySm">{tx('check_in_estimated_total_text')}</Text>
            </View>
            <Total price={total} variant="headingXl" mark="*" />
          </View>
          <Separator style={styles.divider} />
          <Text variant="bodyDisclaimer">{tx('check_in_estimated_total_disclosure')}</Text>
        </ScrollView>
      </PullUpDrawer>
    </>
  );
}

const orNone = (rows: PriceRow[]): PriceRow[] => (rows.length > 0 ? rows : [noPrice]);

/** The cents are written smaller. `mark` points to a footnote. */
function Total({ price, variant, mark = '' }: { price: PriceParts; variant: TextVariant; mark?: string }) {
  return (
    <Text variant={variant}>
      {price.before + price.whole}
      <Text variant="bodyBold">{price.cents + price.after + mark}</Text>
    </Text>
  );
}
