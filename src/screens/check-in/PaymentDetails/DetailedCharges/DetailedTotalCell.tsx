/*
 * Draws one card with a section for each payer, in the order in which the hook returns them.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { Separator, Text } from '@/design-system';
import { tx } from '@/localization';
import { cardStyles } from '../styles';
import { EstimatedChargesSection } from './EstimatedChargesSection';
import { useDetailedTotalCell } from './useDetailedTotalCell';

/** All charges, line by line, and who pays them. */
export function DetailedTotalCell({ testID }: { testID?: string }) {
  // The flag comes from the same hook as the sections, so the card's title and the texts inside
  // agree.
  const { sections, isPaymentLanguageOptimizations } = useDetailedTotalCell();
  // Separators stand only between sections: two sections get one, a single section none. The test
  // ID doubles as the key, so it must differ between sections.
  return (
    <View style={cardStyles.card} testID={testID}>
      <Text variant="headingMdBold" accessibilityRole="header" flexStyle={cardStyles.titleBar}>
        {tx(
          isPaymentLanguageOptimizations
            ? 'check_in_review_estimated_charges_detailed_total_cell_title'
            : 'check_in_payment_detailed_total_cell_title',
        )}
      </Text>
      {sections.map((section, index) => (
        <Fragment key={section.testID}>
          {index > 0 && <Separator style={cardStyles.separator} />}
          <EstimatedChargesSection {...section} />
        </Fragment>
      ))}
    </View>
  );
}
