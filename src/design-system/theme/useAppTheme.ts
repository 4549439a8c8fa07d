/*
 * Hands out the nearest provider's theme, or the context's defaults without one.
 */
import { useContext } from 'react';

import { ThemeContext, type AppTheme } from './ThemeContext';

export const useAppTheme = (): AppTheme => useContext(ThemeContext);
