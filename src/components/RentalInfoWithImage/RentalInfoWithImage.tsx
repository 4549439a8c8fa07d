/*
 * Lays out the texts of a rental and, when there is an address, the picture of its car. The text
 * size picks the layout: a row with the picture beside the texts, or a column with the picture
 * below them once text is large. The same switch picks the picture's style and whether the car
 * class is kept narrow. Title, car class and picture vanish when empty, while the subtitle and the
 * "#" line are drawn in any case.
 */
import { StyleSheet, View, type ColorValue, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '@/design-system/components/text';
import { Padding, useTextSize, type TextVariant } from '@/design-system/theme';

import { CheckedInBadge } from '@/design-system';
import { VehiclePicture } from './VehiclePicture';

export const RentalInfoWithImageTestID = 'RentalInfoWithImage';
export const TitleTestID = 'Title';
export const CarClassTestID = 'CarClass';

interface RentalInfoWithImageProps {
  /**
   * Empty counts as absent, so no text and no bottom padding are left behind.
   */
  title?: string;
  /** "headingXl" when absent. */
  titleTextVariant?: TextVariant;
  /**
   * Comes after the block's own title style, so it wins where both set the same property.
   */
  titleFlexStyle?: StyleProp<TextStyle>;
  /** The caption of the confirmation number. */
  subtitle?: string;
  /** "allCaps" when absent. */
  subtitleTextVariant?: TextVariant;
  /** Shown behind a "#". */
  confirmationNumberText?: string;
  /** "headingMd" when absent. */
  confirmationNumberTextVariant?: TextVariant;
  /**
   * At most 220 wide beside a picture; without one, or with large text, it has the full width.
   */
  carClass?: string;
  /** Address of the vehicle's picture. */
  image?: string;
  /** Puts the checked-in badge above the title. */
  checkedIn?: boolean;
  backgroundColor?: ColorValue;
  /** "RentalInfoWithImage" when absent. */
  testID?: string;
}

export function RentalInfoWithImage({
  title,
  titleTextVariant = 'headingXl',
  titleFlexStyle,
  subtitle,
  subtitleTextVariant = 'allCaps',
  confirmationNumberText,
  confirmationNumberTextVariant = 'headingMd',
  carClass,
  image,
  checkedIn = false,
  backgroundColor,
  testID = RentalInfoWithImageTestID,
}: RentalInfoWithImageProps) {
  // Read once for the whole block, since row, picture style and class width must change together.
  const { isTextLarge } = useTextSize();
  return (
    <View
      testID={testID}
      style={[styles.block, isTextLarge ? styles.column : styles.row, { backgroundColor }]}
    >
      <View style={styles.texts}>
        {checkedIn && (
          <View style={styles.badge}>
            <CheckedInBadge />
          </View>
        )}
        {title ? (
          <Text variant={titleTextVariant} flexStyle={[styles.title, titleFlexStyle]} testID={TitleTestID}>
            {title}
          </Text>
        ) : null}
        <Text variant={subtitleTextVariant} flexStyle={styles.subtitle}>
          {subtitle}
        </Text>
        <View style={styles.number}>
          <Text variant={confirmationNumberTextVariant} selectable={false}>
            #
          </Text>
          <Text variant={confirmationNumberTextVariant} selectable>
            {confirmationNumberText}
          </Text>
        </View>
        {carClass ? (
          <Text
            variant="bodySm"
            flexStyle={image && !isTextLarge && styles.besidePicture}
            testID={CarClassTestID}
          >
            {carClass}
          </Text>
        ) : null}
      </View>
      {image ? (
        <VehiclePicture
          key={image}
          address={image}
          style={isTextLarge ? styles.pictureBelow : styles.pictureBeside}
        />
      ) : null}
    </View>
  );
}

/**
 * The two picture styles override the base of VehiclePicture. Beside the texts, its fixed 300 by
 * 169 becomes automatic and the ratio sets the height: 240 wide gives 135 high.
 */
const styles = StyleSheet.create({
  block: { paddingLeft: Padding.xxSmall },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { paddingRight: Padding.xxSmall },
  texts: { maxWidth: '100%', paddingTop: Padding.small },
  badge: { paddingBottom: Padding.xxSmall },
  title: { paddingBottom: Padding.xxSmall },
  subtitle: { paddingBottom: Padding.nano },
  // Names of models are long, and would push the picture off the screen.
  besidePicture: { maxWidth: 220 },
  /** Takes what the texts leave free, so that neither covers the other and nothing of the car is cut off. */
  pictureBeside: {
    flex: 1,
    maxWidth: 300,
    width: 'auto',
    height: 'auto',
    aspectRatio: 16 / 9,
    alignSelf: 'center',
    marginLeft: 0,
  },
  pictureBelow: { alignSelf: 'center', marginLeft: 0 },
  number: { flexDirection: 'row', paddingBottom: Padding.xxSmall },
});
