/*
 * Holds which protection descriptions are open and handles the presses of the coverage page.
 * Protections and the branch's country come from the reservation session, and the country code
 * picks the introductory text. Each handler tracks the press before it changes state or navigates.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { dismissToScreen, navigateBack } from '@/navigation';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { getCoverageText } from '../region-coverage';

export function useRegionMandatedCoverage() {
  const { locationDetails, protections = [] } = useAppSelector(selectReservationSession);
  // Keyed by protection code. A missing entry means closed, so nothing has to be filled in when
  // the protections arrive.
  const [visibleDescriptions, setVisibleDescriptions] = useState<Partial<Record<string, boolean>>>({});
  const scrollViewRef = useRef<ScrollView>(null);

  return {
    scrollViewRef,
    protections,
    visibleDescriptions,
    description: getCoverageText(locationDetails?.address.country_code),
    formattedPrice: (price: string) => `${price}/${tx('reservation_rate_daily_unit')}`,
    // isVisible is the state before the press, so an open description tracks a collapse. With A
    // open, pressing B leaves both open and the page where it is; pressing A closes it and scrolls
    // to the top, as the page has just become shorter.
    toggleDescription: (code: string) => {
      const isVisible = visibleDescriptions[code];
      const template = isVisible ? AnalyticsActionValues.rmcColapse : AnalyticsActionValues.rmcExpand;
      trackActionForAdobe({ action: { template, params: { product: code.toLowerCase() } } });
      setVisibleDescriptions({ ...visibleDescriptions, [code]: !isVisible });
      if (isVisible) scrollViewRef.current?.scrollTo({ y: 0, animated: true });
    },
    handleBackToCoverage: () => {
      trackActionForAdobe({ action: AnalyticsActionValues.rmcBackToCoverages });
      navigateBack();
    },
    // The lastPage parameter lets the extras page know that the user has already been here.
    handleOnContinuePressed: () => {
      trackActionForAdobe({ action: AnalyticsActionValues.rmcContinue });
      dismissToScreen({
        pathname: RouteConstants.vehicleExtras,
        params: { lastPage: RouteConstants.regionMandatedCoverage },
      });
    },
  };
}
