/*
 * Lists the charges of the renter and, when there is a company to bill, those of the company in a
 * second block. Both blocks go through EstimatedCharges and differ in payer, labels, totals and
 * what is put above the lines. The groups, formatted totals and flags come from
 * useDetailedCharges, so what is left here is to choose which parts are rendered.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { tx } from '@/localization';
import { Payers } from '@/state/constants/booking';
import { ChargeItem } from '../../shared/ChargeItem';
import { EstimatedCharges } from './EstimatedCharges';
import { styles } from './styles';
import { useDetailedCharges } from './useDetailedCharges';

/** Line by line, what the renter pays and what a company does. */
export function DetailedCharges() {
  // The flags are checked apart from each other: showContractName puts the account name above the
  // renter's lines, while showBillTo adds the whole block of the company.
  const charges = useDetailedCharges();
  // Just the renter's block is given a prepaidTotal, so no prepaid row can show up in the
  // company's. Unlimited mileage goes to both, and a block shows it only if it has lines of the
  // vehicle rate. Without a submit disclaimer the last text is left out together with its heavy
  // line.
  return (
    <View style={styles.heavilyLined}>
      <Text variant="allCaps" accessibilityRole="header" flexStyle={styles.strip}>
        {tx('on_rent_detailed_charges_subheading')}
      </Text>
      <View style={[styles.light, styles.lined]}>
        <Text variant="bodySmBold" textAlign="center" flexStyle={styles.title}>
          {tx('on_rent_estimated_charges')}
        </Text>
        <EstimatedCharges
          charges={charges.renter}
          billType={Payers.renter}
          disclaimer={tx('estimated_payment_disclaimer')}
          estimatedTotalLabel={tx('payment_your_estimated_total')}
          estimatedTotalAmount={charges.formattedEstimatedTotalView}
          hasUnlimitedMileage={charges.hasUnlimitedMileage}
          prepaidTotal={charges.prepaidTotal}
        >
          {charges.showContractName && (
            <View style={styles.account}>
              <Text variant="bodyBold">{tx('on_rent_payment_company_account_name')}</Text>
              <ChargeItem label={charges.companyName} value={tx('check_in_payment_applied_text')} />
            </View>
          )}
        </EstimatedCharges>
        {charges.showBillTo && (
          <EstimatedCharges
            charges={charges.billTo}
            billType={Payers.billTo}
            disclaimer={charges.billToDisclaimer}
            estimatedTotalLabel={charges.billToEstimatedTotalLabel}
            estimatedTotalAmount={charges.billToFormattedTotalAmount}
            hasUnlimitedMileage={charges.hasUnlimitedMileage}
          >
            <View style={[styles.account, styles.lined, styles.underlined]}>
              <Text variant="bodySmBold" textAlign="center">
                {charges.billToEstimatedCharges}
              </Text>
              <Text variant="bodySm" textAlign="center">
                {charges.billToChargesDisclaimer}
              </Text>
            </View>
          </EstimatedCharges>
        )}
      </View>
      {charges.submitChangeDisclaimer && (
        <Text textAlign="center" flexStyle={[styles.heavilyLined, styles.submitDisclaimer]}>
          {charges.submitChangeDisclaimer}
        </Text>
      )}
    </View>
  );
}
