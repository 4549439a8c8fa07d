/*
 * Looks up one policy by the route's params, makes a styled HTML page of it and tracks the visit.
 * The lookup runs once, in the initial state, and reads the store without subscribing, so later
 * changes in the store or the params leave the text as it is.
 */
import { useEffect, useState } from 'react';

import { AnalyticsState, trackStateForAdobe } from '@/analytics';
import { addStylesToHtml } from '@/design-system/components/leave-app-modal';
import { WebViewCssStyles } from '@/foundation/constants';
import { useLocalRouteParams } from '@/navigation';
import { globalState } from '@/state/global-store';
import {
  selectLocalAddendumPolicy,
  selectLocationDetails,
  selectReadablePolicies,
} from '@/state/selectors/content';

type Params = ReturnType<typeof useLocalRouteParams<'reservationLocationPolicyDetail'>>;

/** The policy as it was when the page opened; nothing when it is not loaded. */
export function useLocationPolicyDetails(): { html?: string } {
  const params = useLocalRouteParams<'reservationLocationPolicyDetail'>();
  const [html] = useState(() => findPolicy(params));

  const { policyCode } = params;
  // Depends on the code alone, found or not: NONE gives 'location policies:NONE'.
  useEffect(() => {
    const customState = `${AnalyticsState.reservationLocationPolicyDetails}:${policyCode}`;
    trackStateForAdobe({ state: 'custom', customState });
  }, [policyCode]);

  return { html };
}

/**
 * The first match wins when a source has a code twice.
 */
function findPolicy({ policyCode, ...source }: Params): string | undefined {
  const policy = policiesOf(source).find(({ code }) => code === policyCode);
  return (
    policy &&
    addStylesToHtml(`<h1>${policy.description}</h1><p>${policy.text}</p>`, WebViewCssStyles.policyDetails)
  );
}

/**
 * Gives all sources a common text field, which addenda keep in display_text and policies in
 * policy_text. The addendum flag is checked first, then the reservation flag, and the branch comes
 * last.
 */
function policiesOf({
  locationId = '',
  useLocalAddendum,
  useReservationPolicies,
}: Omit<Params, 'policyCode'>) {
  const state = globalState();
  if (useLocalAddendum === 'true')
    return selectLocalAddendumPolicy(state).map(addendum => ({ ...addendum, text: addendum.display_text }));
  const policies =
    useReservationPolicies === 'true'
      ? selectReadablePolicies(state)
      : selectLocationDetails(locationId)(state)?.policies;
  return (policies ?? []).map(policy => ({ ...policy, text: policy.policy_text }));
}
