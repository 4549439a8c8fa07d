import type { ComponentType, ReactNode } from 'react';
import { Svg, type SvgProps } from 'react-native-svg';

import { Colors } from '../theme';
import type { IconDrawingProps } from './types';

const ICON_SIZE = 24;

/** Lines in the manner of the general icons: 2 of 24 units wide, with round ends, in the colour of the icon. */
export const line = (shapes: ReactNode, settings?: SvgProps) =>
  drawing(shapes, color => ({
    fill: 'none',
    stroke: color,
    strokeWidth: 2,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    ...settings,
  }));

/** Areas in the colour of the icon. */
export const solid = (shapes: ReactNode, settings?: SvgProps) =>
  drawing(shapes, color => ({ fill: color, ...settings }));

/** Shapes that bring their own colours. */
export const artwork = (shapes: ReactNode, settings?: SvgProps) => drawing(shapes, () => settings ?? {});

/** The general icon with its inside filled. */
export const filled = (Outline: ComponentType<IconDrawingProps & { fill?: IconDrawingProps['color'] }>) =>
  function Filled({ color = Colors.primaryBlack, ...rest }: IconDrawingProps) {
    return <Outline color={color} fill={color} {...rest} />;
  };

function drawing(
  shapes: ReactNode,
  settings: (color: NonNullable<IconDrawingProps['color']>) => SvgProps,
): ComponentType<IconDrawingProps> {
  return function Drawing({
    color = Colors.primaryBlack,
    width = ICON_SIZE,
    height = ICON_SIZE,
    ...rest
  }: IconDrawingProps) {
    return (
      <Svg viewBox="0 0 24 24" {...settings(color)} width={width} height={height} {...rest}>
        {shapes}
      </Svg>
    );
  };
}
