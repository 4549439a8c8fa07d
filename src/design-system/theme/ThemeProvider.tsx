import { useState, type ReactNode } from 'react';
import { Appearance } from 'react-native';
import PortalHost from 'react-native-paper/lib/module/components/Portal/PortalHost';

import { DesignColors } from './colors';
import { ComponentStyle } from './component-style';
import { ThemeContext } from './ThemeContext';
import { useTextSize } from './useTextSize';

/** Takes the mode that the phone has when the app starts, and keeps it until the next start. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [isDarkMode, setIsDarkMode] = useState(() => Appearance.getColorScheme() === 'dark');
  const hyphenation = useTextSize().isTextLarge ? 'normal' : 'none';
  const toggleTheme = () => setIsDarkMode(isDark => !isDark);

  return (
    <ThemeContext
      value={{ isDarkMode, toggleTheme, colors: DesignColors, component: ComponentStyle, hyphenation }}
    >
      <PortalHost>{children}</PortalHost>
    </ThemeContext>
  );
}
