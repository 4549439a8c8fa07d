// Filled next.
import type { ModalId } from '@/foundation/constants';

export const BackgroundLocationPermissionModalTestIDs = {
  closeIcon: 'BackgroundLocationPermissionModalTestIDs_Close',
  gotItCta: 'BackgroundLocationPermissionModalTestIDs_GotItCta',
} as const;

export interface BackgroundLocationPermissionModalProps {
  id: ModalId;
  /** It also has to hide the modal. */
  onContinueClicked: () => void;
  /** Lets the modal fill nine tenths of the height; true when absent. */
  headerAdjustment?: boolean;
}

/** Tells why the app asks for the position at all times, before the phone does. */
export function BackgroundLocationPermissionModal(_props: BackgroundLocationPermissionModalProps) {
  return null;
}
