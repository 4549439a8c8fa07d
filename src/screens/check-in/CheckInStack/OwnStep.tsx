import { useIsFocused, useNavigation } from 'expo-router';
import { createContext, use, useEffect, useEffectEvent, type ReactNode } from 'react';

import { ModalIds, RouteConstants } from '@/foundation/constants';
import { resetStack, type ScreenNavigator } from '@/navigation';
import { isGivenUp } from '@/services/booking/check-in-commit';
import { countCheckIns } from '@/services/own-record';
import { showModal } from '@/state/app-slices';
import { setPostOrCheckInFlowStart } from '@/state/slices/account';
import { useIsModify } from '../steps';

/** How many check-ins had been opened when the steps of the stack began. */
export const BeginningContext = createContext({ count: 0 });

interface OwnStepProps {
  route: { name: string };
  children: ReactNode;
}

interface StepNavigator extends ScreenNavigator {
  getParent(): StepNavigator | undefined;
  goBack(): void;
}

const { checkInStart } = RouteConstants;
const withoutDraft: readonly string[] = [
  checkInStart,
  RouteConstants.checkInCompleted,
  RouteConstants.postCheckInModifyCompleted,
  // The branch of a check-in that is done.
  RouteConstants.checkInLocationDetails,
  RouteConstants.postCheckInLocationDetails,
];

/**
 * What is half done in a check-in is lost once another one is opened, or the same anew. Whoever comes back into its steps
 * then begins again: on the first page, or where the change of a check-in had begun.
 */
export function OwnStep({ route: { name }, children }: OwnStepProps) {
  const beginning = use(BeginningContext);
  const isModify = useIsModify();
  const isFocused = useIsFocused();
  const navigation = useNavigation<StepNavigator>();

  const leadBack = useEffectEvent(() => {
    if (beginning.count === countCheckIns()) return;
    if (isModify) navigation.getParent()?.goBack();
    else resetStack(navigation, [{ pathname: checkInStart }]);
    if (isGivenUp(beginning.count)) return;
    // The page that goes hides what shows.
    setTimeout(() => showModal(isModify ? ModalIds.checkInChangeLost : ModalIds.checkInLost));
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    // Only a draft is lost when the session ends. Here there is none, or it is done.
    setPostOrCheckInFlowStart(!withoutDraft.includes(name));
    // The steps begin when this page leads on to them.
    if (name === checkInStart) return () => void (beginning.count = countCheckIns());
    if (!withoutDraft.includes(name)) leadBack();
    return undefined;
  }, [isFocused, name, beginning]);

  return children;
}
