import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { useIsModify } from '../steps';

/** For when the description of a protection opens or closes. */
export function useTrackDetails(): () => void {
  const value = useIsModify()
    ? AnalyticsActionValues.postCheckInExtraProtectionDetails
    : AnalyticsActionValues.uciExtraProtectionDetails;
  return () => trackActionForAdobe({ action: AnalyticsAction.uciExtraDetails, value });
}
