import { chosenExtras, getBookedExtras } from '@/client-library/actions/reservations/extras';
import type { ExtraSelection } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectReservationSession } from '@/state/selectors/reservation-view';

/** The names of the chosen extras that the booking doesn't have, or not as many of them. */
export function listLostExtras(chosen: readonly ExtraSelection[] = chosenExtras(globalState())): string[] {
  const { carClassDetails, formattedExtras } = selectReservationSession(globalState());
  const booked = new Map(
    getBookedExtras({ car_class_details: carClassDetails }).map(({ code, quantity }) => [code, quantity]),
  );
  // What comes with the car can have no quantity.
  const included = Object.values(formattedExtras).flatMap(kind => kind.included.map(({ code }) => code));
  return chosen
    .filter(({ code, quantity }) => !included.includes(code) && (booked.get(code) ?? 0) < quantity)
    .map(({ name, code }) => name ?? code);
}

export const describeLostExtras = (names: readonly string[]): string =>
  tx('extras_lost_text', null, { names: names.join(', ') }, true);

/** Names the extras that the booking has lost since, on the page that follows. */
export function tellLostExtras(before: readonly ExtraSelection[]): void {
  const lost = listLostExtras(before);
  // The page that goes hides what shows.
  if (lost.length > 0) setTimeout(() => showModal(ModalIds.extrasLost, describeLostExtras(lost)));
}
