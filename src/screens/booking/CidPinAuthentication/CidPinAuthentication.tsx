/*
 * Draws the form for the PIN of an account, with the value, the submit handler and the disabled
 * state coming from usePinAuthentication. The field takes no more than PIN_LENGTH characters and
 * the hook refuses fewer, so a PIN that can be submitted has exactly that length. The clear button
 * appears once something is typed and empties the value through the same handler as typing does.
 */
import { StyleSheet } from 'react-native';

import { ClearButton } from '@/components/ClearButton';
import { Button, Screen, Text, TextInput } from '@/design-system';
import { IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { PIN_LENGTH, usePinAuthentication } from './usePinAuthentication';

/** Some accounts may only be used with a PIN. */
export function CidPinAuthentication() {
  // Capitals are only a wish to the keyboard: the text reaches handleChangePin as it was typed.
  const { pinValue, handleChangePin, isSubmitDisabled, onSubmit } = usePinAuthentication();
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <Button
          label={tx('pin_auth_submit_button')}
          width="100%"
          disabled={isSubmitDisabled}
          onPress={onSubmit}
        />
      }
    >
      <Text variant="bodyLg">{tx('pin_auth_instructions_message')}</Text>
      <Text variant="bodyDisclaimer">{tx('gdpr_res_flow')}</Text>
      <TextInput
        label={tx('pin_auth_pin_header')}
        helperTitle={tx('pin_auth_pin_examples_message')}
        value={pinValue}
        onChangeText={handleChangePin}
        maxLength={PIN_LENGTH}
        autoFocus
        autoCapitalize="characters"
        autoCorrect={false}
        rightIcon={
          pinValue ? <ClearButton size={IconSize.large} onPress={() => handleChangePin('')} /> : undefined
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.medium, padding: Padding.xxSmall },
});
