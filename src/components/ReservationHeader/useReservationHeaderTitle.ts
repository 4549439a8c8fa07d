/*
 * Chooses the title of the header for a screen, and the first source that applies wins. A change
 * of a booking comes first, then the two date and time screens of a changed return, then the
 * screen's fixed text. What is left takes its title from the store or from the route's parameters.
 */
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { useGlobalRouteParams } from '@/navigation';
import { selectExtraInfoName, selectIsModifyReturn } from '@/state/selectors/app-ui';
import { selectModifyReservation, selectPickupBranchNotice } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';
import { screenInfo } from './screen-info';

export function useReservationHeaderTitle(screen: string): string {
  const { titleKey, modifyTitleKey } = screenInfo[screen] ?? {};
  const isModifying = useAppSelector(selectModifyReservation);
  const isModifyingReturn = useAppSelector(selectIsModifyReturn);
  const { title: termsTitle } = useGlobalRouteParams<'accountTermsAndConditions'>();
  const extraName = useAppSelector(selectExtraInfoName);
  const branchNotice = useAppSelector(selectPickupBranchNotice);

  if (isModifying && modifyTitleKey) return tx(modifyTitleKey);
  if (isModifyingReturn && screen === RouteConstants.calendar) return tx('modify_return_date_title');
  if (isModifyingReturn && screen === RouteConstants.timePickerScreen) {
    return tx('modify_return_time_title');
  }
  if (titleKey) return tx(titleKey);

  // Reached only by screens without a titleKey. A screen not listed here, or one whose text is
  // undefined, gets an empty string, so the caller can rely on a string.
  const titles: Record<string, string | undefined> = {
    [RouteConstants.extraInfo]: extraName,
    [RouteConstants.accountTermsAndConditions]: termsTitle,
    [RouteConstants.branchInfoWebviewModal]: branchNotice?.description,
  };
  return titles[screen] ?? '';
}
