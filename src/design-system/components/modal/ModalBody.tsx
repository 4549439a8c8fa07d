import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ColorValue,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { ModalId } from '@/foundation/constants';
import { FollowKeyboard, KeyboardAwareScrollView } from '@/platform/keyboard';
import { asMessage, tapsOnList } from '@/platform/taps';
import { Colors, useAppTheme } from '../../theme';
import { OverScreen } from '../screen/ScreenLayer';
import { parseModalChildren } from './sections';
import { styles } from './styles';
import { useModalBody } from './useModalBody';

export interface ModalBodyProps {
  /** Shows this modal while it is the visible one. Empty for a modal that only `forceVisible` shows. */
  id: ModalId | '';
  /** Shows it whatever the store holds. */
  forceVisible?: boolean;
  /** Hides it when its screen loses focus; on when absent. */
  dismissOnNavigation?: boolean;
  /** The card takes the full height, and its body doesn't scroll by itself. */
  fullScreen?: boolean;
  /** Somebody types in it: then all of it scrolls, and the field stays above the keyboard. */
  hasField?: boolean;
  /** Height of the card at most. When absent "75%", and "90%" where all of it scrolls. */
  maxHeight?: number | `${number}%`;
  /** The parts. Titles, close buttons and `ModalControl`s go to the header, buttons to the footer. */
  children?: ReactNode;
  /** Without children: what stands above the body. */
  header?: ReactNode;
  /** Without children: what scrolls. */
  body?: ReactNode;
  /** Without children: what stands below the body. */
  footer?: ReactNode;
  /** The backdrop. */
  backgroundColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  /** Of the backdrop. */
  testID?: string;
  containerTestID?: string;
}

/**
 * Height of a screen, counted in text of normal size, below which a long title and two buttons could leave no room for
 * the body between them. There they scroll with it.
 */
const LEAST_HEIGHT = 500;

/** Between a field and the keyboard: room for its error and the first button. */
const ROOM_BELOW_FIELD = 112;

/** Lies over its whole screen, wherever in it it stands. Mounted at all times. */
export function ModalBody({
  id,
  forceVisible = false,
  dismissOnNavigation = true,
  fullScreen = false,
  hasField = false,
  maxHeight,
  children,
  backgroundColor = Colors.primaryBlackTransparent,
  containerStyle,
  cardStyle,
  testID,
  containerTestID,
  ...sections
}: ModalBodyProps) {
  const { component } = useAppTheme();
  const { height, fontScale } = useWindowDimensions();
  const isShown = useModalBody({ id, forceVisible, dismissOnNavigation, backgroundColor });
  if (!isShown) return null;

  const { header, body, footer } = children ? parseModalChildren(children) : sections;
  const scrollsWhole = hasField || (!fullScreen && height / fontScale < LEAST_HEIGHT);
  const WholeScroll = hasField ? FieldScroll : ScrollView;
  const heightCap = { maxHeight: maxHeight ?? (scrollsWhole ? '90%' : '75%') } as const;
  return (
    <OverScreen>
      <View
        ref={asMessage}
        importantForAccessibility="yes"
        testID={testID}
        style={[StyleSheet.absoluteFill, styles.bodyContainer, { backgroundColor }]}
      >
        <View testID={containerTestID} style={[component.modal.root, containerStyle]}>
          <View style={[styles.card, cardStyle, fullScreen ? { height: '100%' } : heightCap]}>
            {scrollsWhole ? (
              <WholeScroll {...tapsOnList} keyboardShouldPersistTaps="handled">
                <View>{header}</View>
                <View style={styles.bodyScrollView}>{body}</View>
                {footer}
              </WholeScroll>
            ) : (
              <>
                <View>{header}</View>
                {fullScreen ? (
                  body
                ) : (
                  <ScrollView
                    {...tapsOnList}
                    keyboardShouldPersistTaps="handled"
                    style={styles.bodyScrollView}
                  >
                    {body}
                  </ScrollView>
                )}
                {footer}
              </>
            )}
          </View>
        </View>
      </View>
    </OverScreen>
  );
}

const FieldScroll = (props: ScrollViewProps) => (
  <FollowKeyboard>
    <KeyboardAwareScrollView {...tapsOnList} {...props} bottomOffset={ROOM_BELOW_FIELD} />
  </FollowKeyboard>
);
