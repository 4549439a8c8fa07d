/*
 * Shows checkboxes and switches, some of which react to presses while others keep a fixed status.
 * Two booleans drive all that moves: isChecked links the first checkbox with both one-way
 * checkboxes, and isOn links the two switches. Pressing one therefore changes its partners too,
 * which shows both states at once.
 */
import { useState } from 'react';

import { OneWayCheckbox } from '@/components/OneWay/OneWayCheckbox';
import { Checkbox, Text, Toggle } from '@/design-system';
import { Colors } from '@/design-system/theme';

import { Section } from '../Section';

export function CheckboxesPage() {
  const [isChecked, setIsChecked] = useState(true);
  // The second switch shows the opposite and turns the new value round again: switched on it
  // reports true, isOn becomes false, and it is drawn as on while the first goes off.
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Section title="Statuses">
        <Checkbox
          title="Press me"
          status={isChecked ? 'checked' : 'unchecked'}
          onPress={() => setIsChecked(!isChecked)}
        />
        <Checkbox title="Unchecked" status="unchecked" />
        <Checkbox title="Disabled" status="disabled" />
        <Checkbox title="Error" status="error" errorMessage="Please accept the terms to go on" />
      </Section>
      <Section title="With more">
        <Checkbox title="Locations with Availability" status="checked" rightIconName="car5" />
        <Checkbox
          title="I accept the "
          appendableElement={
            <Text variant="bodySmLink" color={Colors.primary1} textDecorationLine="underline">
              rental terms
            </Text>
          }
        />
        <Checkbox title="Ich möchte Angebote, Neuigkeiten und Informationen über das Treueprogramm per E-Mail erhalten und kann das jederzeit widerrufen." />
      </Section>
      <Section title="Switches">
        <Toggle accessibilityLabel="On at first" value={isOn} onValueChange={setIsOn} />
        <Toggle accessibilityLabel="Off at first" value={!isOn} onValueChange={value => setIsOn(!value)} />
      </Section>
      <Section title="With help">
        <OneWayCheckbox isChecked={isChecked} onChange={setIsChecked} onIconPress={() => undefined} />
        <OneWayCheckbox
          isChecked={!isChecked}
          label="Für Einwegmieten ab meiner Abholstation geeignet"
          onChange={checked => setIsChecked(!checked)}
          onIconPress={() => undefined}
        />
      </Section>
    </>
  );
}
