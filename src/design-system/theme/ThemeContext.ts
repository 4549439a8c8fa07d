import { createContext } from 'react';

import { DesignColors } from './colors';
import { ComponentStyle } from './component-style';

export interface AppTheme {
  isDarkMode: boolean;
  toggleTheme: () => void;
  colors: typeof DesignColors;
  component: typeof ComponentStyle;
  /** Whether Android parts words at the end of a line. Large text has lines that are shorter than some words. */
  hyphenation: 'none' | 'normal';
}

export const ThemeContext = createContext<AppTheme>({
  isDarkMode: false,
  toggleTheme: () => {},
  colors: DesignColors,
  component: ComponentStyle,
  hyphenation: 'none',
});
