import type { ToastId } from '@/foundation/constants';
import { hideToast } from '@/state/app-slices';
import { selectToastVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';

const PATIENCE_MS = 5000;

/** The toasts of each screen in front. While one page leaves and the next one comes, there are two. */
const mounted = new Set<readonly ToastId[]>();

let first: ToastId | '' = '';
let timer: ReturnType<typeof setInterval> | undefined;

/** Tells that these toasts can show. Returns what tells that they no longer can. */
export function announceToasts(ids: readonly ToastId[]): () => void {
  mounted.add(ids);
  return () => {
    mounted.delete(ids);
    if (first !== '' && ids.includes(first)) startWaiting();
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
  const id = first;
  if (id !== '' && ![...mounted].some(ids => ids.includes(id))) hideToast(id);
}
