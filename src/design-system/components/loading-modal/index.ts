export { LoadingModal } from './LoadingModal';
export { loadingModalStyles } from './styles';
