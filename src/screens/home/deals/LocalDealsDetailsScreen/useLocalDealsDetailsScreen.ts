/*
 * Prepares what the page of one deal shows and what its buttons do. The route parameters go to
 * useDeal, whose deal and contract are merged into title, texts, picture and a flag for a missing
 * deal. The booking has one path, navigateToLocationSearch. The book button takes it at once, or
 * opens the conflict modal first when the session already has a contract number; the modal's
 * confirm and discard handlers then take the same path with or without the deal.
 */
import { useWindowDimensions } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ContractDetails } from '@/client-library/records';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { getImageUrl } from '@/foundation/images';
import { removeHtmlTag } from '@/foundation/texts';
import { useBeginBooking } from '@/hooks/useBeginBooking';
import { dismissToDashboard, navigateBack, navigateTo, useLocalRouteParams } from '@/navigation';
import { setResInitialCoupon } from '@/services/booking/reservation';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { ContractSubTypeName } from '@/state/constants/booking';
import { selectContractInformation } from '@/state/selectors/profile-session';
import { setDealSelected } from '@/state/slices/booking';
import { setNavigationSource } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import { useDeal } from './useDeal';

export function useLocalDealsDetailsScreen() {
  const { cid, isWeekendSpecial, isDeeplink } = useLocalRouteParams<'localDealsDetailsScreen'>();
  const { deal, contract, isAnswered } = useDeal(cid, Boolean(isDeeplink));
  const { contractNumber } = useAppSelector(selectContractInformation);
  const beginBooking = useBeginBooking();
  const { width } = useWindowDimensions();

  // Called without an argument it books without a deal: the selected deal becomes undefined, the
  // coupon an empty string and lastPage undefined. The state is written inside the callback, so
  // nothing changes unless beginBooking runs it, and it is in place before the search opens.
  const navigateToLocationSearch = (selected?: Partial<ContractDetails>) => {
    hideModalIfShown(ModalIds.accountConflict);
    return beginBooking(() => {
      setDealSelected(selected);
      setResInitialCoupon(selected?.contract_number ?? '');
      setNavigationSource('deals');
      navigateTo({
        pathname: RouteConstants.locationSearch,
        // The search says then that the code was applied.
        params: { lastPage: selected ? RouteConstants.localDealsDetailsScreen : undefined },
      });
    });
  };
  /** Nothing is known of it, for instance because it has ended. */
  const isMissing = isAnswered && !deal && !contract;
  // The parameter is text, and 'false' would count as true in a plain check.
  const isSpecial = isWeekendSpecial === 'true';
  // The weekend special stands in no feed.
  const special = { cid, long_title: ContractSubTypeName.WEEKEND_SPECIAL };
  const known = deal ?? (isSpecial && !isMissing ? special : undefined);
  // The start of the booking asks for a missing contract again, and says when there is none.
  const named = known && { contract_number: known.cid, contract_name: known.long_title };
  const bookDeal = () => navigateToLocationSearch(contract ?? named);

  return {
    dealsImage: getImageUrl(deal?.image, width) ?? '',
    title: contract?.contract_name || deal?.long_title || '',
    description: deal?.long_description ?? '',
    weekendDescription: contract?.mob_descriptions ?? [],
    isWeekendSpecial: isSpecial,
    isMissing,
    termsAndConditions: removeHtmlTag(contract?.terms_and_conditions),

    onBookNowPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.bookDeals });
      if (!contractNumber) return bookDeal();
      showModal(ModalIds.accountConflict);
      trackActionForAdobe({ action: AnalyticsAction.dealsConflictModal });
    },
    onConfirmPress: bookDeal,
    onDeclinePress: () => hideModalIfShown(ModalIds.accountConflict),
    onDiscardPress: () => navigateToLocationSearch(),
    // Behind a link lies the page that led here.
    handleNavigateBack: isDeeplink ? dismissToDashboard : navigateBack,
  };
}
