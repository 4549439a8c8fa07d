/*
 * Draws one row in either of two shapes, both filled by `CardTexts`. With `onCardPress` the whole
 * row is one button with a chevron; without it the texts and the select button are separate touch
 * targets. That handler alone makes the choice, so a caller that passes it gets no select button,
 * even if it passes the other handlers too.
 */
import { TouchableOpacity, View } from 'react-native';

import { FirstLine, Icon, Text, type IconName } from '@/design-system';
import { Colors, IconSize, useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { cardStyles as styles, LocationSearchCardTestID, RightIconTestID, SelectCtaTestID } from './styles';

interface LocationSearchCardProps {
  name?: string;
  airportCode?: string;
  address?: string;
  iconName?: IconName;
  /** Makes the whole row a button, for what opens the map. */
  onCardPress?: () => void;
  /** The button of a branch, beside its texts. */
  onSelectPress?: () => void;
  /** The texts of a branch. */
  onLocationDetailsPress?: () => void;
  /**
   * Rows share the default id unless the caller gives one.
   */
  testID?: string;
}

/** A branch to select or read about, or a place that opens the map. */
export function LocationSearchCard({
  onCardPress,
  onSelectPress,
  onLocationDetailsPress,
  testID = LocationSearchCardTestID,
  ...texts
}: LocationSearchCardProps) {
  // Read before the early return, because hooks must run in the same order on each render, though
  // only the branch row uses it.
  const { isTextLarge } = useTextSize();
  if (onCardPress) {
    return (
      <TouchableOpacity accessibilityRole="button" onPress={onCardPress} style={styles.row} testID={testID}>
        <View style={styles.texts}>
          <CardTexts {...texts} />
        </View>
        <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} testID={RightIconTestID} />
      </TouchableOpacity>
    );
  }
  // Serves as the visible label and as the start of the spoken one, which adds the name so that a
  // screen reader can tell the buttons of neighbouring rows apart.
  const select = tx('location_cell_select_location_text');
  return (
    <View style={[styles.row, isTextLarge && styles.wrapping]} testID={testID}>
      <TouchableOpacity accessibilityRole="button" onPress={onLocationDetailsPress} style={styles.texts}>
        <CardTexts {...texts} />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${select} ${texts.name}`}
        hitSlop={SELECT_HIT_SLOP}
        onPress={onSelectPress}
        style={styles.select}
        testID={SelectCtaTestID}
      >
        <Text variant="bodyBold" color={Colors.primaryWhite}>
          {select}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

/** Makes the button's 40 a target of 48. */
const SELECT_HIT_SLOP = 4;

type CardTextsProps = Pick<LocationSearchCardProps, 'name' | 'airportCode' | 'address' | 'iconName'>;

/**
 * Name "Northport" with code "NPT" reads "Northport NPT". An empty address gives null and not the
 * empty string itself, since React Native wants strings inside a Text.
 */
const CardTexts = ({ name, airportCode, address, iconName }: CardTextsProps) => (
  <>
    {iconName && (
      <FirstLine variant="body">
        <Icon name={iconName} size={IconSize.large} color={Colors.primary1} testID={`Icon_${iconName}`} />
      </FirstLine>
    )}
    <View style={styles.lines}>
      <Text color={Colors.primary1}>{airportCode ? `${name} ${airportCode}` : name}</Text>
      {address ? <Text variant="bodyDisclaimer">{address}</Text> : null}
    </View>
  </>
);
