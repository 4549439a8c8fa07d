export interface NotificationChannel {
  id: string;
  name: string;
}

export interface NotificationButton {
  title: string;
  /** Comes back with the press. */
  action: string;
}

export interface Notification {
  /** One that is scheduled or shown again takes the place of the last. */
  id: string;
  title: string;
  body: string;
  channelId: string;
  /** Comes back with the press. */
  data?: Record<string, unknown>;
  buttons?: NotificationButton[];
}

export interface NotificationPress {
  notification: Pick<Notification, 'id'> & { data: Record<string, unknown> };
  /** The pressed button's; absent for a press on the notification itself. */
  action?: string;
}

/** Hear of a press, by where the app was when it came. Neither takes the notification off the screen. */
export interface NotificationPressHandlers {
  inBackground: (press: NotificationPress) => void;
  inForeground: (press: NotificationPress) => void;
}
