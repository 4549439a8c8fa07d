/*
 * Draws the top bar with a back button and a controlled text field, whose text lives with the
 * caller. Typing goes out through `onChangeText` and stays only if it comes back as `value`. The
 * clear button follows `value` too, so it is there only while there is text.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ClearButton } from '@/components/ClearButton';
import { IconButton, TextInput } from '@/design-system';
import { Colors, IconSize, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { headerStyles as styles, LocationTestHeaderIDs } from './styles';

interface LocationSearchHeaderProps {
  value: string;
  onChangeText: (text: string) => void;
  /** The return key of the keyboard. */
  onSubmit: () => void;
  onClearIconPress: () => void;
  onIconPress: () => void;
  isOneWayReturn: boolean;
}

export function LocationSearchHeader({
  value,
  onChangeText,
  onSubmit,
  onClearIconPress,
  onIconPress,
  isOneWayReturn,
}: LocationSearchHeaderProps) {
  // Added to the bar's padding, so that its background reaches under the status bar while the row
  // stays below it.
  const { top } = useSafeAreaInsets();
  // Also the field's accessibility label, because the placeholder disappears once there is text.
  const placeholder = tx(
    isOneWayReturn ? 'locations_return_search_placeholder' : 'locations_pickup_search_placeholder',
  );
  // With `submitBehavior` at "submit" the return key reports without taking the focus, so the
  // keyboard stays open. Capitalising and correcting are off, so the text reaches the search as
  // typed, up to 100 characters.
  return (
    <View style={[styles.area, { paddingTop: top + Spacing.nano }]}>
      <View style={styles.row} testID={LocationTestHeaderIDs.header}>
        <IconButton
          name="chevronLeft"
          size={IconSize.small}
          color={Colors.primaryWhite}
          buttonAccessibilityLabel="{Go back}"
          onPress={onIconPress}
          viewStyle={styles.icon}
          testID={LocationTestHeaderIDs.leftIcon}
        />
        <TextInput
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
          submitBehavior="submit"
          returnKeyType="search"
          placeholder={placeholder}
          placeholderTextColor={Colors.secondary7}
          accessibilityLabel={placeholder}
          autoFocus
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          maxLength={100}
          containerStyle={styles.field}
          rightIcon={
            value ? (
              <ClearButton onPress={onClearIconPress} testID={LocationTestHeaderIDs.rightIcon} />
            ) : undefined
          }
        />
      </View>
    </View>
  );
}
