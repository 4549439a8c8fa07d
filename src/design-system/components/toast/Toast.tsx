import { useEffect } from 'react';
import {
  Pressable,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { ToastId } from '@/foundation/constants';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { hideToast } from '@/state/app-slices';
import { selectToastVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { Colors } from '../../theme';
import { OverScreen } from '../screen/ScreenLayer';
import { Text } from '../text';
import { ToastPositionOptions, ToastTestIds, type ToastPosition } from './constants';
import { announceToast } from './missing-toasts';
import { placement, styles } from './styles';
import { useKeyboard } from './useKeyboard';

export interface ToastProps {
  /** Shows it while it is the visible one. `ToastControl` gives it. */
  toastId?: ToastId;
  text?: string;
  /** "top" when absent. */
  position?: ToastPosition;
  /** Right above the keyboard, in place of `position`. */
  positionBasedOnKeyboard?: boolean;
  /** White when absent. */
  textColor?: ColorValue;
  /** Style of the bar. */
  style?: StyleProp<ViewStyle>;
  /** `ToastControl` gives it. */
  onPress?: () => void;
  /** Milliseconds until it hides, 5000 when absent; null keeps it. */
  autoDimissTimeout?: number | null;
  textFlexStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  /** The last word on the layer that places the bar. */
  animatedViewStyles?: StyleProp<ViewStyle>;
  /** The words when `text` has none. */
  getDebugText?: () => string;
  /** "pressableContainer" when absent. */
  testID?: string;
}

interface ToastUIProps extends ToastProps {
  /** Where the top of the keyboard puts the toast. */
  toastPosition: number;
  isKeyboardVisible: boolean;
}

function ToastUI({
  toastId,
  text,
  position = ToastPositionOptions.top,
  positionBasedOnKeyboard = false,
  textColor = Colors.primaryWhite,
  style,
  onPress,
  autoDimissTimeout = 5000,
  textFlexStyle,
  textContainerStyle,
  animatedViewStyles,
  getDebugText,
  testID = ToastTestIds.pressableContainer,
  toastPosition,
  isKeyboardVisible,
}: ToastUIProps) {
  useEffect(() => {
    if (!toastId || autoDimissTimeout === null) return undefined;
    // When the same toast waits a second time it stays, and its time starts anew.
    const timer = setInterval(
      withLayoutAnimation(() => hideToast(toastId)),
      autoDimissTimeout,
    );
    return () => clearInterval(timer);
  }, [toastId, autoDimissTimeout]);

  // Leaving the screen makes room for the next toast.
  useEffect(() => (toastId ? () => hideToast(toastId) : undefined), [toastId]);

  const aboveKeyboard = isKeyboardVisible ? { top: toastPosition } : placement.bottom;
  return (
    <View
      accessible={false}
      aria-live="polite"
      pointerEvents="box-none"
      style={[
        styles.layer,
        positionBasedOnKeyboard ? aboveKeyboard : placement[position],
        animatedViewStyles,
      ]}
    >
      <Pressable onPress={onPress} testID={testID} style={[styles.bar, style]}>
        <View style={[styles.content, textContainerStyle]}>
          <Text variant="bodyDisclaimerBold" color={textColor} flexStyle={textFlexStyle}>
            {text || getDebugText?.()}
          </Text>
        </View>
      </Pressable>
    </View>
  );
}

function ToastOfStore(props: ToastProps) {
  const { toastId } = props;
  const isVisible = useAppSelector(state => !!toastId && selectToastVisible(state) === toastId);
  const keyboard = useKeyboard();
  useEffect(() => (toastId ? announceToast(toastId) : undefined), [toastId]);

  return (
    isVisible && (
      <OverScreen>
        <ToastUI {...props} {...keyboard} />
      </OverScreen>
    )
  );
}

/** A bar over the screen that shows while the store names its id; `Toast.ToastUI` is its look alone. */
export const Toast = Object.assign(ToastOfStore, { ToastUI });
