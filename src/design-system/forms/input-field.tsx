import { useController, type FieldPath, type FieldValues } from 'react-hook-form';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { tx } from '@/localization';

import { keepFocus } from '../components/dropdown-input/keepFocus';
import { IconButton } from '../components/icon-button';
import { PhoneInput, type PhoneInputProps } from '../components/phone-input';
import { Text } from '../components/text';
import { TextInput, type TextInputProps } from '../components/text-input';
import { Colors, IconSize } from '../theme';
import { ChipField, ErrorMessage } from './chip-field';
import type { BoundField } from './field-rules';
import { fieldStyles } from './styles';
import { useFormFieldInput } from './useFormFieldInput';

type InputSettings = Omit<
  TextInputProps,
  'ref' | 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'error' | 'errorMessage' | 'rightIcon' | 'label'
>;

/** All other inputs go to the text or phone input. */
export interface FormFieldInputProps<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>
  extends InputSettings,
    BoundField<Form, Name> {
  label?: string;
  /** Only the red border shows when absent. */
  fieldRequiredErrorMessage?: string;
  /** A shorter value fails, without a text. */
  minAllowed?: number;
  usePhone?: boolean;
  /** A phone's own country, and what happens before another one is chosen. Else all phone inputs share one. */
  phoneCountry?: Pick<PhoneInputProps, 'countryCode' | 'onStartCountrySelection'>;
  /** Folds the field to a chip when it is filled and left. */
  isChipField?: boolean;
  /** A text from outside, such as a scanned licence. Each new one becomes the value. */
  customContent?: string;
  /** Whether the return key reaches a chip too; true when absent. */
  focusesChipFields?: boolean;
  /** An X in the field, once its value has changed. */
  hasClearFocusButton?: boolean;
  /** An X in the field while it holds text. */
  hasClearButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text or phone field of a form. */
export function FormFieldInput<Form extends FieldValues, Name extends FieldPath<Form> = FieldPath<Form>>({
  label,
  control,
  formName,
  isOptional = false,
  fieldRequiredErrorMessage = '',
  minAllowed,
  validate,
  usePhone = false,
  phoneCountry,
  isChipField = false,
  customContent,
  focusesChipFields = true,
  hasClearFocusButton = false,
  hasClearButton = false,
  containerStyle,
  maxLength,
  ...settings
}: FormFieldInputProps<Form, Name>) {
  const { field, fieldState } = useController({
    control,
    name: formName,
    rules: {
      required: { value: !isOptional, message: fieldRequiredErrorMessage },
      minLength: minAllowed === undefined ? undefined : { value: minAllowed, message: '' },
      validate,
    },
  });
  const { invalid, error, isDirty, isTouched } = fieldState;
  const held: unknown = field.value;
  const value = typeof held === 'string' ? held : '';
  const { isBubble, setRef, onChangeText, onFocus, onInputBlur, onClear, onChipClear } = useFormFieldInput({
    value,
    onChange: field.onChange,
    onBlur: field.onBlur,
    registerTarget: field.ref,
    isTouched,
    customContent,
    isChipField,
    focusesChipFields,
  });

  const input = {
    ref: setRef,
    value,
    onChangeText,
    onFocus,
    onBlur: onInputBlur,
    accessibilityLabel: label,
    // The return key moves the focus itself, and the keyboard stays open on the way.
    blurOnSubmit: !settings.onSubmitEditing,
    error: invalid,
    errorMessage: '',
    rightIcon:
      (hasClearFocusButton && isDirty) || (hasClearButton && value) ? (
        <View {...keepFocus}>
          <IconButton
            name="x2"
            size={IconSize.large}
            color={Colors.primary1}
            buttonAccessibilityLabel={tx('standard_button_clear')}
            onPress={onClear}
          />
        </View>
      ) : undefined,
    ...settings,
  };

  return (
    <View style={[fieldStyles.container, containerStyle]}>
      {label ? (
        <Text importantForAccessibility={isBubble ? 'auto' : 'no'} variant="bodySmBold">
          {label}
        </Text>
      ) : null}
      {isBubble && <ChipField chipContent={value} onChipXPress={onChipClear} error={invalid} />}
      {!isBubble &&
        (usePhone ? (
          <PhoneInput {...input} {...phoneCountry} />
        ) : (
          <TextInput {...input} maxLength={maxLength} />
        ))}
      {error?.message ? <ErrorMessage text={error.message} /> : null}
    </View>
  );
}
