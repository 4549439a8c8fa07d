import { useLayoutEffect, useRef, type RefObject } from 'react';
import type { Text, View } from 'react-native';

import { focusScreenReader } from '@/platform/screen-reader-focus';

export type ReaderFocus = RefObject<(View & Text) | null>;

/**
 * For what names a page, a modal or a sheet: the screen reader goes there each time it opens. Its caller may hold the
 * reference, to lead there once more.
 */
export function useReaderFocus(isWanted = true, held?: ReaderFocus): ReaderFocus {
  const own: ReaderFocus = useRef(null);
  const view = held ?? own;
  // Before a field that opens its page takes the focus for itself, so that the field keeps it.
  useLayoutEffect(() => {
    if (isWanted) focusScreenReader(view);
  }, [isWanted, view]);
  return view;
}
