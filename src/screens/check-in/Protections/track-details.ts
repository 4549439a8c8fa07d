import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';

/** The description of a protection opens or closes. */
export const trackDetails = (isModify: boolean): void =>
  trackActionForAdobe({
    action: AnalyticsAction.uciExtraDetails,
    value: isModify
      ? AnalyticsActionValues.postCheckInExtraProtectionDetails
      : AnalyticsActionValues.uciExtraProtectionDetails,
  });
