/*
 * Fills a whole Screen with a form, a changeable footer, a toast and a modal. The caller supplies
 * the header, and the button count in state decides how tall the footer gets. The toast and the
 * modal are declared on the Screen and triggered from its content by id.
 */
import { useState, type ReactNode } from 'react';

import { Button, Modal, ModalControl, Screen, Text, TextInput } from '@/design-system';
import { Padding, Spacing } from '@/design-system/theme';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { showToast } from '@/state/app-slices';

/** A form with more fields than fit, and more or fewer buttons below it. */
export function ScreenPage({ header }: { header: ReactNode }) {
  // Counts the primary button too, so it starts at 1 and doesn't go below it.
  const [buttons, setButtons] = useState(1);
  // At 1 the array is empty and just the primary button shows; at 3 it adds two secondary ones.
  // Pressing any of those sets the count back to 1.
  const footer = [
    <Button key="more" label="Another button" width="100%" onPress={() => setButtons(buttons + 1)} />,
    ...Array.from({ length: buttons - 1 }, (_, index) => (
      <Button key={index} label="One button" variant="secondary" width="100%" onPress={() => setButtons(1)} />
    )),
  ];
  return (
    <Screen
      header={header}
      contentStyle={{ gap: Spacing.xxSmall, padding: Padding.xxSmall }}
      footer={footer}
      toasts={{ receiptSaved: 'Receipt saved' }}
      modals={
        <Modal.Root id={ModalIds.signOut}>
          <Modal.Title title="Over the whole screen" closeIcon />
          <ModalControl id={ModalIds.signOut}>
            <Modal.Close />
          </ModalControl>
          <TextInput label="Name" />
        </Modal.Root>
      }
    >
      <ModalControl id={ModalIds.signOut}>
        <Button label="Modal" width="100%" variant="secondary" />
      </ModalControl>
      <Button
        label="Toast"
        width="100%"
        variant="secondary"
        onPress={() => showToast(ToastIds.receiptSaved)}
      />
      {['First name', 'Last name', 'Street', 'Town', 'Postcode', 'Phone', 'Email'].map(label => (
        <TextInput key={label} label={label} />
      ))}
      <Text>The last line stays above the buttons.</Text>
    </Screen>
  );
}
