import { Image, Text, View } from 'react-native';

import { images } from '@/design-system/theme';
import { getColorScheme, getVersion } from '@/platform/app';

import { darkColors, lightColors, styles } from './styles';

/** The brand, while there is nothing else to show. */
export function Start() {
  const colors = getColorScheme() === 'dark' ? darkColors : lightColors;
  return (
    <View style={[styles.page, { backgroundColor: colors.page }]}>
      <Image
        source={images.decorativeKWhite}
        style={styles.road}
        tintColor={colors.road}
        accessible={false}
      />
      <Image
        source={require('../../../../assets/images/kovara-logo-white.png')}
        style={styles.logo}
        resizeMode="contain"
        accessibilityLabel="Kovara"
      />
      <Text style={styles.version}>{getVersion()}</Text>
    </View>
  );
}
