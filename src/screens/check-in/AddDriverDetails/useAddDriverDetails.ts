/*
 * Holds the state of the new driver page and saves what is entered there. Route parameters and the
 * contact of the check-in fill the form at the start, and a scan can later overwrite the licence
 * part. Submitting first looks the driver up, then commits the details, and the lookup's answer
 * decides which page follows. A failed commit marks the refused fields, if they can be told, and
 * shows the refusal.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { useDriverDetailsForm } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import { useLicenceScanner } from '@/components/LicenceScanner';
import type { DriverLicenseLookupPayload } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { tx } from '@/localization';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { commitCheckinDriverDetails, driverLookup } from '@/services/calls/check-in';
import { isApiError } from '@/services/errors';
import { findCountry } from '@/state/formatters/addresses';
import { selectCheckInDriverInfo, selectNationalIDFlags } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import type { DriverForm } from '../shared/driver/driver-form';
import { toNewDriverDetails, toNewDriverLookup } from '../shared/driver/driver-payloads';
import { useDriverForm } from '../shared/driver/useDriverForm';
import { dnrModals, tellRefusal } from '../shared/refusal-modals';
import { useStepCall } from '../shared/useStepCall';
import { useStep } from '../steps';
import { fromLicence } from './licence-scan';
import { findRefusedFields } from './refusals';

export function useAddDriverDetails() {
  const { driversCountry, driversState, driversNumber, ...scanned } =
    useLocalRouteParams<'addDriverDetails'>();
  const { nationalIdRequired } = useAppSelector(selectNationalIDFlags);
  const contact = useAppSelector(selectCheckInDriverInfo)?.contact_profile;
  // The number from the route comes after the spread because fromLicence returns an empty number
  // when the scan has none, and that would otherwise win.
  const driver = useDriverForm({
    startValues: {
      ...fromLicence(scanned),
      driverLicenseNumber: driversNumber ?? '',
      emailAddress: contact?.email ?? '',
      phoneNumber: contact?.phones?.[0]?.phone_number ?? '',
    },
  });
  const { form } = driver;

  /** Where the licence was issued. Both countries and both states of the form begin with it. */
  const [issuer, setIssuer] = useState({ country: driversCountry, state: driversState, scans: 0 });
  const licence = useDriverDetailsForm({ driversCountry: issuer.country });
  const home = useDriverDetailsForm({
    driversCountry: issuer.country,
    // Given to home and not to licence, because the post code belongs to the home address.
    clearZipcodeValue: () => form.setValue('zipCode', ''),
  });

  const { scan, scannerModalControl } = useLicenceScanner(found => {
    // A country that isn't in the list gives undefined, and the country known so far is kept.
    const country = findCountry(found.issuingCountry, licence.orderedCountriesList)?.country_iso3_code;
    // Current values come first, so email and phone survive a scan. The licence number and address
    // are replaced even when the scan lacks them: a licence without a city empties the city. A
    // date that it lacks stays as typed.
    form.reset({ ...form.getValues(), ...fromLicence(found) });
    setIssuer({ country: country ?? issuer.country, state: found.addressState, scans: issuer.scans + 1 });
  });
  // An effect event sees the form of the latest render without being a dependency of the effect
  // below, which therefore runs for a new scan and not for every change of the form.
  const judgeDates = useEffectEvent(() => void form.trigger(['expirationDate', 'issueDate', 'dateOfBirth']));
  useEffect(() => {
    // The check waits for the render after the scan, when the date inputs fit the new issuer. At
    // zero scans it is skipped, so a page just opened doesn't complain about empty dates.
    if (issuer.scans > 0) judgeDates();
  }, [issuer.scans]);

  const { showNext } = useStep('headStart');
  const underLoader = useStepCall();
  const save = (values: DriverForm) => {
    trackActionForAdobe({
      action: AnalyticsAction.uciAddDriverDetailsSubmit,
      value: { template: AnalyticsActionValues.uciAddDriverDetailsSubmit },
    });
    // Starts with everything of the licence, then sets what has to come from elsewhere: the states
    // and countries are those of the home address, not those of the place of issue.
    const fields = {
      ...licence,
      fixedAuthority: licence.issuingAuthority,
      showStates: home.statesAndProvincesDropdownList.length > 0,
      countries: home.orderedCountriesList,
      idType: driver.idType,
    };
    return underLoader(
      async whileHere => {
        // A failed lookup counts as unknown and doesn't stop the commit, since findAddress catches
        // its own errors. A failed commit does end up in onFailure.
        const isKnown = await whileHere(findAddress(toNewDriverLookup(values, fields)));
        await commitCheckinDriverDetails(toNewDriverDetails(values, fields));
        return isKnown ? () => navigateTo({ pathname: RouteConstants.headStart }) : showNext;
      },
      {
        onFailure: failure => {
          // Compares with the values as submitted, which show the street lines that were filled
          // in. The refusal is told in either case, also when no field can be marked.
          const refused = isApiError(failure) && findRefusedFields(failure, values);
          if (refused) driver.refuseAfterError(refused.names, tx(refused.message));
          tellRefusal(failure, dnrModals);
        },
      },
    );
  };

  return {
    driver,
    licence,
    home,
    issuer,
    nationalIdRequired,
    scan,
    scannerModalControl,
    onSubmit: () => driver.submit(save),
  };
}

/** Whether the server knows the driver, with an address. Who can't be looked up is told all the same. */
async function findAddress(licence: DriverLicenseLookupPayload): Promise<boolean> {
  try {
    // The network error modal is skipped because a failure here is only logged and the renter goes
    // on.
    const { session } = await driverLookup(licence, false, { skipShowNetworkErrorModal: true });
    return Boolean(session.check_in?.driver_info?.address_profile);
  } catch (failure) {
    kmLogError(LogType.General, `Error doing DL lookup: ${reasonOf(failure)}`);
    return false;
  }
}
