import type { Country, CountryRegion } from '@/client-library/records';
import type { DropDownItem } from '@/design-system/forms/drop-down-field';
import type { ModalId } from '@/foundation/constants';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { getCountryStatesOrProvinces } from '@/services/calls/content';
import { defaultErrorHandler } from '@/services/errors';

/** The countries and states that the wheels of a driver's form offer. */

export interface CountryItem extends DropDownItem {
  nonIso3Code: string;
  issuingAuthorityName?: string;
  issuingAuthorityType?: string;
}

export const toCountryItem = ({
  country_iso3_code,
  country_code,
  country_name,
  country_content,
}: Country): CountryItem => ({
  value: country_iso3_code,
  label: country_name,
  nonIso3Code: country_code,
  // Some countries come without content.
  issuingAuthorityName: country_content?.issuing_authority_name,
  issuingAuthorityType: country_content?.issuing_authority_type,
});

/** By a code of two or three letters. */
export const findCountryItem = (items: readonly CountryItem[], code: string): CountryItem | undefined =>
  items.find(({ value, nonIso3Code }) => code === (code.length === 3 ? value : nonIso3Code));

export const toStateItem = ({
  country_subdivision_code: value,
  country_subdivision_name: label,
}: CountryRegion): DropDownItem => ({ value, label });

/** Puts the states of a country into the store, and tells when they can't be had. */
export async function loadStates(
  countryCode: string,
  setErrorMessage: (message: string) => void,
  errorModal?: ModalId,
): Promise<void> {
  try {
    await getCountryStatesOrProvinces(countryCode);
  } catch (error) {
    defaultErrorHandler(error, setErrorMessage, errorModal);
    kmLogError(LogType.General, `Error loading states or provinces ${reasonOf(error)}`);
  }
}
