export { Colors, DesignColors } from './colors';
export { ComponentStyle, ViewStyle } from './component-style';
export { loadFonts } from './fonts';
export { images } from './images';
export {
  BorderRadiuses,
  IconSize,
  MODIFY_RETURN_HEADER_HEIGHT,
  Padding,
  Sizes,
  Spacing,
  Strokes,
} from './sizes';
export { textStyles } from './text-styles';
export type { TextVariant } from './text-styles';
export { ThemeContext } from './ThemeContext';
export type { AppTheme } from './ThemeContext';
export { ThemeProvider } from './ThemeProvider';
export { darkTheme, lightTheme } from './themes';
export { useAppTheme } from './useAppTheme';
export { useTextSize } from './useTextSize';
