/*
 * Turns the member's contact and contract data from the store into strings ready to show, with two
 * press handlers beside them. Each handler reports to analytics first and navigates second. Phones
 * that are missing come out as empty strings, so the caller can print every field without
 * checking.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { Phone } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { selectContactInformation, selectContractInformation } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

export function useMemberDetailsSection() {
  const { firstName, lastName, loyaltyNumber, phones, shouldUpdateEmail, maskedEmail, streetAddress } =
    useAppSelector(selectContactInformation);
  const { contractName, contractNumber } = useAppSelector(selectContractInformation);
  // Position decides which phone is which. With fewer than two entries the rest are undefined,
  // which numberOf and typeOf accept.
  const [primary, secondary] = phones;
  // A contract number 1234567 is shown as (•••4567), an empty one as (•••).
  return {
    firstName,
    lastName,
    loyaltyNumber,
    shouldUpdateEmail,
    maskedEmail,
    contractName,
    maskedContractNumber: `(•••${contractNumber.slice(-4)})`,
    maskedAddress: streetAddress[0],
    primaryPhone: numberOf(primary),
    primaryPhoneType: typeOf(primary),
    secondaryPhone: numberOf(secondary),
    secondaryPhoneType: typeOf(secondary),
    onPressEditMemberDetails: () => {
      trackActionForAdobe({ action: AnalyticsAction.profileEditMemberDetail });
      navigateTo({ pathname: RouteConstants.editMemberDetails });
    },
    onPressKovaraCard: () => {
      trackActionForAdobe({ action: AnalyticsAction.profileViewCard });
      navigateTo({ pathname: RouteConstants.myRewardsAndBenefits });
    },
  };
}

const numberOf = (phone?: Phone) => phone?.mask_phone_number ?? '';
/**
 * The brackets belong to the type, so a phone without one leaves no empty pair behind.
 */
const typeOf = (phone?: Phone) => (phone?.phone_type ? `(${phone.phone_type})` : '');
