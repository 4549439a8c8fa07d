import { View } from 'react-native';

import { TextButton, TextButtonWithIcon } from '@/design-system';
import { Spacing } from '@/design-system/theme';

import { Section } from '../Section';

const textSizes = ['large', 'medium', 'small', 'body', 'bodySmBold'] as const;

export function TextButtonsPage() {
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
                textSize={textSize}
                onColor={onColor}
                leftIconName="edit1"
                rightIconName="chevronRight"
              />
            </View>
          ))}
        </Section>
      ))}
      <Section title="Several lines">
        <TextButton
          multiline
          underlined
          textSize="medium"
          style={{ paddingVertical: Spacing.nano }}
          title="Allgemeine Geschäftsbedingungen für die Vermietung von Fahrzeugen an Privatkunden"
        />
      </Section>
    </>
  );
}
