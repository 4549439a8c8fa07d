import { Alert } from 'react-native';
import type { Dialog } from './types';

export type { Dialog, DialogButton } from './types';

/** Shows the phone's own dialog, above everything. */
export function showDialog({ title, message, buttons, dismissable = true }: Dialog): void {
  Alert.alert(title, message, buttons, { cancelable: dismissable });
}
