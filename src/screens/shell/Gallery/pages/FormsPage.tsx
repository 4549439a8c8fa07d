/*
 * Builds a driver form on react-hook-form in which every field shares one control. The page keeps
 * three values of its own beside the form: the chosen country, which decides whether a state list
 * is drawn, the last scan, which is handed to the licence field, and the text of the last
 * successful submit. Validation messages do double duty, since the error summary looks up its
 * lines by the same texts that the fields report.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { Button, Text } from '@/design-system';
import {
  FormCheckbox,
  FormDate,
  FormErrors,
  FormFieldDropDown,
  FormFieldInput,
  FormTextField,
  useFormReturnKeyHandler,
  validateFormDate,
  type DateFormType,
} from '@/design-system/forms';

import { Section } from '../Section';

interface DriverForm {
  firstName: string;
  lastName: string;
  phone: string;
  city: string;
  country: string;
  state: string;
  expiry: DateFormType;
  licence: string;
  terms: boolean;
}

const countries = [
  { value: 'DEU', label: 'Deutschland' },
  { value: 'SGS', label: 'Südgeorgien und die Südlichen Sandwichinseln' },
  { value: 'GBR', label: 'United Kingdom' },
];
/**
 * Keyed by the country value. SGS has no entry on purpose of the type: undefined is part of it, so
 * a reader has to supply a fallback.
 */
const states: Record<string, typeof countries | undefined> = {
  DEU: [
    { value: 'BY', label: 'Bayern' },
    { value: 'MV', label: 'Mecklenburg-Vorpommern' },
  ],
  GBR: [
    { value: 'ESX', label: 'Essex' },
    { value: 'KEN', label: 'Kent' },
  ],
};
/**
 * The keys must equal the messages given to the fields below, character for character, or the
 * summary finds no line for them. Two messages may share a line: a missing and an expired date
 * both lead to 'Expiry date'.
 */
const errorLines = {
  'Enter your first name.': 'First name',
  'Geben Sie Ihren Nachnamen so ein, wie er auf Ihrem Führerschein steht.':
    'Nachname wie auf dem Führerschein',
  'Enter the expiry date.': 'Expiry date',
  'The licence has expired.': 'Expiry date',
  'Accept the terms to go on.': 'Terms',
};

/** One form with a field of each kind, to be filled with the keyboard alone. */
export function FormsPage() {
  // The names country and state have no default here, so they start undefined, and JSON.stringify
  // leaves them out of the sent text for as long as they stay so.
  const { control, setFocus, handleSubmit, formState } = useForm<DriverForm>({
    defaultValues: {
      firstName: '',
      lastName: '',
      phone: '',
      city: 'Villingen-Schwenningen am Ursprung des Neckars',
      expiry: { mm: '', dd: '', yyyy: '' },
      licence: '',
      terms: false,
    },
  });
  // Undefined until the scan button is pressed. The digits are the clock modulo 10000 without
  // padding, so a time ending in 0042 gives MORGA42.
  const [scan, setScan] = useState<string>();
  // Filled just when validation passes, because handleSubmit doesn't call its first callback for
  // an invalid form. An earlier result therefore stays on screen after a failed attempt.
  const [sent, setSent] = useState('');
  // Repeats the form's country as page state so that choosing one renders the page again with the
  // matching states. A cleared selection becomes the empty string.
  const [country, setCountry] = useState('');
  // DEU gives two states and the dropdown appears; SGS or no country gives an empty list and the
  // dropdown is not mounted at all.
  const statesOfCountry = states[country] ?? [];
  // Lists the fields that use input below, in the order they are drawn. Dropdowns and the checkbox
  // use bound and are absent. A new field made with input needs its name here too, at its place on
  // the page.
  const { onSubmitEditingHandler } = useFormReturnKeyHandler({
    orderedFormNames: ['firstName', 'lastName', 'phone', 'city', 'expiry', 'licence'],
    setFocus,
    control,
  });
  const bound = <Name extends keyof DriverForm>(formName: Name) => ({ control, formName });
  // Adds the return key behaviour to bound. Props written after the spread override it, which is
  // how the licence field, the last in the order, gets 'done' in place of 'next'.
  const input = <Name extends keyof DriverForm>(formName: Name) => ({
    ...bound(formName),
    returnKeyType: 'next' as const,
    onSubmitEditing: onSubmitEditingHandler(formName),
  });

  return (
    <>
      <FormErrors title="Please check these fields:" formStates={formState} errorToKeyMap={errorLines} />
      <Section title="A form">
        <FormFieldInput
          {...input('firstName')}
          label="First name*"
          fieldRequiredErrorMessage="Enter your first name."
          isChipField
        />
        <FormFieldInput
          {...input('lastName')}
          label="Nachname, wie er auf Ihrem Führerschein steht*"
          fieldRequiredErrorMessage="Geben Sie Ihren Nachnamen so ein, wie er auf Ihrem Führerschein steht."
          hasClearFocusButton
        />
        <FormFieldInput {...input('phone')} label="Phone" usePhone isOptional isChipField minAllowed={6} />
        <FormFieldInput {...input('city')} label="City*" isChipField maxLength={60} />
        <FormFieldDropDown
          {...bound('country')}
          label="Ausstellendes Land des Führerscheins*"
          dropDownItems={countries}
          preselectedItem={countries[1]}
          onSelect={value => setCountry(value ?? '')}
          useWheel
        />
        {statesOfCountry.length > 0 && (
          <FormFieldDropDown {...bound('state')} label="State*" dropDownItems={statesOfCountry} useWheel />
        )}
        <FormDate
          {...input('expiry')}
          label="Expiry date (DD/MM/YYYY)*"
          dateFormat="DD/MM/YYYY"
          placeholder={{ mm: 'MM', dd: 'DD', yyyy: 'YYYY' }}
          validate={validateFormDate({
            defaultErrorMessage: 'Enter the expiry date.',
            invalidFormType: 'Enter the expiry date.',
            dateInPast: 'The licence has expired.',
          })}
        />
        <FormFieldInput
          {...input('licence')}
          label="Licence number"
          isOptional
          isChipField
          customContent={scan}
          returnKeyType="done"
        />
        <FormTextField label="Member since" content="2019" />
        <FormCheckbox
          {...bound('terms')}
          label="Ich habe die Allgemeinen Geschäftsbedingungen gelesen und stimme ihnen zu."
          errorMessage="Accept the terms to go on."
        />
        <Button width="100%" label="Send" onPress={handleSubmit(form => setSent(JSON.stringify(form)))} />
        <Button
          width="100%"
          variant="secondary"
          label="Scan a licence"
          onPress={() => setScan(`MORGA${Date.now() % 10000}`)}
        />
        <Text variant="bodySm">{sent}</Text>
      </Section>
    </>
  );
}
