import { AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { useLoyaltyTerms } from '@/hooks/useLoyaltyTerms';

/** The terms of the programme, as these screens open them. */
export const useProgramTerms = () =>
  useLoyaltyTerms(() => trackActionForAdobe({ action: AnalyticsActionValues.aboutKPlusTC }));
