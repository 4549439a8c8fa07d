/*
 * Defines the text styles by name, each one a font face plus its measures. Line heights are 1.2
 * times the font size (18 gives 21.6), except 1.1 for `headingDisplay`, 1.3 for the `headingMd`
 * pair and 1.4 for the disclaimers. The all-caps entries space their letters by 0.08 of the size,
 * so 16 gives 1.28. `useTextSize` multiplies `lineHeight` by the phone's font scale, so each entry
 * needs a number there.
 */
import { StyleSheet } from 'react-native';

/**
 * `as const` keeps the weight a literal; widened to `string`, it would not fit the style type.
 */
const regular = { fontFamily: 'SourceSansPro-Regular', fontWeight: 'normal' } as const;
/**
 * Family and weight go together: the web registers the bold file under this family with weight
 * bold, and a mismatch could make the browser thicken it again.
 */
const bold = { fontFamily: 'SourceSansPro-Bold', fontWeight: 'bold' } as const;

/** The type scale. `Text` takes one of these by name. */
export const textStyles = StyleSheet.create({
  headingDisplay: {
    ...bold,
    fontSize: 36,
    lineHeight: 39.6,
    textDecorationLine: 'none',
    textTransform: 'none',
  },
  headingXl: { ...bold, fontSize: 28, lineHeight: 33.6, textDecorationLine: 'none', textTransform: 'none' },
  headingLg: {
    ...regular,
    fontSize: 24,
    lineHeight: 28.8,
    textDecorationLine: 'none',
    textTransform: 'none',
  },
  headingLgBold: {
    ...bold,
    fontSize: 24,
    lineHeight: 28.8,
    textDecorationLine: 'none',
    textTransform: 'none',
  },
  headingMd: { ...regular, fontSize: 20, lineHeight: 26, textDecorationLine: 'none', textTransform: 'none' },
  headingMdBold: { ...bold, fontSize: 20, lineHeight: 26, textDecorationLine: 'none', textTransform: 'none' },
  bodyLg: { ...regular, fontSize: 18, lineHeight: 21.6, textDecorationLine: 'none', textTransform: 'none' },
  bodyLgBold: { ...bold, fontSize: 18, lineHeight: 21.6, textDecorationLine: 'none', textTransform: 'none' },
  bodyLgLink: { ...bold, fontSize: 18, lineHeight: 21.6, textTransform: 'none' },
  body: { ...regular, fontSize: 16, lineHeight: 19.2, textDecorationLine: 'none', textTransform: 'none' },
  bodyBold: { ...bold, fontSize: 16, lineHeight: 19.2, textDecorationLine: 'none', textTransform: 'none' },
  bodyLink: {
    ...bold,
    fontSize: 16,
    lineHeight: 19.2,
    textDecorationLine: 'underline',
    textTransform: 'none',
  },
  bodySm: { ...regular, fontSize: 14, lineHeight: 16.8, textDecorationLine: 'none', textTransform: 'none' },
  bodySmBold: { ...bold, fontSize: 14, lineHeight: 16.8, textDecorationLine: 'none', textTransform: 'none' },
  bodySmLink: {
    ...bold,
    fontSize: 14,
    lineHeight: 16.8,
    textDecorationLine: 'underline',
    textTransform: 'none',
  },
  bodyDisclaimer: {
    ...regular,
    fontSize: 12,
    lineHeight: 16.8,
    textDecorationLine: 'none',
    textTransform: 'none',
  },
  bodyDisclaimerBold: {
    ...bold,
    fontSize: 12,
    lineHeight: 16.8,
    textDecorationLine: 'none',
    textTransform: 'none',
  },
  allCapsLg: { ...bold, fontSize: 16, lineHeight: 19.2, letterSpacing: 1.28, textDecorationLine: 'none' },
  allCaps: { ...bold, fontSize: 12, lineHeight: 14.4, letterSpacing: 0.96, textDecorationLine: 'none' },
  allCapsSmall: { ...bold, fontSize: 10, lineHeight: 12, letterSpacing: 0.8, textDecorationLine: 'none' },
});

/**
 * Follows the keys above: a new entry is allowed at once, and a removed one fails to compile
 * wherever it is still named.
 */
export type TextVariant = keyof typeof textStyles;
