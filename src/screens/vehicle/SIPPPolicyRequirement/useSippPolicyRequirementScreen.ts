/*
 * Looks up the policy named in the route, reports the page view and handles the answer. Accepting
 * either leads to the payment choice, for a class that can be prepaid, or books the class at once
 * and goes on to the extras. Declining only tracks and goes back, with no change to the
 * reservation here.
 */
import { useEffect, useState } from 'react';

import {
  AnalyticsAction,
  AnalyticsActionValues,
  AnalyticsState,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateBack, navigateReplace, useLocalRouteParams } from '@/navigation';
import { onKeptTerms } from '@/services/booking/choose-class';
import { selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { canPrepay } from '@/state/formatters/vehicle-class';
import { globalState } from '@/state/global-store';
import { selectSelectedCarCode } from '@/state/selectors/app-ui';
import { selectReservationPolicy } from '@/state/selectors/content';
import { selectExtras, selectSingleVehicle } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** A class is booked only once its policy is accepted. */
export function useSippPolicyRequirementScreen() {
  const { policyCode = '' } = useLocalRouteParams<'sippPolicyRequirement'>();
  const policy = useAppSelector(selectReservationPolicy(policyCode));
  const title = policy?.description ?? '';
  const screenHeader = title.toLowerCase();
  const underLoader = useCallUnderLoader();

  // Fixed at the first render, so the effect below doesn't report a second page view if the policy
  // changes later. A title such as "Special Car Policy" ends up as special_car_policy.
  const [customState] = useState(
    `${AnalyticsState.sippPolicyRequirements}/${screenHeader.replaceAll(' ', '_')}`,
  );
  useEffect(() => trackStateForAdobe({ state: 'custom', customState }), [customState]);

  // The same name picks both the action and the value template, which keeps the two in step.
  const track = (name: 'sippPolicyRequirementsAccept' | 'sippPolicyRequirementsDecline') =>
    trackActionForAdobe({
      action: { template: AnalyticsAction[name], params: { screenHeader } },
      value: { template: AnalyticsActionValues[name], params: { screenHeader } },
    });

  return {
    title,
    policyText: policy?.policy_text ?? '',
    handleAccept: () => {
      track('sippPolicyRequirementsAccept');
      // Read from the store at the moment of the press, so the vehicle is the one selected now. If
      // none is found, the press is tracked and nothing else happens.
      const state = globalState();
      const vehicle = selectSingleVehicle(selectSelectedCarCode(state))(state);
      if (!vehicle) return;
      // Nobody wants to see it again on the way back.
      if (canPrepay(vehicle)) return navigateReplace({ pathname: RouteConstants.selectPaymentOption });
      // Extras count as chosen once any quantity is above 0: quantities of 0 and 1 give true, only
      // zeros give false. Both ways on replace this page, so it doesn't stay in the history.
      void underLoader(async whileHere => {
        // A new class comes without extras, but the next page ticks those that were chosen before.
        const hasExtras = Object.values(selectExtras(globalState())).some(quantity => quantity > 0);
        await whileHere(selectVehicleAndUpdateRes(onKeptTerms(vehicle), hasExtras));
        return () => navigateReplace({ pathname: RouteConstants.vehicleExtras });
      });
    },
    handleDecline: () => {
      track('sippPolicyRequirementsDecline');
      navigateBack();
    },
  };
}
