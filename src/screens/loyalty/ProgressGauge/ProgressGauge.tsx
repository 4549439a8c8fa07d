import { useState } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { Text, type TextProps } from '@/design-system';
import { Colors, type TextVariant } from '@/design-system/theme';
import { getArc, getArcRadius, getFilledLength, getUpperArcRadius } from './arcs';

const DEFAULT_WIDTH = '100%';
const DEFAULT_STROKE_WIDTH = 8;

interface ProgressGaugeProps {
  /** From 0 to 100. */
  progress: number;
  width?: DimensionValue;
  /** Of each of the two bands. */
  strokeWidth?: number;
  /** The outer band. */
  upperArcColor?: string;
  /** The inner band. */
  arcColor?: string;
  /** The filled part of the inner band; empty for none. */
  progressColor?: string;
  showText?: boolean;
  /** Stands inside the arc. */
  text?: string;
  /** "headingDisplay" when absent. */
  textVariant?: TextVariant;
  textProps?: Omit<TextProps, 'children' | 'variant'>;
  style?: StyleProp<ViewStyle>;
}

/** A half circle that fills from the left. */
export function ProgressGauge({
  progress,
  width = DEFAULT_WIDTH,
  strokeWidth = DEFAULT_STROKE_WIDTH,
  upperArcColor = Colors.secondary3,
  arcColor = Colors.secondary4,
  progressColor = Colors.secondary6,
  showText = false,
  text,
  textVariant = 'headingDisplay',
  textProps,
  style,
}: ProgressGaugeProps) {
  const [measured, setMeasured] = useState(0);
  const radius = getArcRadius(measured, strokeWidth);
  const arc = getArc(measured, radius);
  const filled = getFilledLength(radius, progress);

  return (
    <View
      onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
      style={[styles.gauge, { width }, style]}
    >
      {measured > 0 && (
        <Svg width={measured} height={measured / 2} fill="none" strokeWidth={strokeWidth}>
          <Path d={getArc(measured, getUpperArcRadius(measured, strokeWidth))} stroke={upperArcColor} />
          <Path d={arc} stroke={arcColor} />
          {progressColor !== '' && filled > 0 && (
            <Path d={arc} stroke={progressColor} strokeDasharray={[filled, 2 * Math.PI * radius]} />
          )}
        </Svg>
      )}
      {showText && (
        // Larger still, it would lie on the arc.
        <Text
          variant={textVariant}
          textAlign="center"
          maxFontSizeMultiplier={1.3}
          flexStyle={styles.text}
          {...textProps}
        >
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // It has its height before it knows its width.
  gauge: { aspectRatio: 2 },
  text: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
