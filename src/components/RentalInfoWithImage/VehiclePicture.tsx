/*
 * Draws a car's picture in a box of fixed size, with a spinner over it until loading has ended, in
 * success or failure.
 */
import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp } from 'react-native';

import { Colors, Spacing } from '@/design-system/theme';

interface VehiclePictureProps {
  address: string;
  /**
   * Applied after the base style, so the caller can replace its size and negative margin.
   */
  style?: StyleProp<ImageStyle>;
}

export function VehiclePicture({ address, style }: VehiclePictureProps) {
  // Nothing sets this back to true, so a new address needs a new instance; RentalInfoWithImage
  // gets one by using the address as key.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View testID="VehiclePicture" style={[styles.picture, style]}>
      <Image
        source={address}
        accessible={false}
        contentFit="contain"
        onLoadEnd={() => setIsLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <ActivityIndicator color={Colors.primary1} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Shrinks beside long texts, so that all of the car can be seen.
  picture: {
    flexShrink: 1,
    width: 300,
    height: 169,
    marginLeft: -Spacing.large,
    justifyContent: 'center',
  },
});
