/*
 * Draws the design system's text buttons in each text size, first on white and then on green, and
 * ends with two long titles. Each row puts a plain, a disabled and an icon button side by side.
 * The icon buttons and both long ones share one press counter, whose value stands in the title of
 * the last section, so a press can be seen to arrive.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TextButton, TextButtonWithIcon } from '@/design-system';
import { Spacing } from '@/design-system/theme';

import { Section } from '../Section';

/**
 * The sizes double as React keys, so each may stand here once. `as const` keeps their literal
 * types, where a plain array would widen to string.
 */
const textSizes = ['large', 'medium', 'small', 'body', 'bodySmBold'] as const;

export function TextButtonsPage() {
  const [presses, setPresses] = useState(0);
  // Counts from the latest value instead of the one this render saw, so two presses before the
  // next render still add two.
  const press = () => setPresses(count => count + 1);
  return (
    <>
      {[false, true].map(onColor => (
        <Section key={String(onColor)} title={onColor ? 'On green' : 'On white'} onColor={onColor}>
          {textSizes.map(textSize => (
            <View key={textSize} style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
              <TextButton title="Learn more" textSize={textSize} onColor={onColor} underlined />
              <TextButton title="Disabled" textSize={textSize} onColor={onColor} disabled />
              <TextButtonWithIcon
                title="Edit"
                onPress={press}
                textSize={textSize}
                onColor={onColor}
                leftIconName="edit1"
                rightIconName="chevronRight"
              />
            </View>
          ))}
        </Section>
      ))}
      <Section title={`Several lines, pressed: ${presses}`}>
        <TextButton
          underlined
          textSize="medium"
          onPress={press}
          title="Mitgliedsnummer, E-Mail-Adresse oder Passwort vergessen?"
        />
        <TextButton
          multiline
          onPress={press}
          underlined
          textSize="medium"
          style={{ paddingVertical: Spacing.nano }}
          title="Allgemeine Geschäftsbedingungen für die Vermietung von Fahrzeugen an Privatkunden"
        />
      </Section>
    </>
  );
}
