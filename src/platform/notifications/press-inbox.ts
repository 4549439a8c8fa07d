import type { NotificationPress, NotificationPressHandlers } from './types';

type Place = keyof NotificationPressHandlers;

export interface PressInbox {
  receive: (press: NotificationPress, place: Place) => void;
  setHandlers: (handlers: NotificationPressHandlers) => void;
  /** The press that started the app; null when another way did, and from the second call on. */
  takeLaunchPress: () => NotificationPress | null;
}

/** Hands every press to the app once, also those that come before it can handle any. */
export function createPressInbox(launchPress: NotificationPress | null): PressInbox {
  let launch = launchPress;
  let handlers: NotificationPressHandlers | undefined;
  let waiting: { press: NotificationPress; place: Place }[] = [];

  return {
    receive: (press, place) => {
      // The phone may tell of the press that started the app a second time.
      if (launch !== null && isSame(launch, press)) return;
      if (handlers) handlers[place](press);
      else waiting.push({ press, place });
    },
    setHandlers: newHandlers => {
      handlers = newHandlers;
      const early = waiting;
      waiting = [];
      for (const { press, place } of early) newHandlers[place](press);
    },
    takeLaunchPress: () => {
      const taken = launch;
      launch = null;
      return taken;
    },
  };
}

function isSame(one: NotificationPress, other: NotificationPress): boolean {
  return one.notification.id === other.notification.id && one.action === other.action;
}
