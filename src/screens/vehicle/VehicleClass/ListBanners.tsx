/*
 * Stacks the banners that stand above the class list and decides which of them apply. The choice
 * rests on whether the user is signed in, whether the branch is a truck location, whether points
 * expire soon and whether the first class is priced in a foreign currency. The contract and filter
 * banners are mounted in each case, and the filter banner hides itself when nothing is filtered.
 */
import { View } from 'react-native';

import type { VehicleClass } from '@/client-library/records';
import { Banner } from '@/components/Banner';
import { ContractBanner } from '@/components/ContractBanner';
import { KovaraPlusBanner } from '@/components/KovaraPlusBanner/KovaraPlusBanner';
import { PointsExpiryBanner } from '@/components/PointsExpiryBanner';
import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { selectShouldRemindOfExpiry } from '@/state/selectors/points-expiry';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { UnAuthKovaraPlusTruckBanner } from '../UnAuthKovaraPlusTruckBanner';
import { isInForeignCurrency } from './currency';
import { FilterBanner } from './FilterBanner';
import { styles, VehicleClassScreenTestIDs } from './styles';

interface ListBannersProps {
  isTruckLocation: boolean;
  /**
   * Only reaches the banner for members, so it has no effect for guests.
   */
  shouldShowNotEnoughPoints: boolean;
  /** Its prices tell the currency. */
  first: VehicleClass | undefined;
}

/** What to know before the prices are read. */
export function ListBanners({ isTruckLocation, shouldShowNotEnoughPoints, first }: ListBannersProps) {
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const expiresSoon = useAppSelector(selectShouldRemindOfExpiry);
  // At a truck location a member gets KovaraPlusBanner and a guest the truck banner; elsewhere a
  // guest gets neither. The expiry reminder is left out at truck locations even if points expire
  // soon. It refers to its modal by ID, so a modal with loyaltyPointsExpirationVC has to be
  // mounted on the same page, as ClassModals does.
  return (
    <>
      {isSignedIn && (
        <KovaraPlusBanner
          shouldShowNotEnoughPoints={shouldShowNotEnoughPoints}
          isTruckLocation={isTruckLocation}
        />
      )}
      {!isTruckLocation && expiresSoon && (
        <PointsExpiryBanner
          textKey="redemption_future_expiration_banner"
          modalId={ModalIds.loyaltyPointsExpirationVC}
        />
      )}
      {!isSignedIn && isTruckLocation && <UnAuthKovaraPlusTruckBanner />}
      <ContractBanner
        termsTitle={tx('weekend_special_terms_and_conditions_navigation_title')}
        accountSubText={tx('class_select_discount_subtitle')}
      />
      {isInForeignCurrency(first) && (
        <CurrencyBanner code={first?.charges?.PAYLATER?.total_price_view.code ?? ''} />
      )}
      <FilterBanner />
    </>
  );
}

/**
 * The currency code is left out of the translated text and passed on its own, so that it can stand
 * in bold. A text like "Prices are in {currency_code}" becomes "Prices are in" followed by a bold
 * EUR; trim removes the space that the missing code leaves at the end.
 */
const CurrencyBanner = ({ code }: { code: string }) => (
  <View>
    <Banner
      iconName="priceTag"
      message={tx('car_class_currency_code_differs_title', null, { currency_code: '' }).trim()}
      boldMessage={code}
    />
    <Text variant="bodyDisclaimer" flexStyle={styles.footnote}>
      {tx('class_select_source_currency_footnote_title')}{' '}
      <TextLink
        variant="bodyDisclaimerBold"
        text={tx('vehicle_select_view_currency_conversion_details_link')}
        onClick={() => showModal(ModalIds.currencyConversionDetails)}
        testID={VehicleClassScreenTestIDs.currencyConversionLink}
      />
    </Text>
  </View>
);
