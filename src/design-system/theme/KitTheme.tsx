import type { ReactNode } from 'react';
import { ThemeProvider } from 'react-native-paper';

import { darkTheme, lightTheme } from './themes';
import { useAppTheme } from './useAppTheme';

/** Around each component of the kit that has colours of its own. The app starts without them, as they take long to load. */
export const KitTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={useAppTheme().isDarkMode ? darkTheme : lightTheme}>{children}</ThemeProvider>
);
