/*
 * Draws the signed-in form of the welcome banner: a greeting with the first name on the left, the
 * points on the right. All it shows, and the press handler, come from useWelcomeBanner, so it
 * takes no props.
 */
import { TouchableOpacity, View } from 'react-native';

import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { welcomeBannerStyle, WelcomeBannerTestIDs } from './styles';
import { useWelcomeBanner } from './useWelcomeBanner';

/** Name and points of the member; leads to the profile. */
export function AuthWelcomeBanner() {
  // The hook also reports whether a user is logged in, but that is not checked here. WelcomeBanner
  // makes the choice and renders this only for a member.
  const { memberFirstName, memberLoyaltyPoints, onPressAuthBanner } = useWelcomeBanner();
  // One touchable wraps both columns, so a press on the name, the points or the space between them
  // opens the profile.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPressAuthBanner}
      style={welcomeBannerStyle.banner}
      testID={WelcomeBannerTestIDs.authWelcomeBanner}
    >
      <View style={welcomeBannerStyle.name}>
        <Text variant="allCapsSmall" color={Colors.primaryWhite}>
          {tx('dashboard_loyalty_cell_authenticated_greeting_title')}
        </Text>
        <Text variant="bodyLg" color={Colors.primaryWhite} testID={WelcomeBannerTestIDs.memberFirstName}>
          {memberFirstName}
        </Text>
      </View>
      <View style={welcomeBannerStyle.points}>
        <Text variant="allCapsSmall" color={Colors.primaryWhite} textAlign="right">
          {tx('dashboard_loyalty_cell_authenticated_points_title')}
        </Text>
        <Text
          variant="bodyLgBold"
          color={Colors.primaryWhite}
          textAlign="right"
          testID={WelcomeBannerTestIDs.memberLoyaltyPoints}
        >
          {memberLoyaltyPoints}
        </Text>
      </View>
    </TouchableOpacity>
  );
}
