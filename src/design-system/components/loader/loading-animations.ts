import { Colors } from '../../theme';

export interface LoadingAnimation {
  /** The part of the ring that runs around. */
  runner: string;
  /** The ring that it runs on. */
  track: string;
  /** A disc inside the ring, with the K on it. */
  disc?: string;
  letter?: string;
}

/** The animations that a `Loader` can play. */
export const loadingAnimations = {
  greenCircle: { runner: Colors.primary1, track: Colors.primary5 },
  // The track is a shade darker than what lies below it, so the white is seen on white pages too.
  whiteCircle: { runner: Colors.white, track: Colors.primaryBlackTransparent5 },
  /** The K in green on clear white. */
  greenKWhiteClearBack: {
    runner: Colors.primary1,
    track: Colors.primary5,
    disc: Colors.white,
    letter: Colors.primary1,
  },
  /** The K in white on green. */
  whiteKGreenBack: {
    runner: Colors.white,
    track: Colors.primary3,
    disc: Colors.primary1,
    letter: Colors.white,
  },
} satisfies Record<string, LoadingAnimation>;
