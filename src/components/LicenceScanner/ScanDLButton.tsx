/*
 * A link-like row with a camera icon that calls `onPress`; asking for permission and opening the
 * scanner are left to the caller, usually through `scan` of `useLicenceScanner`.
 */
import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { titleCase } from '@/foundation/texts';
import { tx } from '@/localization';
import { scanButtonStyles as styles, ScanDLButtonTestIds } from './styles';

interface ScanDLButtonProps {
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Offers to read a licence instead of typing it. Only in North America, where licences have such a barcode. */
export function ScanDLButton({ onPress, containerStyle }: ScanDLButtonProps) {
  // The whole row goes, and `containerStyle` with it, so a margin passed in leaves no gap behind.
  if (!isUserRegionInUSCA()) return null;

  // One string for the visible text and the accessibility label, so screen readers say what is
  // shown.
  const title = titleCase(tx('scan_dl_cta'));
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={onPress}
      style={[styles.row, containerStyle]}
      testID={ScanDLButtonTestIds.ScanDLButtonContainer}
    >
      <Icon
        name="camera"
        size={IconSize.large}
        color={Colors.primary1}
        testID={ScanDLButtonTestIds.ScanDLButtonIcon}
      />
      <Text
        variant="bodyLink"
        color={Colors.primary1}
        flexStyle={styles.title}
        testID={ScanDLButtonTestIds.ScanDLButtonTitle}
      >
        {title}
      </Text>
    </TouchableOpacity>
  );
}
