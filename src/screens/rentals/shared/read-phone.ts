import { removeNonNumericValue } from '@/foundation/texts';
import { globalState } from '@/state/global-store';
import { selectSelectedRegionCode } from '@/state/selectors/app-ui';
import { getCountryByCountryCode } from '@/state/selectors/content';

/** A phone number as the look-ups take it, with the country that was chosen beside the field. */
export function readPhone(typed: string): { country_code: string; phone_number: string } {
  const state = globalState();
  const country = getCountryByCountryCode(selectSelectedRegionCode(state))(state);
  return { country_code: country?.country_code ?? 'US', phone_number: removeNonNumericValue(typed) };
}
