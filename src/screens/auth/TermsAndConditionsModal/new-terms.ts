import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { ModalIds } from '@/foundation/constants';
import type { NextStep } from '@/hooks/useCallUnderLoader';
import { fetchKplusTermsAndConditions } from '@/services/calls/content';
import { defaultCatcher, hasRequestError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { selectUpdatedTermsAndConditionsAccepted } from '@/state/selectors/app-ui';
import { setUpdatedTermsAndConditionsAccepted } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { whatToDo } from '../what-to-do';

/** After the server has refused a member until they accept new terms: loads these, and gives what comes next. */
export async function askForNewTerms(): Promise<NextStep> {
  const terms = await fetchKplusTermsAndConditions().catch(defaultCatcher('fetchKplusTermsAndConditions'));
  return () => {
    // Nobody can accept what they can't read, and the server would only ask again.
    if (hasRequestError(terms)) showModal(ModalIds.defaultError, whatToDo(terms.messages[0]));
    else if (terms) showModal(ModalIds.termsAndConditionsModal);
  };
}

/** Sends the member's request again once they have accepted. They may still be reading the terms then. */
export function useAcceptedTerms(sendAgain: () => unknown): void {
  const hasAcceptedNewTerms = useAppSelector(selectUpdatedTermsAndConditionsAccepted);
  const isFocused = useIsFocused();
  const goOn = useEffectEvent(() => {
    sendAgain();
    setUpdatedTermsAndConditionsAccepted(false);
  });
  useEffect(() => {
    if (hasAcceptedNewTerms && isFocused) goOn();
  }, [hasAcceptedNewTerms, isFocused]);
}
