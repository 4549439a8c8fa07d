export { KeepTrackOfReservation } from './KeepTrackOfReservation';
export type { KeepTrackOfReservationProps } from './KeepTrackOfReservation';
