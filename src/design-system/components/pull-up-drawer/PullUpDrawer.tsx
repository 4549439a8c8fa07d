import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { BorderRadiuses, Colors, Spacing } from '../../theme';
import { ScreenFooter } from '../screen/ScreenFooter';
import { usePullUpDrawer } from './usePullUpDrawer';

export interface PullUpDrawerHandle {
  expandDrawer: () => void;
}

export interface PullUpDrawerProps {
  ref?: Ref<PullUpDrawerHandle>;
  /** Distance of the open sheet from the top. */
  maxY: number;
  /** Distance of the closed sheet from the top; only its drag area shows when absent. */
  minY?: number;
  /** Under the drag bar. */
  headerContent?: ReactNode;
  /** 100 when absent. */
  dragBarWidth?: number;
  /** Above the drag area, and moving with it. */
  contentOnTopOfDragger?: ReactNode;
  /** The list. */
  children?: ReactNode;
  /** Buttons below the sheet, as in the footer of a screen. They stay where they are. */
  childrenAttachToBottom?: ReactNode;
  /** Each new position of the sheet. */
  onYChange?: (y: number, maxY: number) => void;
  onDraggerLayoutChange?: (event: LayoutChangeEvent) => void;
}

/** A sheet at the bottom of the screen, which people pull up over its page: the `bottomBar` of a `Screen`. */
export function PullUpDrawer({
  headerContent,
  dragBarWidth = Spacing.giantPlus,
  contentOnTopOfDragger,
  children,
  childrenAttachToBottom,
  ...motion
}: PullUpDrawerProps) {
  const drawer = usePullUpDrawer(motion);
  return (
    <>
      {/* The page ends above the closed sheet. */}
      <View style={{ height: drawer.closedHeight }} />
      <View style={[styles.area, { marginTop: -drawer.pinnedHeight }]}>
        <Animated.View style={[styles.sheet, drawer.sheetStyle]}>
          {contentOnTopOfDragger}
          <GestureDetector gesture={drawer.drag}>
            {/* With a screen reader, which keeps drags for itself, a double tap opens and closes the sheet. */}
            <View
              accessible
              accessibilityRole="button"
              aria-expanded={drawer.isOpen}
              accessibilityActions={[{ name: 'activate' }]}
              onAccessibilityAction={drawer.toggle}
              onLayout={drawer.measureDragArea}
              style={styles.dragArea}
            >
              <View style={[styles.dragBar, { width: dragBarWidth }]} />
              {headerContent}
            </View>
          </GestureDetector>
          {/* So that a scrolling list ends on the screen while the sheet is open. */}
          <View
            aria-hidden={!drawer.isOpen}
            style={[styles.list, { paddingBottom: drawer.heightBelowScreen }]}
          >
            {children}
          </View>
        </Animated.View>
      </View>
      {childrenAttachToBottom && (
        <View onLayout={drawer.measurePinned} style={styles.pinned}>
          <ScreenFooter>{childrenAttachToBottom}</ScreenFooter>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // What lies behind the drawer takes the presses beside it. It reaches down to the edge: a phone brings no swipe to a
  // list where that hangs out of the views around it.
  area: { pointerEvents: 'box-none', position: 'absolute', top: 0, bottom: 0, width: '100%' },
  sheet: { pointerEvents: 'box-none', width: '100%', height: '100%' },
  dragArea: {
    borderTopLeftRadius: Spacing.nano,
    borderTopRightRadius: Spacing.nano,
    backgroundColor: Colors.secondary3,
  },
  dragBar: {
    alignSelf: 'center',
    height: Spacing.quark,
    marginVertical: Spacing.nano,
    borderRadius: BorderRadiuses.small,
    backgroundColor: Colors.secondary5,
  },
  list: { width: '100%', height: '100%', alignItems: 'center', backgroundColor: Colors.primaryWhite },
  pinned: { flexShrink: 1, backgroundColor: Colors.primaryWhite },
});
