/*
 * Turns the code in the route into a description and a text, first from the contract's policies,
 * then from the booking's equipment.
 */
import { useLocalRouteParams } from '@/navigation';
import { selectKeyFactsPolicy } from '@/state/selectors/profile-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** The policy of the route's code. Equipment without a policy tells of itself. */
export function useKeyFactsPolicy(): { description: string; policyText: string } {
  const { code = '' } = useLocalRouteParams<'keyFactsPolicyWebView'>();
  const policy = useAppSelector(selectKeyFactsPolicy(code));
  const { included, mandatory, optional } =
    useAppSelector(selectReservationSession).formattedExtras.equipment;
  // Both must be filled; a policy with just one of them is passed over.
  if (policy.description && policy.policyText) return policy;

  // The first match wins, and an unknown code gives empty texts.
  const item: { description?: string; detailed_description?: string } | undefined = [
    ...included,
    ...mandatory,
    ...optional,
  ].find(extra => extra.code === code);
  return { description: item?.description ?? '', policyText: item?.detailed_description ?? '' };
}
