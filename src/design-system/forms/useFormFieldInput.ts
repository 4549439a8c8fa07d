import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isStringMasked } from '@/foundation/texts';

import type { TextInputHandle } from '../components/text-input';

/** Fields that never fold stay undecided. */
type Presentation = 'undecided' | 'input' | 'chip';

interface FieldInputSettings {
  value: string;
  onChange: (text: string) => void;
  onBlur: () => void;
  /** Tells the form where its focus requests for this field go. */
  registerTarget: (target: { focus: () => void }) => void;
  isTouched: boolean;
  customContent?: string;
  isChipField: boolean;
  focusesChipFields: boolean;
}

/** After a chip has opened, its input needs a moment to take the focus. */
const FOCUS_DELAY = 50;

/** Folds a field to a chip when it is filled and left, and opens it again. */
export function useFormFieldInput({
  value,
  onChange,
  onBlur,
  registerTarget,
  isTouched,
  customContent,
  isChipField,
  focusesChipFields,
}: FieldInputSettings) {
  const [presentation, setPresentation] = useState<Presentation>(isChipField && value ? 'chip' : 'undecided');
  const input = useRef<TextInputHandle>(null);
  const pendingFocus = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Set when the form's focus has opened a chip: then the whole value is typed again. */
  const clearsOnNextEdit = useRef(false);
  /** What stood there before. The phone's field can still hold it when a quick second letter comes. */
  const replaced = useRef('');

  if (presentation === 'chip' && !value) setPresentation('input');

  const change = (text: string) => {
    clearsOnNextEdit.current = false;
    onChange(text);
  };

  const takeContent = useEffectEvent(change);
  useEffect(() => {
    if (customContent) takeContent(customContent);
  }, [customContent]);

  // The field folds once the form holds the new content.
  const [takenContent, setTakenContent] = useState<string>();
  if (takenContent !== customContent && (!customContent || customContent === value)) {
    setTakenContent(customContent);
    if (customContent && isChipField) setPresentation('chip');
  }

  useEffect(() => {
    if (presentation !== 'input') return undefined;
    pendingFocus.current = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(pendingFocus.current);
  }, [presentation]);

  const isOpenedByFocus = isTouched && focusesChipFields;
  const register = useEffectEvent(registerTarget);
  useEffect(() => {
    if (presentation !== 'chip') return;
    register({
      focus: () => {
        if (!isOpenedByFocus) return;
        clearsOnNextEdit.current = true;
        setPresentation('input');
      },
    });
  }, [presentation, isOpenedByFocus]);

  return {
    isBubble: presentation === 'chip',

    setRef: (element: TextInputHandle | null) => {
      input.current = element;
      if (element) registerTarget(element);
    },

    onChangeText: (text: string) => {
      if (clearsOnNextEdit.current) {
        replaced.current = value;
        change(withoutOld(text, value));
      } else {
        const late = replaced.current + value;
        const isLate = replaced.current && value && text.length > late.length && text.startsWith(late);
        change(isLate ? text.slice(replaced.current.length) : text);
      }
    },

    onFocus: () => {
      if (isChipField) setPresentation('input');
    },

    onInputBlur: () => {
      // Whoever has moved on by now keeps the focus.
      clearTimeout(pendingFocus.current);
      if (isChipField && value) {
        clearsOnNextEdit.current = false;
        setPresentation('chip');
      }
      onBlur();
    },

    onClear: () => change(''),

    onChipClear: () => {
      change('');
      setPresentation('input');
    },
  };
}

/** What an edit leaves of a text that is typed anew: what was added behind the old one, or put in its place. */
function withoutOld(text: string, old: string): string {
  if (text.startsWith(old)) return text.slice(old.length);
  // What the server has masked can't be edited, only replaced.
  return old.startsWith(text) || isStringMasked(text) ? '' : text;
}
