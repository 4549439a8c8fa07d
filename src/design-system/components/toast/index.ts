export { ToastPositionOptions, ToastTestIds } from './constants';
export type { ToastPosition } from './constants';
export { Toast } from './Toast';
export type { ToastProps } from './Toast';
export { ToastControl } from './ToastControl';
export type { ToastControlProps } from './ToastControl';
