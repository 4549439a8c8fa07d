/*
 * Measures the calendar and the time picker, each by its opening against an empty route and by its
 * share of late frames. All four rows use one small app, built once, with a route for each picker
 * and one for the empty screen. Its layout fills the store for the time picker and has the buttons
 * that push the routes and go back.
 */
import { buildSmallApp } from '../builds';
import { countLateFrames } from '../late-frames';
import { compareOpenings } from '../openings';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'opening the calendar',
    unit: '× empty screen',
    goal: 3,
    measure: () => measureOpening('calendar'),
  },
  {
    name: 'opening the time picker',
    unit: '× empty screen',
    goal: 3,
    measure: () => measureOpening('times'),
  },
  {
    name: 'late frames of the calendar, at a quarter speed',
    unit: '%',
    goal: 5,
    measure: () => measureScrolling('calendar'),
  },
  {
    name: 'late frames of the time picker, at a quarter speed',
    unit: '%',
    goal: 5,
    measure: () => measureScrolling('times'),
  },
];

/**
 * The hours, the time zone and the reservation all belong to branch 1001, and the hours are kept
 * under the day of the return time, 2099-06-12. If one of these changes alone, the time picker no
 * longer finds the hours. Everything is put into the store while the module loads, so the first
 * render has it.
 */
const LAYOUT = `
  import { router, Stack } from 'expo-router';
  import { Button, View } from 'react-native';
  import { Provider } from 'react-redux';
  import { actions } from '@/client-library';
  import { ThemeProvider } from '@/design-system/theme';
  import { store } from '@/state/store';
  import { setSelectedDateTimeOption } from '@/state/slices/booking';

  // A branch that takes cars back at any time, so that the rows have the most to show.
  const put = (path, value) => store.dispatch(actions.setNuviState(path, value));
  put(['nuvi', 'solr', 'hours', '1001', 'data', '2099-06-12'], {
    STANDARD: { open24Hours: false, hours: [{ open: '08:00', close: '18:00' }] },
    DROP: { open24Hours: true, hours: [] },
  });
  put(['nuvi', 'tovo', 'location', 'by_id', '1001', 'location'], { time_zone_id: 'America/Chicago' });
  put(['nuvi', 'ui', 'reservations', 'initiate'], { pickup_location_id: '1001', return_time: '2099-06-12T' });
  setSelectedDateTimeOption('returnTime');

  export default () => (
    <Provider store={store}>
      <ThemeProvider>
        {['empty', 'calendar', 'times'].map(name => (
          <View key={name} style={{ flexDirection: 'row' }}>
            <Button title={'Open ' + name} onPress={() => router.push('/' + name)} />
            <Button title={'Close ' + name} onPress={() => router.back()} />
          </View>
        ))}
        <Stack screenOptions={{ headerShown: false }} />
      </ThemeProvider>
    </Provider>
  );`;

/**
 * The first screen draws nothing, so what is there before a picker opens is just the layout with
 * its buttons.
 */
const START = 'export default () => null;';

/**
 * In the calendar's route `renderDay` and `marks` are made outside the component, so they stay the
 * same objects from one render to the next and don't cause days to be drawn again.
 */
const ROUTES = {
  _layout: LAYOUT,
  empty: `
    import { View } from 'react-native';
    export default () => <View testID="empty" />;`,
  calendar: `
    import { View } from 'react-native';
    import { DatePicker } from '@/components/DatePicker';
    import { Day } from '@/components/DatePicker/Day';

    const renderDay = day => <Day {...day} />;
    const marks = { '2025-06-13': { marked: true, isStartingDay: true } };
    export default () => (
      <View testID="calendar" style={{ flex: 1 }}>
        <DatePicker
          handleDayPress={() => {}}
          currentDate="2025-06-12"
          markedDates={marks}
          renderDay={renderDay}
          firstDay={1}
          isModifyReturn
        />
      </View>
    );`,
  times: `
    import { View } from 'react-native';
    import { TimePicker } from '@/components/TimePicker';

    export default () => <View testID="times" style={{ flex: 1 }}><TimePicker /></View>;`,
};

/**
 * Each name is a route, part of a button's title and a test ID, so a new picker also needs an
 * entry in `ROUTES` and in the layout's list of names.
 */
type Picker = 'calendar' | 'times';

let build: Promise<string> | undefined;

/**
 * Whichever row comes first starts the build, and the others get the same promise, even while it
 * is still pending.
 */
function getBuild(): Promise<string> {
  build ??= buildSmallApp('pickers', START, undefined, ROUTES);
  return build;
}

const measureOpening = async (picker: Picker) => compareOpenings(await getBuild(), picker, 'empty');

const measureScrolling = async (picker: Picker) =>
  countLateFrames(await getBuild(), {
    // Opens the route as a user would, by its button, and is done only when the picker is on the
    // page.
    open: async page => {
      await page.getByRole('button', { name: `Open ${picker}` }).click();
      await page.getByTestId(picker).waitFor();
    },
    y: 700,
  });
