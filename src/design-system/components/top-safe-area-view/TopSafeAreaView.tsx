import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '../../theme';

/** Brand green behind the status bar. */
export function TopSafeAreaView() {
  const { top } = useSafeAreaInsets();
  return <View style={{ height: top, backgroundColor: Colors.primary1 }} />;
}
