/*
 * Lays out the member's balance on the left and, on the right, either a button or a text that says
 * why there is none. useKovaraPlusBanner works out the state, the words and the handlers; this
 * component adds the truck case and the layout. When days are already redeemed on the review
 * screen, an arrow label above and two lines below the balance appear as well. On the screen for
 * redeeming points the right part is left out, since that is where its button would lead.
 */
import { Image, ImageBackground, TouchableOpacity, View } from 'react-native';

import { Icon, Text, TextButton } from '@/design-system';
import { ArrowView } from '@/design-system/components/arrow-view';
import { Colors, IconSize, images, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { SolvaneClubBannerIds, styles } from './styles';
import { useKovaraPlusBanner } from './useKovaraPlusBanner';

/**
 * With no props given, the hook alone chooses between button and text. shouldShowNotEnoughPoints
 * doesn't remove the button by itself: the hook still compares the balance with the points of the
 * booked class.
 */
export interface KovaraPlusBannerProps {
  /** No class on the screen can be had for the member's points. */
  shouldShowNotEnoughPoints?: boolean;
  /** There nothing can be paid with points. */
  isTruckLocation?: boolean;
  /** Keeps the line beside the balance at such a branch. */
  showDivider?: boolean;
}

/** A member's points, and what can be done with them on the screen where it stands. */
export function KovaraPlusBanner({
  shouldShowNotEnoughPoints = false,
  isTruckLocation = false,
  showDivider = false,
}: KovaraPlusBannerProps) {
  // Called for truck locations too, because hooks have to run in every render. The truck case is
  // applied further down, where it overrides showTextButton and replaces the title.
  const banner = useKovaraPlusBanner(shouldShowNotEnoughPoints);
  const { isTextLarge } = useTextSize();
  // At a truck location the line needs showDivider; elsewhere it is there by default. Large text
  // drops it later on, because the halves are then stacked and a right border would separate
  // nothing.
  const hasDivider = (!isTruckLocation || showDivider) && !banner.isRedeemPointsScreen;
  // The arrow label and the redeemed block hang on the same flag, so they come and go together. In
  // that block the line with the days can be pressed and leads to redemption, while the line with
  // the points is plain text. The label of the pressable line joins title and value, so a screen
  // reader speaks both as one link.
  return (
    <View>
      {banner.showHasRedeemedPoints && (
        <ArrowView
          borderColor={Colors.primaryWhite}
          backgroundColor={Colors.primaryWhite}
          testID={SolvaneClubBannerIds.arrowLabel}
        >
          <Text variant="bodyBold" textAlign="center" flexStyle={styles.label}>
            {tx('redemption_enabled_title')}
          </Text>
        </ArrowView>
      )}
      <ImageBackground
        source={images.kamPattern}
        resizeMode="cover"
        style={styles.banner}
        imageStyle={styles.pattern}
        testID={SolvaneClubBannerIds.banner}
      >
        <View style={[styles.row, isTextLarge && styles.stacked]}>
          <View style={[styles.balance, hasDivider && !isTextLarge && styles.divider]}>
            <Image source={images.kovaraPlusWhite} resizeMode="contain" style={styles.logo} />
            <View style={styles.fill}>
              <Text variant="bodySm" color={Colors.primaryWhite}>
                {tx('redemption_header_points_header')}
              </Text>
              <Text variant="headingMdBold" color={Colors.primaryWhite}>
                {banner.memberLoyaltyPoints}
              </Text>
            </View>
          </View>
          {!banner.isRedeemPointsScreen && (
            <View style={styles.fill} testID={SolvaneClubBannerIds.rightPart}>
              {banner.showTextButton && !isTruckLocation ? (
                <TextButton
                  title={banner.getButtonTitle()}
                  onColor
                  underlined
                  multiline
                  onPress={banner.toggleShowPoints}
                  style={styles.button}
                  labelStyle={styles.buttonLabel}
                  testID={SolvaneClubBannerIds.textButton}
                />
              ) : (
                <Text
                  variant="bodySm"
                  color={Colors.primaryWhite}
                  textAlign="center"
                  maxLines={isTruckLocation ? 4 : undefined}
                  testID={SolvaneClubBannerIds.textWithoutButton}
                >
                  {isTruckLocation ? tx('truck_location_vehicle_no_redemption_auth') : banner.getTitle()}
                </Text>
              )}
            </View>
          )}
        </View>
        {banner.showHasRedeemedPoints && (
          <View testID={SolvaneClubBannerIds.redeemedBlock}>
            <TouchableOpacity
              accessibilityRole="link"
              accessibilityLabel={`${tx('redemption_days_value_title')} ${banner.daysRedeemedString}`}
              onPress={banner.onPressDaysRedeeming}
              style={[styles.line, styles.lined]}
            >
              <Text color={Colors.primaryWhite} flexStyle={styles.fill}>
                {tx('redemption_days_value_title')}
              </Text>
              <Text variant="bodyBold" color={Colors.primaryWhite} textDecorationLine="underline">
                {banner.daysRedeemedString}
              </Text>
              <Icon name="chevronRight" size={IconSize.small} color={Colors.primaryWhite} />
            </TouchableOpacity>
            <View style={styles.line}>
              <Text color={Colors.primaryWhite} flexStyle={styles.fill}>
                {tx('redemption_points_value_title')}
              </Text>
              <Text variant="bodyBold" color={Colors.primaryWhite}>
                {tx('rewards_benefits_user_points', null, { points: String(banner.pointsRedeemed) }, true)}
              </Text>
            </View>
          </View>
        )}
      </ImageBackground>
    </View>
  );
}
