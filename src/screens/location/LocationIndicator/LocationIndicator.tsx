import type { Branch } from '@/client-library/records';

export const LocationIndicatorTestIds = {
  container: 'LocationIndicatorTestId',
} as const;

export interface LocationIndicatorProps {
  /** What a search for the asked dates and times knows of the branch. */
  location: {
    additional_data?: Pick<Branch['additional_data'], 'pickup_validity' | 'dropoff_validity'>;
    isClosedAtPickup?: boolean;
    isClosedAtReturn?: boolean;
  };
  /** Always open. Otherwise a press opens and closes it. */
  shouldShowAsDisclaimer?: boolean;
}

/** Tells when a branch that is closed at the asked times is open. Draws nothing for any other branch. */
export function LocationIndicator(_props: LocationIndicatorProps) {
  return null;
}
