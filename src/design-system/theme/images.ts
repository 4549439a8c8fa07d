/*
 * Gives each bundled picture a key, so that its path is written in one place. The bundler resolves
 * every `require` while it builds, so a file that is moved or renamed without its path here breaks
 * the build, not just one screen. Keys do not always follow the file names: `kovaraSplashLogo` is
 * kovara-logo-round.png and `pypBG` is plusyourpoint_bg.png, so search for the path before
 * removing a file.
 */
import type { ImageRequireSource } from 'react-native';

/**
 * Returns its argument unchanged and is there for the types: `require` gives `any`, and passing
 * through here turns that into `ImageRequireSource`, so the entries below are typed without a cast
 * on each. The `require` has to stay at the call with its path written out, because the bundler
 * cannot follow a path that is handed over as a variable.
 */
const image = (source: ImageRequireSource) => source;

/** The pictures that the app brings along. */
export const images = {
  genericBackgroundImg: image(require('../../../assets/images/generic-background.png')),
  splash: image(require('../../../assets/images/splash.png')),
  sky: image(require('../../../assets/images/sky.png')),
  kovaraLogo: image(require('../../../assets/images/kovara-logo.png')),
  kovaraLogoPlus: image(require('../../../assets/images/kovara-logo-plus.png')),
  kovaraLogoPlusDark: image(require('../../../assets/images/kovara-logo-plus-dark.png')),
  kovaraSplashLogo: image(require('../../../assets/images/kovara-logo-round.png')),
  kovaraPlusBlack: image(require('../../../assets/images/kovara-plus-black.png')),
  kovaraPlusWhite: image(require('../../../assets/images/kovara-plus-white.png')),
  decorativeKGreen: image(require('../../../assets/images/decorative-k-green.png')),
  decorativeKWhite: image(require('../../../assets/images/decorative-k-white.png')),
  faceRecognition: image(require('../../../assets/images/face-recognition.png')),
  fingerprint: image(require('../../../assets/images/fingerprint.png')),
  joinNowUnauthBg: image(require('../../../assets/images/joinNowUnauthBg.png')),
  stayOnTopOfReservation: image(require('../../../assets/images/stay-on-top-of-reservation.png')),
  onboardingScene1: image(require('../../../assets/images/onboarding-scene-1.png')),
  onboardingScene2: image(require('../../../assets/images/onboarding-scene-2.png')),
  onboardingScene3: image(require('../../../assets/images/onboarding-scene-3.png')),
  onboardingScene4: image(require('../../../assets/images/onboarding-scene-4.png')),
  rewardsExplanationsBadge: image(require('../../../assets/images/rewards-explanations-badge.png')),
  wallet: image(require('../../../assets/images/wallet.png')),
  weekendSpecial: image(require('../../../assets/images/weekend-special.png')),
  weekendSpecialDeals: image(require('../../../assets/images/weekend_special_deals.jpg')),
  kamPattern: image(require('../../../assets/images/kma-pattern.png')),
  pypBanner: image(require('../../../assets/images/pyp_banner.png')),
  pypBG: image(require('../../../assets/images/plusyourpoint_bg.png')),
  enrollmentWelcome: image(require('../../../assets/images/enrollmentWelcome.png')),
};
