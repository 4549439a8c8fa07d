/*
 * Shows a deal's title over its picture, with a spinner until the picture has loaded. The weekend
 * special uses a bundled image and so needs neither address nor spinner; other deals load theirs
 * from the address.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { Colors, images } from '@/design-system/theme';
import { usePictureHeight } from '../usePictureHeight';
import { styles, TestId } from './styles';

interface DealPictureProps {
  address: string;
  title: string;
  /** Has a picture of the app. */
  isWeekendSpecial: boolean;
}

/** The title of a deal on its picture. */
export function DealPicture({ address, title, isWeekendSpecial }: DealPictureProps) {
  // Keeps the address that finished loading instead of a yes or no, so a new address brings the
  // spinner back without a reset: after "a" has loaded, "b" differs from it until its own load
  // ends. At first both are empty for a deal without a picture, and no spinner shows. onLoadEnd
  // also fires on failure, so a broken picture does not spin forever.
  const [loadedAddress, setLoadedAddress] = useState('');
  const minHeight = usePictureHeight(237);
  return (
    <View style={[styles.picture, { minHeight }]}>
      {isWeekendSpecial && (
        <Image
          source={images.weekendSpecialDeals}
          accessible={false}
          style={StyleSheet.absoluteFill}
          testID={TestId.weekendPicture}
        />
      )}
      {!isWeekendSpecial && address !== '' && (
        <Image
          source={address}
          accessible={false}
          onLoadEnd={() => setLoadedAddress(address)}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!isWeekendSpecial && address !== loadedAddress && <ActivityIndicator color={Colors.primary1} />}
      {title !== '' && (
        <Text
          variant="headingMdBold"
          color={Colors.primaryWhite}
          accessibilityRole="header"
          flexStyle={styles.title}
          testID={TestId.title}
        >
          {title}
        </Text>
      )}
    </View>
  );
}
