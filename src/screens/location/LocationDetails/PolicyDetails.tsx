/*
 * Shows the first few policies of a branch as tiles, followed by one tile that leads to the list
 * of them. Both kinds of press navigate with the id of the branch, and a policy's tile adds its
 * code.
 */
import type { Policy } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { PolicyTile } from '../PolicyTile';
import { DetailsSection } from './DetailsSection';
import { TestIds } from './styles';

/**
 * Of five policies, three get a tile. The last tile is there even when there are fewer.
 */
const MOST = 3;

interface PolicyDetailsProps {
  policies?: Policy[];
  locationId: string;
}

/** The first policies of the branch, and the way to the others. */
export function PolicyDetails({ policies = [], locationId }: PolicyDetailsProps) {
  const { handleViewMorePolicies, handleOnPolicyPressed } = usePolicyDetails(locationId);
  // Without policies the title and the last tile go as well.
  if (policies.length === 0) return null;
  return (
    <DetailsSection title={tx('location_details_policies_header')} testId={TestIds.policyDetails}>
      {policies.slice(0, MOST).map(({ code, description }, index) => (
        <PolicyTile key={`${code}${index}`} title={description} onPress={handleOnPolicyPressed(code)} />
      ))}
      <PolicyTile title={tx('location_details_more_policies')} onPress={handleViewMorePolicies} />
    </DetailsSection>
  );
}

const usePolicyDetails = (locationId: string) => ({
  handleViewMorePolicies: () =>
    navigateTo({ pathname: RouteConstants.reservationLocationPolicy, params: { locationId } }),
  // Called with the code while rendering, it returns the handler. Without the second arrow,
  // rendering itself would navigate.
  handleOnPolicyPressed: (policyCode: string) => () =>
    navigateTo({
      pathname: RouteConstants.reservationLocationPolicyDetail,
      params: { policyCode, locationId },
    }),
});
