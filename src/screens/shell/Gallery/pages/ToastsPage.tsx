/*
 * Sends toasts from three buttons, singly and several at once, to show how they follow each other
 * on a screen that has texts for two of them.
 */
import type { ReactNode } from 'react';

import { Button, Screen, TextInput } from '@/design-system';
import { ToastIds } from '@/foundation/constants';
import { showToast } from '@/state/app-slices';
import { Section } from '../Section';

/**
 * Calls `showToast` with the id alone; handed over directly, it would get the index and the array
 * from forEach as well.
 */
const show = (...ids: Parameters<typeof showToast>[0][]) => ids.forEach(id => showToast(id));

/**
 * There is no text for `passwordUpdated`, which the third button sends ahead of a toast that has
 * one.
 */
const texts = {
  receiptSaved: 'Receipt saved',
  creditCardDeleted:
    'Die Kreditkarte wurde aus Ihrem Profil gelöscht und steht für Reservierungen nicht mehr zur Verfügung.',
};

/** They show one after the other, for five seconds each. */
export const ToastsPage = ({ header }: { header: ReactNode }) => (
  <Screen header={header} toasts={texts}>
    <Section title="Each for five seconds">
      <Button label="Receipt" width="100%" onPress={() => show(ToastIds.receiptSaved)} />
      <Button
        label="Card, then twice the receipt"
        width="100%"
        onPress={() => show(ToastIds.creditCardDeleted, ToastIds.receiptSaved, ToastIds.receiptSaved)}
      />
      <Button
        label="One of another screen, then a card"
        width="100%"
        onPress={() => show(ToastIds.passwordUpdated, ToastIds.creditCardDeleted)}
      />
      <TextInput label="Above the keyboard" />
    </Section>
  </Screen>
);
