/*
 * Lays out the summary step from top to bottom: a banner for renters from Quebec, the charges in
 * short, the new return, the charges in detail and the submit button. Prices, flags and handlers
 * come from useModifyReturnSummary, while ModifiedReturnDetails and DetailedCharges take no props
 * and fetch their own data. The modals are mounted along with the screen and addressed by id.
 */
import { View } from 'react-native';

import { isObjectEmpty } from '@/client-library/utils/records';
import { Button, Screen, Separator, Text } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { CallAboutReturnModal } from '../ModifyReturn/CallAboutReturnModal';
import { ChargeSummary } from './charges/ChargeSummary';
import { DetailedCharges } from './charges/DetailedCharges';
import { ModifiedReturnDetails } from './ModifiedReturnDetails';
import { ModifyReturnPaymentInfoModal } from './ModifyReturnPaymentInfoModal';
import { QuebecBanner } from './QuebecBanner';
import { styles } from './styles';
import { TranslationUrlModal } from './TranslationUrlModal';
import { useModifyReturnSummary } from './useModifyReturnSummary';

export const ModifyReturnTestIds = { submitButton: 'submitButton' } as const;

/** The second step: what the new return costs. */
export function ModifyReturnSummary() {
  // The same isEURental goes into ChargeSummary and picks the label of the button, so the wording
  // about today's amount and the pay-now label change together.
  const summary = useModifyReturnSummary();
  // An empty price summary leaves out the ChargeSummary alone; the separators, the return details
  // and the button are still rendered.
  return (
    <Screen
      hasFields={false}
      modals={
        <>
          <CallAboutReturnModal id={ModalIds.modifyReturnSummaryContactUsModal} />
          <TranslationUrlModal id={ModalIds.translationLinkModal} />
          <ModifyReturnPaymentInfoModal returnLocationPhoneNumber={summary.returnLocationPhoneNumber} />
        </>
      }
    >
      {summary.isQuebecRenter && <QuebecBanner handleLinkPressed={summary.handleTranslationLinkPressed} />}
      <Text variant="headingMdBold" textAlign="center" accessibilityRole="header" flexStyle={styles.heading}>
        {tx('on_rent_payment_heading')}
      </Text>
      <Separator style={styles.divider} />
      {!isObjectEmpty(summary.priceSummary) && (
        <ChargeSummary
          priceSummary={summary.priceSummary}
          cardDetails={summary.paymentCardDetails}
          contractName={summary.contractName}
          isEURental={summary.isEURental}
          onPressInfo={summary.onPressInfo}
        />
      )}
      <Separator style={styles.divider} />
      <ModifiedReturnDetails />
      <DetailedCharges />
      <View style={styles.submit}>
        <Button
          label={tx(summary.isEURental ? 'payment_submit_paynow_cta' : 'payment_submit_cta')}
          width="100%"
          onPress={summary.onSubmitChangesClicked}
          testID={ModifyReturnTestIds.submitButton}
        />
      </View>
    </Screen>
  );
}
