/*
 * Lists the questions of an account, one DynamicInput each, above a submit button in the footer.
 * The hook owns the answers and decides what submitting does, so the same screen serves before
 * prices are known and at the review.
 */
import { StyleSheet } from 'react-native';

import { Button, Screen, Text } from '@/design-system';
import { Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { DynamicInput } from './DynamicInput';
import { useContractAdditionalInformation } from './useContractAdditionalInformation';

/** Asks what an account wants to know of its renters. */
export function ContractAdditionalInformation() {
  // An answer is reported by its position in the list, while the key is the id of the question, so
  // a field stays mounted while its value changes.
  const { inputs, onChangeInput, isSubmitDisabled, onSubmit } = useContractAdditionalInformation();
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <Button
          label={tx('additional_information_submit_button_title')}
          width="100%"
          disabled={isSubmitDisabled}
          onPress={onSubmit}
        />
      }
    >
      <Text>{tx('additional_information_instructions_message')}</Text>
      <Text variant="bodyDisclaimer">{tx('gdpr_res_flow')}</Text>
      {inputs.map((input, index) => (
        <DynamicInput key={input.id} {...input} onChange={value => onChangeInput(index, value)} />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.small, padding: Padding.xxSmall },
});
