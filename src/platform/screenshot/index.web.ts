import { readPhone, reportCall } from '../simulated-phone';

export async function saveScreenshot(): Promise<void> {
  reportCall('screenshot', 'take', {});
  if (readPhone('screenshot').fails) throw new Error('The picture could not be saved.');
}
