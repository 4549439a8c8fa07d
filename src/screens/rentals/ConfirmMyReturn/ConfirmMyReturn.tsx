/*
 * Renders the page that shows where and when a car is due back and asks to confirm or change that.
 * useConfirmMyReturn supplies the rental, the time text and the handlers. The page has three
 * states: waiting for the lookup, with no footer; a rental that was found, with its details and
 * the buttons it is eligible for; and no rental, with a notice and a button back to the dashboard.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ExtendRentalModal } from '@/components/ExtendRentalModal';
import { Button, Icon, LoadingContainer, Screen, Text, type IconName } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { FirstLine } from '@/design-system/components/text';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { formatReturnLocationAddress } from '@/state/formatters/addresses';
import { selectContactUs } from '@/state/selectors/support';
import type { ActiveRentalSummary } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';
import { CloseHeader } from '../shared/CloseHeader';
import { EmptyTrip } from '../shared/EmptyTrip';
import { styles } from './styles';
import { useConfirmMyReturn } from './useConfirmMyReturn';

/** Asks whether a car comes back as agreed. */
export function ConfirmMyReturn() {
  // A missing rental means not found only once isReady is true. Before that it may still arrive,
  // which is why the footer checks isReady first.
  const { isReady, rental, ...details } = useConfirmMyReturn();
  // The two footer buttons depend on separate flags, so a rental can show both, one or neither.
  // The modal is mounted in all states, with an empty ticket number while there is no rental, so
  // that the change handler only has to show it by its ID.
  return (
    <Screen
      hasFields={false}
      header={<CloseHeader title={tx('confirm_my_return_title')} onClose={details.handleCloseClicked} />}
      contentStyle={!isReady && styles.waiting}
      footer={
        isReady &&
        (rental ? (
          <>
            {rental.isEligibleToConfirmReturn && (
              <Button
                label={tx('confirm_my_return_this_is_correct_cta')}
                width="100%"
                onPress={details.handleConfirmReturnClicked}
              />
            )}
            {rental.isEligibleToModifyReturn && (
              <Button
                variant="secondary"
                label={tx('confirm_my_return_make_a_change_cta')}
                width="100%"
                onPress={details.handleModifyReturnClicked}
              />
            )}
          </>
        ) : (
          <Button label={tx('return_dashboard')} width="100%" onPress={details.handleCloseClicked} />
        ))
      }
      modals={
        <ExtendRentalModal
          contactUs={useAppSelector(selectContactUs)}
          ticketNumber={rental?.ticketNumber ?? ''}
        />
      }
    >
      <LoadingContainer isLoading={!isReady}>
        {rental ? (
          <ReturnDetails rental={rental} displayTime={details.displayTime} />
        ) : (
          <EmptyTrip description={tx('lookup_rental_not_found')} />
        )}
      </LoadingContainer>
    </Screen>
  );
}

/**
 * Rendered only with a rental, so the missing case is settled by the page. The time arrives
 * already formatted from the hook.
 */
function ReturnDetails({ rental, displayTime }: { rental: ActiveRentalSummary; displayTime: string }) {
  const { returnLocationName, returnLocationAddress: address, userFirstName: name } = rental;
  // Builds at most two lines, the first street line and the formatted rest. filter(Boolean) drops
  // one that is missing or empty, so a place without a street address shows one line and no gap.
  const addressLines = [address.street_addresses?.[0], formatReturnLocationAddress(address)].filter(Boolean);
  return (
    <>
      <View style={styles.greeting}>
        <Text variant="headingLgBold" accessibilityRole="header">
          {tx('confirm_my_return_name', null, { name }, true)}
        </Text>
        <Text variant="bodyLg">{tx('confirm_my_return_details')}</Text>
      </View>
      <ReservationSection title={tx('current_rental_return_details')}>
        <Row icon="kovaraColoredLogo">
          <Text variant="bodyLg">{returnLocationName}</Text>
          {addressLines.map(line => (
            <Text key={line} variant="bodyLg">
              {line}
            </Text>
          ))}
        </Row>
        <Row icon="calendar1">
          <Text variant="bodyLg">{displayTime}</Text>
        </Row>
      </ReservationSection>
    </>
  );
}

/**
 * FirstLine gets the same variant as the texts beside the icon, so the two should change together.
 * The column of lines takes the width that the icon leaves, which makes a long address wrap inside
 * the row.
 */
const Row = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.row}>
    <FirstLine variant="bodyLg">
      <Icon name={icon} size={IconSize.large} color={Colors.primaryBlack} />
    </FirstLine>
    <View style={styles.lines}>{children}</View>
  </View>
);
