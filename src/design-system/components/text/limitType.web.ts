import type { TextStyle } from 'react-native';

import { getFontScale } from '@/platform/app';

/** A browser knows no `maxFontSizeMultiplier`. Only type of style sheets grows there, so this is the size as drawn. */
export const limitType = (
  { fontSize = 0, lineHeight = 0 }: TextStyle,
  largest?: number | null,
): TextStyle | undefined =>
  largest && largest < getFontScale()
    ? { fontSize: fontSize * largest, lineHeight: lineHeight * largest }
    : undefined;
