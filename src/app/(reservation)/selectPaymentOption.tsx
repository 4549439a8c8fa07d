export { SelectPaymentOption as default } from '@/screens/payment/SelectPaymentOption/SelectPaymentOption';
