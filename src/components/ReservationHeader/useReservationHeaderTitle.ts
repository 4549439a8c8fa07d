import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { useGlobalRouteParams } from '@/navigation';
import { selectExtraInfoName, selectIsModifyReturn } from '@/state/selectors/app-ui';
import { selectLocationPolicy } from '@/state/selectors/content';
import { selectInitiatePickupLocationId, selectModifyReservation } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';
import { screenInfo } from './screen-info';

/** The policy that the page about the branch shows. */
const BRANCH_POLICY = 'URG';

export function useReservationHeaderTitle(screen: string): string {
  const { titleKey, modifyTitleKey } = screenInfo[screen] ?? {};
  const isModifying = useAppSelector(selectModifyReservation);
  const isModifyingReturn = useAppSelector(selectIsModifyReturn);
  const { title: termsTitle } = useGlobalRouteParams<'accountTermsAndConditions'>();
  const extraName = useAppSelector(selectExtraInfoName);
  const pickupBranch = useAppSelector(selectInitiatePickupLocationId);
  const branchPolicy = useAppSelector(selectLocationPolicy(pickupBranch ?? '', BRANCH_POLICY));

  if (isModifying && modifyTitleKey) return tx(modifyTitleKey);
  if (isModifyingReturn && screen === RouteConstants.calendar) return tx('modify_return_date_title');
  if (isModifyingReturn && screen === RouteConstants.timePickerScreen) {
    return tx('modify_return_time_title');
  }
  if (titleKey) return tx(titleKey);

  const titles: Record<string, string | undefined> = {
    [RouteConstants.extraInfo]: extraName,
    [RouteConstants.accountTermsAndConditions]: termsTitle,
    [RouteConstants.branchInfoWebviewModal]: branchPolicy?.description,
  };
  return titles[screen] ?? '';
}
