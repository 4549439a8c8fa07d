/*
 * Gathers the contract sections, protections and equipment from the store, together with the
 * handlers for the links beside them. Both traffic handlers share one modal and one piece of
 * state, trafficURL, which tells the modal what to open.
 */
import { useState } from 'react';

import { ModalIds } from '@/foundation/constants';
import { TrafficRules } from '@/foundation/constants/web-urls';
import { openUrl } from '@/foundation/links';
import { getLanguageTag } from '@/foundation/locale';
import { getEUFeeScheduleUrl } from '@/foundation/web-pages';
import { showModal } from '@/state/app-slices';
import { selectKeyFactsPolicySections } from '@/state/selectors/profile-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

export function useKeyFactsAboutRental() {
  const keyFactPolicySections = useAppSelector(selectKeyFactsPolicySections);
  const { equipment } = useAppSelector(selectReservationSession).formattedExtras;
  // Without protections both lists below are empty. A missing key_facts_included counts as not
  // included, so a protection lands in exactly one list.
  const protections = keyFactPolicySections.PROTECTIONS ?? [];
  // Keeps the last url after the modal is hidden, as nothing here resets it.
  const [trafficURL, setTrafficURL] = useState('');

  const askToOpen = (url: string) => () => {
    setTrafficURL(url);
    showModal(ModalIds.trafficRules);
  };

  return {
    keyFactPolicySections,
    protections: {
      productIncluded: protections.filter(policy => policy.key_facts_included),
      productNotIncluded: protections.filter(policy => !policy.key_facts_included),
    },
    includedEquipment: [...equipment.included, ...equipment.mandatory],
    optionalEquipment: equipment.optional,
    isUKCORS: useAppSelector(selectUserRegion) === 'GB',
    trafficURL,
    handleShowTrafficModalUK: askToOpen(TrafficRules.UK),
    handleShowTrafficModalEU: askToOpen(TrafficRules.EU),
    // Only shows the modal. The schedule opens through the next handler, which builds its address
    // for the language at the time of the press.
    askToOpenFees: () => showModal(ModalIds.aboutToLeaveApp),
    handlePressEUFeesScheduleLink: () => void openUrl(getEUFeeScheduleUrl(getLanguageTag())),
  };
}
