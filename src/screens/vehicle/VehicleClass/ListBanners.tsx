import { View } from 'react-native';

import { Banner } from '@/components/Banner/Banner';
import { KovaraPlusBanner } from '@/components/KovaraPlusBanner/KovaraPlusBanner';
import { UnAuthKovaraPlusTruckBanner } from '@/components/UnAuthKovaraPlusTruckBanner/UnAuthKovaraPlusTruckBanner';
import type { VehicleClass } from '@/client-library/records';
import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Colors } from '@/design-system/theme';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { splitContentKey } from '@/foundation/texts';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { ContractType } from '@/state/constants/booking';
import { selectPointsExpirationText } from '@/state/selectors/loyalty';
import { selectShouldRemindOfExpiry } from '@/state/selectors/points-expiry';
import {
  selectContractDetails,
  selectIsPromotionApplicable,
  tovoLoginStatus,
} from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { FilterBanner } from './FilterBanner';
import { isInForeignCurrency } from './currency';
import { styles, VehicleClassScreenTestIDs } from './styles';

interface ListBannersProps {
  isTruckLocation: boolean;
  shouldShowNotEnoughPoints: boolean;
  /** Its prices tell the currency. */
  first: VehicleClass | undefined;
}

/** What to know before the prices are read. */
export function ListBanners({ isTruckLocation, shouldShowNotEnoughPoints, first }: ListBannersProps) {
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const expiresSoon = useAppSelector(selectShouldRemindOfExpiry);
  return (
    <>
      {isSignedIn && (
        <KovaraPlusBanner
          shouldShowNotEnoughPoints={shouldShowNotEnoughPoints}
          isTruckLocation={isTruckLocation}
        />
      )}
      {!isTruckLocation && expiresSoon && <ExpiryBanner />}
      {!isSignedIn && isTruckLocation && <UnAuthKovaraPlusTruckBanner />}
      <ContractBanner />
      {isInForeignCurrency(first) && (
        <CurrencyBanner code={first?.charges?.PAYLATER?.total_price_view.code ?? ''} />
      )}
      <FilterBanner />
    </>
  );
}

function ExpiryBanner() {
  const date = useAppSelector(selectPointsExpirationText);
  const [message = '', boldMessage] = splitContentKey(
    tx('redemption_future_expiration_banner', null, { date: `$$$${date}` }, true),
  );
  return (
    <Banner
      iconName="clock"
      iconColor={Colors.primaryBlack}
      message={message.trim()}
      boldMessage={boldMessage}
      onPressText={tx('redemption_future_expiration_banner_cta')}
      onPressIcon="chevronRight"
      onPress={() => showModal(ModalIds.loyaltyPointsExpirationVC)}
    />
  );
}

/** Whether the account or the promotion makes a class cheaper here. */
function ContractBanner() {
  const contract = useAppSelector(selectContractDetails);
  const isApplicable = useAppSelector(selectIsPromotionApplicable);
  const { contract_name: name, contract_type: type, terms_and_conditions: terms } = contract;
  if (!name) return null;
  if (!isApplicable) {
    return (
      <Banner
        iconName="caution2"
        iconColor={Colors.utilityError}
        message={tx('class_select_discount_unavailable_prefix')}
        boldMessage={name}
        subText={tx('class_select_discount_unavailable_subtitle')}
      />
    );
  }
  const isAccount = type === ContractType.CORPORATE;
  const openTerms = () =>
    navigateTo({
      pathname: RouteConstants.accountTermsAndConditions,
      params: { title: tx('weekend_special_terms_and_conditions_navigation_title') },
    });
  return (
    <Banner
      iconName="check1"
      message={tx(
        isAccount ? 'class_select_discount_contract_prefix' : 'class_select_discount_coupon_prefix',
      )}
      boldMessage={name}
      subText={isAccount ? tx('class_select_discount_subtitle') : undefined}
      {...(terms && {
        onPressText: tx('view_terms_and_conditions_promotion'),
        onPressIcon: 'chevronRight',
        onPress: openTerms,
      })}
    />
  );
}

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
