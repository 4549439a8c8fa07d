import { pressBack } from './listeners';

/**
 * Lets the browser's back button ask the listeners before the router hears of it. When one takes the press,
 * page and address stay as they are.
 */
export function watchBrowserBack(): void {
  let stepsToUndo = 0;
  let isReturning = false;

  window.navigation.addEventListener('navigate', event => {
    // Steps that the app itself makes in the history are no press.
    const isPress =
      event.navigationType === 'traverse' && event.userInitiated && event.destination.sameDocument;
    const steps = (window.navigation.currentEntry?.index ?? 0) - event.destination.index;
    if (!isPress || steps <= 0 || !pressBack()) return;
    // The browser lets a page refuse only one press in a row. The next one is undone.
    if (event.cancelable) event.preventDefault();
    else stepsToUndo = steps;
  });

  const beforeRouter = { capture: true };
  window.addEventListener(
    'popstate',
    event => {
      if (!isReturning && stepsToUndo === 0) return;
      event.stopImmediatePropagation();
      isReturning = stepsToUndo > 0;
      if (isReturning) window.history.go(stepsToUndo);
      stepsToUndo = 0;
    },
    beforeRouter,
  );
}

/** A back press of the phone: without a taker it goes back one page. */
export function pressPhoneBack(): void {
  if (!pressBack() && window.navigation.canGoBack) window.history.back();
}
