/*
 * Asks for a day with a date field inside the browser dialog, and settles the promise through its
 * buttons or its closing.
 */
import { showBrowserDialog } from '../dialogs/browser-dialog';
import { toDate, toDay } from './calendar-day';

const TITLE = 'Choose a date';

export function pickDay(day = ''): Promise<string | undefined> {
  const field = document.createElement('input');
  field.type = 'date';
  field.value = toDay(toDate(day));
  field.setAttribute('aria-label', TITLE);
  field.style.cssText = `box-sizing: border-box; width: 100%; min-height: 48px; margin-top: 16px; padding: 0 12px;
    font: inherit`;
  return new Promise(resolve =>
    showBrowserDialog({
      title: TITLE,
      message: '',
      content: field,
      buttons: [{ text: 'Cancel' }, { text: 'OK', onPress: () => resolve(field.value || undefined) }],
      dismissable: true,
      // Runs after OK too, but a promise settles once, so the chosen day stands. Cancel and an
      // emptied field both give undefined.
      onClose: () => resolve(undefined),
    }),
  );
}
