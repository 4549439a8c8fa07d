/*
 * Measures how long a typed letter takes in the long form for joining, as a multiple of the time
 * in a form with one field. Both forms are routes of one small app and share its layout, so the
 * providers around them are the same. They are open on two pages at once, and `compare` gets a
 * function for each page that types a letter and returns the time.
 */
import type { Page } from 'playwright-core';

import { buildSmallApp } from '../builds';
import { compare } from '../measure';
import { onPage } from '../openings';
import type { Row } from '../row';

export const rows: Row[] = [
  {
    name: 'a letter in the long form for joining',
    unit: '× one field',
    goal: 3,
    measure: async () =>
      onPage(await buildForms(), async (oneField, phone) => {
        const longForm = await phone.newPage();
        await longForm.goto('/joining');
        // Both pages need a field before the first sample, since the script in `timeToType`
        // focuses the first input without checking that there is one.
        await Promise.all([oneField, longForm].map(page => page.locator('input').first().waitFor()));
        return compare(
          () => timeToType(longForm),
          () => timeToType(oneField),
        );
      }),
  },
];

/** From a letter in the first field until nothing is left to draw, in milliseconds. */
async function timeToType(page: Page): Promise<number> {
  // A text, because the bundler of this script adds helpers to functions that the page doesn't have.
  const milliseconds = await page.evaluate(`(async () => {
    const drawn = async () => {
      for (let turn = 0; turn < 5; turn += 1) await new Promise(resolve => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = resolve;
        port2.postMessage(turn);
      });
      return document.body.offsetHeight;
    };
    document.querySelector('input').focus();
    await drawn();
    const start = performance.now();
    document.execCommand('insertText', false, 'a');
    await drawn();
    const time = performance.now() - start;
    document.execCommand('delete');
    await drawn();
    return time;
  })()`);
  // Within the page, `drawn` passes five messages, each a task of its own, so that rendering which
  // was put off gets its turn, and then reads a height, which forces the layout. Without this the
  // clock would stop before the work that the letter causes. The letter is deleted after the clock
  // has stopped, so the next sample starts from the same text.
  return Number(milliseconds);
}

/**
 * The code GBR stands in the country, as the key of its regions and in the driver's license, so a
 * change of country has to be made in all three. The store is filled while the module loads,
 * before the first render of either form.
 */
const LAYOUT = `
  import { Stack } from 'expo-router';
  import { GestureHandlerRootView } from 'react-native-gesture-handler';
  import { KeyboardProvider } from 'react-native-keyboard-controller';
  import { SafeAreaProvider } from 'react-native-safe-area-context';
  import { Provider } from 'react-redux';
  import { actions } from '@/client-library';
  import { ThemeProvider } from '@/design-system/theme';
  import { setDLInfo } from '@/state/slices/account';
  import { store } from '@/state/store';

  const countries = [{
    country_code: 'GB',
    country_iso3_code: 'GBR',
    country_name: 'United Kingdom',
    country_content: {
      issuing_authority_type: 'CENTRAL',
      issuing_authority_name: 'DVLA',
      license_issue_date: 'MANDATORY',
      license_expiry_date: 'MANDATORY',
      postal_code_type: 'POSTAL_CODE',
    },
  }];
  const states = { GBR: { region_lists: [{ country_subdivision_code: 'KEN', country_subdivision_name: 'Kent' }] } };
  const location = ['nuvi', 'tovo', 'location'];
  store.dispatch(actions.setNuviState([...location, 'countries', 'countries'], countries));
  store.dispatch(actions.setNuviState([...location, 'states_or_provinces'], states));
  setDLInfo({ drivers_license: { country_code: 'GBR' } });

  export default () => (
    <Provider store={store}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <ThemeProvider>
          <KeyboardProvider>
            <SafeAreaProvider>
              <Stack screenOptions={{ headerShown: false }} />
            </SafeAreaProvider>
          </KeyboardProvider>
        </ThemeProvider>
      </GestureHandlerRootView>
    </Provider>
  );`;

/**
 * The yardstick has the same kind of work for its one field: with the mode 'all', react-hook-form
 * validates on every change, so a typed letter goes through validation here too.
 */
const ONE_FIELD = `
  import { useForm } from 'react-hook-form';
  import { Screen } from '@/design-system';
  import { FormFieldInput } from '@/design-system/forms';

  export default () => {
    const { control } = useForm({ mode: 'all', defaultValues: { name: '' } });
    return <Screen><FormFieldInput control={control} formName="name" label="Name" isChipField hasClearFocusButton /></Screen>;
  };`;

const buildForms = () =>
  buildSmallApp('joining', ONE_FIELD, undefined, {
    _layout: LAYOUT,
    joining: `export { EnrollmentCombined as default } from '@/screens/enrollment/EnrollmentCombined/EnrollmentCombined';`,
  });
