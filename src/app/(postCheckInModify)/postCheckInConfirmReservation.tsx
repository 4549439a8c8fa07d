export { ConfirmReservationDetails as default } from '@/screens/check-in/ConfirmReservation/ConfirmReservationDetails';
