/*
 * Shows a payment method's nickname as a line to press, or as a field with a save button while it
 * is edited. The component keeps no state: the editor passed in holds the typed text, the editing
 * flag and the loading flag. A press sets the flag, the next render shows the field, and saving
 * hands the method to the editor.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import type { PaymentMethod } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { InputButton } from './InputButton';
import type { NicknameEditor } from './useNickname';

interface NicknameProps {
  method: PaymentMethod;
  /**
   * Holds one text and one editing flag. Rows that shared an editor would all open their fields
   * together.
   */
  editor: NicknameEditor;
  testID?: string;
}

/** The name that the member gave to a payment method. A press changes it in its place. */
export function Nickname({ method, editor, testID }: NicknameProps) {
  const { nickname, onChangeNickname, userIsEditing, setUserIsEditing, loading, handleUpdateNickName } =
    editor;
  if (userIsEditing) {
    return (
      <InputButton
        inputValue={nickname}
        onChangeText={onChangeNickname}
        handleOnPress={() => void handleUpdateNickName(method)}
        loading={loading}
      />
    );
  }
  // The line shows the alias of the record, not the text in the editor. An empty alias counts as
  // none and gives the invitation to add one.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={touchMargin}
      style={styles.line}
      onPress={() => setUserIsEditing(true)}
      testID={testID}
    >
      {method.alias ? (
        <Text variant="bodyBold" flexStyle={styles.text}>
          {method.alias}
        </Text>
      ) : (
        <Text
          variant="bodyLink"
          color={Colors.primary1}
          textDecorationLine="underline"
          flexStyle={styles.text}
        >
          {tx('user_payment_card_add_nickname')}
        </Text>
      )}
      <Icon name="edit1" size={IconSize.small} color={Colors.primary1} />
    </TouchableOpacity>
  );
}

/** Brings the line of text to a target of 48. */
const touchMargin = { top: Spacing.xxxSmall, bottom: Spacing.xxxSmall };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  text: { flexShrink: 1 },
});
