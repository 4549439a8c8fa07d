/*
 * Runs the form for a driver's name, email and phone and hands a screen its state and handlers.
 * The form starts from the booking's driver in the store, and edits stay inside it until a
 * continue handler passes validation; only then does save write them to the booking, before any
 * navigation. A sign-in while the form is mounted restarts it from the store. The phone's region
 * lives in the store and not in the form, so a change of it has to start the phone's validation
 * separately.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { AnalyticsAction, AnalyticsActionValues, ReservationContext, trackActionForAdobe } from '@/analytics';
import { checkRequiredAnswers, navigateToPaymentMethod } from '@/components/BookingRoutes/booking-routes';
import { useFormReturnKeyHandler } from '@/design-system/forms';
import { RouteConstants } from '@/foundation/constants';
import { ProfilePhoneType } from '@/foundation/constants/profile-phone-types';
import { RENTER_DETAILS_KEY, type RenterDetails } from '@/foundation/preferences';
import { useSaveLocallyCheckBox } from '@/hooks/useSaveLocallyCheckBox';
import { navigateTo } from '@/navigation';
import { useNavigateBackOnce } from '@/navigation/useNavigateBackOnce';
import { isOfferOpen } from '@/services/booking/offer';
import { clearDriverEmail, clearDriverPhone } from '@/services/booking/reservation';
import { globalState } from '@/state/global-store';
import { selectSelectedRegionCode } from '@/state/selectors/app-ui';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectAutoCommsConsent } from '@/state/selectors/commit-state';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setSelectedRegionCode } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { useRenterAge } from '../useRenterAge';
import { orderedFormNames, saveDriverData, startValues, type DriverForm } from './driver-form';

export function useDriverDetails() {
  const isUserLoggedIn = useAppSelector(tovoLoginStatus);
  const isModify = useAppSelector(selectModifyReservation);
  const hasTextConsent = useAppSelector(selectAutoCommsConsent);
  const driver = useAppSelector(selectBookingDriver);
  // Someone signed out who modifies a reservation is no guest either: the name then comes from the
  // stored driver and nothing is kept locally.
  const isGuest = !isUserLoggedIn && !isModify;
  const navigateBack = useNavigateBackOnce();
  const { isAgeOpen } = useRenterAge();

  // The default values count at the first render only. A driver that changes later reaches the
  // form through reset, as in startAnew.
  const form = useForm<DriverForm>({ mode: 'onChange', defaultValues: startValues(driver) });
  const { control, handleSubmit, reset, setFocus, trigger } = form;
  // The form state is a proxy that tracks what is read while rendering. Reading these fields only
  // inside a handler would not make the hook render again when they change.
  const { isValid, dirtyFields, defaultValues } = form.formState;
  const { onSubmitEditingHandler } = useFormReturnKeyHandler<DriverForm>({
    control,
    setFocus,
    orderedFormNames,
  });

  // Who signs in on the way goes on with what the profile knows, not with what was typed. Who gives that up keeps it.
  const [wasGuest] = useState(isGuest);
  // When this runs, isGuest is already false, hence the frozen wasGuest. The clearing comes before
  // the reset, which reads the store afresh; the driver of this render would still hold what was
  // just cleared.
  const startAnew = useEffectEvent(() => {
    if (wasGuest) {
      clearDriverEmail();
      clearDriverPhone();
    }
    reset(startValues(selectBookingDriver(globalState())));
  });
  // This also runs on mount for someone already signed in. Then wasGuest is false, nothing is
  // cleared, and the form just takes the stored driver again. Signing out leaves the form alone.
  useEffect(() => {
    if (isUserLoggedIn) startAnew();
  }, [isUserLoggedIn]);

  const regionCode = useRegionOfPhone(driver.phoneRegion);
  // A new region is no change of a form field, so the onChange mode would not notice it. The
  // parameter goes unread; it ties the effect below to the region. An empty number is skipped, so
  // that no error appears before anything is typed.
  const judgePhone = useEffectEvent((_region: string) => {
    if (form.getValues('phoneNumber')) void trigger('phoneNumber');
  });
  useEffect(() => judgePhone(regionCode), [regionCode]);

  // Subscribes to the fields, so that renter follows the typing instead of the last submit.
  const { firstName, lastName, emailAddress, phoneNumber } = useWatch({ control, compute: copy });
  const renter: RenterDetails = {
    firstName,
    lastName,
    emailAddress,
    phone: phoneNumber,
    regionCode,
    phoneType: ProfilePhoneType.HOME,
  };
  const { checkStatus, handleSwitchCheckStatus, handleSaveLocally } = useSaveLocallyCheckBox({
    checkboxStorageKey: 'shouldSaveRenterDetails',
    storageKey: RENTER_DETAILS_KEY,
    valueToBeSaved: renter,
  });

  // Expects validated values, as both callers run inside handleSubmit. For a guest the typed name
  // is stored. For others the store's name replaces the form's: with "Ann" in the form and "Anna"
  // in the store, "Anna" is saved.
  const save = (values: DriverForm): void => {
    // Where the name can't be changed, the one in sight counts.
    saveDriverData(isGuest ? values : { ...values, firstName: driver.firstName, lastName: driver.lastName });
    if (isGuest) handleSaveLocally();
  };

  // Dirty means different from the default values, so typing the old email again makes this false.
  // After a reset the comparison is with the new defaults. A change of name or region does not
  // count.
  const isContactChanged = Boolean(dirtyFields.emailAddress || dirtyFields.phoneNumber);
  return {
    isGuest,
    isModify,
    driverName: `${driver.firstName} ${driver.lastName}`,
    emailOnFile: defaultValues?.emailAddress,
    control,
    isValid,
    onSubmitEditingHandler,
    regionCode,
    savesChange: isModify || (isUserLoggedIn && isContactChanged),
    checkStatus,

    // With an invalid field handleSubmit skips the callback, so nothing is tracked, saved or left.
    // The void drops its promise, since a press handler has no use for it.
    handleContinueClicked: () =>
      void handleSubmit(values => {
        trackActionForAdobe({
          action: isUserLoggedIn ? AnalyticsAction.driverInfoContinue : AnalyticsAction.driverInfoAddDriver,
          optionalContext:
            isUserLoggedIn && hasTextConsent ? { [ReservationContext.optInAccepted]: true } : undefined,
        });
        save(values);
        navigateBack();
      })(),

    // The conditions stop at the first that fails: with an open age the other two are not asked
    // and the user goes back. The data is saved either way, and before the offer is looked at.
    onContinueToPaymentSelection: () =>
      void handleSubmit(values => {
        save(values);
        // On the review, what is open is settled first.
        if (!isAgeOpen && !isOfferOpen() && checkRequiredAnswers()) navigateToPaymentMethod();
        else navigateBack();
      })(),

    handleSignInClicked: (): void => {
      trackActionForAdobe({ action: AnalyticsAction.driverInfoSignIn });
      navigateTo({
        pathname: RouteConstants.authSignIn,
        params: { lastPage: RouteConstants.driverDetails },
      });
    },

    handlePersistInfo: (): void => {
      handleSwitchCheckStatus();
      // checkStatus is still that of the current render, from before the switch above. So
      // 'unchecked' here means that the box is being ticked now.
      const isTicked = checkStatus === 'unchecked';
      trackActionForAdobe({
        action: isTicked
          ? AnalyticsAction.driverInfoSaveInfoCheck
          : AnalyticsAction.driverInfoSaveInfoUncheck,
        value: {
          template: AnalyticsActionValues.driverInfoSaveInfo,
          params: { selectedValue: isTicked ? 'check' : 'uncheck' },
        },
      });
    },
  };
}

/** The form changes its record in place. */
const copy = (values: DriverForm): DriverForm => ({ ...values });

/** The country that the phone input shows. It has one place for the whole app, so that of the driver goes there first. */
function useRegionOfPhone(driverRegion: string | undefined): string {
  // Runs after rendering, so the first result can still be the region selected before. A region
  // that the user picks later stays, because only a change of the driver's region runs this again.
  useEffect(() => {
    if (driverRegion) setSelectedRegionCode(driverRegion);
  }, [driverRegion]);
  return useAppSelector(selectSelectedRegionCode);
}
