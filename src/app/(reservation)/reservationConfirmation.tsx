export { ReservationConfirmation as default } from '@/screens/confirmation/ReservationConfirmation/ReservationConfirmation';
