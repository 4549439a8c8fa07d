/*
 * Gathers all that the extras page needs: the choice of extras, the steps, the sections that are
 * closed and the offer of an upgrade. Continue first settles the total, then either asks about a
 * missing coverage, shows the equipment step or leaves the page. The coverage page leads back here
 * through route params, which are read once and then cleared. An upgrade also settles the total
 * before it is taken.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import {
  AnalyticsAction,
  AnalyticsState,
  trackActionForAdobe,
  trackAddToCartEvent,
  trackStateForAdobe,
} from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { upgradeVehicle } from '@/hooks/upgrade-vehicle';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { navigateTo, setRouteParams, useLocalRouteParams } from '@/navigation';
import { takeUpgrade } from '@/services/booking/car-changes';
import { ExtraSectionAnalyticKeys, type ExtrasSectionKey } from '@/state/constants/booking';
import { buildExtraSection } from '@/state/formatters/extras-sections';
import { selectExtras, selectUpgradeCarClassDetails } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { useExtrasChoice } from './useExtrasChoice';

/** The step of a booking between the choice of the car and its review. */
export function useVehicleExtras() {
  const session = useAppSelector(selectReservationSession);
  const { formattedExtras } = session;
  const [upgrade] = useAppSelector(selectUpgradeCarClassDetails);
  const [upgraded, setUpgraded] = useState(false);
  const underLoader = useCallUnderLoader();
  // settle is held back from the page and used only here; the rest of the choice is handed on as
  // it is.
  const { settle, ...choice } = useExtrasChoice();
  const steps = useExtrasSteps();
  const hasUpgradeClass = Boolean(session.isUpgradePossible && upgrade);
  usePageView(hasUpgradeClass);

  return {
    ...choice,
    ...steps,
    ...useOpenSections(),
    upgraded,
    hasUpgradeClass,
    noExtrasAvailable: [formattedExtras.insurance, formattedExtras.equipment].every(
      ({ all }) => all.length === 0,
    ),
    handleOnContinuePressed: async () => {
      // When the total cannot be settled the user stays on the page, where the failure has been
      // told.
      if (await settle()) steps.goOn();
    },
    handleUpgradeVehicle: () =>
      upgradeVehicle(
        'extras',
        underLoader,
        async (upgradedClass, whileHere) => {
          // An older price that came later would hide the upgrade.
          if (!(await whileHere(settle()))) return;
          await takeUpgrade(upgradedClass);
          setUpgraded(true);
        },
        (failure, tell) => {
          // Takes back the sign of an upgrade, so a failed attempt does not leave the page showing
          // one.
          setUpgraded(false);
          tell(failure);
        },
      ),
  };
}

/** Protections first, then equipment. Where there is only one of them, one step shows both. */
function useExtrasSteps() {
  const { lastPage, shouldGoToFirstStep } = useLocalRouteParams<'vehicleExtras'>();
  const { formattedExtras, protections, locationDetails } = useAppSelector(selectReservationSession);
  const selectedExtras = useAppSelector(selectExtras);
  const scrollRef = useRef<ScrollView>(null);
  const [isShowingFirstStep, setIsShowingFirstStep] = useState(true);
  /** The user goes on without a coverage that the country wants. */
  const [isCoverageAnswered, setIsCoverageAnswered] = useState(false);

  const { insurance, equipment } = formattedExtras;
  // With one protection and a child seat there is a second step. With no protections, or when all
  // the equipment is adaptive, there is none and continue leaves the page.
  const goesToEquipmentStep =
    isShowingFirstStep &&
    insurance.all.length > 0 &&
    equipment.all.some(({ adaptive_equipment }) => !adaptive_equipment);
  // One protection with no quantity makes this false. An empty or missing list makes it true, so
  // where nothing is asked for the coverage page is never opened.
  const isRecommendedExtraIncluded = (protections ?? []).every(
    ({ protectionCode }) => (selectedExtras[protectionCode] ?? 0) > 0,
  );

  const showStep = (step: 'protections' | 'equipment') => {
    setIsShowingFirstStep(step === 'protections');
    // It is read from its beginning.
    scrollRef.current?.scrollTo({ y: 0, animated: false });
  };
  // Moves on by one: from the first step to the equipment if there is such a step, otherwise out
  // of the page. The cart event is sent only on leaving, so going from step to step does not count
  // as adding to the cart. A branch with several terminals asks for the flight before the review.
  const leaveProtections = () => {
    if (goesToEquipmentStep) return showStep('equipment');
    trackAddToCartEvent();
    trackActionForAdobe({ action: AnalyticsAction.vhclExtrasContinueCta });
    navigateTo(
      locationDetails?.multi_terminal
        ? { pathname: RouteConstants.flightDetailScreen }
        : { pathname: RouteConstants.reviewAndReserve, params: { lastPage: RouteConstants.vehicleExtras } },
    );
  };

  // Both params are part of the key, so a change in either of them makes a new key.
  useOnceInFocus(`${lastPage} ${shouldGoToFirstStep}`, () => {
    const isFromCoveragePage = lastPage === RouteConstants.regionMandatedCoverage;
    // The param is compared as text, so only the string 'true' asks for the first step.
    if (!isFromCoveragePage && shouldGoToFirstStep !== 'true') return;
    // They count for this return, not for the next.
    setRouteParams(RouteConstants.vehicleExtras, { lastPage: undefined, shouldGoToFirstStep: undefined });
    // A return from the coverage page counts as an answer. A return to the first step for another
    // reason takes the answer back, so a missing coverage is asked about again.
    setIsCoverageAnswered(isFromCoveragePage);
    // goOn would not do here: the state set just above is seen only in the next render, so it
    // would still find the coverage unanswered and open that page again.
    if (isFromCoveragePage) leaveProtections();
    else showStep('protections');
  });

  return {
    scrollRef,
    goesToEquipmentStep,
    sections: buildExtraSection(formattedExtras, isShowingFirstStep),
    goOn: () => {
      // The question comes before any step is taken. Once it is answered, later presses pass this
      // check even if the coverage is still not chosen.
      if (!isRecommendedExtraIncluded && !isCoverageAnswered) {
        return navigateTo({ pathname: RouteConstants.regionMandatedCoverage });
      }
      if (goesToEquipmentStep) trackActionForAdobe({ action: AnalyticsAction.extrasContinueToEquipment });
      leaveProtections();
    },
    handleOnModifyStepPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.extrasModify });
      showStep('protections');
    },
  };
}

function useOpenSections() {
  // Holds the closed sections, not the open ones, so a section that is not listed here starts
  // open.
  const [minimizedSections, setMinimizedSections] = useState<ExtrasSectionKey[]>([
    'optional_adaptive_equipment',
  ]);
  return {
    minimizedSections,
    toggleSectionHeader: (section: ExtrasSectionKey) => {
      // This is the state before the press. A closed section is about to open, so it is tracked as
      // expanded and taken off the list.
      const isClosed = minimizedSections.includes(section);
      // A section without a name for analytics still opens and closes, but is not tracked.
      if (section in ExtraSectionAnalyticKeys) {
        const name = ExtraSectionAnalyticKeys[section as keyof typeof ExtraSectionAnalyticKeys];
        const template = isClosed
          ? AnalyticsAction.extrasExpandSection
          : AnalyticsAction.extrasCollapseSection;
        trackActionForAdobe({ action: { template, params: { sectionName: name.toLowerCase() } } });
      }
      setMinimizedSections(
        isClosed ? minimizedSections.filter(key => key !== section) : [...minimizedSections, section],
      );
    },
  };
}

function usePageView(hasUpgradeClass: boolean): void {
  // Keeps the value of the first render. If the offer changes while the page is in focus, the
  // callback stays the same, and the page view is not sent a second time.
  const [isUpgradeOffered] = useState(hasUpgradeClass);
  useFocusEffect(
    useCallback(
      () =>
        trackStateForAdobe({
          state: AnalyticsState.vehicleExtras,
          productsAndEvents: { products: [], events: isUpgradeOffered ? ['event52'] : [] },
        }),
      [isUpgradeOffered],
    ),
  );
}
