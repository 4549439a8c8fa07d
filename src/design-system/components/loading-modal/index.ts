export { LoadingModal } from './LoadingModal';
export type { LoadingModalProps } from './LoadingModal';
export { loadingModalStyles } from './styles';
