/*
 * Supplies the class list with its rows and flags, and decides what a press does. Classes from the
 * store are filtered and arranged for display. A press first passes a check for classes that need
 * a modal; only when none is needed does it go on to the booking or to fetching the details. The
 * class in question is kept in state while the modal is open, and the handler for limited
 * inventory books it from there. The filter is built when classes first arrive, and the sorting
 * goes back to its default on unmount.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { VehicleClass } from '@/client-library/records';
import { useHeaderButtons } from '@/components/ReservationHeader/useHeaderButtons';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { createVehicleFilter } from '@/services/booking/vehicle-list-filter';
import { fetchCarClassDetails } from '@/services/calls/booking';
import { hideModal, showModal } from '@/state/app-slices';
import { LocationTypesForMapPin, VehicleSortingOptions } from '@/state/constants/booking';
import { coversDay } from '@/state/formatters/points';
import {
  canPrepay,
  findRequiredPolicyCode,
  isBookedOnTruckSite,
  isCallForAvailability,
  isOnRequest,
} from '@/state/formatters/vehicle-class';
import { selectIsFromAnotherRes, selectShouldIncludeVehicleClass } from '@/state/selectors/app-ui';
import { selectVehicleSortingOption } from '@/state/selectors/commit-state';
import {
  selectFilteredVehicleList,
  selectLdtActiveCarClassFilters,
  selectReservationPolicies,
} from '@/state/selectors/content';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectShouldRemindOfExpiry } from '@/state/selectors/points-expiry';
import { getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import {
  selectContractDetails,
  selectIsPromotionApplicable,
  selectVehicleClasses,
} from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setSelectedCarCode, setSortingOption, setUISortingOption } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { bookClass } from '../book-class';
import { arrangeClasses, isOffered } from './class-list';
import { useListNotices } from './useListNotices';

/** The list of classes, and where a press on one leads. */
export function useVehicleClass() {
  const { classes, ...list } = useClassList();
  const { redemptionDayCount = 0, locationDetails } = useAppSelector(selectReservationSession);
  const policies = useAppSelector(selectReservationPolicies);
  const points = useAppSelector(getMemberLoyaltyPoints);
  /** The class that a modal asks about. */
  const [pending, setPending] = useState<VehicleClass>();
  const underLoader = useCallUnderLoader();
  // Looked up before arrangeClasses sorts, so that sorting doesn't decide which class supplies the
  // currency. It is undefined when there are no classes or all are sold out.
  const first = classes.find(isOffered);
  const { contract_name: contractName } = useAppSelector(selectContractDetails);
  const isPromotionApplicable = useAppSelector(selectIsPromotionApplicable);
  const expiresSoon = useAppSelector(selectShouldRemindOfExpiry);
  useListNotices({ first, classes: list.vehicleClasses });
  useHeaderButtons({ onRight: openFilters });

  /** Some classes can't be booked at once: a modal asks first. */
  const askFirst = (vehicle: VehicleClass): boolean => {
    // A result of true means that a modal has taken over and the caller must stop. Without a modal
    // the pending class stays as it was.
    const modal = modalBefore(vehicle);
    if (!modal) return false;
    setPending(vehicle);
    showModal(modal);
    const action = askActions[modal];
    if (action) trackActionForAdobe({ action });
    return true;
  };

  // Payment is asked about only if the caller wants it and the class can be prepaid. Going on from
  // the limited inventory modal passes false, so a class on request is booked without that
  // question.
  const book = (vehicle: VehicleClass, isPaymentAsked: boolean) =>
    bookClass(
      vehicle,
      {
        policyCode: findRequiredPolicyCode(vehicle, policies),
        isPaymentAsked: isPaymentAsked && canPrepay(vehicle),
      },
      underLoader,
    );

  return {
    ...list,
    first,
    currencySymbol: first?.charges?.PAYLATER?.total_price_view.symbol,
    /** The first card needs no line below a banner. */
    hideTopBorder: expiresSoon || (Boolean(contractName) && isPromotionApplicable),
    pending,
    isTruckLocation: locationDetails?.location_type === LocationTypesForMapPin.TRUCK,
    shouldShowNotEnoughPoints: !list.vehicleClasses.some(vehicle => coversDay(points, vehicle)),
    handleOnPressCard: (vehicle: VehicleClass) => {
      trackActionForAdobe({ action: AnalyticsAction.vhclClassSelectCar });
      if (!askFirst(vehicle)) book(vehicle, true);
    },
    fetchVehicleClassDetails: (vehicle: VehicleClass) => {
      // The same check as for a press on the card: a class that needs a modal doesn't get its
      // details fetched from here.
      if (askFirst(vehicle)) return;
      // Not every class can be paid with as many points as the booking uses.
      const days = redemptionDayCount <= (vehicle.kplus_max_redemption_days ?? 0) ? redemptionDayCount : 0;
      // With 3 redemption days in the booking and a class maximum of 2, days is 0; with a maximum
      // of 3 or more it is 3. A missing maximum counts as 0.
      void underLoader(async () => {
        // Must come first: if the fetch rejects, the class isn't selected, nothing is tracked and
        // no navigation is handed back.
        await fetchCarClassDetails(vehicle.code, days, true);
        setSelectedCarCode(vehicle.code);
        trackActionForAdobe({
          action: AnalyticsAction.vhclClasssMoreDetails,
          value: AnalyticsActionValues.vhclClassMoreDetails,
        });
        // Handed back as a function instead of being called here, which leaves the moment of
        // navigation to underLoader.
        return () => navigateTo({ pathname: RouteConstants.vehicleClassDetails });
      });
    },
    handleContinueFromLimitedInventory: () => {
      trackActionForAdobe({
        action: {
          template: AnalyticsAction.limitedInventoryModalContinue,
          params: { sippCODE: pending?.code ?? '' },
        },
      });
      hideModal(ModalIds.limitedInventory);
      if (pending) book(pending, false);
    },
  };
}

function openFilters(): void {
  navigateTo({ pathname: RouteConstants.vehicleFilters });
  trackActionForAdobe({
    action: AnalyticsAction.vhclClassFilters,
    value: AnalyticsActionValues.vhclClassFilters,
  });
}

/** The classes in the order of the page. */
function useClassList() {
  const offered = useAppSelector(selectVehicleClasses);
  const filtered = useAppSelector(selectFilteredVehicleList);
  useNewFilter(offered);
  const wanted = useAppSelector(selectLdtActiveCarClassFilters);
  const order = useAppSelector(selectVehicleSortingOption);
  const isModifying = useAppSelector(selectModifyReservation);
  const isFromAnotherRes = useAppSelector(selectIsFromAnotherRes);
  const isClassTakenOver = useAppSelector(selectShouldIncludeVehicleClass);
  const { carClassDetails } = useAppSelector(selectReservationSession);

  // When the filters leave nothing, all classes show: 8 offered and 0 filtered give 8. With
  // nothing offered the filtered list is ignored, so classes left in it from an earlier search
  // don't appear.
  const classes = offered.length > 0 && filtered.length > 0 ? filtered : offered;
  // A booking being modified keeps its class; one that starts from another reservation does so
  // only if the class was taken over too. Otherwise earlierClass is undefined and no card stands
  // above the list.
  const keepsClass = isModifying || (isFromAnotherRes && isClassTakenOver);
  return {
    classes,
    ...arrangeClasses({
      classes,
      wanted,
      order,
      earlierClass: keepsClass ? carClassDetails?.code : undefined,
    }),
  };
}

/**
 * Builds the filter once for each visit; afterwards the list shows the classes as they were then. Before the first
 * paint, or the cars of an earlier search would flash up.
 */
function useNewFilter(offered: readonly VehicleClass[]): void {
  // A ref causes no render when set and lasts until unmount. A later change of the offered classes
  // therefore neither rebuilds the filter nor resets the sorting that the user chose.
  const isBuilt = useRef(false);
  useLayoutEffect(() => {
    if (isBuilt.current || offered.length === 0) return;
    isBuilt.current = true;
    createVehicleFilter(offered);
    setSortingOption(VehicleSortingOptions.FEATURED);
  }, [offered]);
  // The empty dependency list ties this cleanup to unmounting, so neither the applied sort order
  // nor the one shown in the UI carries over to the next visit.
  useEffect(
    () => () => {
      setSortingOption(VehicleSortingOptions.FEATURED);
      setUISortingOption(VehicleSortingOptions.FEATURED);
    },
    [],
  );
}

/** The modal that asks before the class is booked, or before its details show. */
function modalBefore(vehicle: VehicleClass) {
  // The order matters: a class that is on request and also booked on the truck site gets the
  // limited inventory modal.
  if (isOnRequest(vehicle)) return ModalIds.limitedInventory;
  if (isBookedOnTruckSite(vehicle)) return ModalIds.navigateToTruckUrl;
  // Without a phone number there is nobody to call, so such a class gets no modal and goes on like
  // the others.
  const isCallable = isCallForAvailability(vehicle) && vehicle.call_for_availability_phone_number;
  return isCallable ? ModalIds.callForAvailability : undefined;
}

/** The first is told by the modal itself. */
const askActions = {
  [ModalIds.limitedInventory]: undefined,
  [ModalIds.navigateToTruckUrl]: AnalyticsAction.exitAppToBook,
  [ModalIds.callForAvailability]: AnalyticsAction.callForAvailabilityModal,
};
