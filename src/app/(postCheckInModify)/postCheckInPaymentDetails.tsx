export { PostCheckInPaymentDetails as default } from '@/screens/check-in/PaymentDetails/CheckInPaymentDetails';
