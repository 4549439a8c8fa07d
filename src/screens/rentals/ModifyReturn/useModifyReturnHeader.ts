/*
 * Turns the current route into what the header shows: title, progress, the way back if there is
 * one, and closing. The last step seen is held in state, and the table of screens gives the rest
 * for it.
 */
import { useState } from 'react';

import { useStepProgress } from '@/components/ReservationHeader/StepBars';
import { RouteConstants } from '@/foundation/constants';
import { useAppRouter } from '@/hooks/useAppRouter';
import { dismissToDashboard, navigateBack } from '@/navigation';

const modifyReturnScreens = {
  [RouteConstants.modifyMyReturn]: { step: 1, titleKey: 'modify_return_title', hasBackButton: false },
  [RouteConstants.modifyReturnSummary]: { step: 2, titleKey: 'on_rent_payment_title', hasBackButton: true },
} as const;

type Step = keyof typeof modifyReturnScreens;

/**
 * Looks at own keys only, so a route named like an inherited property is not taken for a step.
 */
const isStep = (route: string): route is Step => Object.hasOwn(modifyReturnScreens, route);

export function useModifyReturnHeader() {
  const { currentRoute } = useAppRouter();
  // While the calendar slides over a step or away from it, the header stays that of the step.
  const [step, setStep] = useState<Step>(RouteConstants.modifyMyReturn);
  // Set while rendering, so React renders again with the new step before anything is painted; the
  // inequality keeps this from looping.
  if (currentRoute !== step && isStep(currentRoute)) setStep(currentRoute);

  const screen = modifyReturnScreens[step];
  return {
    titleKey: screen.titleKey,
    progress: useStepProgress(screen.step),
    onBack: screen.hasBackButton ? navigateBack : undefined,
    onClose: dismissToDashboard,
  };
}
