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
  const [answeredSource, setAnsweredSource] = useState('');

  const source = givenCode || link;
  useTryAgain(
    source,
    async (_, options) => {
      try {
        const found = link ? await fetchDealOfLink(link).catch(tellOfLink) : undefined;
        setLinkedDeal(found);
        const isAnswered = await refreshContract(found?.cid ?? givenCode, options);
        if (isAnswered) setAnsweredSource(source);
        return isAnswered;
      } catch (failure) {
        if (!isNetworkFailure(failure)) setAnsweredSource(source);
        throw failure;
      }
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
    /** Of the deal in the feed. */
    feedCode: listed?.cid,
    contract: isKnown(contract) ? contract : undefined,
    /** The server has told what it knows of the deal, or that it knows none. */
    isAnswered: answeredSource === source,
  };
}

function tellOfLink(failure: unknown): never {
  kmLog(LogType.General, 'Error while fetching the deal of a link', reasonOf(failure));
  if (isNetworkFailure(failure)) throw failure;
  throw { code: 'DEAL', message: tx('error_generic_title') } satisfies ApiError;
}

/** Whether the server has answered. When it refuses, the screen shows what it has. */
async function refreshContract(code: string, options?: CallOptions): Promise<boolean> {
  if (!code) return true;
  try {
    await fetchContractDetails(code, options);
    return true;
  } catch (error) {
    kmLog(LogType.General, 'Error while fetching contract details for deals', reasonOf(error));
    if (isNetworkFailure(error)) throw error;
    return isRefusal(error);
  }
}

const isKnown = (contract: Partial<ContractDetails>): contract is ContractDetails =>
  Object.keys(contract).length > 0;
