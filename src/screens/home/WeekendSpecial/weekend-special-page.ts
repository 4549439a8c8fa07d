import { RouteConstants } from '@/foundation/constants';
import type { CountryContract } from '@/state/selectors/content';

/** Where the offer for weekends is told in full. */
export const weekendSpecialPage = (offer?: CountryContract) => ({
  pathname: RouteConstants.localDealsDetailsScreen,
  params: { cid: offer?.contract_number ?? '', isWeekendSpecial: 'true' },
});
