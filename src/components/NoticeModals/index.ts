export {
  BackgroundLocationPermissionModal,
  BackgroundLocationPermissionModalTestIDs,
} from './BackgroundLocationPermissionModal';
export type { BackgroundLocationPermissionModalProps } from './BackgroundLocationPermissionModal';
export { DefaultInfoModal } from './DefaultInfoModal';
export { DnrErrorModal, DNRTestIds } from './DnrErrorModal';
export type { DnrErrorModalProps } from './DnrErrorModal';
export { ReturnConfirmedModal, ReturnConfirmedModalTestIds } from './ReturnConfirmedModal';
export type { ReturnConfirmedModalProps } from './ReturnConfirmedModal';
export { useDnrErrorModal } from './useDnrErrorModal';
