import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { readPhone, reportCall } from '../simulated-phone';

export async function saveScreenshot(_page: RefObject<ScrollView | null>): Promise<void> {
  reportCall('screenshot', 'take', {});
  if (readPhone('screenshot').fails) throw new Error('The picture could not be saved.');
}
