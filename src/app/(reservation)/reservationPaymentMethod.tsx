export { ReservationPaymentMethod as default } from '@/screens/payment/ReservationPaymentMethod/ReservationPaymentMethod';
