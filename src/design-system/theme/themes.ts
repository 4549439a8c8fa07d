import type { MD3Theme } from 'react-native-paper';
import { MD3DarkTheme, MD3LightTheme } from 'react-native-paper/lib/module/styles/themes';

import { Colors } from './colors';

/** Themes of the component kit, which draws the fields and the accordions. All else has the same colours in both modes. */
export const lightTheme: MD3Theme = {
  ...MD3LightTheme,
  colors: { ...MD3LightTheme.colors, primary: Colors.kovaraGreen, error: Colors.utilityError },
  roundness: 0,
};

export const darkTheme: MD3Theme = {
  ...MD3DarkTheme,
  colors: { ...MD3DarkTheme.colors, error: Colors.utilityError },
  roundness: 0,
};
