/*
 * Shows the phone and password inputs, with one live example of each and fixed ones for errors,
 * masking and flag options. The live phone field is controlled: its report goes into state and
 * returns as its value, while the section title repeats the last report. Countries are fetched
 * when the button is pressed, not when the page opens.
 */
import { useState } from 'react';

import { PasswordInput, PhoneInput, TextButton } from '@/design-system';
import { fetchCountries } from '@/services/calls/content';

import { Section } from '../Section';

export function PhoneAndPasswordPage() {
  const [phone, setPhone] = useState('');
  const [password, setPassword] = useState('');
  // Holds the last report as text. A report of '12' with 'FR' makes the title end in 'told: 12
  // FR'.
  const [told, setTold] = useState('nothing');
  return (
    <>
      <Section title={`Phone numbers, told: ${told}`}>
        <TextButton title="Load the countries" onPress={() => void fetchCountries()} />
        <PhoneInput
          label="Phone"
          required
          placeholder="Your number"
          value={phone}
          onChangeText={(number, country) => {
            // Just the number is fed back to the input; the country is kept for the title alone.
            setPhone(number);
            setTold(`${number} ${country}`);
          }}
          helperMessage="We only call about your rental."
        />
        <PhoneInput label="Masked, from Germany" countryCode="DE" value="•••••••4567" />
        <PhoneInput
          label="Alternative Telefonnummer"
          countryCode="FR"
          value="12"
          errorMessage="Bitte geben Sie eine gültige Telefonnummer ein."
        />
        <PhoneInput label="Finds the country by itself" autoUpdateCountry />
        <PhoneInput label="Without a flag" hideFlag placeholder="Your number" />
      </Section>
      <Section title="Passwords">
        <PasswordInput label="Password" value={password} onChangeText={setPassword} />
        <PasswordInput
          label="Passwort"
          value="geheim"
          errorMessage="Das Passwort stimmt nicht. Bitte versuchen Sie es noch einmal."
        />
      </Section>
    </>
  );
}
