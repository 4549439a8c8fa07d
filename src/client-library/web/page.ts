import { STORAGE } from '../constants';

/** Adds a script to the page, before its first one. */
export function createScriptTag(source: string): void {
  const script = document.createElement('script');
  script.src = source;
  const first = document.querySelector('script');
  if (first) first.before(script);
  else document.head.append(script);
}

/** The id of this browser tab. It stays when the page loads again; tabs of one site count up. */
export function generateBrowserTabId(): string {
  const { TAB_ID_LOCAL, TAB_ID_SESSION } = STORAGE;
  const id = sessionStorage.getItem(TAB_ID_SESSION) || nextTabId(localStorage.getItem(TAB_ID_LOCAL));
  localStorage.setItem(TAB_ID_LOCAL, id);
  sessionStorage.setItem(TAB_ID_SESSION, id);
  return id;
}

/** After the id that another tab took last. */
function nextTabId(latest: string | null): string {
  const [time, number = ''] = (latest ?? String(Date.now())).split('_');
  return `${time}_${(Number.parseInt(number, 10) || 0) + 1}`;
}
