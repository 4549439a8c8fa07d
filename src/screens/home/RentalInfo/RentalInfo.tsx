import { View } from 'react-native';

import { ActiveRental } from '@/components/ActiveRental/ActiveRental';
import { ActiveRentalTestID, ActiveUnauthSavedRentalTestID } from '@/components/ActiveRental/styles';
import { Loader } from '@/design-system';
import { InAppMessagingBanner } from '../InAppMessagingBanner/InAppMessagingBanner';
import { UpcomingRental } from './UpcomingRental';
import { LoaderTestID, rentalInfoStyles } from './styles';
import { useCardRoom } from './useCardRoom';
import { useRentalInfo } from './useRentalInfo';

export interface RentalInfoProps {
  /** The card of the next rental ends with a request for permissions. */
  showNotificationPrompt: boolean;
  /** The answer to that request. */
  getUpdateSectionContinueClicked: () => void;
}

/** The rental under way, else the next one. */
export function RentalInfo(props: RentalInfoProps) {
  const { isLoading, isLoggedIn, rentalAgreement, displayActiveRental } = useRentalInfo();
  const { room, keepHeight } = useCardRoom(isLoggedIn);

  return (
    <View>
      <InAppMessagingBanner />
      {isLoading ? (
        <View style={[rentalInfoStyles.room, { height: room }]}>
          <View style={rentalInfoStyles.loading}>
            <Loader loaderSize="medium" testID={LoaderTestID} />
          </View>
        </View>
      ) : (
        // Another side's card tells its height anew, even when it is the same.
        <View key={String(isLoggedIn)} onLayout={({ nativeEvent }) => keepHeight(nativeEvent.layout.height)}>
          {displayActiveRental ? (
            <ActiveRental
              rentalAgreement={rentalAgreement}
              testID={isLoggedIn ? ActiveRentalTestID : ActiveUnauthSavedRentalTestID}
            />
          ) : (
            <UpcomingRental {...props} />
          )}
        </View>
      )}
    </View>
  );
}
