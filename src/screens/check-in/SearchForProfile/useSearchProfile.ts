/*
 * Looks up a driver by licence number, country and authority, and decides which page comes next. A
 * scan fills the form and is also remembered, so that its other details can go along to the page
 * for adding a driver. On submit the form becomes a lookup payload, the answer is turned into a
 * destination, and navigation follows once the call is done. The country and state lists live in
 * useDriverDetailsForm, so a scan has to update both that and the form.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';

import {
  AnalyticsAction,
  AnalyticsState,
  BaseContext,
  CheckInContext,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import type { SessionAnswer } from '@/client-library/records';
import { useDriverDetailsForm } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { useLicenceScanner } from '@/components/LicenceScanner';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import type { RouteDestination } from '@/foundation/destinations';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { navigateTo } from '@/navigation';
import { driverLookup } from '@/services/calls/check-in';
import { globalState } from '@/state/global-store';
import { selectStatesOrProvinces } from '@/state/selectors/content';
import { emptyDriver, type DriverForm } from '../shared/driver/driver-form';
import { toDriverLookup } from '../shared/driver/driver-payloads';
import { dnrModals, tellRefusal } from '../shared/refusal-modals';
import { findTicketMessage } from '../shared/ticket-messages';
import { useStepCall } from '../shared/useStepCall';

export function useSearchProfile() {
  const { control, formState, handleSubmit, setValue } = useForm<DriverForm>({
    defaultValues: emptyDriver,
    shouldFocusError: false,
  });
  const licence = useDriverDetailsForm();

  const isFocused = useIsFocused();
  // Tracks the page whenever it gains focus, so coming back to it counts again, while a render in
  // the background doesn't.
  useEffect(() => {
    if (!isFocused) return;
    trackStateForAdobe({
      state: AnalyticsState.checkInSearchProfile,
      optionalContext: {
        [BaseContext.action]: 'uci:driver lookup screen',
        [CheckInContext.profileFound]: 'false',
      },
    });
  }, [isFocused]);

  // Kept apart from the form because it holds more than the form's fields, such as the birth date.
  const [scanned, setScanned] = useState<ParsedBarCode>();
  const { scan, scannerModalControl } = useLicenceScanner(found => {
    setScanned(found);
    setValue('driverLicenseNumber', found.licenseNumber ?? '');
    // The barcode may name the country by either code of the list.
    const index = licence.orderedCountriesDropdownList.findIndex(({ value, nonIso3Code }) =>
      [value, nonIso3Code].includes(found.issuingCountry),
    );
    // Without a match the index is -1 and the country undefined. The number has been filled in by
    // then, and the renter picks the country by hand.
    const country = licence.orderedCountriesDropdownList[index]?.value;
    if (!country) return;
    setValue('issuingCountry', country);
    // Not awaited, so the states of this country may still be loading on the next line.
    // mayBeStateOf allows for that.
    void licence.onIssueCountrySelected(country, index);
    if (found.addressState && mayBeStateOf(country, found.addressState)) {
      setValue('issuingAuthority', found.addressState);
    }
  });

  const underLoader = useStepCall();
  // Runs after validation, with the values of the form at that moment.
  const onSubmit = (form: DriverForm) =>
    underLoader(
      async () => {
        // What a hidden field holds belongs to another country.
        const chosen = licence.showIssuingAuthorityDropdown ? form.issuingAuthority : '';
        // An authority set by the licence hook comes before the chosen one. When both are empty,
        // the lookup gets null and not an empty string.
        const payload = toDriverLookup({
          number: form.driverLicenseNumber,
          country: form.issuingCountry,
          authority: licence.issuingAuthority || chosen || null,
        });
        // A destination from stepAfterLookup wins; undefined means that the details must be added.
        // The scan goes along if its trimmed number is the one looked up: 'A 1 ' matches 'A 1',
        // but not 'B 2'. A failed match spreads false, which adds nothing. The three driver values
        // stand after the spread, so they win over scanned ones of the same name.
        const next = stepAfterLookup(await driverLookup(payload)) ?? {
          pathname: RouteConstants.addDriverDetails,
          params: {
            // Typed over, the number is that of somebody else.
            ...(scanned?.licenseNumber?.trim() === payload.driver_license_number && scanned),
            driversCountry: payload.country,
            driversState: chosen,
            driversNumber: payload.driver_license_number,
          },
        };
        // Handed back as a function, so no navigation starts inside the call itself.
        return () => navigateTo(next);
      },
      {
        log: 'Error looking up driver',
        // Gives a refusal the chance to open its own modal.
        onFailure: failure => tellRefusal(failure, refusalModals),
      },
    );

  return {
    control,
    formState,
    licence,
    onContinue: () => void handleSubmit(onSubmit)(),
    // Passes this page along as lastPage.
    onSignInPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.checkInSignIn });
      navigateTo({
        pathname: RouteConstants.checkInSignIn,
        params: { lastPage: RouteConstants.searchForProfile },
      });
    },
    scannerModalControl,
    onScanButtonPressed: () => {
      trackActionForAdobe({
        action: AnalyticsAction.uciDriverLookupScanLicense,
        optionalContext: {
          [BaseContext.screenName]: `${AnalyticsState.checkInSearchProfile}:scan driver license`,
          'frictionless.license_upload': true,
        },
      });
      // Tracked before the scanner starts, so a scan that is broken off counts as well.
      void scan();
    },
  };
}

/** Without states it may be one: they still load, and then the field decides. */
function mayBeStateOf(country: string, code: string): boolean {
  // Reads the store directly, since this runs in a callback, where a hook can't be called.
  const states = selectStatesOrProvinces(country)(globalState());
  // An empty list accepts any code. With states loaded, a code that is not among them is refused,
  // and the field stays as it was.
  return states.length === 0 || states.some(state => state.country_subdivision_code === code);
}

/** Where a driver goes on whom the server has found. */
function stepAfterLookup(answer: SessionAnswer): RouteDestination | undefined {
  // Thrown inside the step call, so it rejects just as a failed lookup does.
  if (!answer.session.check_in) throw new Error('The answer has no check-in.');
  // Has to come before the address check: a driver with an address but without this id would
  // otherwise go straight to headStart.
  if (findTicketMessage(answer, TOVOErrorCode.TOVO_NATIONAL_ID_MISSING)) {
    return { pathname: RouteConstants.confirmDriverDetails, params: { isMissingSecondaryLegalId: 'true' } };
  }
  // A driver without an address gives undefined, which sends the caller to the page for adding
  // details.
  return answer.session.check_in.driver_info?.address_profile && { pathname: RouteConstants.headStart };
}

/**
 * Adds one more code to the shared refusals. Standing after the spread, it would win over an entry
 * for the same code.
 */
const refusalModals = {
  ...dnrModals,
  [TOVOErrorCode.TARQ_LOGIN_ACCOUNT_ERROR]: ModalIds.checkInDnrError,
};
