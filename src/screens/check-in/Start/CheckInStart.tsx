/*
 * Opens a check-in with a greeting, three points on what it takes, and a button to begin. The page
 * holds no state of its own: useCheckInStart supplies the values that decide which parts appear
 * and the handlers behind the buttons and modals. The link for modifying or cancelling, the terms
 * link and the continue button each call a handler of that hook. The three modals are handed to
 * CheckInStep on every render, whether or not they are showing, and their close and continue
 * presses go back to the same hook where they have one.
 */
import { View } from 'react-native';

import { Button, Icon, Text, TextButton } from '@/design-system';
import { FirstLine } from '@/design-system/components/text';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { CheckInStep } from '../shared/CheckInStep';
import { ExpiredDLModal } from '../shared/modals/ExpiredDLModal';
import { ScrollingWebModal } from '../shared/modals/ScrollingWebModal';
import { ModifyCancelCheckInModal } from './ModifyCancelCheckInModal';
import { CheckInStartTestIDs, styles } from './styles';
import { useCheckInStart } from './useCheckInStart';

/** Says what a check-in takes, and begins it. */
export function CheckInStart() {
  // Three of its values switch parts of the page. firstName has to be '' when no name is known:
  // the greeting is left out for that value alone, so undefined would still show it.
  // eSignatureEligible adds the e-signature text and the terms link under the button, and the
  // terms modal takes its content from terms. debitCardAllowed works the other way round: the
  // credit card notice appears when it is false, and also while it is undefined.
  const start = useCheckInStart();
  return (
    <CheckInStep
      title={tx('check_in_start_nav_title')}
      closeModalId={ModalIds.checkInCloseStart}
      onBackPress={null}
      hasFields={false}
      contentStyle={styles.content}
      footer={
        <>
          <Button
            label={tx('check_in_cta')}
            width="100%"
            onPress={start.handleContinueButton}
            testID={CheckInStartTestIDs.continueButton}
          />
          {start.eSignatureEligible && (
            <View style={styles.wordsAndLink}>
              <Text variant="bodySm" textAlign="center">
                {tx('check_in_start_esign_text')}
              </Text>
              <TextButton
                title={tx('check_in_start_esign_terms_link')}
                textSize="bodySmBold"
                underlined
                style={styles.link}
                onPress={start.showTermsModal}
              />
            </View>
          )}
        </>
      }
      modals={
        <>
          <ExpiredDLModal onPressClose={start.onExpiredDlModalAcknowledge} />
          <ScrollingWebModal title={tx('check_in_esign_terms_title')} content={start.terms} />
          <ModifyCancelCheckInModal
            onPressClose={start.handleCloseModifyModal}
            onPressContinue={start.handleContinueModifyModal}
          />
        </>
      }
    >
      <View>
        {start.firstName !== '' && (
          <Text variant="headingLg" textAlign="center">
            {tx('check_in_start_user_first_name', null, { name: start.firstName }, true)}
          </Text>
        )}
        <Text variant="headingDisplay" accessibilityRole="header" textAlign="center">
          {tx('check_in_start_screen_title')}
        </Text>
      </View>
      <View style={styles.wordsAndLink}>
        <Text>{tx('pre_checkin_modify_cancel_prefix')}</Text>
        <TextButton
          title={tx('pre_checkin_modify_cancel_cta')}
          textSize="body"
          underlined
          style={styles.link}
          onPress={start.handleModifyCancel}
        />
      </View>
      <View style={styles.points}>
        {(['check_in_start_bullet_1', 'check_in_start_bullet_2', 'check_in_start_bullet_3'] as const).map(
          key => (
            <View key={key} style={styles.point}>
              <FirstLine variant="bodyLg">
                <Icon name="check2" size={IconSize.medium} color={Colors.primary1} />
              </FirstLine>
              <Text variant="bodyLg" flexStyle={styles.pointText}>
                {tx(key)}
              </Text>
            </View>
          ),
        )}
      </View>
      {!start.debitCardAllowed && (
        <View testID={CheckInStartTestIDs.creditCardNotice}>
          <Text variant="bodyDisclaimerBold" textAlign="center">
            {tx('check_in_start_credit_mop_disclosure1')}
          </Text>
          <Text variant="bodyDisclaimer" textAlign="center">
            {tx('check_in_start_credit_mop_disclosure2')}
          </Text>
        </View>
      )}
    </CheckInStep>
  );
}
