import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

export function focusScreenReader(view: RefObject<HostInstance | null>): void {
  // In a page the view is its element.
  const element: unknown = view.current;
  if (!(element instanceof HTMLElement)) return;
  if (!element.hasAttribute('tabindex')) element.tabIndex = -1;
  // The ring belongs to what a keyboard can press.
  if (element.tabIndex < 0) element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
