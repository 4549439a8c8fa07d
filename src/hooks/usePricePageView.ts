import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { ReservationContext, trackStateForAdobe, type AnalyticsState } from '@/analytics';
import { selectReservationVolatileCurrencyIndicator } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** Reports a page with prices each time it shows. Of a foreign currency it also tells whether that one is volatile. */
export function usePricePageView(
  state: (typeof AnalyticsState)[keyof typeof AnalyticsState],
  isForeignCurrency: boolean,
): void {
  const isFocused = useIsFocused();
  const isVolatile = useAppSelector(selectReservationVolatileCurrencyIndicator);
  const report = useEffectEvent(() =>
    trackStateForAdobe({
      state,
      optionalContext: isForeignCurrency
        ? { [ReservationContext.reservationVolatileCurrency]: String(isVolatile) }
        : undefined,
    }),
  );
  useEffect(() => {
    if (isFocused) report();
  }, [isFocused]);
}
