/*
 * Builds a modal dialog from plain DOM elements and removes it again once it closes. Buttons, the
 * back key and the browser's own ways of closing all end in the element's "close" event, where the
 * clean-up and the caller's onClose happen.
 */
import { onBackPress } from '../back-press';
import { readPhone } from '../simulated-phone';
import type { Dialog, DialogButton } from './types';

const COLORS = {
  light: { background: '#ffffff', text: '#1f1f1f', action: '#0b57d0' },
  dark: { background: '#2b2b2f', text: '#ececf0', action: '#a8c7fa' },
};

/**
 * Keeps element ids apart when dialogs overlap: the first one gets "dialog-1-title" and
 * "dialog-1-message", the next "dialog-2-title".
 */
let count = 0;

interface BrowserDialog extends Required<Dialog> {
  /** Stands above the buttons. */
  content?: HTMLElement;
  /** Follows also a press on a button, after what that does. */
  onClose?: () => void;
}

/** A dialog of the simulated phone. It looks like one of Android, and takes the back key. */
export function showBrowserDialog({
  title,
  message,
  buttons,
  dismissable,
  content,
  onClose,
}: BrowserDialog): void {
  // Read once on opening, so a later change of the colour scheme doesn't reach an open dialog.
  const colors = COLORS[readPhone('app').colorScheme];
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  // "any" lets a press outside or Escape close it; "none" leaves that to the buttons and the code
  // here.
  dialog.setAttribute('closedby', dismissable ? 'any' : 'none');
  dialog.style.cssText = `width: min(320px, 80vw); padding: 24px; border: 0; border-radius: 16px;
    font: 16px/1.5 sans-serif; color: ${colors.text}; background: ${colors.background}`;

  const id = `dialog-${++count}`;
  const heading = addElement(dialog, 'h2', title, 'margin: 0; font-size: 20px; overflow-wrap: anywhere');
  heading.id = `${id}-title`;
  dialog.setAttribute('aria-labelledby', heading.id);
  if (message !== '') {
    const text = addElement(
      dialog,
      'p',
      message,
      'margin: 12px 0 0; white-space: pre-line; overflow-wrap: anywhere',
    );
    text.id = `${id}-message`;
    dialog.setAttribute('aria-describedby', text.id);
  }

  if (content) dialog.append(content);

  const row = addElement(
    dialog,
    'div',
    '',
    'display: flex; flex-wrap: wrap; justify-content: end; margin-top: 20px',
  );
  for (const button of buttons) addButton(row, button, colors.action, () => dialog.close());

  // Answers true even when the dialog has to stay, so that the key counts as used.
  const stopListening = onBackPress(() => {
    if (dismissable) dialog.close();
    return true;
  });
  dialog.addEventListener('close', () => {
    stopListening();
    dialog.remove();
    onClose?.();
  });
  // showModal throws for an element that is not in the document, so it is added first.
  document.body.append(dialog);
  dialog.showModal();
}

function addButton(
  row: HTMLElement,
  { text, onPress }: DialogButton,
  color: string,
  close: () => void,
): void {
  const style = `min-height: 48px; padding: 0 12px; border: 0; font: inherit; font-weight: 600; cursor: pointer;
    color: ${color}; background: none`;
  // The "close" event comes in a later task, not within close(). So onPress runs before onClose,
  // and a caller can settle its result there first.
  addElement(row, 'button', text, style).addEventListener('click', () => {
    close();
    onPress?.();
  });
}

function addElement<K extends keyof HTMLElementTagNameMap>(
  parent: HTMLElement,
  name: K,
  text: string,
  style: string,
): HTMLElementTagNameMap[K] {
  const element = document.createElement(name);
  element.textContent = text;
  element.style.cssText = style;
  parent.append(element);
  return element;
}
