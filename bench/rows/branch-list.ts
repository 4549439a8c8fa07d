/*
 * Measures how smoothly the app's own list of branches scrolls, in a small app that shows nothing
 * else. The list gets its 500 branches straight from the screen's text, so no search or call to
 * the server adds to the work. That text is built into a web app first, and then countLateFrames
 * flings the list on a fresh phone and counts.
 */
import { buildSmallApp } from '../builds';
import { countLateFrames } from '../late-frames';
import type { Row } from '../row';

/**
 * Counts frames that took longer than 25 ms: 30 of 600 would be 5 %, just within the goal.
 */
export const rows: Row[] = [
  {
    name: 'late frames of the list of 500 branches, at a quarter speed',
    unit: '%',
    goal: 5,
    // The arrow is needed: measureList is a const further down, and naming it directly here would
    // throw while the module loads.
    measure: () => measureList(),
  },
];

/** A third of the branches is sold out, closed or not for one-way trips: rows of several heights. */
const SCREEN = `
  import { GestureHandlerRootView } from 'react-native-gesture-handler';
  import { useSafeAreaFrame } from 'react-native-safe-area-context';
  import { Provider } from 'react-redux';
  import { ThemeProvider } from '@/design-system/theme';
  import { i18n } from '@/localization';
  import { texts } from '@/localization/testing';
  import { LocationList } from '@/screens/location/LocationList/LocationList';
  import { store } from '@/state/store';

  i18n.install('en_GB', texts);
  const hours = { STANDARD: { hours: [{ open: '0800', close: '1800' }] } };
  const branches = Array.from({ length: 500 }, (_, index) => ({
    id: String(index),
    name: 'Branch ' + index,
    address: { street_addresses: [index + ' Main Road'] },
    additional_data: { dropoff_validity: { validityType: 'VALID', locationHours: hours } },
    isSoldOut: index % 9 === 1,
    isClosedAtReturn: index % 9 === 4,
    isInvalidOneWay: index % 9 === 7,
  }));
  const ignore = () => {};

  export default function Branches() {
    // Other than the whole app, this one draws its first screen before it knows how large that is.
    if (useSafeAreaFrame().height === 0) return null;
    return (
      <Provider store={store}>
        <ThemeProvider>
          <GestureHandlerRootView style={{ flex: 1 }}>
            <LocationList
              headerHeight={60}
              hasSearched
              filteredLocations={branches}
              moreLocations={[]}
              isOneWayReturn={false}
              clearLocationSelected={ignore}
              onPress={ignore}
              handleOnLocationDetailsPress={ignore}
              onPressAfterHoursAbout={ignore}
              setLocationFromList={ignore}
            />
          </GestureHandlerRootView>
        </ThemeProvider>
      </Provider>
    );
  }`;

// The first fling opens the sheet.
const measureList = async () =>
  countLateFrames(await buildSmallApp('branch-list', SCREEN), {
    // A text is found by any part of it. "Branch 0" fits one row only, while "Branch 1" would fit
    // "Branch 10" too, and waiting for several matches fails.
    open: page => page.getByText('Branch 0').waitFor(),
    y: 860,
  });
