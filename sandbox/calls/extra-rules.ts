/*
 * Looks up an extra by its code and offer, refuses a quantity that its status or maximum forbids,
 * and returns the status.
 */
import type { Extra } from '../../src/client-library/records';
import { refusal } from '../core/call';
import type { Offer } from '../data/vehicles';
import { extras } from '../data/vehicles';

/** The status of an extra, when so many can be had. */
export function extraStatus(code: string, quantity: number, offer: Offer): Extra['status'] {
  const extra = extras.find(each => each.code === code);
  const status = extra?.status[offer];
  if (!extra || !status) throw refusal('SANDBOX_REFUSED', `There is no extra "${code}".`);
  // What is not OPTIONAL is fixed at one, so even 0 is refused.
  if (status !== 'OPTIONAL' && quantity !== 1) throw refusal('SANDBOX_REFUSED', `${code} cannot be changed`);
  // Without a max, the quantity is compared with itself and no limit applies.
  if (quantity > (extra.max ?? quantity)) {
    throw refusal('SANDBOX_REFUSED', `${code} can be had ${extra.max} times at most`);
  }
  return status;
}
