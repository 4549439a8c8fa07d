import { useState } from 'react';

import type { ContractDetails } from '@/client-library/records';
import { isRefusal } from '@/foundation/api-errors';
import { kmLog, LogType, reasonOf } from '@/foundation/log';
import { useTryAgain } from '@/hooks/useTryAgain';
import { tx } from '@/localization';
import { fetchContractDetails } from '@/services/calls/booking';
import { isNetworkFailure, type ApiError } from '@/services/errors';
import type { CallOptions } from '@/services/request';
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

  const isAnswered = useTryAgain(
    givenCode || link,
    async (_, options) => {
      const found = link ? await fetchDealOfLink(link).catch(tellOfLink) : undefined;
      setLinkedDeal(found);
      await refreshContract(found?.cid ?? givenCode, options);
    },
    { hasLoader: true },
  );

  const code = linkedDeal?.cid ?? givenCode;
  const contract = useAppSelector(selectDealsContractDetails(code));
  const { promotions = [] } = useAppSelector(selectDeals);
  const listed: DealEntry | undefined = promotions
    .flatMap(({ deals = [] }) => deals)
    .find(({ cid }) => code !== '' && cid === code.toUpperCase());
  return {
    deal: linkedDeal ?? listed,
    contract: isKnown(contract) ? contract : undefined,
    /** The server has told what it knows of the deal, or that it knows none. */
    isAnswered,
  };
}

function tellOfLink(failure: unknown): never {
  kmLog(LogType.General, 'Error while fetching the deal of a link', reasonOf(failure));
  if (isNetworkFailure(failure)) throw failure;
  throw { code: 'DEAL', message: tx('error_generic_title') } satisfies ApiError;
}

/** When the server knows no such contract, the screen shows what it has. */
async function refreshContract(code: string, options?: CallOptions): Promise<void> {
  if (!code) return;
  try {
    await fetchContractDetails(code, options);
  } catch (error) {
    kmLog(LogType.General, 'Error while fetching contract details for deals', reasonOf(error));
    if (!isRefusal(error)) throw error;
  }
}

const isKnown = (contract: Partial<ContractDetails>): contract is ContractDetails =>
  Object.keys(contract).length > 0;
