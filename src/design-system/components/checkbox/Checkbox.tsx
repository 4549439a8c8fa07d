import { isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  Pressable,
  View,
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { IconName } from '../../icons';
import { Colors, IconSize, Padding, Spacing, useAppTheme } from '../../theme';
import { Icon } from '../icon';
import { FirstLine, Text } from '../text';
import { checkboxStyles, CheckboxTestID } from './styles';

export type CheckboxStatus = 'checked' | 'unchecked' | 'disabled' | 'error';

export interface CheckboxProps {
  /** Right of the box. Its words are the label for screen readers. */
  title?: string | ReactElement;
  /** The look, "unchecked" when absent. A "disabled" box still reports presses. */
  status?: CheckboxStatus;
  /** A press on the box, on the title or on a plain `appendableElement`. */
  onPress?: (event: GestureResponderEvent) => void;
  /** Takes the place of `onPress` for the title. */
  secondaryPressFunction?: (event: GestureResponderEvent) => void;
  /** Follows the title in its row, such as a link. */
  appendableElement?: string | ReactElement;
  /** An icon at the end of the row. */
  rightIconName?: IconName;
  /** The line under the row while the status is "error". */
  errorMessage?: string;
  /** The room to touch around the box, 12 on each side when absent. */
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  /** "Checkbox_Pressable" when absent. */
  testID?: string;
}

export function Checkbox({
  title,
  status = 'unchecked',
  onPress,
  secondaryPressFunction,
  appendableElement,
  rightIconName,
  errorMessage,
  hitSlop = touchMargin,
  style,
  testID = CheckboxTestID.Checkbox_Pressable,
}: CheckboxProps) {
  const { component } = useAppTheme();
  const sheet = component.checkbox;
  const look = looks[status] ?? looks.unchecked;
  const isError = status === 'error';
  const label = textOf(title);

  const row = (
    <View style={[sheet.container, !isError && style]}>
      <FirstLine variant="bodySm" paddingTop={Padding.quark}>
        <Pressable
          accessible
          accessibilityRole="checkbox"
          aria-checked={status === 'checked'}
          accessibilityState={{ disabled: status === 'disabled' }}
          accessibilityLabel={isError ? `${label} error needs attention` : label}
          hitSlop={hitSlop}
          onPress={onPress}
          testID={testID}
        >
          <Icon
            name={look.icon}
            size={IconSize.large}
            color={Colors.primaryWhite}
            style={sheet.checkboxMargin}
            testID={look.testID}
          />
        </Pressable>
      </FirstLine>
      <View style={checkboxStyles.textContainer}>
        <Text
          // The box says it. Links in it are stops of their own.
          importantForAccessibility={label === title && !secondaryPressFunction ? 'no' : 'auto'}
          variant="bodySm"
          flexStyle={checkboxStyles.label}
          onPress={secondaryPressFunction ?? onPress}
          testID={CheckboxTestID.Label}
        >
          {title}
        </Text>
        {appendableElement && (
          <Text
            variant="bodySm"
            flexStyle={checkboxStyles.textTwo}
            onPress={typeof appendableElement === 'string' ? onPress : undefined}
            testID={CheckboxTestID.LabelTwo}
          >
            {appendableElement}
          </Text>
        )}
      </View>
      {rightIconName && (
        <FirstLine variant="bodySm" paddingTop={Padding.quark} style={sheet.rightIcon}>
          <Icon
            name={rightIconName}
            size={IconSize.medium}
            color={Colors.primaryBlack}
            testID={CheckboxTestID.Disabled_Icon}
          />
        </FirstLine>
      )}
    </View>
  );
  if (!isError) return row;

  return (
    <View style={style}>
      {row}
      <View style={checkboxStyles.errorContainer}>
        <FirstLine variant="bodySm" style={checkboxStyles.errorIcon}>
          <Icon name="caution2" size={IconSize.small} color={Colors.utilityError} />
        </FirstLine>
        <Text
          variant="bodySm"
          color={Colors.utilityError}
          flexStyle={checkboxStyles.errorText}
          testID={CheckboxTestID.Error_Message}
        >
          {errorMessage}
        </Text>
      </View>
    </View>
  );
}

/** Brings the box to a target of 48. */
const touchMargin = {
  top: Spacing.xxxSmall,
  bottom: Spacing.xxxSmall,
  left: Spacing.xxxSmall,
  right: Spacing.xxxSmall,
};

const looks = {
  checked: { icon: 'checkboxChecked', testID: CheckboxTestID.Checked_Icon },
  unchecked: { icon: 'checkboxUnchecked', testID: CheckboxTestID.UnChecked_Icon },
  disabled: { icon: 'checkboxDisabled', testID: CheckboxTestID.Disabled_Icon },
  error: { icon: 'checkboxError', testID: CheckboxTestID.Error_Icon },
} as const;

/** The words inside an element. A `TextLink` has them in `text`. */
function textOf(node: ReactNode): string {
  if (typeof node === 'string') return node;
  if (!isValidElement<{ children?: ReactNode; text?: ReactNode }>(node)) return '';
  const { text, children = text } = node.props;
  return Array.isArray(children) ? children.map(textOf).join('') : textOf(children);
}
