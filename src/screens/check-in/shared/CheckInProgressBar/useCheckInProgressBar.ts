import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { globalState } from '@/state/global-store';
import { selectCheckInLastStep } from '@/state/selectors/app-ui';
import { cleanLastStep, setLastStep } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/** The steps below the one that shows follow its number, so that their bars move back when people return to them. */
export function useCheckInProgressBar({ currentStep }: { currentStep: number }) {
  const lastStep = useAppSelector(selectCheckInLastStep);

  const [step, setStep] = useState(currentStep);
  const [seenStep, setSeenStep] = useState(lastStep);
  if (seenStep !== lastStep) {
    setSeenStep(lastStep);
    if (lastStep >= currentStep) setStep(lastStep);
  }

  useFocusEffect(
    useCallback(() => {
      setLastStep(currentStep);
    }, [currentStep]),
  );
  // Who goes back is on the earlier step already when this one unmounts.
  useEffect(
    () => () => {
      if (selectCheckInLastStep(globalState()) === currentStep) cleanLastStep();
    },
    [currentStep],
  );

  return { step, lastStep };
}
