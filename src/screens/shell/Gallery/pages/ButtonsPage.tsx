/*
 * Lays out the buttons by crossing their options, so that each combination can be compared with
 * its neighbours. Variants, loading and disabled are shown on both surfaces; sizes and rows follow
 * on their own. The presses lead nowhere, and loading is a fixed state that does not end.
 */
import { View } from 'react-native';

import { LDTButton } from '@/components/LDTButton/LDTButton';
import { Button } from '@/design-system';
import { Colors, Spacing } from '@/design-system/theme';

import { Section } from '../Section';

/**
 * A variant added here appears on both surfaces without further changes.
 */
const variants = ['primary', 'secondary'] as const;
/**
 * Handed to Section and to the buttons alike, so that background and button look change together.
 */
const surfaces = [false, true];
const sizes = ['large', 'medium', 'small'] as const;

/**
 * Each variant has one plain button and two rows of two: idle and loading, each enabled and
 * disabled. That makes 5 buttons per variant, 10 per surface and 20 in all. The state is spread
 * last, and its empty object leaves loading unset. In the rows at the end the colour decides the
 * rest: any but primary1 is titled and set as disabled.
 */
export function ButtonsPage() {
  return (
    <>
      {surfaces.map(onColor => (
        <Section key={String(onColor)} title={onColor ? 'On green' : 'On white'} onColor={onColor}>
          {variants.map(variant => (
            <View key={variant} style={{ gap: Spacing.nano }}>
              <Button label="Continue" width="100%" variant={variant} onColor={onColor} />
              {[{}, { loading: true }].map((state, index) => (
                <View key={index} style={{ flexDirection: 'row', gap: Spacing.nano }}>
                  {[false, true].map(disabled => (
                    <Button
                      key={String(disabled)}
                      label={disabled ? 'Disabled' : 'Call us'}
                      leftIconName="phone1"
                      width="100%"
                      containerStyle={{ flex: 1 }}
                      {...{ variant, onColor, disabled, ...state }}
                    />
                  ))}
                </View>
              ))}
            </View>
          ))}
        </Section>
      ))}
      <Section title="Sizes">
        {sizes.map(size => (
          <View key={size} style={{ flexDirection: 'row', gap: Spacing.nano }}>
            <Button label={size} size={size} width="100%" containerStyle={{ flex: 1 }} />
            <Button label={size} size={size} rightIconName="add" width="100%" containerStyle={{ flex: 1 }} />
            <Button label={size} size={size} loading width="100%" containerStyle={{ flex: 1 }} />
          </View>
        ))}
        <Button
          label="Zahlungsmethode zum Profil hinzufügen und Reservierung abschließen"
          width="100%"
          rightIconName="chevronRight"
        />
      </Section>
      <Section title="Rows">
        {[Colors.primary1, Colors.secondary6].map(color => (
          <LDTButton
            key={color}
            title={color === Colors.primary1 ? 'Nach Fahrzeugklasse filtern' : 'Disabled'}
            disabled={color !== Colors.primary1}
            labelColor={color}
            leftIconProps={{ name: 'car', color }}
            rightIconProps={{ name: 'info', color }}
            borderBottom
            onPress={() => undefined}
          />
        ))}
      </Section>
    </>
  );
}
