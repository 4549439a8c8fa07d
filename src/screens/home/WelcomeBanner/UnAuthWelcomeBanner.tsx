/*
 * Draws the guest's form of the welcome banner: logo and invitation, with a sign-in button beside
 * them, or below them when the user's text is large.
 */
import { Image, View } from 'react-native';

import { Text, TextButton } from '@/design-system';
import { Colors, images, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { welcomeBannerStyle, WelcomeBannerTestIDs } from './styles';
import { useWelcomeBanner } from './useWelcomeBanner';

/** What a guest misses, and the way to sign in. */
export function UnAuthWelcomeBanner() {
  const { signInClicked } = useWelcomeBanner();
  // Large text switches two styles together. The banner becomes a column, and the invitation gives
  // up its flex of 1, which in a row takes the width left by the button but in a column would act
  // on the height instead.
  const { isTextLarge } = useTextSize();
  return (
    <View
      style={[welcomeBannerStyle.banner, isTextLarge && welcomeBannerStyle.stacked]}
      testID={WelcomeBannerTestIDs.unAuthWelcomeBanner}
    >
      <View style={[welcomeBannerStyle.invitation, !isTextLarge && welcomeBannerStyle.besideButton]}>
        <Image
          source={images.kovaraPlusWhite}
          resizeMode="contain"
          style={welcomeBannerStyle.logo}
          testID={WelcomeBannerTestIDs.logo}
        />
        <Text
          variant="bodySmBold"
          color={Colors.primaryWhite}
          flexStyle={welcomeBannerStyle.invitationText}
          testID={WelcomeBannerTestIDs.title}
        >
          {tx('dashboard_loyalty_cell_title')}
        </Text>
      </View>
      <TextButton
        title={tx('dashboard_loyalty_cell_sign_in_title')}
        onColor
        onPress={signInClicked}
        testID={WelcomeBannerTestIDs.signInButton}
      />
    </View>
  );
}
