/*
 * Asks one question and offers two answers: a vehicle already picked up, or an upcoming
 * reservation. Each answer records its own tap and then opens its look-up route, while the
 * header's close button goes back. The page keeps no state and passes no params on, so the next
 * page starts from its own defaults.
 */
import { View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { FooterButton, Icon, Screen, Text, type IconName } from '@/design-system';
import { ArrowView } from '@/design-system/components/arrow-view';
import { Colors, IconSize } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateBack, navigateTo } from '@/navigation';
import { CloseHeader } from '../shared/CloseHeader';
import { styles } from './styles';

/** Asks which kind of rental somebody looks for. */
export const LookUpRental = () => (
  <Screen hasFields={false} header={<CloseHeader title={tx('lookup_rental_title')} onClose={navigateBack} />}>
    <View style={styles.question}>
      <Icon name="search2" size={IconSize.huge} color={Colors.primaryBlack} />
      <Text variant="headingXl" textAlign="center" accessibilityRole="header">
        {tx('lookup_rental_subtitle')}
      </Text>
    </View>
    <ArrowView backgroundColor={Colors.primaryWhite} borderColor={Colors.primaryBlack}>
      <View style={styles.divider} />
    </ArrowView>
    <Text variant="allCapsLg" accessibilityRole="header" flexStyle={styles.choose}>
      {tx('lookup_rental_subheading')}
    </Text>
    <Choice
      icon="rentalPickup"
      title={tx('lookup_rental_pickedup_vehicle_link')}
      onPress={() => {
        // The tap is tracked before navigating, so it is sent off while this page is still the
        // current one.
        trackActionForAdobe({ action: AnalyticsAction.lookUpRentalVehicleLink });
        navigateTo({ pathname: RouteConstants.lookUpCurrentRental });
      }}
    />
    <Choice
      icon="update"
      title={tx('lookup_rental_upcoming_reservation_link')}
      onPress={() => {
        trackActionForAdobe({ action: AnalyticsAction.lookUpRentalReservationLink });
        navigateTo({ pathname: RouteConstants.lookUpUpcomingRental });
      }}
    />
  </Screen>
);

/**
 * What differs between the two answers; the rest of the look is fixed in Choice, so that both rows
 * match.
 */
interface ChoiceProps {
  icon: IconName;
  title: string;
  onPress: () => void;
}

/**
 * The white chevron is drawn on the primary1 box of styles.chevron, so change the two colours
 * together or the chevron may lose its contrast.
 */
const Choice = ({ icon, title, onPress }: ChoiceProps) => (
  <FooterButton
    iconName={icon}
    iconColor={Colors.primaryBlack}
    title={title}
    textColor={Colors.primaryBlack}
    buttonTextVariant="body"
    bottomBorder
    chevronColor={Colors.primaryWhite}
    chevronContainerStyle={styles.chevron}
    onPress={onPress}
  />
);
