export { AddPaymentMethods } from './AddPaymentMethods';
export { PaymentWebView } from './PaymentWebView';
export { useCardPage } from './useCardPage';
