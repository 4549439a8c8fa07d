/*
 * Simulates the screenshot by logging the text of the scroll view's element.
 */
import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { readPhone, reportCall } from '../simulated-phone';

export async function saveScreenshot(page: RefObject<ScrollView | null>): Promise<void> {
  const content: HTMLElement | undefined = page.current?.getScrollableNode();
  // Logged before the check, so a failing attempt shows up too, without text when no view is
  // mounted.
  reportCall('screenshot', 'take', { text: content?.innerText ?? '' });
  if (!content || readPhone('screenshot').fails) throw new Error('The picture could not be saved.');
}
