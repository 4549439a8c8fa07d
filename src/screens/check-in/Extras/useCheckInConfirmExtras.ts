/*
 * Keeps the quantities of the extras step and brings them to the server. The store gives the
 * starting quantities, and local changes are laid over them. Each change schedules a delayed
 * commit of the whole list; continuing first settles what is still unsent and then submits the
 * extras. Fixed extras are listed before the others.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import {
  AnalyticsAction,
  AnalyticsActionValues,
  AnalyticsState,
  getConfirmExtrasContext,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import type { Extra } from '@/client-library/records';
import { submitExtras, type ExtrasChoice } from '@/services/calls/check-in';
import { selectCheckInExtras } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { isFixed } from '../shared/extra-status';
import { useStepCall, useTellStepFailure } from '../shared/useStepCall';
import { useIsModify, useStep } from '../steps';
import { useExtrasCommit } from './useExtrasCommit';

type Quantities = Readonly<Record<string, number>>;

export function useCheckInConfirmExtras() {
  const isModify = useIsModify();
  const { showNext } = useStep('checkInConfirmExtras');
  const underLoader = useStepCall();
  // The teller handles failures of the delayed commits, which no caller waits for. A failure while
  // settling rejects inside underLoader instead.
  const { isLoading, settle, commitSoon } = useExtrasCommit(useTellStepFailure());
  const { equipment = [], fuel = [] } = useAppSelector(selectCheckInExtras) ?? {};
  const extras = fixedFirst([...equipment, ...fuel]);
  /** What the renter has changed here. An answer that was sent for before doesn't take it back. */
  const [changed, setChanged] = useState<Quantities>({});
  // Later spreads win, so a local change beats the server. With A at 1 and B at null from the
  // server and B changed to 2, the result is A 1 and B 2.
  const extrasQuantity: Quantities = {
    ...Object.fromEntries(extras.map(({ code, selected_quantity }) => [code, selected_quantity ?? 0])),
    ...changed,
  };

  useFocusEffect(
    useCallback(
      () =>
        trackStateForAdobe({
          state: AnalyticsState.checkInConfirmExtras,
          optionalContext: isModify ? undefined : getConfirmExtrasContext(),
        }),
      [isModify],
    ),
  );

  // Nothing is clamped here: the controls must offer only steps that make sense, as
  // QuantityControl does by offering removal only above zero.
  const change = (code: string, by: 1 | -1) => {
    // Worked out once for both uses below, since the state set next is not visible until the next
    // render. Going from 2 by -1 stores 1 and sends 1.
    const quantity = (extrasQuantity[code] ?? 0) + by;
    setChanged({ ...changed, [code]: quantity });
    commitSoon(toChoice({ ...extrasQuantity, [code]: quantity }));
    const { action, checkIn, modify } = tracking[by];
    trackActionForAdobe({ action, value: { template: isModify ? modify : checkIn, params: { code } } });
  };

  return {
    extras,
    extrasQuantity,
    addItem: (code: string) => change(code, 1),
    removeItem: (code: string) => change(code, -1),
    /** The newest choice is on its way to the server. */
    isLoading,
    onContinuePress: () =>
      underLoader(
        async whileHere => {
          // Submitting has to wait for this, or the server could confirm an older list while the
          // newest sits in its pause. It ends at once when nothing is unsent, and a failure keeps
          // submitExtras from running.
          await whileHere(settle(toChoice(extrasQuantity)));
          await submitExtras();
          return showNext;
        },
        { log: 'Error while trying to submit extras on onContinuePress' },
      ),
  };
}

/**
 * Entries with quantity 0 stay in the list, so a removed extra is sent as 0 and not left out.
 */
const toChoice = (quantities: Quantities): ExtrasChoice => ({
  extras: Object.entries(quantities).map(([code, quantity]) => ({ code, quantity })),
});

/** Those that leave no choice stand on top. All else keeps the order of the server. */
function fixedFirst(extras: readonly Extra[]): Extra[] {
  // Both filters keep the order and build a new array, so the lists from the store stay untouched.
  return [...extras.filter(isFixed), ...extras.filter(extra => !isFixed(extra))];
}

const tracking = {
  [1]: {
    action: AnalyticsAction.uciExtraAdd,
    checkIn: AnalyticsActionValues.uciConfirmExtrasAdd,
    modify: AnalyticsActionValues.postCheckinExtrasEquipmentAdd,
  },
  [-1]: {
    action: AnalyticsAction.uciExtraRemove,
    checkIn: AnalyticsActionValues.uciConfirmExtrasRemove,
    modify: AnalyticsActionValues.postCheckinExtrasEquipmentRemove,
  },
};
