/*
 * Shows one billing number, whose nickname can be edited and which can be made the preferred
 * payment or deleted. Edits stay on the page until the save button passes them to
 * useEditBillingNumber. The delete label in the header only opens a dialog; the removal itself
 * starts from the button in there.
 */
import { View } from 'react-native';

import { Button, Checkbox, Header, Icon, Screen, Separator, Text, TextInput } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateBack } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { RemovePaymentModal } from '../payment-methods/RemovePaymentModal';
import { styles } from './styles';
import { useEditBillingNumber } from './useEditBillingNumber';

/** Name and preference of one billing number. The number itself only its company can change. */
export function EditBillingNumber() {
  // There are two busy flags, so that each button shows its own progress: loading belongs to
  // saving, isRemoving to the dialog.
  const {
    handleOnPressSave,
    paymentMethod,
    preferredCheckBox,
    setPreferredCheckBox,
    removeBillingNumber,
    loading,
    isRemoving,
    nickname,
    onChangeNickname,
  } = useEditBillingNumber();
  // The defaults let the page render without a payment method, with an empty number and the
  // checkbox. A number that is already preferred gets a plain line in place of the checkbox, so
  // the preference can be given here but not taken away. The dialog's title depends on the alias:
  // 'Work' with the number '**12' ends in 'Work (**12)', and without an alias it ends in '**12'
  // alone.
  const { alias, mask_billing_number: number = '', preferred = false } = paymentMethod ?? {};
  return (
    <Screen
      header={
        <Header
          title={tx('profile_payment_options_billing_edit_title')}
          leftIconProps={{
            name: 'chevronLeft',
            buttonAccessibilityLabel: 'Go Back Button',
            onPress: navigateBack,
          }}
          rightIconLabel={tx('profile_payment_options_delete_action_text')}
          onPressRightLabel={() => showModal(ModalIds.removeBillingNumber)}
        />
      }
      contentStyle={styles.content}
      footer={
        <Button
          width="100%"
          label={tx('profile_payment_options_edit_save_action_text')}
          loading={loading}
          onPress={handleOnPressSave}
        />
      }
      modals={
        <RemovePaymentModal
          id={ModalIds.removeBillingNumber}
          title={`${tx('profile_payment_options_delete_billing_title')} ${alias ? `${alias} (${number})` : number}`}
          description={tx('profile_payment_options_delete_billing_message')}
          loading={isRemoving}
          onPressDelete={removeBillingNumber}
        />
      }
    >
      <TextInput
        label={tx('profile_payment_options_billing_nick_title')}
        value={nickname}
        onChangeText={onChangeNickname}
      />
      <View>
        <Text variant="allCaps">{tx('profile_payment_options_billing_number_title')}</Text>
        <Text variant="headingLg">{number}</Text>
      </View>
      <Text variant="bodySm">{tx('profile_payment_options_billing_edit_warn')}</Text>
      <Separator style={styles.line} />
      {preferred ? (
        <View style={styles.row}>
          <Icon name="check2" size={IconSize.small} color={Colors.primary1} />
          <Text variant="bodyBold" flexStyle={styles.text}>
            {tx('profile_payment_options_payment_is_default')}
          </Text>
        </View>
      ) : (
        <Checkbox
          title={tx('profile_payment_options_payment_make_default')}
          status={preferredCheckBox ? 'checked' : 'unchecked'}
          onPress={() => setPreferredCheckBox(!preferredCheckBox)}
        />
      )}
    </Screen>
  );
}
