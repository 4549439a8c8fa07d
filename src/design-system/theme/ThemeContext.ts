import { createContext } from 'react';
import type { MD3Theme } from 'react-native-paper';

import { DesignColors } from './colors';
import { ComponentStyle } from './component-style';
import { lightTheme } from './themes';

export interface AppTheme {
  isDarkMode: boolean;
  toggleTheme: () => void;
  /** What the component kit draws with: the only thing that follows the mode. */
  theme: MD3Theme;
  colors: typeof DesignColors;
  component: typeof ComponentStyle;
  /** Whether Android parts words at the end of a line. Large text has lines that are shorter than some words. */
  hyphenation: 'none' | 'normal';
}

export const ThemeContext = createContext<AppTheme>({
  isDarkMode: false,
  toggleTheme: () => {},
  theme: lightTheme,
  colors: DesignColors,
  component: ComponentStyle,
  hyphenation: 'none',
});
