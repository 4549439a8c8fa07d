import { View, type ColorValue } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '../../theme';

interface TopSafeAreaViewProps {
  /** Brand green when absent. */
  color?: ColorValue;
}

/** Stands behind the status bar, as the header of a screen that has no other. */
export function TopSafeAreaView({ color = Colors.primary1 }: TopSafeAreaViewProps) {
  const { top } = useSafeAreaInsets();
  return <View style={{ height: top, backgroundColor: color }} />;
}
