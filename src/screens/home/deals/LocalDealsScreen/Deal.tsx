/*
 * Draws a deal as a touchable card, with the picture filling it from behind and the caption at its
 * lower end. The least height follows the window through usePictureHeight, while the address of
 * the picture is picked by the width that the list hands over.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/design-system';
import { Colors, images } from '@/design-system/theme';
import { getImageUrl } from '@/foundation/images';
import { tx } from '@/localization';
import { ContractSubTypeName } from '@/state/constants/booking';
import type { DealEntry } from '../deal-entry';
import { usePictureHeight } from '../usePictureHeight';
import { styles } from './styles';

interface DealProps {
  item: DealEntry;
  onDealPress: () => void;
  /** Addresses of the picture, by width. */
  image: DealEntry['image'];
  /** The width that the picture fills. */
  width: number;
  /** For a card that stands alone. */
  disablePaddingBottom: boolean;
  testID: string;
}

/** A deal as a picture with its caption. */
export function Deal({ item, onDealPress, image, width, disablePaddingBottom, testID }: DealProps) {
  // 220 for windows up to 412 wide, and 440 for one of 824. It is a minimum, so a long caption can
  // still make the card taller.
  const minHeight = usePictureHeight(220);
  // The entry that useLocalDeals builds for the special has no image, so its title decides that
  // the app's own picture is used.
  const isWeekendSpecial = item.short_title === ContractSubTypeName.WEEKEND_SPECIAL;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onDealPress}
      style={[styles.deal, { minHeight }, !disablePaddingBottom && styles.gap]}
      testID={testID}
    >
      <Image
        source={isWeekendSpecial ? images.weekendSpecial : getImageUrl(image, width)}
        accessible={false}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.caption}>
        <Text variant="headingMdBold" color={Colors.primaryWhite}>
          {item.short_title}
        </Text>
        <Text variant="bodySm" color={Colors.primaryWhite}>
          {`${item.small_description} ${tx('deals_weekendspecial_termsapply')}`}
        </Text>
      </View>
    </TouchableOpacity>
  );
}
