import { KovaraPlusTruckBanner } from '@/components/KovaraPlusBanner/KovaraPlusTruckBanner';
import { tx } from '@/localization';

export const UnAuthTruckBannerTestIDs = { banner: 'unAuthTruckBanner' } as const;

/** Tells guests that a truck can't be paid with points. */
export const UnAuthKovaraPlusTruckBanner = () => (
  <KovaraPlusTruckBanner
    text={tx('truck_location_vehicle_no_redemption_unauth')}
    testID={UnAuthTruckBannerTestIDs.banner}
  />
);
