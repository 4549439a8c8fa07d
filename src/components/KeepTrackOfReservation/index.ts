export { KeepTrackOfReservation } from './KeepTrackOfReservation';
