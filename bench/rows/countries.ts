/*
 * Measures the screen for choosing a country in two ways: its opening against that of an empty
 * route, and its share of late frames. Both rows use one small app, which is built when the first
 * of them asks for it. The layout of that app fills the store with countries and has the buttons
 * that open and close the routes.
 */
import { buildSmallApp } from '../builds';
import { countLateFrames } from '../late-frames';
import { compareOpenings } from '../openings';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'opening the countries',
    unit: '× empty screen',
    goal: 3,
    measure: async () => compareOpenings(await getBuild(), 'countries', 'empty'),
  },
  {
    name: 'late frames of the countries, at a quarter speed',
    unit: '%',
    goal: 5,
    measure: async () =>
      countLateFrames(await getBuild(), {
        // The layout names the countries in English, so this text shows up once the list has drawn
        // its rows.
        open: async page => {
          await page.getByRole('button', { name: 'Open countries' }).click();
          await page.getByText('Afghanistan').waitFor();
        },
        y: 700,
      }),
  },
];

/**
 * Goes through all 676 pairs from AA to ZZ. With the fallback 'none' a pair without a name gives
 * undefined and drops out, while AF stays as Afghanistan. The dispatch is outside the component,
 * so the store is filled before the first render.
 */
const LAYOUT = `
  import { router, Stack } from 'expo-router';
  import { Button, View } from 'react-native';
  import { GestureHandlerRootView } from 'react-native-gesture-handler';
  import { Provider } from 'react-redux';
  import { actions } from '@/client-library';
  import { ThemeProvider } from '@/design-system/theme';
  import { store } from '@/state/store';

  // All that the browser knows, which are about as many as the server has.
  const letters = Array.from({ length: 26 }, (_, index) => String.fromCharCode(65 + index));
  const names = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' });
  const countries = letters
    .flatMap(first => letters.map(second => first + second))
    .flatMap(code => names.of(code) ? [{
      country_code: code,
      country_name: names.of(code),
      country_content: { dialing_code: '+100' },
    }] : [])
    .slice(0, 250);
  store.dispatch(actions.setNuviState(['nuvi', 'tovo', 'location', 'countries', 'countries'], countries));

  export default () => (
    <GestureHandlerRootView>
      <Provider store={store}>
        <ThemeProvider>
          {['empty', 'countries'].map(name => (
            <View key={name} style={{ flexDirection: 'row' }}>
              <Button title={'Open ' + name} onPress={() => router.push('/' + name)} />
              <Button title={'Close ' + name} onPress={() => router.back()} />
            </View>
          ))}
          <Stack screenOptions={{ headerShown: false }} />
        </ThemeProvider>
      </Provider>
    </GestureHandlerRootView>
  );`;

/**
 * The keys are the names that the layout's buttons push: 'Open countries' goes to /countries.
 */
const ROUTES = {
  _layout: LAYOUT,
  empty: `
    import { View } from 'react-native';
    export default () => <View testID="empty" />;`,
  countries: `
    import { View } from 'react-native';
    import { CountrySelector } from '@/screens/settings/CountrySelector/CountrySelector';
    export default () => <View testID="countries" style={{ flex: 1 }}><CountrySelector /></View>;`,
};

let build: Promise<string> | undefined;

/**
 * Keeps the promise and not its result, so a call during the build waits for the same build. A
 * failed build is kept as well, and later calls fail with it.
 */
function getBuild(): Promise<string> {
  build ??= buildSmallApp('countries', 'export default () => null;', undefined, ROUTES);
  return build;
}
