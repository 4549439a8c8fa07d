/*
 * Draws the rentals page from what useMyRentals returns: a list of current and upcoming trips or
 * one of past trips, with the same header, empty text and footer around either. It holds no state
 * of its own. Taps go back to the hook's handlers, which change the tab, navigate or open a
 * dialog, and the new state comes down again as props. The whole result of the hook is also spread
 * into the modals, which take from it the number to call and the handler for the DNR notice.
 */
import { FlatList, useWindowDimensions, View } from 'react-native';

import { Loader, Screen } from '@/design-system';
import { ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import { getRentalLocationName } from '@/state/formatters/charges';
import { EmptyTrip } from '../shared/EmptyTrip';
import { PastRental } from '../shared/PastRental';
import { RentalFooterCtas } from '../shared/RentalFooterCtas';
import { SignInPrompt, UnAuthLookupSection } from './GuestSections';
import { MyRentalsModals } from './MyRentalsModals';
import { LoaderTestID, styles } from './styles';
import { TabToggle, TabToggleOptions } from './TabToggle';
import { TripSummary } from './TripSummary';
import { useMyRentals } from './useMyRentals';

interface RentalListsProps {
  /** The server still has to say which rentals there are. */
  isAsking: boolean;
  /** Asks it once more. */
  refresh: () => void;
}

export function RentalLists({ isAsking, refresh }: RentalListsProps) {
  const rentals = useMyRentals(isAsking, refresh);
  const { isLoggedIn, isUpcoming, isFirstLoad } = rentals;
  const { height } = useWindowDimensions();
  // False on the upcoming tab, which React Native skips as a style. On the past tab the header and
  // the empty text both get the line below them.
  const borderOfPast = !isUpcoming && styles.pastTripTab;

  // Everything the two lists share. The empty text is held back during the first load, or the page
  // would say that there are no trips while the answer is still under way. The footer does not
  // depend on the rows, so the buttons can be reached with an empty list too. A guest with nothing
  // loaded yet sees the loader, then the sign-in prompt and the lookup, without tabs above.
  const frame = {
    bounces: false,
    showsVerticalScrollIndicator: false,
    contentContainerStyle: styles.container,
    // A rental can stand in the list twice.
    keyExtractor: (_: unknown, index: number) => String(index),
    ListHeaderComponent: isLoggedIn ? (
      <View style={borderOfPast}>
        <TabToggle
          selectedOption={isUpcoming ? TabToggleOptions.Left : TabToggleOptions.Right}
          leftTabLabel={tx('rentals_segment_upcoming_title')}
          rightTabLabel={tx('rentals_segment_past_title')}
          onLeftTabClicked={rentals.onUpcomingTabClicked}
          onRightTabClicked={rentals.onPastTabClicked}
        />
      </View>
    ) : null,
    ListEmptyComponent: isFirstLoad ? null : (
      <EmptyTrip description={rentals.emptyTripDescription} containerStyles={borderOfPast} />
    ),
    ListFooterComponent: (
      <>
        {isFirstLoad && (
          // As high as the window: the buttons below would move from under the finger as the rentals come.
          <View style={[styles.loader, { height }]}>
            <Loader loaderSize="large" testID={LoaderTestID} />
          </View>
        )}
        {isLoggedIn ? (
          <View style={styles.footer}>
            <RentalFooterCtas
              firstCtaLabel={rentals.firstCtaLabel}
              onFirstCtaPress={rentals.handleFirstCtaPress}
              secondCtaLabel={tx('dashboard_search_title')}
              onSecondCtaPress={rentals.handleStartReservation}
              thirdCtaLabel={tx('standard_button_call')}
              onThirdCtaPress={rentals.handleDialNumber}
            />
          </View>
        ) : (
          <>
            <SignInPrompt onSignInPress={rentals.navigateToSignIn} />
            <UnAuthLookupSection onLookUpRentalClicked={rentals.handleFirstCtaPress} />
          </>
        )}
      </>
    ),
  };

  // Both branches put a FlatList without a key in the same place, so React keeps one instance when
  // the tab changes and gives it other data and another renderItem.
  return (
    <Screen
      scrolls={false}
      toasts={{ [ToastIds.myRentalSignInSuccess]: tx('reservation_driver_info_toast') }}
      modals={<MyRentalsModals {...rentals} />}
    >
      {isUpcoming ? (
        <FlatList
          {...tapsOnList}
          {...frame}
          data={rentals.currentAndUpcomingTrips}
          renderItem={({ item }) => (
            <TripSummary
              id={item.id}
              title={rentals.getTitle(item)}
              locationName={getRentalLocationName(item, tx('age_to_label'))}
              onCardPress={() => rentals.handleCardPress(item)}
              isCheckInEligible={item.isCheckInEligible}
              onCheckInPress={() => void rentals.navigateToCheckIn(item)}
            />
          )}
        />
      ) : (
        <FlatList
          {...tapsOnList}
          {...frame}
          data={rentals.pastTrips}
          renderItem={({ item }) => <PastRental trip={item} onViewReceipt={rentals.handleViewReceipt} />}
        />
      )}
    </Screen>
  );
}
