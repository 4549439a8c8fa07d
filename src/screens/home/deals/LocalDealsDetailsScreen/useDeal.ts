import { useEffect, useState } from 'react';

import type { ContractDetails } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { kmLog, LogType, reasonOf } from '@/foundation/log';
import { fetchContractDetails } from '@/services/calls/booking';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectDeals, selectDeeplinkURL, selectModalVisible } from '@/state/selectors/app-ui';
import { selectDealsContractDetails } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import type { DealEntry } from '../deal-entry';
import { fetchDealOfLink, type LinkedDeal } from './deal-of-link';

/** What the feed, the page of a link and the contract itself tell about a deal. The screen is covered while it loads. */
export function useDeal(givenCode = '', isFromLink: boolean) {
  const linked = useDealOfLink(isFromLink && !givenCode);
  const code = linked.deal?.cid ?? givenCode;
  const { contract, isContractLoading } = useContract(code);
  const isLoading = linked.isLoading || isContractLoading;
  const { promotions = [] } = useAppSelector(selectDeals);
  useLoadingModal(isLoading);

  const listed: DealEntry | undefined = promotions
    .flatMap(({ deals = [] }) => deals)
    .find(({ cid }) => code !== '' && cid === code.toUpperCase());
  return {
    deal: linked.deal ?? listed,
    /** Of the deal in the feed. */
    feedCode: listed?.cid,
    contract,
    isLoading,
  };
}

/** The deal of the link that led here. */
function useDealOfLink(isWanted: boolean) {
  const currentLink = useAppSelector(selectDeeplinkURL);
  const [link] = useState(isWanted ? currentLink : '');
  const [deal, setDeal] = useState<LinkedDeal>();
  const [isLoading, setIsLoading] = useState(Boolean(link));

  useEffect(() => {
    if (!link) return undefined;
    let isShown = true;
    const load = async () => {
      try {
        setDeal(await fetchDealOfLink(link));
      } catch (error) {
        kmLog(LogType.General, 'Error while fetching the deal of a link', reasonOf(error));
        if (isShown) showModal(ModalIds.dealsDefaultError);
      }
      setIsLoading(false);
    };
    void load();
    return () => {
      isShown = false;
    };
  }, [link]);
  return { deal, isLoading };
}

/** The contract as it is known, asked for anew. */
function useContract(code: string) {
  const contract = useAppSelector(selectDealsContractDetails(code));
  const [answeredCode, setAnsweredCode] = useState('');

  useEffect(() => {
    if (!code) return;
    const load = async () => {
      try {
        await fetchContractDetails(code);
      } catch (error) {
        kmLog(LogType.General, 'Error while fetching contract details for deals', reasonOf(error));
      }
      setAnsweredCode(code);
    };
    void load();
  }, [code]);
  return {
    contract: isKnown(contract) ? contract : undefined,
    isContractLoading: code !== answeredCode,
  };
}

const isKnown = (contract: Partial<ContractDetails>): contract is ContractDetails =>
  Object.keys(contract).length > 0;

function useLoadingModal(isLoading: boolean): void {
  useEffect(() => {
    if (isLoading) showModal(ModalIds.dealsDetailsScreen);
    // What went wrong has a modal of its own, which stays.
    else if (selectModalVisible(globalState()) === ModalIds.dealsDetailsScreen) {
      hideModal(ModalIds.dealsDetailsScreen);
    }
  }, [isLoading]);
}
