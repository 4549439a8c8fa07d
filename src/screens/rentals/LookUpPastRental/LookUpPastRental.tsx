/*
 * Draws the past trips from the store as a list, with a footer of three ways on: a modal for a
 * rental that is not there, a new reservation, and a phone call. The hook supplies the trips, the
 * number and the handlers, and the component wires them to rows and buttons. The footer belongs to
 * the list, so it scrolls after the last row and also shows when there are no trips.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { Screen } from '@/design-system';
import { Colors, Padding, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { useNavigateBackOnce } from '@/navigation/useNavigateBackOnce';
import { tapsOnList } from '@/platform/taps';
import { CloseHeader } from '../shared/CloseHeader';
import { DontSeeMyRentalModal } from '../shared/DontSeeMyRentalModal';
import { PastRental } from '../shared/PastRental';
import { RentalFooterCtas } from '../shared/RentalFooterCtas';
import { useLookUpPastRental } from './useLookUpPastRental';

export const LookUpPastRentalTestID = 'LookUpPastRental';

/** The past rentals that a guest's search for receipts has found. */
export function LookUpPastRental() {
  const close = useNavigateBackOnce();
  // The same contactUs goes to the modal and to the footer's call button, so both offer one
  // number. Rows are keyed by index, so state kept inside a row would stay with its position and
  // not follow its trip.
  const { pastTrips, contactUs, ...actions } = useLookUpPastRental();
  return (
    <Screen
      scrolls={false}
      testID={LookUpPastRentalTestID}
      header={<CloseHeader title={tx('past_rentals_title')} onClose={close} />}
      modals={<DontSeeMyRentalModal contactUs={contactUs} modalId={ModalIds.dontSeeUnauthPastRental} />}
    >
      <FlatList
        {...tapsOnList}
        style={styles.list}
        bounces={false}
        showsVerticalScrollIndicator={false}
        data={pastTrips}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <PastRental trip={item} onViewReceipt={actions.handleViewReceipt} />}
        ListFooterComponent={
          <View style={styles.footer}>
            <RentalFooterCtas
              firstCtaLabel={tx('past_rentals_dont_see')}
              onFirstCtaPress={actions.handleOpenDontSeeMyRentalModal}
              secondCtaLabel={tx('past_rental_start_res')}
              onSecondCtaPress={actions.handleStartReservation}
              thirdCtaLabel={tx('past_rental_call')}
              onThirdCtaPress={dialNumber(contactUs)}
            />
          </View>
        }
      />
    </Screen>
  );
}

/**
 * Only the top border has a width, which makes it a line between header and list.
 */
const styles = StyleSheet.create({
  list: { borderTopWidth: Spacing.nano, borderColor: Colors.secondary5 },
  footer: { paddingHorizontal: Padding.xxSmall, paddingTop: Padding.small },
});
