import { useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { Extra } from '@/client-library/records';
import { conditionalRouteTo } from '@/components/BookingRoutes/booking-routes';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { chooseProtection } from '@/services/booking/check-in-changes';
import { submitProtectionAddon } from '@/services/calls/check-in';
import { isLostAnswer } from '@/services/lost-answer';
import {
  selectDeclinedProtectionCodes,
  selectESignatureIsEligible,
  selectProtections,
} from '@/state/selectors/check-in-session';
import { tovoFetchTicketExtrasProtectionUpdate } from '@/state/selectors/fetching-status';
import { useAppSelector } from '@/state/use-app-selector';
import { isFixed } from '../shared/extra-status';
import { useStepCall, useTellStepFailure } from '../shared/useStepCall';

/** What the renter makes of a protection: accepted, declined, or not decided yet. */
export type ProtectionChoice = 'selected' | 'unselected' | 'none';

/** By code. */
export type ProtectionsForm = Record<string, { value: ProtectionChoice }>;

export function useProtections({ isModify }: { isModify: boolean }) {
  const [errorMessage, setErrorMessage] = useState('');
  const tell = useTellStepFailure(setErrorMessage, isModify);
  const underLoader = useStepCall({
    loader: ModalIds.loadingModal,
    setMessage: setErrorMessage,
    isModify,
  });
  const protectionsList = useAppSelector(selectProtections);
  const [, others = []] = protectionsList;
  const declinedCodes = useAppSelector(selectDeclinedProtectionCodes);
  const choiceAtServer = ({ code, selected_quantity }: Extra): ProtectionChoice => {
    if (selected_quantity) return 'selected';
    return declinedCodes.includes(code) ? 'unselected' : 'none';
  };

  const [protectionObjects] = useState<ProtectionsForm>(() =>
    Object.fromEntries(others.map(protection => [protection.code, { value: choiceAtServer(protection) }])),
  );
  const { control, handleSubmit, formState, getValues } = useForm({ defaultValues: protectionObjects });

  const isCallRunning = useAppSelector(tovoFetchTicketExtrasProtectionUpdate);
  const [isCommitting, setIsCommitting] = useState(false);
  /** Nobody knows what the server has made of these. */
  const codesInDoubt = useRef(new Set<string>());

  const updateProtectionSelection = async (code: string, quantity: number): Promise<void> => {
    try {
      await chooseProtection({ code, quantity });
      codesInDoubt.current.delete(code);
    } catch (failure) {
      if (isLostAnswer(failure)) codesInDoubt.current.add(code);
      throw failure;
    }
  };
  const commit = async (code: string, quantity: number): Promise<boolean> => {
    setIsCommitting(true);
    try {
      await updateProtectionSelection(code, quantity);
      return true;
    } catch (failure) {
      await tell(failure);
      return false;
    } finally {
      setIsCommitting(false);
    }
  };

  /** Sends what the server may know otherwise than the screen shows it, after a lost answer or a late one. */
  const settle = async (): Promise<void> => {
    for (const protection of others.filter(protection => !isFixed(protection))) {
      const { code } = protection;
      const { value } = getValues(code);
      if (codesInDoubt.current.has(code) || value !== choiceAtServer(protection)) {
        await updateProtectionSelection(code, value === 'selected' ? 1 : 0);
      }
    }
  };

  const handleOnContinuePress = () =>
    underLoader(async () => {
      await settle();
      for (const protection of others) {
        const isTaken = isFixed(protection)
          ? protection.selected_quantity > 0
          : getValues(protection.code).value === 'selected';
        trackChoice(protection.code, isTaken, isModify);
      }
      await submitProtectionAddon();
      const pathname = conditionalRouteTo({
        condition: isModify,
        truthyRoute: RouteConstants.postCheckInConfirmExtras,
        falsyRoute: RouteConstants.checkInConfirmExtras,
      });
      return () => navigateTo({ pathname });
    });

  return {
    protectionsList,
    control,
    formState,
    handleOnContinuePress: () => handleSubmit(handleOnContinuePress)(),
    eSignatureEligible: useAppSelector(selectESignatureIsEligible),
    /** A choice is on its way to the server. */
    isButtonLoading: isCallRunning || isCommitting,
    errorMessage,
    /** Both complete with false when the server has not taken the choice. */
    onAccept: (code: string) => commit(code, 1),
    onDecline: (code: string) => commit(code, 0),
  };
}

function trackChoice(code: string, isTaken: boolean, isModify: boolean): void {
  const { action, template } = tracking[isModify ? 'modify' : 'checkIn'][isTaken ? 'add' : 'remove'];
  trackActionForAdobe({ action, value: { template, params: { code } } });
}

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
