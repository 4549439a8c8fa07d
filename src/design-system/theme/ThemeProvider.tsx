import { useState, type ReactNode } from 'react';
import { Appearance } from 'react-native';
import { PaperProvider } from 'react-native-paper';

import { DesignColors } from './colors';
import { ComponentStyle } from './component-style';
import { ThemeContext } from './ThemeContext';
import { darkTheme, lightTheme } from './themes';
import { useTextSize } from './useTextSize';

/** Takes the mode that the phone has when the app starts, and keeps it until the next start. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [isDarkMode, setIsDarkMode] = useState(() => Appearance.getColorScheme() === 'dark');
  const theme = isDarkMode ? darkTheme : lightTheme;
  const hyphenation = useTextSize().isTextLarge ? 'normal' : 'none';
  const toggleTheme = () => setIsDarkMode(isDark => !isDark);

  return (
    <ThemeContext
      value={{ isDarkMode, toggleTheme, theme, colors: DesignColors, component: ComponentStyle, hyphenation }}
    >
      <PaperProvider theme={theme}>{children}</PaperProvider>
    </ThemeContext>
  );
}
