import type { Policy, VehicleClassDetails } from '@/client-library/records';
import { alternatePolicyDisclosureTypes } from '@/foundation/constants';

/** What the law wants told about a protection. */
export interface Disclosures {
  /** HTML, beside the protection. */
  conspicuous?: string;
  /** HTML, on the page of its details. */
  inconspicuous?: string;
  /** Whoever adds it confirms something. */
  isAcknowledgementRequired: boolean;
}

/** Only protections have any. */
export function getDisclosures(
  code: string,
  carClass: Partial<Pick<VehicleClassDetails, 'vehicle_rates'>> | undefined,
  policies: readonly Policy[],
): Disclosures {
  const protection = carClass?.vehicle_rates?.[0]?.extras.insurance.find(each => each.code === code);
  const policy = policies.find(each => each.code === protection?.lrd_policy_code);
  const textOf = (type: string) =>
    policy?.alternate_policies?.find(({ disclosure }) => disclosure === type)?.policy_text;
  return {
    conspicuous: textOf(alternatePolicyDisclosureTypes.CONSPICUOUS),
    inconspicuous: textOf(alternatePolicyDisclosureTypes.INCONSPICUOUS),
    isAcknowledgementRequired: protection?.product_acknowledgement_required ?? false,
  };
}
