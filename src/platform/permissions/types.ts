export type PermissionName =
  | 'notifications'
  | 'foregroundLocation'
  | 'backgroundLocation'
  | 'camera'
  | 'photoLibrary'
  | 'calendar';

export interface Permission {
  status: 'granted' | 'denied' | 'undetermined';
  /** False when only the phone's settings can change the answer. */
  canAskAgain: boolean;
}
