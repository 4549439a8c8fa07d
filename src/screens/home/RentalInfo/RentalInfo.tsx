import { useIsFocused } from 'expo-router';
import { View } from 'react-native';

import { ActiveRental } from '@/components/ActiveRental/ActiveRental';
import { ActiveRentalTestID, ActiveUnauthSavedRentalTestID } from '@/components/ActiveRental/styles';
import { Loader } from '@/design-system';
import { useStorage } from '@/hooks/useStorage';
import { InAppMessagingBanner } from '../InAppMessagingBanner/InAppMessagingBanner';
import { UpcomingRental } from './UpcomingRental';
import { LoaderTestID, rentalInfoStyles } from './styles';
import { useRentalInfo } from './useRentalInfo';

export interface RentalInfoProps {
  /** The card of the next rental ends with a request for permissions. */
  showNotificationPrompt: boolean;
  /** The answer to that request. */
  getUpdateSectionContinueClicked: () => void;
}

/** Outlasts the app, so that nothing moves either when it starts with the same trip. */
const CARD_HEIGHT_KEY = 'rentalCardHeight';

/** The rental under way, else the next one. */
export function RentalInfo(props: RentalInfoProps) {
  const { isLoading, isLoggedIn, rentalAgreement, displayActiveRental } = useRentalInfo();
  const [cardHeight, setCardHeight] = useStorage(CARD_HEIGHT_KEY, '0');
  // In the browser a screen that is covered by another one has no height.
  const isShown = useIsFocused();
  const keepHeight = (height: number) => isShown && setCardHeight(String(height));

  return (
    <View>
      <InAppMessagingBanner />
      {isLoading ? (
        // Keeps the room of the last card, so that what stands below stays where it is.
        <View style={[rentalInfoStyles.loading, { minHeight: Number(cardHeight) || 0 }]}>
          <Loader loaderSize="medium" testID={LoaderTestID} />
        </View>
      ) : (
        <View onLayout={({ nativeEvent }) => keepHeight(nativeEvent.layout.height)}>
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
