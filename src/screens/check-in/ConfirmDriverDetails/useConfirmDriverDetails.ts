/*
 * Prepares the form for confirming a driver's details, starting from what is on file, and sends it
 * when the driver continues. Values are read from the store once, at the first render, and belong
 * to the form from then on. An expired licence and a missing national ID each change that start:
 * the first empties the expiry date and marks it, the second resets the ID fields and validates
 * them. On submit, save turns the form's values into a payload and hands it to confirm.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useDriverDetailsForm } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { ModalIds } from '@/foundation/constants';
import { isStringMasked } from '@/foundation/texts';
import { tx } from '@/localization';
import { useLocalRouteParams } from '@/navigation';
import { hideModal } from '@/state/app-slices';
import {
  selectCheckInDriverInfo,
  selectLastNameMatchDriverInfoPRAX,
  selectNationalIdDetails,
  selectNationalIDFlags,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { emptyDriver, type DriverForm } from '../shared/driver/driver-form';
import { valuesOnFile } from '../shared/driver/driver-on-file';
import { toConfirmedDetails } from '../shared/driver/driver-payloads';
import { validateStoredExpirationDate } from '../shared/driver/driver-rules';
import { useConfirmDriver } from '../shared/driver/useConfirmDriver';
import { useDriverForm, type DriverFormControls } from '../shared/driver/useDriverForm';
import { expiredLicenceModals } from '../shared/refusal-modals';

export function useConfirmDriverDetails() {
  const onFile = useAppSelector(selectCheckInDriverInfo);
  const member = useAppSelector(selectLastNameMatchDriverInfoPRAX);
  // The check-in's own driver comes first; the member's record stands in when there is none.
  const driverInfo = onFile ?? member;
  const licence = driverInfo?.license_profile;
  const address = driverInfo?.address_profile;

  const isFromExpiredModal = useLocalRouteParams<'confirmDriverDetails'>().fromDlExpiryModal === 'true';
  // The date is judged as one of an expired licence if the route says so or the profile does.
  const validateExpirationDate = (date: DriverForm['expirationDate']) =>
    validateStoredExpirationDate(date, isFromExpiredModal || licence?.expired === true);

  // The function form runs at the first render alone, so a later change in the store can't
  // overwrite what the driver has typed.
  const [startValues] = useState(() => valuesOnFile(driverInfo));
  // True when the driver comes from the expiry modal and the stored date still fails as expired.
  // The test compares translated messages, so this key must stay the one the rule returns.
  const [mustRenew] = useState(
    () =>
      isFromExpiredModal &&
      validateExpirationDate(startValues.expirationDate) === tx('check_in_dl_expired_error_message'),
  );
  const driver = useDriverForm({
    startValues: mustRenew ? { ...startValues, expirationDate: emptyDriver.expirationDate } : startValues,
    valuesWhenRefused: { zipCode: startValues.zipCode },
  });
  const { form } = driver;
  const tellOfExpiry = useEffectEvent(() =>
    form.setError('expirationDate', { type: 'validate', message: tx('check_in_dl_expired_error_message') }),
  );
  // The date field starts empty in this case, so the error is set by hand after mounting to say
  // why it must be filled in.
  useEffect(() => {
    if (mustRenew) tellOfExpiry();
  }, [mustRenew]);

  const [showExpiredDLBannerError, setExpiredDLBannerError] = useState(licence?.expired === true);
  const nationalIdRequired = useNationalIdReentry(driver, showExpiredDLBannerError);

  const confirm = useConfirmDriver(driver, expiredLicenceModals);
  const home = useDriverDetailsForm({
    driversCountry: address?.country_code,
    clearZipcodeValue: () => form.setValue('zipCode', ''),
  });
  const { orderedCountriesList: countries, statesAndProvincesDropdownList: states } = home;
  const storedState = address?.country_subdivision_code ?? '';
  // The stored state belongs to the default country. Once another one is chosen, neither the
  // masked value nor the preselected state is offered.
  const isAtStoredHome = home.selectedCountry?.country_iso3_code === home.defaultIssueCountry?.value;
  const maskedState = isAtStoredHome && isStringMasked(storedState) ? storedState : undefined;
  const [isStateHidden, setIsStateHidden] = useState(false);

  const save = (values: DriverForm) => {
    // While the state is shown masked, the form doesn't hold the real choice, so the stored value
    // is sent back unchanged. A country without a list of states sends undefined, whatever the
    // form still holds.
    const shownState = isStateHidden ? storedState : values.state;
    const details = toConfirmedDetails(values, driverInfo, {
      state: states.length > 0 ? shownState : undefined,
      countries,
      idType: driver.idType,
    });
    return confirm(details);
  };

  return {
    driver,
    driverInfo,
    home,
    startState: isAtStoredHome ? states.find(({ value }) => value === storedState) : undefined,
    maskedState,
    onMaskedStateChange: setIsStateHidden,
    nationalIdRequired,
    showExpiredDLBannerError,
    validateExpirationDate,

    onContinueSubmit: () => {
      // The banner goes before the submit, so an expiry already known doesn't stand beside the
      // errors the submit may bring.
      setExpiredDLBannerError(false);
      driver.submit(save);
    },

    onExpiredModalClose: () => {
      // Closing the modal leaves the driver at the form, with the expiry date marked as the field
      // to correct.
      hideModal(ModalIds.checkInExpiredDL);
      driver.refuse(['expirationDate'], tx('check_in_dl_expired_error_message'));
    },
  };
}

/** After the ID form has filled in what is on file. */
const REENTRY_DELAY = 300;

/** Lets an ID be typed anew that the branch misses: as it was when the screen opened, not after what is typed since. */
function useNationalIdReentry({ form }: DriverFormControls, isLicenceExpired: boolean): boolean {
  const { nationalIdRequired } = useAppSelector(selectNationalIDFlags);
  const hasNumber = Boolean(useAppSelector(selectNationalIdDetails)?.id_number);
  const isMissing = useLocalRouteParams<'confirmDriverDetails'>().isMissingSecondaryLegalId === 'true';

  const askAgain = useEffectEvent(() => {
    // Goes on when an ID is required and either no number is stored or the route says it is
    // missing. A stored number without that flag is left alone.
    if (!nationalIdRequired || (hasNumber && !isMissing)) return undefined;
    form.resetField('nationalPassportIdNumber');
    form.resetField('nationalPassportExpirationDate');
    // Resetting also clears a field's error, so validation has to come after it for the two fields
    // to be marked.
    void form.trigger(['nationalPassportIdNumber', 'nationalPassportExpirationDate']);
    // The banner lists what is missing after a submit. One thing at a time: an old licence has a banner of its own.
    if (isLicenceExpired) return undefined;
    // The handler does nothing, so this submit sends no data; it validates the form and marks it
    // as submitted. Leaving the screen before the delay is over cancels it.
    const timer = setTimeout(() => void form.handleSubmit(() => undefined)(), REENTRY_DELAY);
    return () => clearTimeout(timer);
  });
  // The empty list makes this run on mounting alone, and the returned function is the effect's
  // cleanup, which stops the timer.
  useEffect(() => askAgain(), []);
  return nationalIdRequired;
}
