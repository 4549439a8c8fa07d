import type { ServiceMessage } from '@/client-library/records';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';

/** As far as the answer to a link is read here. */
interface LinkAnswer {
  session?: {
    tovo?: {
      reservation?: {
        pre_selected?: { messages?: ServiceMessage[]; reservation?: { messages?: ServiceMessage[] } };
      };
    };
  };
}

/**
 * Whether the server refuses what a link leads to. That the link belongs to another account is no refusal: the renter
 * can still say who they are.
 */
export function hasDeeplinkError({ session }: LinkAnswer): boolean {
  const preSelected = session?.tovo?.reservation?.pre_selected;
  const [first] = preSelected?.reservation?.messages ?? [];
  const isRefused = first !== undefined && first.code !== TOVOErrorCode.TOVO_RENTAL_AUTH_MISMATCH_ERROR;
  return isRefused || (preSelected?.messages ?? []).length > 0;
}
