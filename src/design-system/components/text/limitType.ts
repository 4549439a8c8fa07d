import type { TextStyle } from 'react-native';

/** The phone itself keeps a text to its `maxFontSizeMultiplier`. */
export const limitType = (_type: TextStyle, _largest?: number | null): TextStyle | undefined => undefined;
