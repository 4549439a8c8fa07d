import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { BorderRadiuses, Colors } from '@/design-system/theme';

export const alertBannerTestIds = {
  alertBannerArrow: 'alertBannerArrow',
  alertBannerContainer: 'alertBannerContainer',
  alertBannerContent: 'alertBannerContent',
} as const;

/** Height of the arrow, and half its width. */
export const arrowSize = 8;

export interface AlertBannerProps {
  children?: ReactNode;
  /** Cream when absent. */
  backgroundColor?: ColorValue;
  /** How far the arrow stands from the left edge. Without any position, or with 0, it points from the middle. */
  arrowLeftPosition?: number;
  /** How far the arrow stands from the right edge. Counts only without a position from the left. */
  arrowRightPosition?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** "alertBannerContainer" when absent. */
  testID?: string;
}

/** A speech bubble that points up at what it is about. */
export function AlertBanner({
  children,
  backgroundColor = Colors.secondary2,
  arrowLeftPosition,
  arrowRightPosition,
  containerStyle,
  testID = alertBannerTestIds.alertBannerContainer,
}: AlertBannerProps) {
  const [middle, setMiddle] = useState<number>();
  const left = arrowLeftPosition || (arrowRightPosition === undefined ? middle : undefined);
  return (
    <View
      testID={testID}
      onLayout={({ nativeEvent }) => setMiddle(nativeEvent.layout.width / 2 - arrowSize)}
      style={[styles.container, containerStyle]}
    >
      <View
        testID={alertBannerTestIds.alertBannerArrow}
        style={[styles.arrow, { left, right: arrowRightPosition, borderBottomColor: backgroundColor }]}
      />
      <View testID={alertBannerTestIds.alertBannerContent} style={[styles.content, { backgroundColor }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: arrowSize },
  arrow: {
    position: 'absolute',
    top: -arrowSize,
    width: 0,
    height: 0,
    borderLeftWidth: arrowSize,
    borderRightWidth: arrowSize,
    borderBottomWidth: arrowSize,
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
  },
  content: { borderRadius: BorderRadiuses.small },
});
