import { Image, ImageBackground, StyleSheet } from 'react-native';

import { Text } from '@/design-system';
import { Colors, images, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

export const UnAuthTruckBannerTestIDs = {
  banner: 'unAuthTruckBanner',
  text: 'unAuthTruckBannerText',
} as const;

/** Tells guests that a truck can't be paid with points. */
export const UnAuthKovaraPlusTruckBanner = () => (
  <ImageBackground
    source={images.kamPattern}
    resizeMode="cover"
    style={styles.banner}
    imageStyle={styles.pattern}
    testID={UnAuthTruckBannerTestIDs.banner}
  >
    <Image source={images.kovaraPlusWhite} resizeMode="contain" style={styles.logo} />
    <Text
      variant="bodySm"
      color={Colors.primaryWhite}
      textAlign="center"
      flexStyle={styles.text}
      testID={UnAuthTruckBannerTestIDs.text}
    >
      {tx('truck_location_vehicle_no_redemption_unauth')}
    </Text>
  </ImageBackground>
);

const styles = StyleSheet.create({
  banner: {
    width: '100%',
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    backgroundColor: Colors.primary1,
  },
  /** As high as the banner, which grows with its text. */
  pattern: { height: '100%' },
  /** In the shape of the picture, and large enough to be read. */
  logo: { width: 72, height: 14 },
  text: { flex: 1 },
});
