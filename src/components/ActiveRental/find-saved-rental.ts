import type { SessionAnswer } from '@/client-library/records';
import { getSavedRentalDetail, isRentalGone, removeInvalidRental } from '@/foundation/saved-rentals';
import { KNotification } from '@/notifications';
import { searchByRentalAgreementNumber } from '@/services/calls/booking';
import type { CallOptions } from '@/services/request';
import { clearSavedRental } from '@/services/session';
import { globalState } from '@/state/global-store';
import { selectLookUpRental } from '@/state/selectors/profile-session';

/**
 * Looks up the rental that is kept on the phone. What was found before stays in sight until the server finds it no more:
 * then the rental is forgotten. Fails as its call does.
 */
export async function findSavedRental(options?: CallOptions): Promise<SessionAnswer | undefined> {
  const saved = getSavedRentalDetail();
  const isKnown = saved && selectLookUpRental(saved.confirmationNumber)(globalState());
  if (!isKnown) clearSavedRental();
  if (!saved) return undefined;

  const { confirmationNumber, firstName, lastName } = saved;
  try {
    return await searchByRentalAgreementNumber(
      { trip_identifier: confirmationNumber, first_name: firstName, last_name: lastName },
      false,
      options,
    );
  } catch (error) {
    if (isRentalGone(error)) clearSavedRental();
    forgetIfGone(confirmationNumber, error);
    throw error;
  }
}

/** Forgets the saved rental and its reminders when one of the errors says that there is none. */
export function forgetIfGone(confirmationNumber: string, errors: unknown): void {
  // Another one may have been saved meanwhile.
  if (getSavedRentalDetail()?.confirmationNumber !== confirmationNumber) return;
  removeInvalidRental(errors);
  if (!getSavedRentalDetail()) void KNotification.takeBackReminders(confirmationNumber);
}
