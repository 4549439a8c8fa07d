import { useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/text';
import type { TextInputHandle, TextInputProps } from '../components/text-input';
import { ErrorMessage } from './chip-field';
import { DateBox } from './DateBox';
import { fieldStyles } from './styles';
import type { DateFormType } from './validators';

interface DateBoxesProps {
  /** Above the boxes. */
  label: string;
  value: DateFormType;
  onChange: (date: DateFormType) => void;
  /** Any box got the focus. */
  onFocus: () => void;
  /** Else the day comes first. */
  isMonthFirst: boolean;
  placeholder?: DateFormType;
  /** A box with text and focus can be cleared; true when absent. */
  hasClearFocusButton?: boolean;
  /** Two digits lead on to the next box; true when absent. */
  useAutoFocusNext?: boolean;
  error?: boolean;
  /** Tells what is wrong, below the boxes. */
  message?: string;
  /** Gets the first box. */
  firstBoxRef?: Ref<TextInputHandle>;
  /** Of the year, like the next two. */
  returnKeyType?: TextInputProps['returnKeyType'];
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  /** Its fourth digit was typed. */
  onComplete?: () => void;
}

/** The three boxes of a date. The focus goes through them as people type. */
export function DateBoxes({
  label,
  value,
  onChange,
  onFocus,
  isMonthFirst,
  placeholder,
  hasClearFocusButton = true,
  useAutoFocusNext = true,
  error,
  message,
  firstBoxRef,
  onComplete,
  ...yearKey
}: DateBoxesProps) {
  const [first, second] = isMonthFirst ? (['mm', 'dd'] as const) : (['dd', 'mm'] as const);
  const secondBox = useRef<TextInputHandle>(null);
  const yearBox = useRef<TextInputHandle>(null);

  const boxOf = (part: keyof DateFormType) => ({
    label,
    value: value[part],
    placeholder: placeholder?.[part],
    maxLength: part === 'yyyy' ? 4 : 2,
    hasClearFocusButton,
    error,
    onFocus,
    onClear: () => onChange({ ...value, [part]: '' }),
    onChangeText: (text: string) => {
      onChange({ ...value, [part]: text.trim() });
      if (part === 'yyyy' && text.length >= 4) onComplete?.();
      if (part !== 'yyyy' && text.length >= 2 && useAutoFocusNext) focusAfter(part);
    },
  });
  const focusAfter = (part: 'dd' | 'mm') => (part === first ? secondBox : yearBox).current?.focus();

  return (
    <View style={fieldStyles.container}>
      <Text importantForAccessibility="no" variant="bodySmBold">
        {label}
      </Text>
      <View style={styles.row}>
        <DateBox
          {...boxOf(first)}
          ref={firstBoxRef}
          returnKeyType="next"
          onSubmitEditing={() => focusAfter(first)}
        />
        <Slash />
        <DateBox
          {...boxOf(second)}
          ref={secondBox}
          returnKeyType="next"
          onSubmitEditing={() => focusAfter(second)}
        />
        <Slash />
        <DateBox {...boxOf('yyyy')} {...yearKey} ref={yearBox} />
      </View>
      {message ? <ErrorMessage text={message} /> : null}
    </View>
  );
}

function Slash() {
  return (
    <Text textAlign="center" flexStyle={styles.slash}>
      /
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  slash: { flex: 1 },
});
