import { tx } from '@/localization';
import { LDTLocationSection } from './LDTLocationSection/LDTLocationSection';

export const LDTOneWayReturnLocationTestIds = {
  returnLocationSection: 'returnLocationSection',
  returnLocationInputSection: 'returnLocationInputSection',
} as const;

interface LDTOneWayReturnLocationSectionProps {
  hasReturnLocation: boolean;
  /** Asks for the dates that a one-way trip needs. */
  showBanner: boolean;
  /** Tells that nobody can return the car at this branch. */
  showErrorBanner: boolean;
  /** Opens the map around the return branch. */
  navigateToMap: () => void;
}

/** Where a one-way trip ends: the branch, or the way to one. */
export function LDTOneWayReturnLocationSection({
  hasReturnLocation,
  showErrorBanner,
  ...section
}: LDTOneWayReturnLocationSectionProps) {
  const { returnLocationSection, returnLocationInputSection } = LDTOneWayReturnLocationTestIds;
  return (
    <LDTLocationSection
      {...section}
      isOneWay
      title={tx('reservation_location_selection_return_header_title')}
      showErrorBanner={hasReturnLocation && showErrorBanner}
      testID={hasReturnLocation ? returnLocationSection : returnLocationInputSection}
    />
  );
}
