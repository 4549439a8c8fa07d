/*
 * Shows the current country's flag with a chevron, as one button that leaves the action to its
 * caller. Screen readers hear the navigation title together with the country.
 */
import { Pressable } from 'react-native';

import { nameWithValue } from '@/foundation/texts';
import { tx } from '@/localization';
import { Colors, IconSize } from '../../theme';
import { Icon } from '../icon';
import { TextInputTestIds } from '../text-input';
import { Flag } from './Flag';
import { phoneInputStyles as styles } from './styles';

interface FlagButtonProps {
  countryCode: string;
  /** For screen readers; the code when absent. */
  countryName?: string;
  onPress: () => void;
}

/**
 * Without a name, as before the countries have arrived, the label falls back to the code, such as
 * "GB".
 */
export function FlagButton({ countryCode, countryName = countryCode, onPress }: FlagButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={nameWithValue(tx('select_country_navigation_title'), countryName)}
      hitSlop={2}
      onPress={onPress}
      testID={TextInputTestIds.PhoneInput_ToggleIcon}
      style={styles.flagButton}
    >
      <Flag countryCode={countryCode} />
      <Icon name="chevronDown" size={IconSize.small} color={Colors.primary1} />
    </Pressable>
  );
}
