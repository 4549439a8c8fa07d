import { Image, ImageBackground, StyleSheet } from 'react-native';

import { Text } from '@/design-system';
import { Colors, images, Padding, Spacing } from '@/design-system/theme';

interface KovaraPlusTruckBannerProps {
  text: string;
  testID: string;
}

/** A word on points where vans are rented, which can't be paid with them. */
export const KovaraPlusTruckBanner = ({ text, testID }: KovaraPlusTruckBannerProps) => (
  <ImageBackground
    source={images.kamPattern}
    resizeMode="cover"
    style={styles.banner}
    imageStyle={styles.pattern}
    testID={testID}
  >
    <Image source={images.kovaraPlusWhite} resizeMode="contain" style={styles.logo} />
    <Text variant="bodySm" color={Colors.primaryWhite} textAlign="center" flexStyle={styles.text}>
      {text}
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
