import { useEffect, useEffectEvent, useState } from 'react';

import type { ContractDetails } from '@/client-library/records';
import { ModalIds } from '@/foundation/constants';
import { kmLog, LogType, reasonOf } from '@/foundation/log';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { fetchContractDetails } from '@/services/calls/booking';
import { showModal } from '@/state/app-slices';
import { selectDeals, selectDeeplinkURL } from '@/state/selectors/app-ui';
import { selectDealsContractDetails } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import type { DealEntry } from '../deal-entry';
import { fetchDealOfLink, type LinkedDeal } from './deal-of-link';

/** What the feed, the page of a link and the contract itself tell about a deal. The screen is covered while it loads. */
export function useDeal(givenCode = '', isFromLink: boolean) {
  const currentLink = useAppSelector(selectDeeplinkURL);
  const [link] = useState(isFromLink && !givenCode ? currentLink : '');
  const [linkedDeal, setLinkedDeal] = useState<LinkedDeal>();
  const [loadedCode, setLoadedCode] = useState<string>();
  const underLoader = useCallUnderLoader();

  const load = useEffectEvent((code: string) =>
    underLoader(
      async () => {
        try {
          const found = link ? await fetchDealOfLink(link) : undefined;
          setLinkedDeal(found);
          await refreshContract(found?.cid ?? code);
        } catch (error) {
          kmLog(LogType.General, 'Error while fetching the deal of a link', reasonOf(error));
          return () => showModal(ModalIds.defaultError);
        } finally {
          setLoadedCode(code);
        }
      },
      { mayLeave: true },
    ),
  );
  useEffect(() => void load(givenCode), [givenCode]);

  const code = linkedDeal?.cid ?? givenCode;
  const contract = useAppSelector(selectDealsContractDetails(code));
  const { promotions = [] } = useAppSelector(selectDeals);
  const listed: DealEntry | undefined = promotions
    .flatMap(({ deals = [] }) => deals)
    .find(({ cid }) => code !== '' && cid === code.toUpperCase());
  return {
    deal: linkedDeal ?? listed,
    /** Of the deal in the feed. */
    feedCode: listed?.cid,
    contract: isKnown(contract) ? contract : undefined,
    isLoading: loadedCode !== givenCode,
  };
}

/** Without it the screen shows what it has. */
async function refreshContract(code: string): Promise<void> {
  if (!code) return;
  try {
    await fetchContractDetails(code);
  } catch (error) {
    kmLog(LogType.General, 'Error while fetching contract details for deals', reasonOf(error));
  }
}

const isKnown = (contract: Partial<ContractDetails>): contract is ContractDetails =>
  Object.keys(contract).length > 0;
