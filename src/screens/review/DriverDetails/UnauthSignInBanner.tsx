/*
 * Draws a banner with a logo, a short invitation and a sign-in button. It keeps no state and does
 * not decide when to appear: SignInInvitation does that.
 */
import { Image, View } from 'react-native';

import { Button, Text } from '@/design-system';
import { images } from '@/design-system/theme';
import { tx } from '@/localization';
import { bannerStyle } from './styles';

interface UnauthSignInBannerProps {
  /**
   * Called on a press of the button only; the rest of the banner does not react.
   */
  handleSignInClicked: () => void;
}

/** Invites guests to sign in before they type what their profile knows. */
export const UnauthSignInBanner = ({ handleSignInClicked }: UnauthSignInBannerProps) => (
  <View style={bannerStyle.banner}>
    <View style={bannerStyle.row}>
      <Image source={images.kovaraPlusBlack} resizeMode="contain" style={bannerStyle.logo} />
      <View style={bannerStyle.divider} />
      <Text variant="bodySm" flexStyle={bannerStyle.text}>
        {tx('reservation_driver_info_signin')}
      </Text>
    </View>
    <Button label={tx('login_action_title')} variant="secondary" width="100%" onPress={handleSignInClicked} />
  </View>
);
