import type { HostInstance } from 'react-native';

export function focusScreenReader(view: HostInstance): void {
  // In a page the view is its element.
  const element: unknown = view;
  if (!(element instanceof HTMLElement)) return;
  if (!element.hasAttribute('tabindex')) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}
