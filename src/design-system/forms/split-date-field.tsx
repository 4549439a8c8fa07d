import type { FieldPath, FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/text';
import type { TextInputProps } from '../components/text-input';
import { ErrorMessage } from './chip-field';
import { DateBox } from './DateBox';
import type { BoundField } from './field-rules';
import { fieldStyles } from './styles';
import { useFormDate } from './useFormDate';
import type { DateFormType } from './validators';

export interface FormDateProps<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>
  extends Omit<BoundField<Form, Name>, 'isOptional'>,
    Pick<TextInputProps, 'returnKeyType' | 'onSubmitEditing'> {
  label: string;
  /** Month first when it begins with "MM/". */
  dateFormat?: string;
  /** "2030-05-01", maybe masked. Each new one becomes the value. */
  preFilledDate?: string;
  placeholder?: DateFormType;
  /** True when absent. */
  hasClearFocusButton?: boolean;
  /** Two digits lead on to the next box; true when absent. */
  useAutoFocusNext?: boolean;
  /** The return key of the year reads "done". */
  lastFormInput?: boolean;
}

/** A date in three boxes, in the order of the region. */
export function FormDate<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>(
  props: FormDateProps<Form, Name>,
) {
  const {
    label,
    placeholder,
    hasClearFocusButton = true,
    lastFormInput = false,
    returnKeyType,
    onSubmitEditing,
  } = props;
  const { first, second, boxOf, invalid, message } = useFormDate(props);
  const look = { label, hasClearFocusButton, error: invalid };

  return (
    <View style={fieldStyles.container}>
      <Text variant="bodySmBold">{label}</Text>
      <View style={styles.row}>
        <DateBox {...look} {...boxOf(first)} placeholder={placeholder?.[first]} returnKeyType="next" />
        <Slash />
        <DateBox {...look} {...boxOf(second)} placeholder={placeholder?.[second]} returnKeyType="next" />
        <Slash />
        <DateBox
          {...look}
          {...boxOf('yyyy')}
          placeholder={placeholder?.yyyy}
          returnKeyType={lastFormInput ? 'done' : returnKeyType}
          onSubmitEditing={onSubmitEditing}
        />
      </View>
      {message ? <ErrorMessage text={message} /> : null}
    </View>
  );
}

function Slash() {
  return (
    <Text accessible={false} textAlign="center" flexStyle={styles.slash}>
      /
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  slash: { flex: 1 },
});
