import { useWindowDimensions } from 'react-native';

import { textStyles, type TextVariant } from './text-styles';

const LARGE = 1.5;

/** How large people have set their text, for what shares a row with it. */
export function useTextSize() {
  const { fontScale } = useWindowDimensions();
  return {
    /** Columns become too narrow for words: put them below each other. */
    isTextLarge: fontScale >= LARGE,
    /** As drawn. An icon in the middle of a box of this height stands beside the text's first line. */
    lineHeightOf: (variant: TextVariant, maxFontSizeMultiplier = Infinity) =>
      textStyles[variant].lineHeight * Math.min(fontScale, maxFontSizeMultiplier),
  };
}
