export { CheckInPaymentMethod as default } from '@/screens/check-in/PaymentMethod/CheckInPaymentMethod';
