// Lengths, in density-independent units.

/** Gaps, margins and offsets. */
export const Spacing = {
  zero: 0,
  smallest: 2,
  quark: 4,
  nano: 8,
  xxxxSmall: 10,
  xxxSmall: 12,
  xxSmall: 16,
  xSmall: 20,
  small: 24,
  xsMedium: 28,
  sMedium: 30,
  medium: 32,
  large: 40,
  xLarge: 48,
  xxLarge: 56,
  xxxLarge: 64,
  huge: 72,
  giant: 80,
  giantPlus: 100,
  jumbo: 225,
} as const;

/** The twin of Spacing, for the inside of a box. Mind the small l of `xlarge`. */
export const Padding = {
  zero: 0,
  smallest: 2,
  quark: 4,
  nano: 8,
  xxxxSmall: 10,
  xxxSmall: 12,
  xxSmall: 16,
  xsSmall: 18,
  xSmall: 20,
  small: 24,
  xsMedium: 28,
  medium: 32,
  large: 40,
  xlarge: 48,
  xxLarge: 56,
  xxxLarge: 64,
  huge: 72,
  giant: 80,
  giantPlus: 100,
  xxGiant: 189,
} as const;

export const Sizes = {
  small: 5,
  medium: 10,
  large: 20,
  xLarge: 26,
  largeMedium: 34,
  xxLarge: 48,
  xxxLarge: 64,
  xxxxLarge: 80,
  giantPlus: 100,
} as const;

export const IconSize = {
  xSmall: 12,
  small: 16,
  medium: 20,
  xMedium: 22,
  large: 24,
  xLarge: 32,
  xxLarge: 40,
  xxxLarge: 60,
  xxxxLarge: 68,
  huge: 78,
} as const;

/** Widths of lines and borders. */
export const Strokes = {
  hairline: 1,
  thin: 2,
  thick: 4,
  heavy: 8,
} as const;

export const BorderRadiuses = {
  small: 4,
  medium: 8,
  large: 16,
  xLarge: 24,
  xxLarge: 60,
  pill: 800,
} as const;
