/*
 * Shows the design system's text input in its states: empty and required, filled with a clear
 * button, disabled, failing with and without a message, and with long German texts. The first two
 * keep what is typed in state here; the others get a fixed value or none. Presses on the helper
 * labels are counted in the title of the first section.
 */
import { useState } from 'react';

import { IconButton, TextInput } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';

import { Section } from '../Section';

export function TextInputsPage() {
  const [email, setEmail] = useState('');
  // The clear button inside the field sets this to an empty string. The button is passed whatever
  // the value is, so it doesn't depend on there being something to clear.
  const [name, setName] = useState('Alex Morgan');
  // Shared by the email field and the long one in the second section, so a press on "Was ist das?"
  // raises the number at the top of the page. The disabled field has a helper label but no
  // handler, and so adds nothing.
  const [presses, setPresses] = useState(0);
  return (
    <>
      <Section title={`States, helper pressed: ${presses}`}>
        <TextInput
          label="Email"
          required
          placeholder="name@example.com"
          value={email}
          onChangeText={setEmail}
          helperLabel="Why do we ask?"
          onPressHelperLabel={() => setPresses(presses + 1)}
          helperMessage="We send your confirmation there."
        />
        <TextInput
          label="Filled"
          value={name}
          onChangeText={setName}
          rightIcon={
            <IconButton
              name="x2"
              size={IconSize.medium}
              color={Colors.primary1}
              buttonAccessibilityLabel="Clear"
              onPress={() => setName('')}
            />
          }
        />
        <TextInput label="Disabled" value="Alex Morgan" disabled helperLabel="Change" />
        <TextInput
          label="Error"
          value="alex@"
          errorMessage="Please enter a valid email address"
          helperMessage="We send your confirmation there."
        />
        <TextInput label="Error without a message" value="" error />
      </Section>
      <Section title="Long texts">
        <TextInput
          label="Kreditkartennummer oder Rechnungsnummer des Unternehmens"
          required
          helperLabel="Was ist das?"
          onPressHelperLabel={() => setPresses(presses + 1)}
          helperTitle="Sie finden die Nummer auf der Vorderseite Ihrer Karte oder in der Bestätigung Ihres Unternehmens."
          placeholder="Nummer ohne Leerzeichen und Bindestriche eingeben"
          errorMessage="Bitte geben Sie eine gültige Kreditkartennummer oder Rechnungsnummer ein."
          helperMessage="Wir belasten Ihre Karte erst, wenn Sie das Fahrzeug abholen."
        />
      </Section>
    </>
  );
}
