/** The animations that a `Loader` can play. */
export const loadingAnimations = {
  greenCircle: 'greenCircle',
  whiteCircle: 'whiteCircle',
  /** The K in green on clear white. */
  greenKWhiteClearBack: 'greenKWhiteClearBack',
  /** The K in white on green. */
  whiteKGreenBack: 'whiteKGreenBack',
} as const;

export type LoadingAnimation = keyof typeof loadingAnimations;
