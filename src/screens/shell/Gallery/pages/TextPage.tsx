/*
 * Draws one sample line for each variant among the keys of `textStyles`, so a variant added to the
 * theme turns up here by itself, followed by a short bullet and a long one in a smaller variant.
 */
import { BulletText, Text } from '@/design-system';
import { textStyles, type TextVariant } from '@/design-system/theme';

import { Section } from '../Section';

export function TextPage() {
  return (
    <>
      <Section title="Variants">
        {(Object.keys(textStyles) as TextVariant[]).map(variant => (
          <Text key={variant} variant={variant}>
            {variant}: Größe 1.234,56 €
          </Text>
        ))}
      </Section>
      <Section title="Bullets">
        <BulletText>Bring your driving licence.</BulletText>
        <BulletText variant="bodySm">
          Die Kreditkarte muss auf den Namen des Hauptfahrers ausgestellt und bei der Abholung noch gültig
          sein.
        </BulletText>
      </Section>
    </>
  );
}
