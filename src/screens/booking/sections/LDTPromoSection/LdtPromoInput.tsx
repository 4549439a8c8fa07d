/*
 * Draws the code field with a clear button inside it. The text lives in the parent, so each change
 * goes up and comes back as value. Autocorrect is off, because a code is not a word and must stay
 * as typed.
 */
import { View } from 'react-native';

import { IconButton, TextInput } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { LDTPromoInputTestIds, styles } from './styles';

interface LdtPromoInputProps {
  value: string;
  /**
   * Gets the whole text after each change, and an empty one from the clear button.
   */
  onChangeText: (code: string) => void;
  /** Runs once the field is empty. */
  onClear: () => void;
}

/** Takes a promotion code or the number of an account. */
export function LdtPromoInput({ value, onChangeText, onClear }: LdtPromoInputProps) {
  // Empties the text before the parent hides the field. Hiding alone would keep the code in the
  // parent, and it would be back when the field opens again.
  const clear = () => {
    onChangeText('');
    onClear();
  };
  return (
    <View style={[styles.input, styles.line]}>
      <TextInput
        label={tx('reservation_code_input_title')}
        placeholder={tx('reservation_code_input_placeholder')}
        value={value}
        onChangeText={onChangeText}
        autoCapitalize="characters"
        autoCorrect={false}
        contentStyle={styles.code}
        rightIcon={
          <IconButton
            name="close"
            size={IconSize.xSmall}
            color={Colors.secondary7}
            buttonAccessibilityLabel={tx('standard_button_clear')}
            viewStyle={styles.clear}
            onPress={clear}
            testID={LDTPromoInputTestIds.ldtPromoClearButtonTestId}
          />
        }
        testID={LDTPromoInputTestIds.ldtPromoTestId}
      />
    </View>
  );
}
