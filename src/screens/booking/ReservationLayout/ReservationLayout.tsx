/*
 * Builds the frame of the booking: the shared header with the stack of screens below it, and two
 * modals beside them. The router takes the screens from the route files, so the stack lists only
 * those whose animation differs from the default. Around each screen goes a wrapper that looks up
 * two conditions by route name, what the page needs and what ends it, and passes them to the
 * guard.
 */
import { Stack } from 'expo-router';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ReservationHeader } from '@/components/ReservationHeader/ReservationHeader';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { ScreensWithHeader } from '@/design-system/components/modal';
import { ComponentStyle } from '@/design-system/theme';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { OnlyWith } from '@/navigation';
import { CurrencyConversionDetailsModal } from './CurrencyConversionDetailsModal';
import { endOf, neededFor } from './needed-for';

/** What explains something, or asks for it before the booking goes on. All other screens enter from the right. */
const fromBottom = [
  RouteConstants.cidPinAuthentication,
  RouteConstants.extraInfo,
  RouteConstants.regionMandatedCoverage,
  RouteConstants.branchInfoWebviewModal,
  RouteConstants.vehicleFilters,
  RouteConstants.vehicleClassRentalTerms,
  RouteConstants.prepayPolicies,
  RouteConstants.passengerVanTerms,
  RouteConstants.reservationPrivacyWebViewModal,
  RouteConstants.reservationSMSWebviewModal,
  RouteConstants.filterByVehicleClass,
  RouteConstants.contractAdditionalInformation,
  RouteConstants.accountTermsAndConditions,
  RouteConstants.sippPolicyRequirement,
];

/**
 * Gets the route from the stack for each screen, so a new page is covered without a change here. A
 * name without an entry in the table needs nothing, and its end is undefined unless a reservation
 * is being modified.
 */
const withItsNeeds = ({ route, children }: { route: { name: string }; children: ReactNode }) => (
  <OnlyWith needed={neededFor(route.name)} until={endOf(route.name)}>
    {children}
  </OnlyWith>
);

/** The stack in which a car is booked, under one header. */
export function ReservationLayout() {
  // The modals stand outside the stack, so they stay mounted while its screens come and go.
  return (
    <View style={ComponentStyle.reservationPage.container}>
      <ScreensWithHeader header={<ReservationHeader />}>
        <Stack
          initialRouteName={RouteConstants.ldtScreen}
          screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
          screenLayout={withItsNeeds}
        >
          {fromBottom.map(name => (
            <Stack.Screen key={name} name={name} options={{ animation: 'slide_from_bottom' }} />
          ))}
        </Stack>
      </ScreensWithHeader>
      <CurrencyConversionDetailsModal />
      <LoadingModal id={ModalIds.fullScreenKLoaderModal} fullScreen />
    </View>
  );
}
