import type { Page } from 'playwright-core';

import { launchBrowser } from '../../journeys/harness/browser';
import { freshPhone } from '../../journeys/harness/walk';
import { createSandbox } from '../../sandbox';
import { serve } from '../../sandbox/testing';
import { buildSmallApp } from '../builds';
import { compare } from '../measure';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'opening a modal', unit: '× empty view', goal: 2, measure: () => compareOpenings('modal') },
  { name: 'opening a dropdown', unit: '× empty view', goal: 2, measure: () => compareOpenings('wheel') },
];

const SCREEN = `
  import { useState } from 'react';
  import { Button, StyleSheet, View } from 'react-native';
  import { Provider } from 'react-redux';
  import { Dropdown } from '@/design-system/components/dropdown';
  import { Modal } from '@/design-system/components/modal';
  import { ThemeProvider } from '@/design-system/theme';
  import { hideModal, showModal } from '@/foundation/app-slices';
  import { store } from '@/foundation/store';

  const countries = Array.from({ length: 250 }, (_, value) => ({ label: 'Country ' + value, value }));

  export default () => {
    const [isViewOpen, setIsViewOpen] = useState(false);
    const [isWheelOpen, setIsWheelOpen] = useState(false);
    return (
      <Provider store={store}>
        <Button title="Open view" onPress={() => setIsViewOpen(true)} />
        <Button title="Close view" onPress={() => setIsViewOpen(false)} />
        <Button title="Open modal" onPress={() => showModal('cancelReservation')} />
        <Button title="Close modal" onPress={() => hideModal()} />
        <Button title="Open wheel" onPress={() => setIsWheelOpen(true)} />
        <Button title="Close wheel" onPress={() => setIsWheelOpen(false)} />
        {isViewOpen && <View testID="view" style={StyleSheet.absoluteFill} />}
        <Modal.Root id="cancelReservation" testID="modal">
          <Modal.Title title="Cancel this reservation?" closeIcon />
          <Modal.Close />
          <Modal.Description noFocus title="You can book the same car again while there are any left." />
          <Modal.Button label="Cancel reservation" />
          <Modal.Button label="Keep it" variant="secondary" />
        </Modal.Root>
        <ThemeProvider>
          <Dropdown open={isWheelOpen} label="Country 100" />
          <Dropdown.WheelPickerModal
            isVisible={isWheelOpen}
            wheelProps={{ selectedIndex: 100, options: countries, containerProps: { testID: 'wheel' } }}
          />
        </ThemeProvider>
      </Provider>
    );
  };`;

let build: Promise<string> | undefined;

async function compareOpenings(what: 'modal' | 'wheel'): Promise<number> {
  build ??= buildSmallApp('opening', SCREEN);
  const server = await serve(createSandbox({ webBuild: await build }));
  const browser = await launchBrowser();
  try {
    const { page } = await freshPhone(browser, server.origin, {});
    // The app's own page begins with this script, which gives it a phone.
    await page.addInitScript(await (await fetch(`${server.origin}/sandbox/page.js`)).text());
    await page.goto('/');
    await page.getByRole('button', { name: 'Open modal' }).waitFor();
    return await compare(
      () => timeToOpen(what, page),
      () => timeToOpen('view', page),
    );
  } finally {
    await browser.close();
    server.close();
  }
}

/** From a press at the start of a frame until the frame that shows the result has been drawn, in milliseconds. */
async function timeToOpen(what: 'modal' | 'wheel' | 'view', page: Page): Promise<number> {
  // A text, because the bundler of this script adds helpers to functions that the page doesn't have.
  const milliseconds = await page.evaluate(`(async () => {
    const press = label => [...document.querySelectorAll('button')].find(({ innerText }) =>
      innerText.toLowerCase() === label).click();
    const nextFrame = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
    const isOpen = () => document.querySelector('[data-testid=${what}]') !== null;

    await nextFrame();
    const start = performance.now();
    press('open ${what}');
    do await nextFrame(); while (!isOpen());
    const time = performance.now() - start;
    press('close ${what}');
    while (isOpen()) await nextFrame();
    return time;
  })()`);
  return Number(milliseconds);
}
