export interface Dialog {
  title: string;
  message?: string;
  /** Up to three; without any there is one that says "OK". Every button closes the dialog. */
  buttons?: DialogButton[];
  /** Whether a press beside it or on the phone's back button closes the dialog too. Default: true. */
  dismissable?: boolean;
}

export interface DialogButton {
  text: string;
  onPress?: () => void;
}
