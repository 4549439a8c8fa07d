export { Toasts, ToastTestId } from './Toasts';
export type { ToastTexts } from './Toasts';
