export { AddPaymentMethods } from './AddPaymentMethods';
export type { AddPaymentMethodsProps } from './AddPaymentMethods';
export { PaymentWebView } from './PaymentWebView';
export { useCardPage } from './useCardPage';
