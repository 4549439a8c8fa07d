export { CheckInPaymentDetails as default } from '@/screens/check-in/PaymentDetails/CheckInPaymentDetails';
