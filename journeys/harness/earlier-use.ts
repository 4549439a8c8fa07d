import type { Traveller } from './journey';

type Phone = Pick<Traveller, 'page'>;

/** Lets the phone have kept something since an earlier use of the app: a text as it is, all else as JSON. */
export const keep = ({ page }: Phone, key: string, value: unknown) =>
  page.addInitScript(([name, text]) => localStorage.setItem(name, text), [
    `kapp:${key}`,
    typeof value === 'string' ? value : JSON.stringify(value),
  ] as const);

/** The app was opened before, so it welcomes nobody. */
export const knowsTheApp = (phone: Phone) => keep(phone, 'hasOnboarded', true);
