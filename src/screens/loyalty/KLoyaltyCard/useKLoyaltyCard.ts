/*
 * Reads the member's name, number and tier from the store for the card, joining first and last
 * name with a space into one text.
 */
import { selectLoyaltyNumber, selectLoyaltyTier } from '@/state/selectors/loyalty';
import { selectUserFirstAndLastName } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

export function useKLoyaltyCard() {
  const { userFirstName, userLastName } = useAppSelector(selectUserFirstAndLastName);
  return {
    userFullName: `${userFirstName} ${userLastName}`,
    loyaltyNumber: useAppSelector(selectLoyaltyNumber),
    loyaltyTier: useAppSelector(selectLoyaltyTier),
  };
}
