/*
 * Lays out one rental as a card: the agreement and car on top, then where and when to return it,
 * then the buttons. All that depends on the rental, press handlers included, comes from
 * `useActiveRental`; the component keeps no state and only passes these values on to its children.
 */
import { View } from 'react-native';

import { Button } from '@/design-system';
import { LocationDateInfo } from '../LocationDateInfo';
import { tx } from '@/localization';
import { ActiveRentalInfo } from './ActiveRentalInfo';
import { activeRentalStyles as styles } from './styles';
import { useActiveRental } from './useActiveRental';

interface ActiveRentalProps {
  /** The number of the rental agreement. */
  rentalAgreement: string;
  /** The rental was found by a link, not by signing in. */
  isFromDeeplink?: boolean;
  /**
   * Goes on the outermost view of the card.
   */
  testID?: string;
}

/** A rental under way: the car, and how and when to return it. */
export function ActiveRental({ rentalAgreement, isFromDeeplink = false, testID }: ActiveRentalProps) {
  // The number and the flag belong together: both are needed to tell which rental is meant.
  const rental = useActiveRental(rentalAgreement, isFromDeeplink);
  // Each of the three brings its own `shouldDisplay` and `onPress` and is judged by itself, so the
  // card can show from none to three buttons. They keep their order: confirm, modify,
  // instructions.
  const { confirmReturn, modifyReturn, returnInstruction } = rental;
  return (
    <View testID={testID} style={styles.card}>
      <ActiveRentalInfo
        ticketNumber={rental.ticketNumber}
        makeModel={rental.makeModel}
        licensePlate={rental.licensePlate}
      />
      <LocationDateInfo
        title={tx('current_rental_return_details')}
        location={rental.returnLocationName}
        locationIcon={rental.returnLocationIcon}
        locationRightIconName="chevronRight"
        onLocationPress={rental.handleNavigateToLocationDetails}
        date={rental.displayTime}
        style={styles.returnDetails}
      />
      <View style={styles.buttons}>
        {confirmReturn.shouldDisplay && (
          <Button label={tx('confirm_return_cta')} width="100%" onPress={confirmReturn.onPress} />
        )}
        {modifyReturn.shouldDisplay && (
          <Button
            label={tx('modify_return_cta')}
            variant="secondary"
            width="100%"
            onPress={modifyReturn.onPress}
          />
        )}
        {returnInstruction.shouldDisplay && (
          <Button
            label={tx('dashboard_current_rental_return_intructions_button_title')}
            variant="secondary"
            width="100%"
            onPress={returnInstruction.onPress}
          />
        )}
      </View>
    </View>
  );
}
