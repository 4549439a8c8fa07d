/*
 * Prepares the driver form for somebody who has already checked in, and sends what they change.
 * The form starts from the stored values, and on submit its values are compared with the stored
 * record by way of toChangedContact before confirm gets them.
 */
import { useState } from 'react';

import { useCountries } from '@/hooks/useCountries';
import { findCountry } from '@/state/formatters/addresses';
import { selectCheckInDriverInfo } from '@/state/selectors/check-in-session';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import type { DriverForm } from '../shared/driver/driver-form';
import { valuesOnFile } from '../shared/driver/driver-on-file';
import { toChangedContact } from '../shared/driver/driver-payloads';
import { validateStoredExpirationDate } from '../shared/driver/driver-rules';
import { useConfirmDriver } from '../shared/driver/useConfirmDriver';
import { useDriverForm } from '../shared/driver/useDriverForm';

export function usePostCheckInConfirmDriverDetails() {
  const driverInfo = useAppSelector(selectCheckInDriverInfo);
  const countries = useCountries();
  const region = useAppSelector(selectUserRegion);

  // Taken once, at the first render. A later change of driverInfo in the store doesn't alter the
  // start values under a form that is being filled in.
  const [startValues] = useState(() => valuesOnFile(driverInfo));
  const { emailAddress, phoneNumber } = startValues;
  const driver = useDriverForm({ startValues, valuesWhenRefused: { emailAddress, phoneNumber } });
  const confirm = useConfirmDriver(driver);

  // A country code that is missing or empty gives way to the user's region when the country's name
  // is looked up.
  return {
    driver,
    driverInfo,
    countryName: findCountry(driverInfo?.address_profile?.country_code || region, countries)?.country_name,
    // A missing expired flag counts as not expired, because the comparison is with true.
    validateExpirationDate: (date: DriverForm['expirationDate']) =>
      validateStoredExpirationDate(date, driverInfo?.license_profile?.expired === true),
    onContinueSubmit: () => driver.submit(values => confirm(toChangedContact(values, driverInfo, countries))),
  };
}
