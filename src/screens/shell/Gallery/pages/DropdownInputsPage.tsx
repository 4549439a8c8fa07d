/*
 * Shows the dropdown input in two settings: one driven by page state and one fixed with a
 * preselection and an error. The first section sends each selection through choose, which updates
 * the state that feeds both the input and the section title. The second ignores selections, so its
 * appearance doesn't depend on what is picked.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { DropdownInput, TextInput } from '@/design-system';

import { Section } from '../Section';

/**
 * Each value is the position in the list, so regions[10] below and selectedValue 10 name the same
 * entry. Inserting a region earlier in the list shifts that pair.
 */
const regions = [
  'Baden-Württemberg',
  'Bayern',
  'Berlin',
  'Brandenburg',
  'Bremen',
  'Hamburg',
  'Hessen',
  'Mecklenburg-Vorpommern',
  'Niedersachsen',
  'Nordrhein-Westfalen',
  'Kreisfreie Stadt in der Verwaltungsgemeinschaft am Oberen Bodensee',
].map((label, value) => ({ label, value }));

export function DropdownInputsPage() {
  const [region, setRegion] = useState<number | null>(null);
  const [choices, setChoices] = useState(0);
  // A null report clears the region and still raises the count. Region 0 shows as 0 in the title,
  // because ?? replaces just null and undefined.
  const choose = (value: number | null) => {
    setRegion(value);
    setChoices(choices + 1);
  };
  return (
    <>
      <Section title={`Chosen: ${region ?? 'none'}, told: ${choices}`}>
        <View>
          <DropdownInput
            label="Region"
            required
            placeholder="Type or choose"
            items={regions}
            selectedValue={region ?? undefined}
            onSelectItem={choose}
          />
        </View>
        <TextInput label="City" value="" />
      </Section>
      <Section title="With a label, a first choice and an error">
        <View>
          <DropdownInput
            label="Ausstellendes Bundesland"
            expandLabel="Alle"
            items={regions}
            preselectedValue={regions[10]}
            selectedValue={10}
            onSelectItem={() => {}}
            errorMessage="Bitte wählen Sie das Bundesland, das Ihren Führerschein ausgestellt hat."
          />
        </View>
      </Section>
    </>
  );
}
