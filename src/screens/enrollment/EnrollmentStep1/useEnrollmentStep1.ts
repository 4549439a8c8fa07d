/*
 * Looks a driver up by licence and decides where the enrolment goes from there. Typed values come
 * from the button, scanned ones from an effect that runs after the fields have been filled, and
 * both pass the form's submit before they reach `search`. Depending on the loyalty code found,
 * `search` stores the data on file and opens step 2, or opens the sign-in, or keeps what was
 * typed. In that last case the button leads to step 2, while a scan stays on the page. The ref
 * ties the scanned address in the draft to its licence number.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import type { FoundProfileAnswer } from '@/client-library/records';
import { useLicenceScanner } from '@/components/LicenceScanner';
import { RouteConstants, WebViewOptions } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { USTermsOFUseUrls } from '@/foundation/constants/web-urls';
import type { ParsedBarCode } from '@/foundation/licence-barcode';
import { getLanguageCode } from '@/foundation/locale';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useCountries } from '@/hooks/useCountries';
import { usePrivacyPolicyUrl } from '@/hooks/useSupportContactData';
import { tx } from '@/localization';
import { canGoBack, dismissToDashboard, navigateTo, navigateToWebView } from '@/navigation';
import { useNavigateBackOnce } from '@/navigation/useNavigateBackOnce';
import { useOnGoBack } from '@/navigation/useOnGoBack';
import { LoyaltyCode, searchProfileByDriverLicense } from '@/services/calls/profile';
import { isApiError } from '@/services/errors';
import type { EnrollmentAddress, EnrollmentLicense } from '@/state/app-ui-state';
import { selectUserRegion } from '@/state/selectors/user-locale';
import {
  cleanAddressInfo,
  cleanIndividualId,
  cleanPersonalInfo,
  cleanSelectedRegionCode,
  clearJoinedKPlusFrom,
  setAddressInfo,
  setDLInfo,
  setIndividualId,
  setPersonalInfo,
  setSelectedRegionCode,
} from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { startValues, type EnrollmentFormValues } from '../form/enrollment-form';
import { useEnrollmentForm } from '../form/useEnrollmentForm';
import { forgetDraft } from '../join/forget-draft';
import { addressFromScan, addressOnFile, driverOnFile, typedDriver, valuesFromScan } from './found-driver';

export function useEnrollmentStep1() {
  const countries = useCountries();
  const navigateBack = useNavigateBackOnce();
  const form = useEnrollmentForm({ page: 'step1', mode: 'all', defaultValues: startValues() });
  const underLoader = useCallUnderLoader();

  /** Of the licence whose address stands in the draft. */
  const scannedNumber = useRef('');
  // The callback needs a stable identity, or the effect would run again after each render and
  // forget the scanned number.
  useFocusEffect(
    useCallback(() => {
      // Drops the region code that an earlier search may have taken from a phone on file.
      cleanSelectedRegionCode();
      return () => {
        // Once the screen has lost focus, a new search no longer matches the scan and clears the
        // stored address.
        scannedNumber.current = '';
      };
    }, []),
  );
  const giveUp = () => {
    forgetDraft();
    clearJoinedKPlusFrom();
  };
  useOnGoBack(giveUp);

  /** Goes by what the server knows of the driver. After a scan people first look through what was read. */
  const search = (values: EnrollmentFormValues, isFromScan: boolean): Promise<void> =>
    underLoader(async whileHere => {
      const typed = typedDriver(values, countries);
      // Nothing has been stored yet at this point, so a failed lookup leaves the draft as it was.
      const found = await whileHere(findDriver(values));
      const { loyalty_code, loyalty_number } = found?.profile?.basic_profile.loyalty_data ?? {};

      if (found && loyalty_code === LoyaltyCode.nl) {
        const address = addressOnFile(found, countries);
        takeOver(found, driverOnFile(found, typed), address);
        // Route parameters are strings: the next screen gets 'true' when an address was on file
        // and 'false' when not.
        const params = { isNonLoyalty: String(Boolean(address)) };
        return () => navigateTo({ pathname: RouteConstants.enrollmentStep2, params });
      }
      // From here on the draft holds the driver as typed, for the sign-in as well as for step 2.
      setDLInfo(typed);
      if (loyalty_code === LoyaltyCode.kp) {
        const params = { lastPage: RouteConstants.enrollmentStep1, loyaltyNumber: loyalty_number };
        return () => navigateTo({ pathname: RouteConstants.authSignIn, params });
      }
      // The scanned address stays only as long as the number is the scanned one. If D123 was
      // scanned and is submitted as it is, the address is kept; corrected to D124, it may be
      // somebody else's and is cleared.
      if (scannedNumber.current !== typed.drivers_license?.license_number) cleanAddressInfo();
      cleanPersonalInfo();
      // Or joining would take the profile of whoever was found before.
      cleanIndividualId();
      return isFromScan ? undefined : () => navigateTo({ pathname: RouteConstants.enrollmentStep2 });
    });

  const [scans, setScans] = useState<ParsedBarCode[]>([]);
  const { scan, scannerModalControl } = useLicenceScanner(licence => {
    const values = valuesFromScan(licence, countries);
    // Has to be set before the search that the new scan sets off, or that search would see another
    // number and clear the address stored below.
    scannedNumber.current = values.driversLicense;
    // The form's defaults stay those of the empty form, so scanned values count as changes just
    // like typed ones.
    form.reset(values, { keepDefaultValues: true });
    setAddressInfo({ address: addressFromScan(licence, countries) });
    // A new array each time, so the effect below runs even when the same licence is scanned twice.
    setScans([...scans, licence]);
  });
  // Only once the fields show that the licence's country asks for.
  const searchScanned = useEffectEvent(() => form.submit(values => search(values, true)));
  useEffect(() => {
    // The list is empty on mount, so nothing is searched before the first scan.
    if (scans.length > 0) void searchScanned();
  }, [scans]);

  // Decides both the title and the target of the link: the notice of financial incentive in the
  // US, in Spanish or English, and the privacy policy elsewhere.
  const isInUS = useAppSelector(selectUserRegion) === 'US';
  const privacyPolicyUrl = usePrivacyPolicyUrl();

  return {
    form,
    /** The form of the fields begins anew with each scanned licence. */
    scans,
    scan,
    scannerModalControl,
    handleStepOneSubmit: () => void form.submit(values => search(values, false)),
    privacyLinkTitle: isInUS
      ? tx('enrollment_notice_of_financial_incentive')
      : tx('privacy_policy_navigation_title'),
    navigateToPrivacyPolicy: () =>
      isInUS
        ? navigateToWebView(
            getLanguageCode() === 'es' ? USTermsOFUseUrls.ES : USTermsOFUseUrls.EN,
            WebViewOptions.privacyPolicy,
            tx('notice_of_financial_incentive_policy_screen_title'),
          )
        : navigateToWebView(
            privacyPolicyUrl,
            WebViewOptions.privacyPolicy,
            tx('privacy_policy_navigation_title'),
          ),
    handleClose: () => {
      // Going back leaves the clean-up to the handler given to useOnGoBack. With no screen to go
      // back to, it has to be done here before the dashboard opens.
      if (canGoBack()) return navigateBack();
      // Opened by a link.
      giveUp();
      dismissToDashboard();
    },
  };
}

/** Somebody has rented before, but is no member yet: what is on file needs no typing. */
function takeOver(
  { profile, contact_profile }: FoundProfileAnswer,
  driver: EnrollmentLicense,
  address: EnrollmentAddress['address'],
): void {
  const { email, phones } = contact_profile ?? {};
  // Without a country on the first phone the region code stays as it was cleared on focus.
  if (phones?.[0]?.country_code) setSelectedRegionCode(phones[0].country_code);
  // A profile without an id gives an empty string, which is falsy and so doesn't pass for a known
  // person where the id is tested.
  setIndividualId(profile?.individual_id ?? '');
  setDLInfo(driver);
  // Written even when undefined, so that the address of an earlier scan or search doesn't stay
  // with this driver.
  setAddressInfo({ address });
  setPersonalInfo({ email, phones });
}

/** Nothing when nobody has such a licence. */
async function findDriver(values: EnrollmentFormValues): Promise<FoundProfileAnswer | undefined> {
  try {
    // The `await` is needed: without it a rejected search would leave the function past the catch
    // below.
    return await searchProfileByDriverLicense({
      country: values.licenseIssuedBy,
      driver_license_number: values.driversLicense,
      last_name: values.lastName,
    });
  } catch (failure) {
    // Only the code for an empty search means that nobody was found. Anything else is thrown on,
    // so a lost connection isn't mistaken for an unknown driver.
    if (isApiError(failure) && failure.code === TOVOErrorCode.PRAX_NO_SEARCH_RESULT) return undefined;
    throw failure;
  }
}
