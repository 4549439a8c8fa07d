import { Pressable, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, TextInput } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import {
  LOCATION_INPUT_HEIGHT,
  LocationInputContainerTestID,
  locationInputStyles,
  locationPermissionBtnID,
} from './styles';
import { useLocationInput } from './useLocationInput';

interface LocationInputProps {
  /** The field is for the return branch of a one-way trip. */
  isOneWay?: boolean;
  placeholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Looks like a text field, and opens the search for a branch. */
export function LocationInput({
  isOneWay = false,
  placeholder = tx('dashboard_search_placeholder'),
  containerStyle,
}: LocationInputProps) {
  const { enterLocation, checkFGLocationPermissionAndGoToMap } = useLocationInput(isOneWay);
  return (
    <View style={containerStyle}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={placeholder}
        onPress={enterLocation}
        testID={LocationInputContainerTestID}
      >
        <TextInput
          placeholder={placeholder}
          placeholderTextColor={Colors.secondary7}
          editable={false}
          focusable={false}
          pointerEvents="none"
          aria-hidden
          height={LOCATION_INPUT_HEIGHT}
          style={locationInputStyles.field}
        />
      </Pressable>
      {/* Beside the field, not in it: neither a press nor a screen reader takes the one for the other. */}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tx('background_location_prominent_disclosure_title')}
        onPress={() => void checkFGLocationPermissionAndGoToMap()}
        style={locationInputStyles.icon}
        testID={locationPermissionBtnID}
      >
        <Icon name="sendLocation" size={IconSize.medium} color={Colors.primary1} />
      </TouchableOpacity>
    </View>
  );
}
