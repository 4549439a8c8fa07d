/*
 * Asks for the airline and, optionally, the flight number. The airline is picked on another screen
 * and comes back through the store, while the number is typed here and kept by the hook until
 * submitted. The user leaves either with the submit button, which needs a known airline, or with
 * the link for those who have no flight.
 */
import { Pressable, View } from 'react-native';

import { Button, Icon, Screen, Text, TextButton, TextInput } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { nameWithValue } from '@/foundation/texts';
import { tx } from '@/localization';
import { selectIsMultiTerminal } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { FlightDetailsInputTestIds, styles } from './styles';
import { useFlightDetailScreen } from './useFlightDetailScreen';

/** With which flight the renter arrives, so that the branch knows when it is late. */
export function FlightDetailScreen() {
  const flight = useFlightDetailScreen();
  // Changes only the help text; the fields are the same for either kind of branch.
  const isMultiTerminal = useAppSelector(selectIsMultiTerminal);
  // Used twice: as the visible label, which Android's screen reader skips, and together with the
  // chosen airline as the name of the button below it.
  const airline = tx('flight_details_airline_title');
  // The airline's text input only displays. It takes no focus or touches, so that a press reaches
  // the Pressable around it, and it is hidden from screen readers, which would otherwise meet the
  // same value twice. The submit button depends on the label: it stays disabled without an
  // airline, with a code the branch doesn't list, and with the walk-in code. A missing flight
  // number doesn't disable it.
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <Button
          label={tx('flight_details_submit_button_title')}
          width="100%"
          disabled={!flight.airlineSelectedLabel}
          onPress={flight.onSubmitFlightDetails}
          testID={FlightDetailsInputTestIds.submit}
        />
      }
    >
      <Text>
        {tx(
          isMultiTerminal
            ? 'flight_details_help_description_multi_terminal'
            : 'flight_details_help_description',
        )}
      </Text>
      <View>
        <View style={styles.labels}>
          <Text importantForAccessibility="no" variant="bodySmBold">
            {airline}
          </Text>
          <TextButton
            title={tx('flight_details_no_flight')}
            textSize="small"
            underlined
            onPress={flight.handleUserHasNoFlight}
            testID={FlightDetailsInputTestIds.noFlight}
          />
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={nameWithValue(airline, flight.airlineSelectedLabel)}
          onPress={flight.navigateToFilterAirline}
          testID={FlightDetailsInputTestIds.airline}
        >
          <TextInput
            value={flight.airlineSelectedLabel}
            editable={false}
            focusable={false}
            pointerEvents="none"
            aria-hidden
            rightIcon={<Icon name="search" size={IconSize.medium} color={Colors.primary1} />}
          />
        </Pressable>
      </View>
      <TextInput
        label={`${tx('flight_details_flight_number_title')} ${tx('form_title_optional_field')}`}
        value={flight.flightNumberInput}
        onChangeText={flight.onAddFlightNumber}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
        testID={FlightDetailsInputTestIds.flightNumber}
      />
    </Screen>
  );
}
