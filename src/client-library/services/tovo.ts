import { tovoContentServices } from './content';
import { tovoContractServices } from './contract';
import { tovoCouponServices } from './coupon';
import { tovoDynamicContentServices } from './dynamic-content';
import { tovoEnrollmentServices } from './enrollment';
import { countryToDomain, deeplink } from './links';
import { tovoLocationServices } from './location';
import { tovoMobileWalletServices } from './mobile-wallet';
import { tovoPrepServices } from './prep';
import { tovoProfileServices } from './profile';
import { tovoReferenceServices } from './reference';
import { tovoRentalTicketServices } from './rental-ticket';
import { tovoReplacementServices } from './replacement';
import { tovoReservationsServices } from './reservations';
import { tovoRewardsServices } from './rewards';
import { tovoSessionServices } from './session';
import { tovoStatusServices } from './status';
import { tovoSubscriptionsServices } from './subscriptions';
import { tovoTicketServices } from './ticket';
import { tovoPastServices, tovoTripsServices } from './trips';
import { tovoVehiclesServices } from './vehicles';

/** The mobile API. */
export const tovoServices = {
  content: tovoContentServices,
  contract: tovoContractServices,
  coupon: tovoCouponServices,
  countryToDomain,
  deeplink,
  location: tovoLocationServices,
  profile: tovoProfileServices,
  reference: tovoReferenceServices,
  reservations: tovoReservationsServices,
  session: tovoSessionServices,
  trips: tovoTripsServices,
  past: tovoPastServices,
  rewards: tovoRewardsServices,
  vehicles: tovoVehiclesServices,
  ticket: tovoTicketServices,
  prep: tovoPrepServices,
  subscriptions: tovoSubscriptionsServices,
  mobileWallet: tovoMobileWalletServices,
  enrollment: tovoEnrollmentServices,
  rentalTicket: tovoRentalTicketServices,
  dynamicContent: tovoDynamicContentServices,
  replacement: tovoReplacementServices,
  status: tovoStatusServices,
};
