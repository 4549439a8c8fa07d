import { useState } from 'react';

import type { Country } from '@/client-library/records';
import { useDriverDetailsForm } from '@/components/DriverLicenceForm/useDriverDetailsForm';
import type { DropDownItem } from '@/design-system/forms';
import { FormFieldNames } from '@/foundation/error-fields';
import { findCountry } from '@/state/formatters/addresses';
import { selectEnrollmentInfo } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { useEmptyWhenHidden } from './useEmptyWhenHidden';
import type { EnrollmentForm } from './useEnrollmentForm';

/** What the country of the address asks for. */
export function useEnrollmentFormStep2({ resetField }: EnrollmentForm) {
  // What becomes of the draft while the form stands is the form's own doing.
  const [{ address, drivers_license }] = useState(useAppSelector(selectEnrollmentInfo));
  const home = useDriverDetailsForm({
    driversCountry: address?.country_code || drivers_license?.country_code,
  });
  const { selectedCountry, statesAndProvincesDropdownList: states } = home;
  const showStateProvinceDropdown = states.length > 0;
  useEmptyWhenHidden(resetField, FormFieldNames.state, showStateProvinceDropdown);
  useEmptyWhenHidden(resetField, FormFieldNames.zipCode, home.shouldShowPostalCode);

  return {
    ...home,
    showStateProvinceDropdown,
    preselectedState: chooseState(states, selectedCountry, [address, drivers_license]),
  };
}

interface Place {
  /** Of two or three letters. */
  country_code?: string;
  country_subdivision_code?: string;
}

/** The state of the first place that lies in this country, else the first one of the list. */
export function chooseState(
  states: readonly DropDownItem[],
  country: Country | undefined,
  places: readonly (Place | undefined)[],
): DropDownItem | undefined {
  const known = places
    .filter(place => country && place && findCountry(place.country_code, [country]))
    .map(place => states.find(({ value }) => value === place?.country_subdivision_code));
  return known.find(Boolean) ?? states[0];
}
