/*
 * Turns one question of an account into a labelled field and passes each answer up as a string.
 * Plain text has a TextInput that draws its own label, star and help. The other types share a
 * layout with a heading above a date picker or a wheel.
 */
import { StyleSheet, View } from 'react-native';

import { nameQuestion } from '@/components/AdditionalInformationSection/useAdditionalInformationFields';
import { Text, TextInput } from '@/design-system';
import { Colors, Spacing } from '@/design-system/theme';
import { AdditionalInformationInputType } from '@/state/constants/booking';
import type { AnsweredContractField } from '@/state/selectors/contract';
import { ChoiceField } from './ChoiceField';
import { DefaultDatePicker } from './DefaultDatePicker';

interface DynamicInputProps extends AnsweredContractField {
  onChange: (value: string) => void;
}

/** A question with the field that fits its answer. */
export function DynamicInput({ onChange, ...question }: DynamicInputProps) {
  // A question without a type is asked as text, and one without an answer starts empty.
  const { id, type = AdditionalInformationInputType.TEXT, required, helper_text, value = '' } = question;
  const name = nameQuestion(question);
  // What the picker fields have in common. The test ID joins id and type with an underscore.
  const field = { value, onChange, accessibilityLabel: name, testID: `${id}_${type}` };

  if (type === AdditionalInformationInputType.TEXT) {
    return (
      <TextInput
        label={name}
        required={required}
        helperTitle={helper_text}
        value={value}
        onChangeText={onChange}
        testID={field.testID}
      />
    );
  }
  // These fields don't draw a heading, so the star and the help are written here. Whatever is
  // neither text nor a date gets the wheel.
  return (
    <View style={styles.question}>
      <Text variant="bodySmBold">{required ? `${name} *` : name}</Text>
      {helper_text ? (
        <Text variant="bodySm" color={Colors.secondary7}>
          {helper_text}
        </Text>
      ) : null}
      {type === AdditionalInformationInputType.DATE ? (
        <DefaultDatePicker {...field} />
      ) : (
        <ChoiceField {...field} choices={question.supported_values} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ question: { gap: Spacing.nano } });
