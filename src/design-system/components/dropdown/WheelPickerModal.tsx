import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { Portal } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { tx } from '@/localization';
import { holdBackKey } from '@/navigation/back-key';

import { Padding, Spacing, Strokes, useAppTheme } from '../../theme';
import { Text } from '../text';
import { WheelPickerModalTestId } from './test-ids';
import { Wheel, type WheelHandle, type WheelProps } from './Wheel';

export interface WheelPickerModalProps<Value> {
  isVisible?: boolean;
  wheelProps: WheelProps<Value>;
  /** Closes the sheet. The back key does what the button does. */
  onDonePress?: () => void;
  modalContainerStyle?: StyleProp<ViewStyle>;
  innerModalContainerStyle?: StyleProp<ViewStyle>;
  wheelHeaderStyle?: StyleProp<ViewStyle>;
  doneButtonStyle?: StyleProp<ViewStyle>;
}

/** A sheet at the bottom of the screen with a wheel to choose from. */
export function WheelPickerModal<Value>({ isVisible = false, ...picker }: WheelPickerModalProps<Value>) {
  return isVisible ? (
    <WhileScreenShows>
      <OpenPicker {...picker} />
    </WhileScreenShows>
  ) : null;
}

/** A sheet lies over the whole app: it would stay when a link leads away from its screen. */
function WhileScreenShows({ children }: { children: ReactNode }) {
  return useIsFocused() ? children : null;
}

function OpenPicker<Value>({
  wheelProps,
  onDonePress,
  modalContainerStyle,
  innerModalContainerStyle,
  wheelHeaderStyle,
  doneButtonStyle,
}: Omit<WheelPickerModalProps<Value>, 'isVisible'>) {
  const { colors } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const wheel = useRef<WheelHandle>(null);
  const rows = wheelProps.options?.map(({ label }) => label).join('\n');

  // Pressed while the wheel still turned: the caller first takes the row, and draws again, so that its newest handler
  // knows it.
  const [earlyPresses, setEarlyPresses] = useState(0);
  const finish = useEffectEvent(withLayoutAnimation(onDonePress));
  useEffect(() => {
    if (earlyPresses > 0) finish();
  }, [earlyPresses]);

  const handleDone = () => {
    if (wheel.current?.reportRowInBand()) setEarlyPresses(earlyPresses + 1);
    else withLayoutAnimation(onDonePress)();
  };
  const handleBack = useEffectEvent(handleDone);
  useEffect(() => holdBackKey(() => handleBack()), []);

  return (
    <Portal>
      <View style={[styles.layer, modalContainerStyle]}>
        <View
          style={[
            styles.sheet,
            { paddingBottom: bottom, backgroundColor: colors.secondary3, borderColor: colors.secondary5 },
            innerModalContainerStyle,
          ]}
        >
          <View style={[styles.header, { backgroundColor: colors.primaryWhite }, wheelHeaderStyle]}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityHint="Click Here after selection to close"
              testID={WheelPickerModalTestId.done}
              hitSlop={Padding.xxSmall}
              onPress={handleDone}
              style={[styles.done, doneButtonStyle]}
            >
              <Text accessible={false} variant="bodyLgBold" color={colors.primary1}>
                {tx('done_button_title_key')}
              </Text>
            </TouchableOpacity>
          </View>
          {/* A new list gets a new wheel, which starts on the choice and not where the old one stood. */}
          <Wheel key={rows} {...wheelProps} ref={wheel} />
        </View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 999 },
  sheet: { marginTop: 'auto', borderWidth: Strokes.hairline },
  // At least: text may be set larger.
  header: { minHeight: Spacing.xxLarge, padding: Padding.xxSmall },
  done: { alignItems: 'flex-end' },
});
