import type { ExtraSelection } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectExtras } from '@/state/selectors/reservation-session';

/** Names the extras that the booking has lost since, on the page that follows. */
export function tellLostExtras(before: readonly ExtraSelection[]): void {
  const kept = selectExtras(globalState());
  const lost = before.filter(({ code, quantity }) => (kept[code] ?? 0) < quantity);
  if (lost.length === 0) return;
  const names = lost.map(({ name, code }) => name ?? code).join(', ');
  // The page that goes hides what shows.
  setTimeout(() => showModal(ModalIds.extrasLost, tx('extras_lost_text', null, { names }, true)));
}
