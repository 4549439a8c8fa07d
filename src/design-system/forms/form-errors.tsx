import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import type { FieldErrors, FieldValues, FormState } from 'react-hook-form';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { tx } from '@/localization';

import { Text } from '../components/text';
import { Icon } from '../icons';
import { Colors, IconSize, Padding, Spacing } from '../theme';

/** A rule that answers with it fails its field without a line of its own. */
export const FormErrorTypes = { NON_DISPLAY_ERROR: 'NON_DISPLAY_ERROR' } as const;

export interface FormErrorsProps<Form extends FieldValues> {
  title?: string;
  /** By error message or server code: the line to show. Without it the messages themselves show. */
  errorToKeyMap?: Partial<Record<string, string>>;
  formStates: Pick<FormState<Form>, 'errors' | 'isSubmitted'>;
  /** Scrolls to its top after a failed submit. */
  parentScrollViewRef?: RefObject<ScrollView | null>;
  /** Appends "_" and the name of the field to the messages, to tell equal ones apart in `errorToKeyMap`. */
  useAppendedFormNames?: boolean;
}

/** The banner above a form that lists what needs attention. */
export function FormErrors<Form extends FieldValues>({
  title,
  errorToKeyMap,
  formStates,
  parentScrollViewRef,
  useAppendedFormNames,
}: FormErrorsProps<Form>) {
  const { errorMessages, isFromAPI, isDuplicateEmail } = useFormErrors({
    formStates,
    parentScrollViewRef,
    useAppendedFormNames,
  });
  const isShown = (isFromAPI || formStates.isSubmitted) && errorMessages.length > 0 && !isDuplicateEmail;
  if (!isShown) return null;

  const [firstEntry = ''] = errorMessages;
  const lines = errorMessages.map((entry, index) => {
    const line = errorToKeyMap ? errorToKeyMap[entry] : entry;
    if (!line || entry === UNLISTED) return '';
    return `•  ${line}${index === errorMessages.length - 1 ? '' : '\n'}`;
  });
  return (
    <View accessibilityLiveRegion="polite" style={styles.banner}>
      <View style={styles.row}>
        <Icon name="caution2" size={IconSize.xLarge} color={Colors.utilityError} />
        <View style={styles.texts}>
          {title ? <Text color={Colors.utilityError}>{title}</Text> : null}
          {firstEntry.length > 1 && <Text color={Colors.utilityError}>{lines.join('')}</Text>}
        </View>
      </View>
    </View>
  );
}

/** Stands for an error that counts but has no line. */
const UNLISTED = 'x';

interface ErrorSource {
  /** Such errors show at once, the form's own after a submit. */
  isFromAPI: boolean;
  /** Screens tell it in a modal of their own. */
  isDuplicateEmail: boolean;
}

export function useFormErrors<Form extends FieldValues>({
  formStates,
  parentScrollViewRef,
  useAppendedFormNames = false,
}: Pick<FormErrorsProps<Form>, 'formStates' | 'parentScrollViewRef' | 'useAppendedFormNames'>) {
  // The form changes its record of errors in place, so what was read from it before must not be kept.
  'use no memo';

  const { errors, isSubmitted } = formStates;
  const [source, setSource] = useState<ErrorSource>({ isFromAPI: false, isDuplicateEmail: false });
  const { errorMessages, isFromAPI, isDuplicateEmail } = readErrors(errors, source, useAppendedFormNames);
  if (isFromAPI !== source.isFromAPI || isDuplicateEmail !== source.isDuplicateEmail) {
    setSource({ isFromAPI, isDuplicateEmail });
  }

  const scrollToBanner = useEffectEvent(() => {
    if (errorMessages.length === 0 || isFromAPI || isDuplicateEmail) return;
    parentScrollViewRef?.current?.scrollTo({ y: 0, animated: true });
  });
  useEffect(() => {
    if (isSubmitted) scrollToBanner();
  }, [isSubmitted]);

  return { errorMessages, isFromAPI, isDuplicateEmail };
}

/** The source is that of the last error read; without errors it stays. */
function readErrors(
  errors: FieldErrors,
  source: ErrorSource,
  appendsNames: boolean,
): ErrorSource & { errorMessages: string[] } {
  const errorMessages: string[] = [];
  let { isFromAPI, isDuplicateEmail } = source;
  for (const [name, error] of Object.entries(errors)) {
    const message: unknown = error?.message;
    const type: unknown = error?.type;
    if (message === FormErrorTypes.NON_DISPLAY_ERROR) {
      errorMessages.push(UNLISTED);
      continue;
    }
    if (typeof type === 'string' && type.includes('api')) {
      isFromAPI = true;
      isDuplicateEmail = false;
      const [, code] = type.split('=');
      if (code) {
        errorMessages.push(code);
        continue;
      }
    }
    if (typeof message !== 'string' || !message) continue;
    if (message === tx('duplicate_email_inline_error')) {
      isDuplicateEmail = true;
    } else {
      isFromAPI = false;
      isDuplicateEmail = false;
    }
    errorMessages.push(appendsNames ? `${message}_${name}` : message);
  }
  return { errorMessages, isFromAPI, isDuplicateEmail };
}

const styles = StyleSheet.create({
  banner: {
    width: '100%',
    flexDirection: 'column',
    padding: Padding.xxSmall,
    backgroundColor: Colors.utilityErrorWithTransparency,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', columnGap: Spacing.nano },
  texts: { flex: 1, rowGap: Spacing.nano },
});
