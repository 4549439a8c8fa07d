/*
 * Runs the head start page: it finds the driver, formats what is on file and decides where each
 * press leads. The driver of the check-in comes first, then the member whose name matches. Coming
 * from sign-in, useDriverFromSignIn tries to fill the gap, and continue tries once more if there
 * is still no driver. A known driver is committed to the server before the next step shows.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  CheckInContext,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { formatDateStringToForm } from '@/foundation/dates';
import { dismissToScreen, navigateTo, useLocalRouteParams } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { commitCheckinDriverDetails } from '@/services/calls/check-in';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import {
  selectCheckInDriverInfo,
  selectCheckInDriversLicenseData,
  selectLastNameMatchDriverInfoPRAX,
} from '@/state/selectors/check-in-session';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { useYoungRenterFee } from '../shared/modals/useYoungRenterFee';
import { dnrModals, tellRefusal } from '../shared/refusal-modals';
import { useStepCall } from '../shared/useStepCall';
import { useIsModify, useStep } from '../steps';
import { useDriverFromSignIn } from './useDriverFromSignIn';

export function useHeadStart() {
  const isModify = useIsModify();
  const { showNext } = useStep('headStart');
  const isFromSignIn = useLocalRouteParams<'headStart'>().fromScreen === RouteConstants.checkInSignIn;
  const underLoader = useStepCall();

  const member = useAppSelector(selectLastNameMatchDriverInfoPRAX);
  // Decides most of what follows: with a driver, continue commits them; without one, it has to
  // find them first.
  const driver = useAppSelector(selectCheckInDriverInfo) ?? member;
  const onFile = useAppSelector(selectCheckInDriversLicenseData);

  const { takeMember, ...mismatch } = useDriverFromSignIn({
    isFromSignIn,
    isDriverKnown: !!driver,
    underLoader,
  });
  const { feeModal, showNewFee } = useYoungRenterFee();

  // As an effect event it reads the newest isModify, yet only a change of focus triggers the
  // effect. Returning to the page counts as a new view.
  const trackPage = useEffectEvent(() =>
    trackStateForAdobe({
      state: isModify ? AnalyticsState.postCheckInHeadStart : AnalyticsState.headStart,
      optionalContext: { [CheckInContext.profileFound]: true },
    }),
  );
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) trackPage();
  }, [isFocused]);

  // Takes the driver as an argument, so the null check made at the press also holds inside the
  // async callback.
  const confirmDriver = (known: NonNullable<typeof driver>) =>
    underLoader(
      async () => {
        await commitCheckinDriverDetails({
          address: known.address_profile,
          email: known.contact_profile?.email,
          drivers_license: known.license_profile,
          phones: known.contact_profile?.phones,
        });
        return showNext;
      },
      { onFailure: failure => tellRefusal(failure, dnrModals) },
    );

  const updateDriver = () => {
    const { confirmDriverDetails, postCheckInConfirmDriverDetails, searchForProfile } = RouteConstants;
    // This comes before the question of a known driver, so a change leads to the same page with or
    // without one.
    if (isModify) return navigateTo({ pathname: postCheckInConfirmDriverDetails });
    // Of a driver who is not known there is nothing to update yet.
    return navigateTo({ pathname: driver ? confirmDriverDetails : searchForProfile });
  };

  const returnToStart = () => dismissToScreen({ pathname: RouteConstants.checkInStart });
  // Returning true tells the system that the press is dealt with. The first argument limits the
  // handler to changes and arrivals from sign-in. The mismatch modal is checked first, because the
  // other branches would let the member get past it.
  useNativeBackHandler(isModify || isFromSignIn, () => {
    // Whose check-in it is not, has to sign out.
    if (selectModalVisible(globalState()) === ModalIds.lastNameMismatchLogoutModal) return true;
    if (isModify) showModal(ModalIds.checkInCloseHeadStart);
    // Below may be the sign-in screen.
    else if (isFromSignIn) returnToStart();
    return isModify || isFromSignIn;
  });

  // The texts fall back with ||, so an empty string on file also gives way to the member's
  // profile, and then to an empty text.
  return {
    ...mismatch,
    feeModal,
    contactUs: useAppSelector(selectContactUs),
    expirationDate: monthFirst(
      onFile.expirationDate || member?.license_profile?.license_expiration_date || '',
    ),
    address: onFile.address || member?.address_profile.street_addresses?.[0] || '',
    onBackPress: isModify ? null : returnToStart,
    // The order counts. A fee that is newly shown stops the press, so the renter has to press
    // again after seeing it. Then a known driver is committed. Without one, an arrival from
    // sign-in asks for the member again and passes updateDriver as the way on if that finds
    // nobody; all others go there directly.
    handleOnContinuePress: () => {
      trackActionForAdobe({ action: AnalyticsAction.headStartThisIsCorrect });
      if (showNewFee()) return;
      if (driver) void confirmDriver(driver);
      // The call that brings the member's details has failed.
      else if (isFromSignIn) void takeMember(updateDriver);
      else updateDriver();
    },
    handleOnUpdateLicensePress: () => {
      trackActionForAdobe({ action: AnalyticsAction.headStartUpdate });
      updateDriver();
    },
    // The modal is hidden before the move, so it doesn't stay open over the next page. The
    // parameter tells that page where the renter comes from.
    onExpiredDlModalAcknowledge: () => {
      hideModal(ModalIds.checkInExpiredDL);
      navigateTo({ pathname: RouteConstants.confirmDriverDetails, params: { fromDlExpiryModal: 'true' } });
    },
  };
}

/**
 * An empty date stays empty and never reaches the parser. Parts of 2031, 04 and 09 become
 * 04-09-2031.
 */
function monthFirst(date: string): string {
  if (!date) return '';
  const { yyyy, mm, dd } = formatDateStringToForm(date);
  return `${mm}-${dd}-${yyyy}`;
}
