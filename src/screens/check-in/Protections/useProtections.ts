/*
 * Holds the form of protection choices and keeps it in step with the server. Accepting or
 * declining is sent at once, and the form takes its values from the store whenever these change.
 * Continuing validates the form, settles the quantities, tracks them, submits the add-ons and then
 * moves on, in that order. A choice and the continue call report failures separately: the first by
 * tell, the second by the step call.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { Extra } from '@/client-library/records';
import { chooseProtection, settleProtections } from '@/services/booking/check-in-changes';
import { submitProtectionAddon } from '@/services/calls/check-in';
import {
  selectDeclinedProtectionCodes,
  selectESignatureIsEligible,
  selectProtections,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { isFixed } from '../shared/extra-status';
import { useStepCall, useTellStepFailure } from '../shared/useStepCall';
import { useIsModify, useStep } from '../steps';

/** What the renter makes of a protection: accepted, declined, or not decided yet. */
export type ProtectionChoice = 'selected' | 'unselected' | 'none';

/** By code. */
export type ProtectionsForm = Record<string, { value: ProtectionChoice }>;

export function useProtections() {
  const isModify = useIsModify();
  const { showNext } = useStep('protections');
  const tell = useTellStepFailure();
  const underLoader = useStepCall();
  const protectionsList = useAppSelector(selectProtections);
  // The first group is skipped: it has no place in the form, nor in what is settled or tracked
  // here.
  const [, others = []] = protectionsList;
  const declinedCodes = useAppSelector(selectDeclinedProtectionCodes);
  // A quantity wins over the list of declined codes. Quantity 1 gives 'selected'; quantity 0 gives
  // 'unselected' if the code is in the list, and 'none' if not. Zero alone doesn't tell a refusal
  // from an open question.
  const choiceAtServer = ({ code, selected_quantity }: Extra): ProtectionChoice => {
    if (selected_quantity) return 'selected';
    return declinedCodes.includes(code) ? 'unselected' : 'none';
  };

  // The tiles show what the server has. That can be a choice whose answer came late, after its renter had left this page.
  const { control, handleSubmit, formState } = useForm<ProtectionsForm>({
    values: Object.fromEntries(
      others.map(protection => [protection.code, { value: choiceAtServer(protection) }]),
    ),
    resetOptions: { keepErrors: true, keepIsSubmitted: true, keepSubmitCount: true },
  });

  // Covers single choices, not the continue call, which has its own loader.
  const [isCommitting, setIsCommitting] = useState(false);

  // Quantity is 1 to accept and 0 to decline. The promise completes with a boolean so that the
  // tile knows whether to change its field.
  const updateProtectionSelection = async (code: string, quantity: number): Promise<boolean> => {
    setIsCommitting(true);
    try {
      await chooseProtection({ code, quantity });
      return true;
    } catch (failure) {
      // Awaited, so the buttons stay locked until the failure has been told.
      await tell(failure);
      return false;
    } finally {
      // Runs after success and failure alike. Without it, one failed choice would leave the
      // buttons disabled.
      setIsCommitting(false);
    }
  };

  // Runs once validation has passed. If a call rejects, the steps after it are skipped and
  // showNext is not handed back.
  const handleOnContinuePress = () =>
    underLoader(
      async () => {
        // Quantities come from the store, not from the form. Fixed protections are left out,
        // declined ones stay in: A taken and B declined gives A with 1 and B with 0.
        await settleProtections(
          others
            .filter(protection => !isFixed(protection))
            .map(({ code, selected_quantity }) => ({ code, quantity: selected_quantity })),
        );
        // Fixed protections of this group are tracked too, though they were not settled above.
        for (const { code, selected_quantity } of others) trackChoice(code, selected_quantity > 0, isModify);
        await submitProtectionAddon();
        return showNext;
      },
      { log: 'Error committing selected protections' },
    );

  return {
    protectionsList,
    control,
    formState,
    // With an undecided protection on the page, handleSubmit fills in the errors of formState and
    // doesn't run the handler.
    handleOnContinuePress: () => handleSubmit(handleOnContinuePress)(),
    eSignatureEligible: useAppSelector(selectESignatureIsEligible),
    /** A choice is on its way to the server. */
    isButtonLoading: isCommitting,
    /** Both complete with false when the server has not taken the choice. */
    onAccept: (code: string) => updateProtectionSelection(code, 1),
    onDecline: (code: string) => updateProtectionSelection(code, 0),
  };
}

function trackChoice(code: string, isTaken: boolean, isModify: boolean): void {
  // For example, a protection taken in a first check-in has isModify false and isTaken true, which
  // leads to tracking.checkIn.add.
  const { action, template } = tracking[isModify ? 'modify' : 'checkIn'][isTaken ? 'add' : 'remove'];
  trackActionForAdobe({ action, value: { template, params: { code } } });
}

/**
 * Both modes need both entries, as trackChoice reads the action and the template without a
 * fallback.
 */
const tracking = {
  checkIn: {
    add: { action: AnalyticsAction.uciExtraAdd, template: AnalyticsActionValues.uciAddProtection },
    remove: { action: AnalyticsAction.uciExtraRemove, template: AnalyticsActionValues.uciRemoveProtection },
  },
  modify: {
    add: {
      action: AnalyticsAction.postCheckInExtraAdd,
      template: AnalyticsActionValues.postCheckInAddProtection,
    },
    remove: {
      action: AnalyticsAction.postCheckInExtraRemove,
      template: AnalyticsActionValues.postCheckInRemoveProtection,
    },
  },
};
