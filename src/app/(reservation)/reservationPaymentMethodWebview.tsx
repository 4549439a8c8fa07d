export { ReservationPaymentMethodWebview as default } from '@/screens/payment/ReservationPaymentMethodWebview/ReservationPaymentMethodWebview';
