export { ToastPositionOptions, ToastTestIds } from './constants';
export { Toast } from './Toast';
export type { ToastProps } from './Toast';
export { ToastControl } from './ToastControl';
