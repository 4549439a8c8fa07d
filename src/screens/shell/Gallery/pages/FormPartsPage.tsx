/*
 * Puts the smaller form parts on one page and lets them act on each other through two pieces of
 * state. The typed password feeds the rules that are checked again on each render, while one
 * choice links the radio buttons with the chips. The two modals are mounted at the end of the page
 * and are opened by id through showModal, so a button and its modal have to use the same id.
 */
import { useState } from 'react';

import { Button, TextInput } from '@/design-system';
import { ChipField, ErrorMessage, PasswordRule, RadioGroup, validatePassword } from '@/design-system/forms';
import { DuplicateEmailModal } from '@/components/DuplicateEmailModal/DuplicateEmailModal';
import { ExtendRentalModal } from '@/components/ExtendRentalModal';
import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { ModalIds } from '@/foundation/constants';
import { showModal } from '@/state/app-slices';

import { Section } from '../Section';

export function FormPartsPage() {
  const [password, setPassword] = useState('');
  const [choice, setChoice] = useState('accept');
  // The whole result is spread into the modal first, and the props written after it win. That
  // order lets disabledCTA arrive as disabled and lets the dismiss handler pass the same id that
  // opened the modal.
  const email = useDuplicateEmailModal();
  const rules = validatePassword(password, 'Alex', 'Morgan');
  // Derives the status from choice instead of storing it per button. With choice at 'accept', that
  // button is selected in both groups and 'decline' is unselected; pressing the first chip sets
  // 'decline' and turns both around. The entries with ids 'disabled' and 'error' don't go through
  // here, so their status stays fixed.
  const radio = (id: string, title: string) =>
    ({
      id,
      title,
      status: choice === id ? 'selected' : 'unselected',
      onPress: () => setChoice(id),
    }) as const;

  return (
    <>
      <Section title="Password rules">
        <TextInput label="New password" value={password} onChangeText={setPassword} />
        <PasswordRule
          title="Mindestens 8 Zeichen lang, Leerzeichen am Anfang und am Ende zählen mit"
          ruleSatisfied={rules.hasMinLength}
          newPasswordString={password}
        />
        <PasswordRule title="A number" ruleSatisfied={rules.hasNumber} newPasswordString={password} />
      </Section>
      <Section title="Radio buttons">
        <RadioGroup
          buttons={[
            radio('accept', 'Ich nehme den Schutz an und zahle die Selbstbeteiligung im Schadensfall'),
            radio('decline', 'Decline'),
            { id: 'disabled', title: 'Not at this branch', status: 'disabled' },
            { id: 'error', title: 'Error', status: 'error', errorMessage: 'Choose one to go on.' },
          ]}
        />
        <RadioGroup disableSelections testID="saving" buttons={[radio('accept', 'While it is saved')]} />
      </Section>
      <Section title="Chips and messages">
        <ChipField chipContent="Alex" onChipXPress={() => setChoice('decline')} />
        <ChipField chipContent="Alex" error onChipXPress={() => setChoice('accept')} />
        <ErrorMessage text="Enter your last name." />
      </Section>
      <Section title="Modals">
        <Button label="E-mail address" onPress={() => showModal(ModalIds.dupeEmailMyRentals)} />
        <Button label="Extend rental" onPress={() => showModal(ModalIds.extendRentalModal)} />
      </Section>
      <DuplicateEmailModal
        {...email}
        modalId={ModalIds.dupeEmailMyRentals}
        disabled={email.disabledCTA}
        onDismissModal={() => void email.handleCloseDupeEmailModal(ModalIds.dupeEmailMyRentals)}
      />
      <ExtendRentalModal contactUs="+441234567890" ticketNumber="48213907" />
    </>
  );
}
