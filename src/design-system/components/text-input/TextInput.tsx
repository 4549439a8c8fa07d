import type { ComponentRef, ReactElement, Ref } from 'react';
import {
  View,
  type StyleProp,
  type TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type ViewStyle,
} from 'react-native';
import { TextInput as KitTextInput, type TextInputProps as KitTextInputProps } from 'react-native-paper';

import { Icon } from '../../icons';
import { Colors, IconSize, KitTheme, useAppTheme, useTextSize } from '../../theme';
import { TextButton, type TextButtonProps } from '../button';
import { FirstLine, Text } from '../text';
import { textInputStyles as styles } from './styles';
import { TextInputTestIds } from './test-ids';
import { useTextInput } from './useTextInput';

/** What a reference to an input offers: `focus`, `blur`, `clear`, `isFocused`. */
export type TextInputHandle = ComponentRef<typeof KitTextInput>;

type OwnInputs =
  | 'ref'
  | 'label'
  | 'error'
  | 'left'
  | 'right'
  | 'style'
  | 'onChangeText'
  | 'onFocus'
  | 'onBlur';

/** All other inputs go to the field, such as placeholder, keyboard type and accessibility label. */
export interface TextInputProps extends Omit<KitTextInputProps, OwnInputs> {
  ref?: Ref<TextInputHandle>;
  /** Above the field. */
  label?: string;
  /** Puts " *" behind the label. */
  required?: boolean;
  /** A small underlined button at the right end of the label's row. */
  helperLabel?: string;
  /** Without it the helper label is disabled. */
  onPressHelperLabel?: () => void;
  /** Further settings of the helper label. */
  helperProps?: Partial<TextButtonProps>;
  /** Grey text between label and field. */
  helperTitle?: string;
  /** Grey text at the bottom. */
  helperMessage?: string;
  /** The line under the field. */
  errorMessage?: string;
  /** The red border. When absent: on while there is an `errorMessage`. */
  error?: boolean;
  /** 40 when absent. */
  maxLength?: number;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Inside the field's border, before the text. */
  leftIcon?: ReactElement;
  /** Inside the field's border, behind the text. */
  rightIcon?: ReactElement;
  /** Of the field, 44 when absent. */
  height?: number;
  /** The last word on the field's row and its border. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** What the phone may fill in. Nothing when absent or "off". */
  autoCompleteAndroid?: NativeTextInputProps['autoComplete'];
  /** Has no effect on Android. */
  autoCompleteiOS?: string;
  /** "TextInput" when absent. */
  testID?: string;
}

/** React Native would tell Android that the lines of an address are its region and its town. These names it hands on. */
const androidKinds: Partial<Record<string, NativeTextInputProps['autoComplete']>> = {
  'address-line1': 'street-address',
  'address-line2': 'postal-address-extended',
};

export function TextInput({
  label,
  required = false,
  helperLabel,
  onPressHelperLabel,
  helperProps,
  helperTitle,
  helperMessage,
  errorMessage,
  error = Boolean(errorMessage),
  onFocus,
  onBlur,
  leftIcon,
  rightIcon,
  height = 44,
  style,
  containerStyle,
  outlineStyle,
  contentStyle,
  maxLength = 40,
  autoCompleteAndroid,
  autoComplete = autoCompleteAndroid,
  importantForAutofill = autoComplete && autoComplete !== 'off' ? 'yes' : 'no',
  onChangeText,
  accessibilityLabel = label,
  testID = TextInputTestIds.TextInput,
  ref,
  ...field
}: TextInputProps) {
  const { component } = useAppTheme();
  const { isTextLarge } = useTextSize();
  const { isFocused, handleFocus, handleBlur } = useTextInput({ onFocus, onBlur });

  return (
    <View style={[styles.container, containerStyle]}>
      {label ? (
        <View style={[component.container.rowSpread, styles.labelRow, isTextLarge && styles.wrapping]}>
          <Text
            importantForAccessibility="no"
            variant="bodySmBold"
            flexStyle={styles.label}
            testID={TextInputTestIds.TextInput_Label}
          >
            {required ? `${label} *` : label}
          </Text>
          {helperLabel ? (
            <TextButton
              title={helperLabel}
              textSize="small"
              underlined
              disabled={!onPressHelperLabel}
              onPress={onPressHelperLabel}
              testID={TextInputTestIds.TextInput_HelperLabel}
              {...helperProps}
            />
          ) : null}
        </View>
      ) : null}

      {helperTitle ? (
        <Text variant="bodySm" color={Colors.secondary7} flexStyle={styles.helperTitle}>
          {helperTitle}
        </Text>
      ) : null}

      <View style={[styles.fieldRow, isFocused && styles.focused, error && styles.error, style]}>
        {leftIcon && <View style={styles.leftSlot}>{leftIcon}</View>}
        <KitTheme>
          <KitTextInput
            // The kit's types ask for the native field as well, which a reference never gets.
            ref={ref as Ref<TextInputHandle & NativeTextInput>}
            mode="outlined"
            testID={testID}
            accessibilityLabel={accessibilityLabel}
            maxLength={maxLength}
            maxFontSizeMultiplier={2}
            autoComplete={autoComplete && (androidKinds[autoComplete] ?? autoComplete)}
            importantForAutofill={importantForAutofill}
            error={error}
            outlineColor={Colors.secondary6}
            activeOutlineColor={Colors.primaryBlack}
            textColor={Colors.primaryBlack}
            placeholderTextColor={Colors.secondary6}
            selectionColor={Colors.primary1}
            cursorColor={Colors.primary1}
            hitSlop={{ top: 2, bottom: 2 }}
            style={[styles.field, { height }]}
            outlineStyle={[styles.outline, outlineStyle]}
            contentStyle={[styles.content, contentStyle]}
            {...field}
            onChangeText={field.keyboardType === 'email-address' ? withoutBlanks(onChangeText) : onChangeText}
            onFocus={handleFocus}
            onBlur={handleBlur}
          />
        </KitTheme>
        {rightIcon && <View style={styles.rightSlot}>{rightIcon}</View>}
      </View>

      {errorMessage ? (
        <View style={[component.container.rowStart, styles.errorRow]} accessibilityLiveRegion="polite">
          <FirstLine variant="bodySm">
            <Icon name="caution2" size={IconSize.small} color={Colors.utilityError} />
          </FirstLine>
          <Text
            variant="bodySm"
            color={Colors.utilityError}
            flexStyle={styles.errorMessage}
            testID={TextInputTestIds.TextInput_ErrorMessage}
          >
            {errorMessage}
          </Text>
        </View>
      ) : null}

      {helperMessage ? (
        <Text
          variant="bodySm"
          color={Colors.secondary7}
          flexStyle={errorMessage ? styles.helperMessageBelowError : styles.helperMessage}
          testID={TextInputTestIds.TextInput_HelperMessage}
        >
          {helperMessage}
        </Text>
      ) : null}
    </View>
  );
}

/** Keyboards put a blank behind what they complete. Neither an e-mail address nor a member number has one. */
const withoutBlanks = (onChangeText: TextInputProps['onChangeText']) => (text: string) =>
  onChangeText?.(text.trim());
