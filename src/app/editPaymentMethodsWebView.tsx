export { EditPaymentMethodsWebView as default } from '@/screens/account/EditPaymentMethodsWebView/EditPaymentMethodsWebView';
