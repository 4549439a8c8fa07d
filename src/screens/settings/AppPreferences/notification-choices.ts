import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import {
  getBackgroundLocationPermission,
  getForegroundLocationPermission,
  Permissions,
  requestBackgroundLocationPermission,
  requestForegroundLocationPermission,
  requestNotificationPermission,
} from '@/foundation/device';
import { kmLogError, LogType } from '@/foundation/log';
import {
  getNotificationPermissionStatus,
  isArrivalAssistanceEnabled,
  isNotificationAllowed,
  isPickupReminderEnabled,
  isReturnReminderEnabled,
  setArrivalAssistanceEnabled,
  setNotificationPermissionStatus,
  setPickupReminderEnabled,
  setReturnReminderEnabled,
  setShouldShowNotificationPrompt,
} from '@/foundation/preferences';
import { isPermissionGranted, KNotification } from '@/notifications';
import { hideModalIfShown, showModal } from '@/state/app-slices';

/** The switches that need a permission of the phone. */
type Guarded = 'notifications' | 'arrivalAssistance';

export type Reminder = 'pickupReminder' | 'returnReminder';

/** How the switches stand. One that waits for the phone's answer is on already, but nothing is stored for it. */
export interface NotificationSwitches extends Record<Guarded | Reminder, boolean> {
  /** The others have a meaning only then. */
  areNotificationsAllowed: boolean;
}

const reminders = {
  pickupReminder: {
    isOn: isPickupReminderEnabled,
    store: setPickupReminderEnabled,
    on: AnalyticsAction.appPreferencePickupReminderOn,
    off: AnalyticsAction.appPreferencePickupReminderOff,
  },
  returnReminder: {
    isOn: isReturnReminderEnabled,
    store: setReturnReminderEnabled,
    on: AnalyticsAction.appPreferenceReturnReminderOn,
    off: AnalyticsAction.appPreferenceReturnReminderOff,
  },
};

/**
 * What the user wants to be told, against what the phone permits. The stored choices are the state; beside them stands
 * only what the user did by hand since the screen opened. `onChange` hears of every change. Where `isHere` says no, the
 * screen has gone, and no question follows.
 */
export function notificationChoices(
  onChange: (switches: NotificationSwitches) => void,
  isHere: () => boolean,
) {
  /** The press that waits for an answer of the phone. An answer to any other press comes too late to count. */
  const waiting: Partial<Record<Guarded, symbol>> = {};
  /** Switched off by hand: nothing but the user's hand switches it on again. */
  const refused = new Set<Guarded>();
  /** What the phone permitted at the last check. */
  let lastSeen: Partial<Record<Guarded, boolean>> = {};
  let lastCheck: symbol | undefined;
  /** The press whose disclosure shows. */
  let disclosed: symbol | undefined;
  let changes = 0;

  const changed = () => {
    changes += 1;
    onChange(read());
  };

  const read = (): NotificationSwitches => ({
    areNotificationsAllowed: isNotificationAllowed(),
    notifications: isNotificationAllowed() || !!waiting.notifications,
    arrivalAssistance: isArrivalAssistanceEnabled() || !!waiting.arrivalAssistance,
    pickupReminder: isPickupReminderEnabled(),
    returnReminder: isReturnReminderEnabled(),
  });

  const allowNotifications = () => {
    delete waiting.notifications;
    setNotificationPermissionStatus(Permissions.granted);
    trackActionForAdobe({ action: AnalyticsAction.appPreferenceAllowNotificationOn });
    changed();
  };

  /** Nothing else can stay on without notifications. */
  const forbidNotifications = ({ isTracked }: { isTracked: boolean }) => {
    delete waiting.notifications;
    if (isNotificationAllowed()) {
      setNotificationPermissionStatus(Permissions.denied);
      if (isTracked) trackActionForAdobe({ action: AnalyticsAction.appPreferenceAllowNotificationOff });
    }
    stopAssistance();
    for (const { store } of Object.values(reminders)) store(false);
    changed();
  };

  const startAssistance = () => {
    delete waiting.arrivalAssistance;
    setArrivalAssistanceEnabled(true);
    trackActionForAdobe({ action: AnalyticsAction.appPreferenceArrivalAssistanceOn });
    changed();
  };

  const stopAssistance = () => {
    // Also while it is off already: areas can be left from an earlier time.
    KNotification.stopWatching();
    if (!read().arrivalAssistance) return;
    delete waiting.arrivalAssistance;
    disclosed = undefined;
    hideModalIfShown(ModalIds.appPreferenceLocationPermission);
    setArrivalAssistanceEnabled(false);
    trackActionForAdobe({ action: AnalyticsAction.appPreferenceArrivalAssistanceOff });
    changed();
  };

  const refuseAssistance = () => {
    stopAssistance();
    if (isHere()) showModal(ModalIds.locationBGPermissionUnavailable);
  };

  /** Runs the questions of a press. `isCurrent` turns false when another press or a check has decided meanwhile. */
  const ask = async (
    name: Guarded,
    questions: (isCurrent: () => boolean, press: symbol) => Promise<void>,
    giveUp: () => void,
  ) => {
    const press = Symbol(name);
    const isCurrent = () => waiting[name] === press;
    waiting[name] = press;
    changed();
    try {
      await questions(isCurrent, press);
    } catch (failure) {
      kmLogError(LogType.General, `The phone did not answer about ${name}`, failure);
      if (isCurrent()) giveUp();
    }
  };

  const askForNotifications = () =>
    ask(
      'notifications',
      async isCurrent => {
        let isGranted = await isPermissionGranted();
        if (!isCurrent()) return;
        const wasRefused = getNotificationPermissionStatus() === Permissions.denied;
        if (!isGranted && !wasRefused) {
          setShouldShowNotificationPrompt(false);
          isGranted = (await requestNotificationPermission()) === 'granted';
          if (!isCurrent()) return;
        }
        if (isGranted) return allowNotifications();
        setNotificationPermissionStatus(Permissions.denied);
        forbidNotifications({ isTracked: false });
        if (wasRefused && isHere()) showModal(ModalIds.notificationPermissionUnavailable);
      },
      () => forbidNotifications({ isTracked: false }),
    );

  const askForAssistance = () =>
    ask(
      'arrivalAssistance',
      async (isCurrent, press) => {
        const [foreground, before] = await readLocationPermissions();
        if (!isCurrent()) return;
        let background = before;
        if (foreground.status === 'granted' && before.status !== 'granted') {
          background = await requestBackgroundLocationPermission();
          if (!isCurrent()) return;
        }
        if (foreground.status === 'granted' && background.status === 'granted') return startAssistance();
        const isRefused =
          foreground.status === 'granted'
            ? background.status === 'denied' || !before.canAskAgain
            : [foreground, before].some(({ status, canAskAgain }) => status === 'denied' && !canAskAgain);
        if (isRefused) return refuseAssistance();

        const { status } = await requestForegroundLocationPermission();
        if (!isCurrent()) return;
        if (status !== 'granted' || !isHere()) return stopAssistance();
        // Before the phone asks for the position at all times, the app has to say why.
        disclosed = press;
        showModal(ModalIds.appPreferenceLocationPermission);
      },
      stopAssistance,
    );

  /** The screen has opened, or the user is back from elsewhere, perhaps from the phone's settings. */
  const check = async ({ isReturn }: { isReturn: boolean }): Promise<void> => {
    const thisCheck = (lastCheck = Symbol('check'));
    const changesBefore = changes;
    const [notifications, [foreground, background]] = await Promise.all([
      isPermissionGranted(),
      readLocationPermissions(),
    ]);
    if (lastCheck !== thisCheck) return;
    // What the phone said may be older than what the user did since.
    if (changes !== changesBefore) return check({ isReturn });

    const location = foreground.status === 'granted' && background.status === 'granted';
    const isBack = (name: Guarded) =>
      isReturn && lastSeen[name] === false && !refused.has(name) && !waiting[name];
    const mayAllow = isBack('notifications');
    const mayAssist = isBack('arrivalAssistance');
    lastSeen = { notifications, arrivalAssistance: location };

    // The phone's own questions lead out of the app and back. Their answers decide.
    if (!waiting.notifications) {
      if (!notifications) {
        if (Object.values(read()).some(Boolean)) forbidNotifications({ isTracked: !isReturn });
      } else if (mayAllow && !isNotificationAllowed()) allowNotifications();
    }
    if (!isNotificationAllowed() || waiting.arrivalAssistance) return;
    if (!location) stopAssistance();
    else if (mayAssist && !isArrivalAssistanceEnabled()) startAssistance();
  };

  return {
    read,

    toggleNotifications: async (): Promise<void> => {
      if (!read().notifications) {
        refused.delete('notifications');
        return askForNotifications();
      }
      refused.add('notifications').add('arrivalAssistance');
      forbidNotifications({ isTracked: true });
    },

    toggleArrivalAssistance: async (): Promise<void> => {
      if (!read().arrivalAssistance) {
        refused.delete('arrivalAssistance');
        return askForAssistance();
      }
      refused.add('arrivalAssistance');
      stopAssistance();
    },

    toggleReminder: (name: Reminder): void => {
      const { isOn, store, on, off } = reminders[name];
      const next = !isOn();
      trackActionForAdobe({ action: next ? on : off });
      store(next);
      changed();
    },

    /** The user has read why the app wants the position at all times. */
    acceptDisclosure: async (): Promise<void> => {
      const press = disclosed;
      disclosed = undefined;
      hideModalIfShown(ModalIds.appPreferenceLocationPermission);
      if (!press) return;
      await ask(
        'arrivalAssistance',
        async isCurrent => {
          const { status } = await requestBackgroundLocationPermission();
          if (!isCurrent()) return;
          if (status === 'granted') startAssistance();
          else refuseAssistance();
        },
        stopAssistance,
      );
    },

    /** The disclosure has gone. Without the press of its button, that is a no. */
    closeDisclosure: (): void => {
      if (!disclosed) return;
      refused.add('arrivalAssistance');
      stopAssistance();
    },

    check: (occasion: { isReturn: boolean }): Promise<void> =>
      check(occasion).catch((failure: unknown) =>
        kmLogError(LogType.General, 'The phone did not tell its permissions', failure),
      ),
  };
}

const readLocationPermissions = () =>
  Promise.all([getForegroundLocationPermission(), getBackgroundLocationPermission()]);
