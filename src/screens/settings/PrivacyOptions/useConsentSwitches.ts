/*
 * Connects two consent switches to the analytics service. The value shown is read from the consent
 * store by subscription, and a press covers it only while the save is running under the loader.
 * Both switches and the confirmed clearing of usage data go through change, which logs a failure
 * and answers it with the error dialog.
 */
import { useState, useSyncExternalStore } from 'react';

import {
  AnalyticsAction,
  ConsentCategory,
  handleDataCollection,
  isConsentChosen,
  logError,
  onConsentChoice,
  setAllowAdvertising,
  setAllowDataCollection,
  trackActionForAdobe,
  type ConsentCategoryId,
} from '@/analytics';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { kmLog, LogType } from '@/foundation/log';
import { useCallUnderLoader, type NextStep } from '@/hooks/useCallUnderLoader';
import { hideModal, showModal, showToast } from '@/state/app-slices';
import { privacyPage } from './styles';

const { functional, advertising } = ConsentCategory;

/** The two choices that a service outside keeps. They show what holds, and while one is saved, what was pressed. */
export function useConsentSwitches() {
  const underLoader = useCallUnderLoader();
  // Holds at most the category being saved. It is read with ?? because a pressed false must win
  // over a stored true.
  const [pressed, setPressed] = useState<Partial<Record<ConsentCategoryId, boolean>>>({});
  const isDataChosen = useSyncExternalStore(onConsentChoice, () => isConsentChosen(functional));
  const isAdvertisingChosen = useSyncExternalStore(onConsentChoice, () => isConsentChosen(advertising));

  // What the callback returns is the step for the loader hook to take next: the given one after
  // success, if there is one, or the error dialog after a failure.
  const change = (category: ConsentCategoryId, isOn: boolean, save: () => Promise<void>, next?: NextStep) =>
    underLoader(async () => {
      setPressed({ [category]: isOn });
      const isSaved = await tryTo(save, failures[category]);
      // Cleared after success and failure alike, so the switch falls back to the store. If true is
      // stored, off is pressed and the save fails, it shows false during the save and then true
      // again.
      setPressed({});
      return isSaved ? next : () => showModal(ModalIds.defaultError);
    });

  return {
    isDataCollected: pressed[functional] ?? isDataChosen,
    isAdvertisingAllowed: pressed[advertising] ?? isAdvertisingChosen,

    toggleEnableDataCollection: (isOn: boolean) =>
      change(functional, isOn, () => changeDataCollection(isOn, true)),

    toggleEnableTargetedAdvertising: (isOn: boolean) =>
      change(advertising, isOn, async () => {
        await setAllowAdvertising(isOn);
        kmLog(LogType.General, `Toggle Targeted Advertising state: ${isOn}`);
      }),

    handleConfirmClearAnalyticsAndUsageData: async () => {
      const action = AnalyticsAction.privacyOptionAppUsageHistoricalDataYes;
      trackActionForAdobe({ action, optionalContext: privacyPage });
      const confirm = () => showToast(ToastIds.clearedStoredMobileAnalyticsAndAppHistoricalData);
      // With collection on, the toast waits for the save to succeed. With it already off there is
      // nothing to save, so the question closes and the toast follows at once.
      if (isDataChosen) return change(functional, false, () => changeDataCollection(false, false), confirm);
      hideModal(ModalIds.privacyClearAnalyticsAndUsageData);
      confirm();
    },
  };
}

const failures: Partial<Record<ConsentCategoryId, string>> = {
  [functional]: 'Error toggling data collection online, reverting ',
  [advertising]: 'Error toggling targeted advertising online, reverting',
};

/**
 * The finally block asks the store instead of trusting isOn, since it also runs when the save has
 * thrown. The error still travels on to tryTo.
 */
async function changeDataCollection(isOn: boolean, isTracked: boolean): Promise<void> {
  const { privacyOptionCollectAnalyticOff, privacyOptionCollectAnalyticOn } = AnalyticsAction;
  const trackRefusal = () =>
    trackActionForAdobe({ action: privacyOptionCollectAnalyticOff, optionalContext: privacyPage });
  try {
    await setAllowDataCollection(isOn, trackRefusal, isTracked);
    if (isOn) trackActionForAdobe({ action: privacyOptionCollectAnalyticOn });
  } finally {
    // After a refusal the surveys know nothing more.
    if (isConsentChosen(functional)) handleDataCollection(true);
  }
}

/**
 * Turns an exception into false, so that change gets to reset the pressed value.
 */
async function tryTo(save: () => Promise<void>, label = ''): Promise<boolean> {
  try {
    await save();
    return true;
  } catch (error) {
    logError(error, label);
    return false;
  }
}
