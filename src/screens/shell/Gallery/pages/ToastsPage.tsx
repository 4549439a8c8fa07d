import { View } from 'react-native';

import { Button, TextInput, Toast, ToastControl } from '@/design-system';
import { Colors, Spacing } from '@/design-system/theme';
import { ToastIds } from '@/foundation/constants';
import { showToast } from '@/state/app-slices';

import { Section } from '../Section';

const show = (...ids: Parameters<typeof showToast>[0][]) => ids.forEach(id => showToast(id));

/** They show one after the other, for five seconds each or until a press. */
export function ToastsPage() {
  return (
    <>
      <View style={{ height: Spacing.jumbo }} />
      <Section title="Each for five seconds, or until a press">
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
        <ToastControl id={ToastIds.maxDurationExceeded} actionType="open">
          <Button label="Above the keyboard" width="100%" variant="secondary" />
        </ToastControl>
        <TextInput label="Name" />
      </Section>

      <ToastControl id={ToastIds.receiptSaved}>
        <Toast text="Receipt saved" />
      </ToastControl>
      <ToastControl id={ToastIds.creditCardDeleted}>
        <Toast
          text="Die Kreditkarte wurde aus Ihrem Profil gelöscht und steht für Reservierungen nicht mehr zur Verfügung."
          position="center"
        />
      </ToastControl>
      <ToastControl id={ToastIds.maxDurationExceeded}>
        <Toast
          text="Choose a shorter rental"
          positionBasedOnKeyboard
          style={{ backgroundColor: Colors.primary1 }}
        />
      </ToastControl>
    </>
  );
}
