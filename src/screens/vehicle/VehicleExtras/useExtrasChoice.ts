/*
 * Records which extras are chosen and has the booking priced after each change. An extra that
 * needs a question first waits in pending while its modal is open, and is chosen only when the
 * renter accepts. Pricings can overlap, so the latest one is remembered: it decides when the busy
 * sign ends, and settle waits for it before the booking moves on.
 */
import { useRef, useState } from 'react';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { Extra } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { useTellFailure } from '@/hooks/useTellFailure';
import { isOutcomeUnknown, priceChosenExtras } from '@/services/booking/car-changes';
import { listLostExtras } from '@/services/booking/lost-extras';
import { updateExtras } from '@/services/booking/reservation';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { ExtrasItemAllocation } from '@/state/constants/extras';

/** A modal that asks before an extra is chosen. */
type AskingModal = keyof typeof questions;

/** Chooses extras. A choice shows at once; then the server prices the booking with it. */
export function useExtrasChoice() {
  const tell = useTellFailure();
  const [isCalculatingTotal, setIsCalculatingTotal] = useState(false);
  /** The newest pricing. It tells whether the total belongs to what the screen shows. */
  const latest = useRef(Promise.resolve(true));
  // Kept in a ref because nothing drawn depends on it, and settle has to see the value as it is
  // after its wait.
  const isTotalUnknown = useRef(false);
  /** The extra that a modal asks about. */
  const [pending, setPending] = useState<Extra>();

  // A failed pricing is told to the user and becomes false instead of a rejection, so the callers
  // need no catch of their own.
  const price = async (): Promise<boolean> => {
    try {
      await priceChosenExtras();
      isTotalUnknown.current = false;
      return true;
    } catch (failure) {
      // Not every failure sets this. When the outcome is known the flag is false, and settle
      // prices again only if extras were lost.
      isTotalUnknown.current = isOutcomeUnknown(failure);
      tell(failure);
      return false;
    }
  };

  const priceAnew = async (): Promise<boolean> => {
    setIsCalculatingTotal(true);
    const own = price();
    latest.current = own;
    const isPriced = await own;
    // If a second choice is made while the first is being priced, the first finds another promise
    // in latest and leaves the busy sign on. The second one ends it.
    if (latest.current === own) setIsCalculatingTotal(false);
    return isPriced;
  };

  const choose = ({ code, name }: Extra, quantity: number) => {
    // The choice has to be recorded before the pricing starts, because priceChosenExtras is given
    // no arguments.
    updateExtras({ code, name, quantity });
    return priceAnew();
  };

  return {
    isCalculatingTotal,
    /** Waits for the newest total, and asks for it again when the server may not have what the page shows. */
    settle: async (): Promise<boolean> => {
      // The result of this wait is not used. The checks after it look at what the pricing left
      // behind.
      await latest.current;
      return isTotalUnknown.current || listLostExtras().length > 0 ? priceAnew() : true;
    },
    handleSelectItem: async (extra: Extra) => {
      const modal = modalBefore(extra);
      if (modal) {
        // Nothing is chosen or priced yet. The extra is only kept, so that accepting the modal
        // knows which one to choose.
        setPending(extra);
        showModal(modal);
        return trackActionForAdobe({ action: questions[modal].shown });
      }
      await choose(extra, 1);
      track(extra, AnalyticsAction.vhclExtrasAdd, AnalyticsActionValues.vhclExtrasAdd);
    },
    handleUnselectItem: async (extra: Extra) => {
      await choose(extra, 0);
      track(extra, AnalyticsAction.vhclExtrasRemove, AnalyticsActionValues.vhclExtrasRemove);
    },
    // The promise is dropped on purpose: price has already dealt with a failure, and the caller
    // waits for nothing.
    handleChangeItem: (extra: Extra, quantity: number) => void choose(extra, quantity),
    handleAcceptOnRequestItem: (modal: AskingModal) => async () => {
      if (!pending) return;
      // Behind the modal nobody would see that the extra is chosen.
      hideModalIfShown(modal);
      await choose(pending, 1);
      const params = { extrasCode: pending.code };
      trackActionForAdobe({ action: { template: questions[modal].accepted, params } });
    },
    handleReturnOnRequestItem: (modal: AskingModal) => () => {
      // Refusing and closing differ only in what is tracked. Neither changes the chosen extras,
      // and the pending one stays until the next question replaces it.
      trackActionForAdobe({ action: questions[modal].refused });
      hideModalIfShown(modal);
    },
    closeModal: (modal: AskingModal) => () => {
      trackActionForAdobe({ action: questions[modal].closed });
      hideModalIfShown(modal);
    },
  };
}

function modalBefore({ adaptive_equipment, allocation }: Extra): AskingModal | undefined {
  // This check comes first, so an adaptive extra that is also on request brings up only the
  // adaptive question.
  if (adaptive_equipment) return ModalIds.extrasAdaptiveEquipmentSelection;
  return allocation === ExtrasItemAllocation.ON_REQUEST ? ModalIds.extraOnRequestError : undefined;
}

/** What analytics calls the answers. */
const questions = {
  [ModalIds.extrasAdaptiveEquipmentSelection]: {
    shown: AnalyticsAction.adaModalExtrasShow,
    accepted: AnalyticsAction.adaModalExtrasContinue,
    refused: AnalyticsAction.adaModalExtrasNotAdd,
    closed: AnalyticsAction.adaModalExtrasClose,
  },
  [ModalIds.extraOnRequestError]: {
    shown: AnalyticsAction.limitedInventoryModalShows,
    accepted: AnalyticsAction.limitedInventoryModalExtrasContinue,
    refused: AnalyticsAction.limitedInventoryModalExtrasChange,
    closed: AnalyticsAction.limitedInventoryModalExtrasClose,
  },
};

const track = ({ name }: Extra, action: string, template: string): void =>
  trackActionForAdobe({ action, value: { template, params: { item: name } } });
