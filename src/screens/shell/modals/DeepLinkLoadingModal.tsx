import { View } from 'react-native';

import { Loader } from '@/design-system';
import { useAppSelector } from '@/foundation/use-app-selector';
import { selectIsLoadingDeeplink } from '@/state/selectors/app-ui';
import { styles } from './styles';

/** Covers the app while a link is being resolved. */
export function DeepLinkLoadingModal() {
  const isLoading = useAppSelector(selectIsLoadingDeeplink);
  if (!isLoading) return null;
  return (
    <View style={styles.linkOverlay}>
      <Loader loaderSize="medium" />
    </View>
  );
}
