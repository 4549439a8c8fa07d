import { useState, type ReactNode } from 'react';
import { Appearance } from 'react-native';
import { PaperProvider } from 'react-native-paper';

import { DesignColors } from './colors';
import { ComponentStyle } from './component-style';
import { ThemeContext } from './ThemeContext';
import { darkTheme, lightTheme } from './themes';

/** Takes the mode that the phone has when the app starts, and keeps it until the next start. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [isDarkMode, setIsDarkMode] = useState(() => Appearance.getColorScheme() === 'dark');
  const theme = isDarkMode ? darkTheme : lightTheme;
  const toggleTheme = () => setIsDarkMode(isDark => !isDark);

  return (
    <ThemeContext value={{ isDarkMode, toggleTheme, theme, colors: DesignColors, component: ComponentStyle }}>
      <PaperProvider theme={theme}>{children}</PaperProvider>
    </ThemeContext>
  );
}
