import type { RefObject } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { HostInstance } from 'react-native';

/** Moves the screen reader to a view, so that it reads it out next. */
export function focusScreenReader(view: RefObject<HostInstance | null>): void {
  // What is drawn now reaches the phone at the end of this task. Before that it would miss the view, and say nothing.
  setTimeout(() => {
    if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  });
}
