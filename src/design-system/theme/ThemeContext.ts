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
}

export const ThemeContext = createContext<AppTheme>({
  isDarkMode: false,
  toggleTheme: () => {},
  theme: lightTheme,
  colors: DesignColors,
  component: ComponentStyle,
});
