export { ReservationLayout as default } from '@/screens/booking/ReservationLayout/ReservationLayout';
