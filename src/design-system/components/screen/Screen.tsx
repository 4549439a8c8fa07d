import { useState, type ReactNode, type Ref } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type ColorValue,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  FollowKeyboard,
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardStickyView,
  type KeyboardAwareScrollViewRef,
} from '@/platform/keyboard';
import { tapsOnList } from '@/platform/taps';
import { Colors, Spacing } from '../../theme';
import { HeaderAbove } from '../modal/ScreensWithHeader';
import { ModalAwareAccessibleView } from '../modal-aware-view';
import { Toasts, type ToastTexts } from '../toast';
import { CallModals } from './CallModals';
import { ScreenFooter } from './ScreenFooter';
import { ScreenLayer } from './ScreenLayer';

export interface ScreenProps {
  /** A `Header`, with what belongs right below it. Absent where the layout of a stack draws one. */
  header?: ReactNode;
  /** The content. */
  children?: ReactNode;
  /** Buttons, one below the other. They stay in reach, also above the keyboard where it leaves room for them. */
  footer?: ReactNode;
  /**
   * In place of `footer`: what reaches down to the edge of the phone and keeps its own texts clear of it, such as a price
   * bar or a `PullUpDrawer`. The keyboard covers it.
   */
  bottomBar?: ReactNode;
  /** What the toasts say that can show here, right above the footer or the bar. */
  toasts?: ToastTexts;
  /** Modals of its own, over the whole screen. It has a `LoadingModal` and a `DefaultErrorModal` already. */
  modals?: ReactNode;
  /** What follows when people close the `DefaultErrorModal`. */
  onErrorClosed?: () => void;
  /** False for content that fills the screen or scrolls by itself, such as a map, a web page or a list. */
  scrolls?: boolean;
  /** False where nobody types. The screen opens a little sooner then, which counts for those that the app starts with. */
  hasFields?: boolean;
  /** Gets the scroll view. */
  scrollRef?: Ref<ScrollView>;
  /** What else the scroll view takes: its events, rows that stay at its top. */
  scrollProps?: Omit<ScrollViewProps, 'children' | 'style' | 'contentContainerStyle'>;
  /** Of the view around the content. */
  contentStyle?: StyleProp<ViewStyle>;
  /** White when absent. */
  backgroundColor?: ColorValue;
  testID?: string;
}

/** What every screen stands in. */
export function Screen({
  header,
  footer,
  bottomBar,
  toasts,
  modals,
  onErrorClosed,
  scrolls = true,
  hasFields = true,
  contentStyle,
  backgroundColor = Colors.primaryWhite,
  testID,
  ...content
}: ScreenProps) {
  const { bottom } = useSafeAreaInsets();
  const ScrollingPage = hasFields ? FormPage : TextPage;
  const Page = scrolls ? ScrollingPage : StillPage;
  const isAtEdge = !footer && !bottomBar;
  return (
    <View style={[styles.fill, { backgroundColor }]} testID={testID}>
      <ScreenLayer
        page={
          <ModalAwareAccessibleView style={styles.fill}>
            <HeaderAbove />
            {header}
            <Page
              {...content}
              edge={bottom}
              // What a bar shows has to be whole, so that the content gives way to it.
              bodyStyle={[styles.body, !bottomBar && styles.aboveFooter]}
              contentStyle={[styles.content, contentStyle, isAtEdge && endingAbove(bottom, contentStyle)]}
              footer={
                (toasts || footer) && (
                  <>
                    {toasts && <Toasts texts={toasts} edge={isAtEdge ? bottom + Spacing.nano : 0} />}
                    {footer && <ScreenFooter>{footer}</ScreenFooter>}
                  </>
                )
              }
              backgroundColor={backgroundColor}
            />
            {bottomBar}
          </ModalAwareAccessibleView>
        }
      />
      {modals}
      <CallModals onErrorClosed={onErrorClosed} />
    </View>
  );
}

/** The phone's own space at its lower edge comes on top of the padding that the content has. */
function endingAbove(edge: number, content: StyleProp<ViewStyle>): ViewStyle {
  const {
    padding,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(content) ?? {};
  return { paddingBottom: edge + (typeof paddingBottom === 'number' ? paddingBottom : 0) };
}

interface PageProps
  extends Pick<
    ScreenProps,
    'children' | 'footer' | 'scrollRef' | 'scrollProps' | 'contentStyle' | 'backgroundColor'
  > {
  /** Of the view around what scrolls. */
  bodyStyle: StyleProp<ViewStyle>;
  /** Height of the phone's own space at its lower edge. The keyboard covers it, so all else rises by less. */
  edge: number;
}

/** Between a field and what covers the page below it: room for its error. */
const ROOM_BELOW_FIELD = Spacing.large;

/** What a keyboard takes of the screen, about. No phone tells before it opens. */
const KEYBOARD_HEIGHT = 300;
/** What a field needs with its label. */
const LEAST_ROOM = 100;

/** The field with the focus stays in sight. The footer comes along with the keyboard where there is room for both. */
function FormPage({
  children,
  footer,
  scrollRef,
  scrollProps,
  contentStyle,
  backgroundColor,
  bodyStyle,
  edge,
}: PageProps) {
  const [bodyHeight, setBodyHeight] = useState(Infinity);
  const [footerHeight, setFooterHeight] = useState(edge);
  const footerRises = bodyHeight - (KEYBOARD_HEIGHT - edge) >= LEAST_ROOM;
  /** How much of the footer stays where it is, and is covered. */
  const footerBelow = footerRises ? edge : footerHeight;
  return (
    <FollowKeyboard>
      <View onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)} style={bodyStyle}>
        <KeyboardAwareScrollView
          {...tapsOnList}
          keyboardShouldPersistTaps="handled"
          {...scrollProps}
          // It gets a scroll view that can do one thing more.
          ref={scrollRef as Ref<KeyboardAwareScrollViewRef>}
          extraKeyboardSpace={-footerBelow}
          bottomOffset={footerHeight - footerBelow + ROOM_BELOW_FIELD}
          contentContainerStyle={contentStyle}
        >
          {children}
        </KeyboardAwareScrollView>
      </View>
      {footer && (
        <KeyboardStickyView
          enabled={footerRises}
          offset={{ opened: edge }}
          onLayout={({ nativeEvent }) => setFooterHeight(Math.max(edge, nativeEvent.layout.height))}
          style={[styles.footer, { backgroundColor }]}
        >
          {footer}
        </KeyboardStickyView>
      )}
    </FollowKeyboard>
  );
}

const TextPage = ({ children, footer, scrollRef, scrollProps, contentStyle, bodyStyle }: PageProps) => (
  <>
    <View style={bodyStyle}>
      <ScrollView {...tapsOnList} {...scrollProps} ref={scrollRef} contentContainerStyle={contentStyle}>
        {children}
      </ScrollView>
    </View>
    {footer}
  </>
);

/** Ends where the keyboard begins. */
const StillPage = ({ children, footer, contentStyle, bodyStyle, edge }: PageProps) => (
  <FollowKeyboard>
    <KeyboardAvoidingView
      behavior="padding"
      automaticOffset
      keyboardVerticalOffset={-edge}
      style={styles.fill}
    >
      <View style={[bodyStyle, contentStyle]}>{children}</View>
      {footer}
    </KeyboardAvoidingView>
  </FollowKeyboard>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flex: 1 },
  // However large the text of header and footer is, the content keeps a part of the page: a footer scrolls then.
  aboveFooter: { minHeight: '33%' },
  content: { flexGrow: 1 },
  footer: { flexShrink: 1 },
});
