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

/**
 * The phone keeps a booking or a rental of Ann Lee, as a guest saves them. With a token it has the link to the rental too.
 * What the app changes later stays changed.
 */
export async function keepTrips(
  { page }: Phone,
  { booking, rental, token = '' }: { booking?: string; rental?: string; token?: string },
): Promise<void> {
  const ann = { firstName: 'Ann', lastName: 'Lee' };
  const link = token && { token, path: 'modify-rental', p1: '' };
  const entries = {
    'kapp:saveReservation': booking && [{ ...ann, confirmationNumber: booking }],
    'encrypted:savedRentalDetails': rental && [{ ...ann, confirmationNumber: rental, ...link }],
  };
  await page.addInitScript(stored => {
    for (const [name, entry] of Object.entries(stored)) {
      if (entry && !localStorage.getItem(name)) localStorage.setItem(name, JSON.stringify(entry));
    }
  }, entries);
}
