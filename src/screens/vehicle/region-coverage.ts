import { tx } from '@/localization';

/** Which coverage a renter needs in the country of the branch. Not every country has a text of its own. */
export function getCoverageText(countryCode: string | undefined): string {
  const text = tx('LAC_protection_0005');
  return countryCode ? tx(`LAC_protection_0005_${countryCode}`, text) : text;
}
