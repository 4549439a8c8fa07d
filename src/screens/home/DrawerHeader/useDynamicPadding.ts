import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const SMALLEST = 20;
const TALL_WINDOW = 800;

/** Room above the controls of the drawer's header: less of it, in proportion, on tall phones. */
export function useDynamicPadding(): number {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return Math.max(SMALLEST, height * (height <= TALL_WINDOW ? 0.04 : 0.03)) + top;
}
