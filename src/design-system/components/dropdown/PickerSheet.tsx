import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import Portal from 'react-native-paper/lib/module/components/Portal/Portal';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { tx } from '@/localization';
import { holdBackKey } from '@/navigation/back-key';
import { asMessage } from '@/platform/taps';

import { Padding, Spacing, Strokes, useAppTheme, useTextSize } from '../../theme';
import { coverScreen } from '../modal-aware-view';
import { useReaderFocus } from '../modal/useReaderFocus';
import { Text } from '../text';
import { WheelPickerModalTestId } from './test-ids';

export interface PickerSheetProps {
  /** What is chosen from. */
  children: ReactNode;
  onDonePress: () => void;
  /** What the back key does; the same as the button when absent. */
  onBackPress?: () => void;
  /** Beside the button. */
  title?: string;
  /** Of the layer over the app. */
  modalContainerStyle?: StyleProp<ViewStyle>;
  /** Of the sheet. */
  innerModalContainerStyle?: StyleProp<ViewStyle>;
  wheelHeaderStyle?: StyleProp<ViewStyle>;
  doneButtonStyle?: StyleProp<ViewStyle>;
}

/** A sheet at the bottom of the phone, with a button that ends the choice. */
export function PickerSheet(props: PickerSheetProps) {
  // It lies over the whole app, and would stay when a link leads away from its screen.
  return useIsFocused() ? <OpenSheet {...props} /> : null;
}

function OpenSheet({
  children,
  onDonePress,
  onBackPress = onDonePress,
  title,
  modalContainerStyle,
  innerModalContainerStyle,
  wheelHeaderStyle,
  doneButtonStyle,
}: PickerSheetProps) {
  const { colors } = useAppTheme();
  const { isTextLarge } = useTextSize();
  const { bottom } = useSafeAreaInsets();
  const handleBack = useEffectEvent(onBackPress);
  useEffect(() => holdBackKey(() => handleBack()), []);
  // It stays open otherwise, and would cover the sheet.
  useEffect(() => Keyboard.dismiss(), []);
  useEffect(coverScreen, []);

  return (
    <Portal>
      <View ref={asMessage} style={[styles.layer, modalContainerStyle]}>
        <View
          style={[
            styles.sheet,
            { paddingBottom: bottom, backgroundColor: colors.secondary3, borderColor: colors.secondary5 },
            innerModalContainerStyle,
          ]}
        >
          <View
            style={[
              styles.header,
              isTextLarge && styles.wrapping,
              { backgroundColor: colors.primaryWhite },
              wheelHeaderStyle,
            ]}
          >
            {title !== undefined && <SheetTitle>{title}</SheetTitle>}
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityHint="Click Here after selection to close"
              testID={WheelPickerModalTestId.done}
              hitSlop={Padding.xxSmall}
              onPress={onDonePress}
              style={[styles.done, doneButtonStyle]}
            >
              <Text variant="bodyLgBold" color={colors.primary1}>
                {tx('done_button_title_key')}
              </Text>
            </TouchableOpacity>
          </View>
          {children}
        </View>
      </View>
    </Portal>
  );
}

/** A component of its own, since the sheet is drawn a moment after its owner. */
function SheetTitle({ children }: { children: string }) {
  return (
    <Text
      ref={useReaderFocus()}
      accessible
      accessibilityRole="header"
      variant="bodyLgBold"
      flexStyle={styles.title}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 999 },
  sheet: { marginTop: 'auto', borderWidth: Strokes.hairline },
  // At least: text may be set larger.
  header: {
    minHeight: Spacing.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
  },
  title: { flexShrink: 1 },
  /** The button goes below a large title that needs the width. */
  wrapping: { flexWrap: 'wrap' },
  done: { flexGrow: 1, alignItems: 'flex-end' },
});
