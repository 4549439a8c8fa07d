export {
  BackgroundLocationPermissionModal,
  BackgroundLocationPermissionModalTestIDs,
} from './BackgroundLocationPermissionModal';
export { DefaultInfoModal } from './DefaultInfoModal';
export { DnrErrorModal, DNRTestIds } from './DnrErrorModal';
export { ReturnConfirmedModal, ReturnConfirmedModalTestIds } from './ReturnConfirmedModal';
export { useDnrErrorModal } from './useDnrErrorModal';
