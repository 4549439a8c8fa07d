/*
 * Passes a copied text to the simulated phone as a reported call.
 */
import { reportCall } from '../simulated-phone';

export async function copyText(text: string): Promise<void> {
  reportCall('clipboard', 'copy', { text });
}
