import type { ColorValue } from 'react-native';

import type { Money } from '@/client-library/records';
import { Text } from '@/design-system';
import type { TextVariant } from '@/design-system/theme';
import { splitPrice } from '@/foundation/texts';

interface AmountProps {
  price: Partial<Money> | null | undefined;
  variant: TextVariant;
  /** Of the cents and the mark. "bodyBold" when absent. */
  smallVariant?: TextVariant;
  /** Writes the symbol as small as the cents. */
  isSymbolSmall?: boolean;
  /** Points to a footnote: "*". */
  mark?: string;
  color?: ColorValue;
  testID?: string;
}

/** A price with small cents. */
export function Amount({
  price,
  variant,
  smallVariant = 'bodyBold',
  isSymbolSmall = false,
  mark = '',
  color,
  testID,
}: AmountProps) {
  const { before, whole, cents, after } = splitPrice(price);
  return (
    <Text variant={variant} color={color} testID={testID}>
      {isSymbolSmall ? (
        <Text variant={smallVariant} color={color}>
          {before}
        </Text>
      ) : (
        before
      )}
      {whole}
      <Text variant={smallVariant} color={color}>
        {cents + after + mark}
      </Text>
    </Text>
  );
}
