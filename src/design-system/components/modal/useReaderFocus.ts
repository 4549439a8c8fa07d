import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { focusScreenReader } from '@/platform/screen-reader-focus';

/** For the part of a modal that the screen reader goes to each time the modal shows. */
export function useReaderFocus(isWanted = true) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (isWanted && view.current) focusScreenReader(view.current);
  }, [isWanted]);
  return view;
}
