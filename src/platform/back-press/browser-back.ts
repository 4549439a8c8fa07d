import { router } from 'expo-router';

import { pressBack } from './listeners';

/** A back press of the phone. One that no listener takes leads back one page: on a phone the router hears it by itself. */
export function pressPhoneBack(): void {
  if (!pressBack() && router.canGoBack()) router.back();
}

/**
 * Makes the browser's back button the phone's. The browser itself would open pages again that were closed meanwhile,
 * such as those of a finished booking.
 */
export function watchBrowserBack(): void {
  let stepsToUndo = 0;
  let isReturning = false;

  window.navigation.addEventListener('navigate', ({ navigationType, userInitiated, destination }) => {
    const steps = (window.navigation.currentEntry?.index ?? 0) - destination.index;
    // Steps that the app itself makes in the history are no press.
    const isPress = navigationType === 'traverse' && userInitiated && destination.sameDocument;
    if (isPress && steps > 0) stepsToUndo = steps;
  });

  const beforeRouter = { capture: true };
  window.addEventListener(
    'popstate',
    event => {
      if (!isReturning && stepsToUndo === 0) return;
      event.stopImmediatePropagation();
      if (stepsToUndo > 0) window.history.go(stepsToUndo);
      else pressPhoneBack();
      isReturning = stepsToUndo > 0;
      stepsToUndo = 0;
    },
    beforeRouter,
  );
}
