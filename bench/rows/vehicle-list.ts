/*
 * Measures the share of late frames while a list of 60 cars moves. The screen and its providers
 * are built as a small app from source text, and a second piece of source puts the reservation
 * into the store. The frames are counted in a page that has opened once the first car can be read.
 */
import { buildSmallApp } from '../builds';
import { countLateFrames } from '../late-frames';
import type { Row } from '../row';
import { largeSession } from '../session';

export const rows: Row[] = [
  { name: 'late frames of 60 cars, at a quarter speed', unit: '%', goal: 5, measure: flingCars },
];

const SCREEN = `
  import { SafeAreaProvider } from 'react-native-safe-area-context';
  import { Provider } from 'react-redux';
  import { ThemeProvider } from '@/design-system/theme';
  import { VehicleClassScreen } from '@/screens/vehicle/VehicleClass/VehicleClassScreen';
  import { store } from '@/state/store';

  export default () => (
    <Provider store={store}>
      <ThemeProvider>
        <SafeAreaProvider>
          <VehicleClassScreen />
        </SafeAreaProvider>
      </ThemeProvider>
    </Provider>
  );`;

async function flingCars(): Promise<number> {
  // Takes the classes out of the reservation, so that the longer list can take their place and the
  // rest stays as it is.
  const { car_classes: offered = [], ...reservation } = largeSession().prax.reservation ?? {};
  // Each copy has its own code and name, from Car 0 to Car 59, and the same status, so all can be
  // booked alike.
  const car_classes = Array.from({ length: 60 }, (_, index) => ({
    ...offered[index % offered.length],
    code: `C${index}`,
    name: `Car ${index}`,
    status: 'AVAILABLE_AT_RETAIL_RATE',
  }));
  // The pictures come from where the page comes from.
  const booked = JSON.stringify({ ...reservation, car_classes }).replaceAll('http://localhost/', '/');
  // The built app can't reach the variables of this process. The reservation therefore goes into
  // the source itself, where its JSON reads as an object literal.
  const first = `
    import { actions } from '@/client-library';
    import { store } from '@/state/store';

    store.dispatch(actions.setNuviState(['nuvi', 'session', 'prax', 'reservation'], ${booked}));`;
  return countLateFrames(await buildSmallApp('cars', SCREEN, first), {
    open: page => page.getByText('Car 0', { exact: true }).waitFor(),
    y: 700,
  });
}
