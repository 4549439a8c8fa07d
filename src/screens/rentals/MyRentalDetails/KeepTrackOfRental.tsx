/*
 * Shows a checkbox that keeps a guest's rental on the phone or removes it. The state starts from
 * what the phone holds, and each toggle writes the storage first and the state after it. A link
 * that opened the screen for this rental is stored along with it.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsAction, AnalyticsState, BaseContext, trackActionForAdobe } from '@/analytics';
import { KeepTrackOfReservation } from '@/components/KeepTrackOfReservation';
import { ModalIds } from '@/foundation/constants';
import {
  addTokenAndPathToSavedRental,
  isRentalSavedLocally,
  removeRentalLocally,
  saveRentalLocally,
} from '@/foundation/saved-rentals';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import type { ActiveRentalSummary } from '@/state/selectors/trips';
import { noLink, readLinkData, type Opening } from './link-data';

interface KeepTrackOfRentalProps {
  rental: ActiveRentalSummary;
  opening: Opening;
}

/** Lets a guest keep the rental on the phone. One rental has room there. */
export function KeepTrackOfRental({ rental, opening }: KeepTrackOfRentalProps) {
  const { ticketNumber, userFirstName: firstName, userLastName: lastName } = rental;
  // The function form reads the storage on the first render only.
  const [isSaved, setIsSaved] = useState(() => isRentalSavedLocally(ticketNumber));

  const renewLink = useEffectEvent(() => {
    // An unsaved rental gets no link, and when there is no fitting link the stored one stays as it
    // is.
    const link = isSaved && readLinkData(rental, opening);
    if (link) addTokenAndPathToSavedRental(link.token, link.path, link.p1);
  });
  // Runs once after mounting. The page uses the ticket number as the key, so another rental mounts
  // this anew and gets its own renewal.
  useEffect(() => renewLink(), []);

  const toggle = () => {
    if (isSaved) {
      track(AnalyticsAction.confirmationSaveReservationUncheck);
      removeRentalLocally(ticketNumber);
    } else {
      track(AnalyticsAction.confirmationSaveReservationCheck);
      // noLink fills the fields with empty texts, so the saved record has the same shape with and
      // without a link.
      const link = readLinkData(rental, opening) ?? noLink;
      saveRentalLocally({ confirmationNumber: ticketNumber, firstName, lastName, ...link });
    }
    setIsSaved(!isSaved);
  };

  return (
    <KeepTrackOfReservation
      title={tx('keep_track_of_my_rental')}
      label={tx('save_rental_details_checkbox')}
      checkBoxStatus={isSaved ? 'checked' : 'unchecked'}
      handleSwitchCheckBoxStatus={withLayoutAnimation(toggle)}
      onIconPressed={() => {
        track(AnalyticsAction.confirmationSaveRentalModal);
        showModal(ModalIds.myRentalDetailsSaveRentalInfoModal);
      }}
    />
  );
}

const track = (action: string) =>
  trackActionForAdobe({
    action,
    optionalContext: { [BaseContext.screenName]: AnalyticsState.reservationConfirmation },
  });
