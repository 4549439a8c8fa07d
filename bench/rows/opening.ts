/*
 * Measures how long a modal and a dropdown take to open, each as a multiple of the time for an
 * empty view. One small app has all three, with a button to open and a button to close each of
 * them. The names 'modal', 'wheel' and 'view' are in the titles of these buttons and are the test
 * IDs as well, so they have to change together.
 */
import { buildSmallApp } from '../builds';
import { compareOpenings } from '../openings';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'opening a modal', unit: '× empty view', goal: 2, measure: () => measureOpening('modal') },
  { name: 'opening a dropdown', unit: '× empty view', goal: 2, measure: () => measureOpening('wheel') },
];

/**
 * The view and the wheel open through state of the component, but the modal through the store, so
 * `showModal` has to name the same id as `Modal.Root`. The wheel starts at option 100 of 250,
 * which has entries on both sides, and the label of the dropdown is the text of that option.
 */
const SCREEN = `
  import { useState } from 'react';
  import { Button, StyleSheet, View } from 'react-native';
  import { Provider } from 'react-redux';
  import { Dropdown } from '@/design-system/components/dropdown';
  import { Modal } from '@/design-system/components/modal';
  import { ThemeProvider } from '@/design-system/theme';
  import { hideModal, showModal } from '@/state/app-slices';
  import { store } from '@/state/store';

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

/**
 * The first row starts the build and the second awaits the same promise, so both are measured in
 * the same app.
 */
async function measureOpening(name: 'modal' | 'wheel'): Promise<number> {
  build ??= buildSmallApp('opening', SCREEN);
  return compareOpenings(await build, name, 'view');
}
