import type { ToastId } from '@/foundation/constants';
import { hideToast } from '@/state/app-slices';
import { selectToastVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';

const PATIENCE_MS = 5000;

/** The ids of all toasts that stand on a screen, once for each toast. */
const mounted: ToastId[] = [];

let first: ToastId | '' = '';
let timer: ReturnType<typeof setInterval> | undefined;

/** Tells that a toast can show. Returns what tells that it no longer can. */
export function announceToast(id: ToastId): () => void {
  mounted.push(id);
  return () => {
    mounted.splice(mounted.indexOf(id), 1);
    if (id === first) startWaiting();
  };
}

// A toast that stands on no screen would hold up all that wait behind it.
store.subscribe(() => {
  const visible = selectToastVisible(store.getState()) ?? '';
  if (visible === first) return;
  first = visible;
  startWaiting();
});

function startWaiting(): void {
  clearInterval(timer);
  if (first !== '') timer = setInterval(hideIfMissing, PATIENCE_MS);
}

/** Goes on with the same id when that waits a second time. */
function hideIfMissing(): void {
  if (first !== '' && !mounted.includes(first)) hideToast(first);
}
