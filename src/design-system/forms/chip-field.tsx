import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { tx } from '@/localization';

import { IconButton } from '../components/icon-button';
import { FirstLine, Text } from '../components/text';
import { Icon, type IconName } from '../icons';
import { BorderRadiuses, Colors, IconSize, Padding, Spacing, Strokes } from '../theme';
import { fieldStyles } from './styles';

interface ChipFieldProps {
  chipContent: string;
  onChipXPress: () => void;
  /** The red border. */
  error?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  chipContainerStyle?: StyleProp<ViewStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
}

/** A filled field, folded to a chip with an X. */
export function ChipField({
  chipContent,
  onChipXPress,
  error = false,
  containerStyle,
  chipContainerStyle,
  iconWrapperStyle,
}: ChipFieldProps) {
  return (
    <View style={[styles.box, error && styles.boxInError, containerStyle]}>
      <View style={[styles.chip, chipContainerStyle]}>
        <Text flexStyle={styles.chipText}>{chipContent}</Text>
        <View style={[styles.iconWrapper, iconWrapperStyle]}>
          <IconButton
            name="x2"
            size={IconSize.small}
            color={Colors.primary1}
            viewStyle={styles.icon}
            buttonAccessibilityLabel={`${tx('standard_button_clear')} ${chipContent}`}
            onPress={onChipXPress}
          />
        </View>
      </View>
    </View>
  );
}

interface ErrorMessageProps {
  text: string;
  /** Red when absent. */
  color?: ColorValue;
  /** "caution2" when absent. */
  iconName?: IconName;
  style?: StyleProp<ViewStyle>;
  /** "errorMessageContainer" when absent. */
  testID?: string;
}

/** The line under a field that failed. */
export function ErrorMessage({
  text,
  color = Colors.utilityError,
  iconName = 'caution2',
  style,
  testID = 'errorMessageContainer',
}: ErrorMessageProps) {
  return (
    <View accessibilityLiveRegion="polite" style={[styles.message, style]} testID={testID}>
      <FirstLine variant="bodySm">
        <Icon name={iconName} size={IconSize.small} color={color} testID="errorMessageIcon" />
      </FirstLine>
      <Text variant="bodySm" color={color} flexStyle={styles.messageText}>
        {text}
      </Text>
    </View>
  );
}

interface FormTextFieldProps {
  label: string;
  content?: string;
  style?: StyleProp<ViewStyle>;
}

/** A value that can't be changed, with its label. */
export function FormTextField({ label, content, style }: FormTextFieldProps) {
  return (
    <View style={[fieldStyles.container, style]}>
      <Text variant="bodySmBold">{label}</Text>
      {content !== undefined && <Text>{content}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    // At least: text may be set larger.
    minHeight: Spacing.large,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: Padding.quark,
    // As high as an input, so that nothing moves when the field folds.
    paddingVertical: 6,
    backgroundColor: Colors.primaryWhite,
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary6,
  },
  boxInError: { borderColor: Colors.utilityError },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.secondary3,
    borderRadius: BorderRadiuses.small,
  },
  chipText: { flexShrink: 1, paddingHorizontal: Padding.nano, paddingVertical: Padding.quark },
  iconWrapper: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    borderLeftWidth: Strokes.hairline,
    borderLeftColor: Colors.secondary5,
  },
  // With the margin that every icon button has, a target of more than 48.
  icon: { padding: Padding.nano },
  message: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
  messageText: { flexShrink: 1 },
});
