import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button, TextInput } from '@/design-system';
import { Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

interface InputButtonProps {
  inputValue: string;
  onChangeText: (text: string) => void;
  /** Saves what was typed. */
  handleOnPress: () => void;
  /** While it is saved. */
  loading: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
}

/** The field for a payment method's nickname, ready to type, with "Save" beside it. */
export function InputButton({
  inputValue,
  onChangeText,
  handleOnPress,
  loading,
  customContainerStyle,
}: InputButtonProps) {
  return (
    <View style={[styles.row, customContainerStyle]}>
      <TextInput
        autoFocus
        accessibilityLabel={tx('user_payment_card_add_nickname')}
        value={inputValue}
        onChangeText={onChangeText}
        returnKeyType="done"
        onSubmitEditing={handleOnPress}
        containerStyle={styles.field}
      />
      <Button
        size="small"
        label={tx('profile_payment_options_edit_save_action_text')}
        loading={loading}
        onPress={handleOnPress}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // With large text the button goes below the field.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.nano },
  field: { flexGrow: 1, flexBasis: 110, width: 'auto' },
  button: { width: 'auto' },
});
