export { Loader } from './Loader';
export type { LoaderProps } from './Loader';
export { loadingAnimations } from './loading-animations';
export type { LoadingAnimation } from './loading-animations';
export { LoadingContainer } from './LoadingContainer';
export { ModalLoader } from './ModalLoader';
