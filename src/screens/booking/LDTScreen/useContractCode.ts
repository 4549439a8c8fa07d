import { useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { setRouteParams, useLocalRouteParams } from '@/navigation';
import { clearCommittedAdditionalInfo } from '@/services/booking/commit-state-setters';
import {
  clearAccountNumber,
  clearCoupon,
  clearResAdditionalInfo,
  clearTravelPurpose,
  setResInitialCoupon,
  setResInitiateContractNumber,
} from '@/services/booking/reservation';
import { fetchContractDetails } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import {
  selectDealSelected,
  selectIsFromAnotherRes,
  selectShouldIncludeCid,
  selectShouldIncludePromo,
} from '@/state/selectors/app-ui';
import { selectContractNumber } from '@/state/selectors/contract';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectContractInformation } from '@/state/selectors/profile-session';
import { selectSessionContractDetails } from '@/state/selectors/reservation-session';
import { setDealSelected, unsetCidAuthPin } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

/** The one discount of a booking: a deal comes before the member's account, and that before a typed code. */
export function useContractCode() {
  const { contractNumber } = useAppSelector(selectContractInformation);
  const dealSelected = useAppSelector(selectDealSelected);
  const populatedContractDetails = useAppSelector(selectSessionContractDetails);
  const [useCID, setUseCID] = useState(contractNumber !== '');
  const [promoCode, setPromoCode] = useState('');
  const [showPromoInput, setShowPromoInput] = useState(false);
  const [appliedContractCode, setAppliedContractCode] = useState('');

  const handleClearPromoCode = () => {
    forgetAnswers();
    setShowPromoInput(false);
    setPromoCode('');
    setAppliedContractCode('');
    setResInitialCoupon('');
    setResInitiateContractNumber('');
    clearAccountNumber();
    clearCoupon();
  };

  /** Writes a code into the booking, or none at all when it is empty. */
  const applyCode = async (code: string) => {
    if (!code) return handleClearPromoCode();
    const earlier = selectContractNumber(globalState()) || populatedContractDetails?.contract_number;
    if (code !== earlier) forgetAnswers();
    clearAccountNumber();
    setResInitiateContractNumber(code);
    setResInitialCoupon(code);
    setAppliedContractCode(code);
    await fetchContractDetails(code);
  };

  const startOver = (isAccountUsed: boolean) => {
    handleClearPromoCode();
    // A link can ask for the account of somebody who has none.
    setUseCID(isAccountUsed && contractNumber !== '');
  };

  const { hasEarlierCode, earlierCode, leavesCodeBehind } = useEarlierBooking();
  useOnceInFocus(`${dealSelected?.contract_number} ${populatedContractDetails?.contract_number}`, () => {
    if (!hasEarlierCode) return;
    setUseCID(false);
    if (!earlierCode) return;
    setPromoCode(earlierCode);
    setShowPromoInput(true);
  });

  // Later pages send people back here for another discount.
  const { shouldClearPromo, shouldToggleOnCid } = useLocalRouteParams<'ldtScreen'>();
  useOnceInFocus(`${shouldClearPromo} ${leavesCodeBehind}`, () => {
    if (shouldClearPromo === 'true') {
      setRouteParams(RouteConstants.ldtScreen, { shouldClearPromo: undefined });
    }
    if (shouldClearPromo === 'true' || leavesCodeBehind) startOver(false);
  });
  useOnceInFocus(String(shouldToggleOnCid), () => {
    if (shouldToggleOnCid !== 'true') return;
    setRouteParams(RouteConstants.ldtScreen, { shouldToggleOnCid: undefined });
    startOver(true);
  });

  const typedCode = dealSelected?.contract_number || useCID ? '' : promoCode.trim();
  return {
    contractNumber,
    dealSelected,
    populatedContractDetails,
    useCID,
    setUseCID,
    promoCode,
    setPromoCode,
    showPromoInput,
    handleShowPromoInput: () => setShowPromoInput(true),
    handleClearPromoCode,
    handleOnDealSelectedCancel: () => {
      setUseCID(contractNumber !== '');
      setDealSelected();
    },
    appliedContractCode,
    applyCode,
    /** What counts of the typed text: nothing while a deal or the account comes before it. */
    typedCode,
    /** Empty for a booking without a discount. */
    chosenCode: dealSelected?.contract_number || (useCID ? contractNumber : typedCode),
  };
}

/** The server refuses answers to questions that the new account does not ask. */
function forgetAnswers(): void {
  clearCommittedAdditionalInfo();
  clearResAdditionalInfo();
  clearTravelPurpose();
  unsetCidAuthPin();
}

/** What a booking that is changed, or started again, brings along. */
function useEarlierBooking() {
  const isModify = useAppSelector(selectModifyReservation);
  const isFromAnotherRes = useAppSelector(selectIsFromAnotherRes);
  const includesPromo = useAppSelector(selectShouldIncludePromo);
  const includesAccount = useAppSelector(selectShouldIncludeCid);
  const carriedCode = useAppSelector(selectContractNumber);
  const bookedCode = useAppSelector(selectSessionContractDetails)?.contract_number;
  const carriesCode = isFromAnotherRes && (includesPromo || includesAccount);
  return {
    hasEarlierCode: isModify || (carriesCode && !!carriedCode),
    earlierCode: isFromAnotherRes ? carriedCode : bookedCode,
    leavesCodeBehind: isFromAnotherRes && !carriesCode,
  };
}
