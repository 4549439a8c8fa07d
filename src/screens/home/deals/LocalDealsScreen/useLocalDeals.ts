/*
 * Gathers the deals for the list and the actions behind its buttons. The request runs through
 * useTryAgain, but its result is not read here: the sections are built from what the selectors
 * find in the store. The weekend special comes from a selector of its own and is put in front of
 * the local deals. Both ways out, to the details and to a booking, navigate from here.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { DealsFeed } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { useBeginBooking } from '@/hooks/useBeginBooking';
import { useTryAgain } from '@/hooks/useTryAgain';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { fetchDeals } from '@/services/calls/deals';
import { isNetworkFailure } from '@/services/errors';
import { ContractSubTypeName } from '@/state/constants/booking';
import { selectDeals } from '@/state/selectors/app-ui';
import { selectWeekendDeals } from '@/state/selectors/content';
import { setNavigationSource } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import { DealsType, type DealEntry } from '../deal-entry';

type DealsKind = DealsFeed['promotions'][number]['dealsType'];

export interface DealsSection {
  title: DealsKind;
  data: DealEntry[];
  messages: DealsFeed['messages'];
  /** The heading. */
  displayName: string;
}

export function useLocalDeals() {
  const { promotions = [], messages = [] } = useAppSelector(selectDeals);
  const weekendNumber = useAppSelector(selectWeekendDeals)?.contract_number;
  const beginBooking = useBeginBooking();
  // A network failure reaches useTryAgain as a rejection, while takeForNone turns other failures
  // into a plain result.
  const isAnswered = useTryAgain('deals', () => fetchDeals().catch(takeForNone), { hasLoader: true });

  // A kind that the feed lacks still gives a section, with an empty heading and only the entries
  // of `first`. With a weekend number and three local deals the section has four items, the
  // special on top; without such a group it has one.
  const section = (title: DealsKind, first: DealEntry[] = []): DealsSection => {
    const group = promotions.find(({ dealsType }) => dealsType === title);
    return {
      title,
      data: [...first, ...(group?.deals ?? [])],
      messages,
      displayName: group?.displayName ?? '',
    };
  };

  return {
    /** Before that nobody can say that there are no deals. */
    isAnswered,
    sections: [
      section(DealsType.LocalDeals, weekendNumber ? [weekendSpecial(weekendNumber)] : []),
      section(DealsType.InternationalDeals),
    ],
    hasWeekendSpecial: Boolean(weekendNumber),
    // Gives back a handler instead of navigating, because the list calls it while rendering. The
    // flag travels as text, 'true' or 'false', and the details screen compares it with 'true'.
    goToDetails: (cid: string) => () => {
      trackActionForAdobe({ action: AnalyticsAction.selectDeals });
      navigateTo({
        pathname: RouteConstants.localDealsDetailsScreen,
        params: { cid, isWeekendSpecial: String(cid === weekendNumber) },
      });
    },
    startReservation: () =>
      beginBooking(() => {
        setNavigationSource('deals');
        navigateTo({
          pathname: RouteConstants.locationSearch,
          params: { lastPage: RouteConstants.localDealsScreen },
        });
      }),
  };
}

/** Without a file that can be read the country has no deals. */
function takeForNone(failure: unknown): false {
  // Taken for an answer, this would make the screen say that there are no deals although the
  // request never got through.
  if (isNetworkFailure(failure)) throw failure;
  return false;
}

/**
 * Brings the special into the shape of a feed entry, so that it passes through the same list. Deal
 * knows it by short_title; with another title here the card would look for an image that the entry
 * lacks.
 */
const weekendSpecial = (cid: string): DealEntry => ({
  cid,
  short_title: ContractSubTypeName.WEEKEND_SPECIAL,
  small_description: tx('weekend_special_educational_dialog_subtitle', '{VIEW DETAILS}'),
  long_title: '',
  long_description: '',
  deals_termsapply: '',
});
