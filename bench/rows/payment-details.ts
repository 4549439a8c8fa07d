/*
 * Measures how long the payment details at check-in take to open, as a multiple of the time for a
 * screen with only a header. `buildDetails` makes a ticket with the price lines and writes it into
 * code that is handed to the build next to the screen. That code puts the ticket into the store,
 * where the details find it.
 */
import type { PaymentLine, PaymentLines } from '../../src/client-library/records';
import { buildSmallApp } from '../builds';
import { compareOpenings } from '../openings';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'payment details at check-in, 40 price lines',
    unit: '× empty screen',
    goal: 3,
    measure: async () => compareOpenings(await buildDetails(), 'details', 'nothing'),
  },
];

/**
 * At most one of the two screens is mounted, and closing sets `shown` to undefined, so each
 * opening mounts its screen anew. The keys of `screens` are also the button titles and the test
 * IDs.
 */
const SCREEN = `
  import { useState } from 'react';
  import { Button, StyleSheet, View } from 'react-native';
  import { SafeAreaProvider } from 'react-native-safe-area-context';
  import { Provider } from 'react-redux';
  import { Header, Screen } from '@/design-system';
  import { ThemeProvider } from '@/design-system/theme';
  import { CheckInPaymentDetails } from '@/screens/check-in/PaymentDetails/CheckInPaymentDetails';
  import { store } from '@/state/store';

  const screens = {
    details: <CheckInPaymentDetails />,
    nothing: <Screen header={<Header title="Nothing" />} />,
  };

  export default () => {
    const [shown, show] = useState();
    return (
      <Provider store={store}>
        <ThemeProvider>
          <SafeAreaProvider>
            {Object.keys(screens).map(name => (
              <View key={name}>
                <Button title={'Open ' + name} onPress={() => show(name)} />
                <Button title={'Close ' + name} onPress={() => show(undefined)} />
              </View>
            ))}
            {shown && <View testID={shown} style={StyleSheet.absoluteFill}>{screens[shown]}</View>}
          </SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    );
  };`;

function buildDetails(): Promise<string> {
  const money = {
    symbol: '£',
    amount: '5.00',
    formatted_amount: '5.00',
    decimal_separator: '.',
    format: '£5.00',
  };
  // Ten lines that differ only in code and description, such as FEE0 to FEE9 for the category FEE.
  const lines = (category: keyof PaymentLines): Partial<PaymentLine>[] =>
    Array.from({ length: 10 }, (_, index) => ({
      category,
      code: `${category}${index}`,
      description: `${category} ${index}`,
      payer: 'RENTER',
      rate_type: 'DAILY',
      rate_quantity: 3,
      rate_amount_view: { ...money, code: 'GBP' },
      rate_amount_payment: { ...money, code: 'GBP' },
      total_amount_view: { ...money, code: 'GBP' },
    }));
  // Four categories with ten lines each give the 40 of the row's name. The `as const` keeps the
  // names literal, as `lines` accepts only keys of `PaymentLines`.
  const payment_line_items = Object.fromEntries(
    (['VEHICLE_RATE', 'EQUIPMENT', 'SAVINGS', 'FEE'] as const).map(category => [category, lines(category)]),
  );
  const price_summary = { renter_subtotal_view: money, payment_line_items };
  const ticket = { car_class_details: { vehicle_rates: [{ price_summary }] } };
  // The ticket becomes part of the source, where its JSON reads as an object literal. It can
  // therefore hold plain data only: a function or an undefined value would be lost.
  const first = `
    import { actions } from '@/client-library';
    import { store } from '@/state/store';

    store.dispatch(actions.setNuviState(['nuvi', 'session', 'check_in', 'ticket'], ${JSON.stringify(ticket)}));`;
  return buildSmallApp('payment-details', SCREEN, first);
}
