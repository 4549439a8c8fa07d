/*
 * Reports a dialog to the simulated phone, then draws it in the page. The defaults fill every
 * field that the drawing requires.
 */
import { reportCall } from '../simulated-phone';
import { showBrowserDialog } from './browser-dialog';
import type { Dialog } from './types';

export type { Dialog, DialogButton } from './types';

export function showDialog({
  title,
  message = '',
  buttons = [{ text: 'OK' }],
  dismissable = true,
}: Dialog): void {
  // Only the button texts are reported, not their handlers.
  reportCall('dialogs', 'show', { title, message, buttons: buttons.map(({ text }) => text) });
  showBrowserDialog({ title, message, buttons, dismissable });
}
