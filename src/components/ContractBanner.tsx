import { Banner } from '@/components/Banner';
import { Colors } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { ContractType } from '@/state/constants/booking';
import { selectContractDetails, selectIsPromotionApplicable } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

interface ContractBannerProps {
  /** The page title of its terms. */
  termsTitle?: string;
  /** What an account brings, in a second line. */
  accountSubText?: string;
  /** Says when the company hears of the rental by e-mail. */
  tellsOfEmails?: boolean;
  /** The booking stands, with this account or promotion: nothing is to be judged any more. */
  isBooked?: boolean;
  testID?: string;
}

/** Whether the account or the promotion of the booking makes a class cheaper at this branch. */
export function ContractBanner({
  termsTitle,
  accountSubText,
  tellsOfEmails,
  isBooked = false,
  testID,
}: ContractBannerProps) {
  const contract = useAppSelector(selectContractDetails);
  const isApplicable = useAppSelector(selectIsPromotionApplicable);
  const { contract_name: name, contract_type: type, terms_and_conditions: terms } = contract;
  if (!name) return null;
  if (!isApplicable && !isBooked) {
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
      params: { title: termsTitle ?? name },
    });
  return (
    <Banner
      testId={testID}
      iconName="check1"
      message={tx(
        isAccount ? 'class_select_discount_contract_prefix' : 'class_select_discount_coupon_prefix',
      )}
      boldMessage={name}
      subText={isAccount ? accountSubText : undefined}
      iconName2={tellsOfEmails && contract.third_party_email_notify ? 'envelope' : undefined}
      {...(terms && {
        onPressText: tx('view_terms_and_conditions_promotion'),
        onPressIcon: 'chevronRight',
        onPress: openTerms,
      })}
    />
  );
}
