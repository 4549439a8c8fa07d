/*
 * Lays out a scrolling page of three blocks and a closing link: the points balance, an invitation
 * to book, and a call about missing points. The balance and the actions come from
 * `useAboutPoints`, so only layout and texts are decided here. `Heading` opens the second and
 * third block.
 */
import { Image, View } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { Button, Icon, Screen, Text, type IconName } from '@/design-system';
import { Colors, IconSize, images } from '@/design-system/theme';
import { tx } from '@/localization';
import { LinkRow } from '../LinkRow';
import { AboutPointsTestIDs, styles } from './styles';
import { useAboutPoints } from './useAboutPoints';

/** The member's balance, how to redeem it, and whom to ask when points are missing. */
export function AboutPoints() {
  const { loyaltyPoints, handleStartReservation, handleContactUs, navigateToKovaraPlusProgramDetails } =
    useAboutPoints();
  // `bounces` acts on iOS and `overScrollMode` on Android, so both are needed to stop the page
  // from moving past its ends. The badge is kept from screen readers, and the `accessible` view
  // joins the number and its caption into one element, so that they are read together.
  return (
    <Screen
      hasFields={false}
      header={<BackHeader title={tx('about_points_title')} />}
      scrollProps={{ bounces: false, overScrollMode: 'never' }}
    >
      <View style={styles.block}>
        <Image
          source={images.rewardsExplanationsBadge}
          resizeMode="contain"
          accessible={false}
          style={styles.badge}
        />
        <View accessible>
          <Text variant="headingDisplay" textAlign="center">
            {loyaltyPoints}
          </Text>
          <Text textAlign="center">{tx('rewards_points_title')}</Text>
        </View>
      </View>

      <View style={[styles.block, styles.grey]}>
        <Heading icon="redeemPoints">{tx('about_points_redeeming_title')}</Heading>
        <Text textAlign="center">{tx('about_points_redeeming_text')}</Text>
        <Button
          label={tx('menu_start_a_reservation')}
          width="100%"
          onPress={handleStartReservation}
          containerStyle={styles.button}
          testID={AboutPointsTestIDs.startReservationButton}
        />
      </View>

      <View style={styles.block}>
        <Heading icon="mobile4">{tx('about_points_request_lost_title')}</Heading>
        <Text textAlign="center">{tx('about_points_request_lost_message')}</Text>
        <Button
          label={tx('standard_button_call')}
          variant="secondary"
          leftIconName="phone"
          width="100%"
          onPress={handleContactUs}
          containerStyle={styles.button}
          testID={AboutPointsTestIDs.callUsButton}
        />
      </View>

      <LinkRow
        title={tx('rewards_welcome_kovara_plus_program_details')}
        onPress={navigateToKovaraPlusProgramDetails}
        testID={AboutPointsTestIDs.kovaraPlusDetailsButton}
      />
    </Screen>
  );
}

/**
 * The fragment adds no view of its own, so icon and text become direct children of the block and
 * follow its layout. The header role lets screen readers announce the text as a heading.
 */
const Heading = ({ icon, children }: { icon: IconName; children: string }) => (
  <>
    <Icon name={icon} size={IconSize.xxLarge} color={Colors.primaryBlack} />
    <Text variant="bodyLgBold" textAlign="center" accessibilityRole="header">
      {children}
    </Text>
  </>
);
