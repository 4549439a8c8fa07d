/*
 * Draws the buttons for changing the password and deleting the account, with their handlers from
 * useCTASection.
 */
import { View } from 'react-native';

import { Button, TextButton } from '@/design-system';
import { tx } from '@/localization';
import { CTASectionTestIds, styles } from './styles';
import { useCTASection } from './useCTASection';

export function CTASection() {
  // Deleting only opens a dialog by its ID, so this section needs a screen that mounts that
  // dialog, as MemberProfile does.
  const { onChangePassword, onDeleteAccount } = useCTASection();
  return (
    <View style={styles.actions}>
      <Button
        label={tx('profile_change_password_button')}
        width="100%"
        onPress={onChangePassword}
        testID={CTASectionTestIds.changePassword}
      />
      <TextButton
        title={tx('profile_edit_member_info_delete_account_id_title')}
        underlined
        textSize="medium"
        onPress={onDeleteAccount}
        testID={CTASectionTestIds.deleteAccount}
      />
    </View>
  );
}
