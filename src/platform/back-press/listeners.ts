import type { BackPressListener } from './types';

const listeners: { ask: BackPressListener }[] = [];

/** Adds a listener for the back press, in front of all others. */
export function addBackPressListener(ask: BackPressListener): () => void {
  const entry = { ask };
  listeners.unshift(entry);
  return () => {
    const index = listeners.indexOf(entry);
    if (index !== -1) listeners.splice(index, 1);
  };
}

/** Asks the listeners, the last one first, until one takes the press. Answers whether one did. */
export function pressBack(): boolean {
  // A copy: a listener may go away, or bring another, while it is asked.
  return Array.from(listeners).some(({ ask }) => ask());
}
