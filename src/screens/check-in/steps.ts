import { createContext, use } from 'react';

import type { RouteName } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { globalState } from '@/state/global-store';
import { createSelector, type Selector } from '@/state/selecting';
import { selectHasPaymentMethodStep } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';

interface Step {
  route: RouteName;
  /** The route of the same screen where a check-in that is done is changed. Without it the change leaves the step out. */
  twin?: RouteName;
  /** Whether the open check-in has the step. Every one has it when absent. */
  isNeeded?: Selector<boolean>;
}

/** The steps of a check-in, in their order. On the last one it is committed. */
const steps = [
  // The other screens that ask who drives belong to this step, and lead here or past it.
  { route: 'headStart', twin: 'postCheckInHeadStart' },
  { route: 'confirmReservationDetails', twin: 'postCheckInConfirmReservation' },
  { route: 'protections', twin: 'postCheckInProtections' },
  { route: 'checkInConfirmExtras', twin: 'postCheckInConfirmExtras' },
  { route: 'checkInPaymentDetails', twin: 'postCheckInPaymentDetails' },
  { route: 'checkInTermsAndConditions', twin: 'postCheckInTermsAndConditions' },
  { route: 'checkInPaymentMethod', isNeeded: selectHasPaymentMethodStep },
] as const satisfies Step[];

export type StepRoute = (typeof steps)[number]['route'];

const allSteps: readonly Step[] = steps;

const selectNeededSteps = createSelector(
  allSteps.map(({ isNeeded = () => true }) => isNeeded),
  (...areNeeded) => allSteps.filter((_, index) => areNeeded[index]),
);

/** True in the stack that changes a check-in which is done. */
export const IsModifyContext = createContext(false);
export const useIsModify = (): boolean => use(IsModifyContext);

/** Where a step stands in the open check-in, and the way on from it. */
export function useStep(route: StepRoute) {
  const isModify = useIsModify();
  const { next, ...place } = findPlace(route, isModify, useAppSelector(selectNeededSteps));
  return {
    ...place,
    isLast: !next,
    showNext: () => {
      // The answer to this step can have changed which ones are needed.
      const { next: pathname } = findPlace(route, isModify, selectNeededSteps(globalState()));
      if (pathname) navigateTo({ pathname });
    },
  };
}

function findPlace(route: StepRoute, isModify: boolean, needed: readonly Step[]) {
  // Once a check-in is done its last step is no longer needed, but still shows for a moment.
  const open = allSteps.filter(
    step => step.route === route || (needed.includes(step) && (!isModify || step.twin)),
  );
  const paths = open.map(step => (isModify && step.twin) || step.route);
  const index = open.findIndex(step => step.route === route);
  return { number: index + 1, total: open.length, pathname: paths[index] ?? route, next: paths[index + 1] };
}
