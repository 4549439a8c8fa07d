/**
 * One ID shared by all rows of the policy list.
 */
export const LocationPolicyTestIds = { item: 'locationPolicyItem' } as const;
