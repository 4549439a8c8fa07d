import { useIsFocused } from 'expo-router';
import { useEffect, useState, type ReactNode, type RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useReaderFocus } from '@/design-system/components/modal';
import { coverScreen } from '@/design-system/components/modal-aware-view';
import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';
import { asMessage } from '@/platform/taps';

export const tooltipTestIds = {
  backdrop: 'tooltipBackdrop',
  container: 'tooltipContainer',
  arrow: 'tooltipArrow',
} as const;

/** Height of the arrow, and half its width. */
const arrowSize = 8;

interface TooltipProps {
  isVisible: boolean;
  /** A press anywhere. */
  onCloseTooltip: () => void;
  /** The tooltip points to it from below. On Android a view that only groups others needs `collapsable={false}`. */
  viewRef: RefObject<View | null>;
  children: ReactNode;
}

/** A hint below a part of the screen. */
export function Tooltip({ onCloseTooltip, viewRef, children, ...props }: TooltipProps) {
  // A link can lead to another page, which screen readers would pass over.
  const isFocused = useIsFocused();
  const isVisible = props.isVisible && isFocused;
  const [top, setTop] = useState<number>();
  const layer = useReaderFocus(isVisible && top !== undefined);
  useEffect(() => {
    if (!isVisible) return undefined;
    asMessage(layer.current);
    return coverScreen();
  }, [isVisible, layer]);
  if (!isVisible) return null;

  // Both, because Android counts from below the status bar.
  const measure = () =>
    layer.current?.measureInWindow((_left, layerTop) =>
      viewRef.current?.measureInWindow((_x, y, _width, height) => {
        const end = y + height - layerTop + arrowSize;
        if (Number.isFinite(end)) setTop(end);
      }),
    );
  const isPlaced = top !== undefined;
  return (
    <Pressable
      ref={layer}
      accessibilityRole="button"
      disabled={!isPlaced}
      pointerEvents={isPlaced ? 'auto' : 'none'}
      onLayout={measure}
      onPress={onCloseTooltip}
      style={styles.backdrop}
      testID={tooltipTestIds.backdrop}
    >
      {isPlaced && (
        <View style={[styles.container, { top }]} testID={tooltipTestIds.container}>
          <View style={styles.arrow} testID={tooltipTestIds.arrow} />
          <View style={styles.box}>{children}</View>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 999 },
  container: { marginHorizontal: Spacing.nano },
  arrow: {
    position: 'absolute',
    top: -arrowSize,
    left: Spacing.small,
    borderLeftWidth: arrowSize,
    borderRightWidth: arrowSize,
    borderBottomWidth: arrowSize,
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
    borderBottomColor: Colors.primaryBlackTransparent2,
  },
  box: {
    padding: Padding.xxSmall,
    borderRadius: BorderRadiuses.medium,
    backgroundColor: Colors.primaryBlackTransparent2,
  },
});
