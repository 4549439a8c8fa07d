/*
 * Sends the page state to Adobe analytics whenever the screen gains focus and, for a checked-in
 * booking, an impression action after it. The route parameter lastScreen decides whether the
 * booked products go along: they do only when the page was reached from reviewAndReserve. A blur
 * listener clears that parameter, so a later return to the same page is reported without products.
 * Both tracking effects and the listener hang on the focus of this one screen, and the helpers
 * below only shape the data that is sent.
 */
import { useIsFocused, useNavigation, useRoute } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  CheckInContext,
  getProductsAndEventsForConfirmation,
  getReservationEquipmentType,
  ReservationContext,
  trackActionForAdobe,
  trackStateForAdobe,
  type AnalyticsContext,
  type ConfirmationInput,
} from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { getPhoneClock } from '@/foundation/dates';
import { useLocalRouteParams } from '@/navigation';
import { findRate } from '@/state/formatters/vehicle-class';
import { selectCarClassUpgradePrices, selectIsCarClassUpgraded } from '@/state/selectors/reservation-session';
import { selectReservationSession, type ReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import type { CheckedInAwareData } from './useCheckedInAwareData';

/** Reports the page each time it shows; the first time after a booking also what was booked. */
export function usePageView(rental: CheckedInAwareData, isCheckedIn: boolean): void {
  const isFocused = useIsFocused();
  const params = useLocalRouteParams<'reservationConfirmation'>();
  const booked = useAppSelector(selectReservationSession);
  const isUpgraded = useAppSelector(selectIsCarClassUpgraded);
  const upgradePrice = useAppSelector(selectCarClassUpgradePrices).difference_amount_payment;

  // As an effect event it reads the newest rental, session and parameters without being a
  // dependency. Prices that change while the page is open therefore cause no second report.
  const reportPage = useEffectEvent(() => {
    const isFresh = params.lastScreen === RouteConstants.reviewAndReserve;
    // Route parameters arrive as text, so the flag is compared with the word.
    const isModify = params.isModify === 'true';
    // This is false when the page is not fresh and undefined when branches or a price are missing.
    // Spreading either adds nothing, so the state below goes out without product data.
    const products =
      isFresh &&
      getBookedProducts(rental, booked, {
        shouldAttachUpgrade: isUpgraded,
        upgradeValue: upgradePrice?.formatted_amount,
        isModify,
      });
    trackStateForAdobe({
      state: AnalyticsState.reservationConfirmation,
      optionalContext: {
        ...getCurrencyContext(rental, booked),
        ...(products && {
          [ReservationContext.equipmentType]: getReservationEquipmentType(
            rental.formattedExtras.equipment.selected,
          ),
          ...(isModify && getPriceChange(params.modifiedResPriceDifferenceAmount)),
        }),
      },
      ...(products && { params: { isModify }, productsAndEvents: products.productsAndEvents }),
    });
  });
  // Focus is the only dependency: losing it runs the effect without a report, and gaining it again
  // sends one.
  useEffect(() => {
    if (isFocused) reportPage();
  }, [isFocused]);

  useEffect(() => {
    // Effects run in the order they are declared, so on gaining focus the page state goes out
    // before this action.
    if (!isFocused || !isCheckedIn) return;
    trackActionForAdobe({
      action: AnalyticsAction.uciPostCheckin,
      prependStateInAction: true,
      optionalContext: { [CheckInContext.impressionTracking]: 'post checkin' },
    });
  }, [isFocused, isCheckedIn]);

  useForgetLastScreen();
}

/** Whoever comes back later has not just booked. */
function useForgetLastScreen(): void {
  const screen = useNavigation<OwnNavigation>();
  const { key } = useRoute();
  // addListener returns its own unsubscribe function, which the effect passes on as its cleanup.
  // Without that, old listeners would pile up when the screen or key changes.
  useEffect(
    () =>
      screen.addListener('blur', () => {
        // A screen that has closed takes no parameters.
        const isOpen = screen.getState().routes.some(route => route.key === key);
        // Opening another page on top leaves this route in the list, so the parameter is cleared;
        // going back removes the route, and nothing is set.
        if (isOpen) screen.setParams({ lastScreen: undefined });
      }),
    [screen, key],
  );
}

/**
 * Describes only the part of the navigation object used here, and lets setParams do nothing but
 * clear lastScreen.
 */
interface OwnNavigation {
  addListener(event: 'blur', listener: () => void): () => void;
  getState(): { routes: { key: string }[] };
  setParams(params: { lastScreen: undefined }): void;
}

function getCurrencyContext(
  { carClassDetails = {}, chargeType }: CheckedInAwareData,
  { hasVolatileCurrency }: ReservationSession,
): AnalyticsContext {
  // The volatile currency is reported only when payment and view codes differ: USD against EUR
  // adds the entry, while USD twice, or no prices at all, adds none.
  const prices = findRate(carClassDetails, chargeType)?.price_summary;
  return prices?.estimated_total_payment?.code === prices?.estimated_total_view?.code
    ? {}
    : { [ReservationContext.reservationVolatileCurrency]: String(hasVolatileCurrency) };
}

/** Nothing without branches or a price. */
function getBookedProducts(
  { carClassDetails, formattedExtras, pickUpTime, returnTime }: CheckedInAwareData,
  { locationDetails, returnLocationDetails, rentalState }: ReservationSession,
  change: Pick<ConfirmationInput, 'shouldAttachUpgrade' | 'upgradeValue' | 'isModify'>,
) {
  const priceSummary = carClassDetails?.vehicle_rates?.[0]?.price_summary;
  // Past this line both branches and the price are known, and so is carClassDetails, since the
  // price was read from it.
  if (!locationDetails || !returnLocationDetails || !priceSummary) return undefined;
  // Stands in for a missing time. It is read once, so two missing times come out equal.
  const now = getPhoneClock();
  return {
    productsAndEvents: getProductsAndEventsForConfirmation({
      pickupLocation: locationDetails,
      returnLocation: returnLocationDetails,
      selectedCarCode: carClassDetails.code ?? '',
      priceSummary,
      pickupTime: pickUpTime ?? now,
      returnTime: returnTime ?? now,
      formattedExtras,
      rentalState,
      ...change,
    }),
  };
}

/** By how much a change has made the booking dearer or cheaper. */
function getPriceChange(difference = ''): AnalyticsContext {
  // Text such as '-12.50' gives -12.5, reported as 0 dearer and 12.5 cheaper. Missing or
  // unreadable text gives NaN, which becomes 0 on both sides.
  const amount = Number.parseFloat(difference) || 0;
  return {
    [ReservationContext.modifyPositive]: Math.max(amount, 0),
    [ReservationContext.modifyNegative]: Math.max(-amount, 0),
  };
}
