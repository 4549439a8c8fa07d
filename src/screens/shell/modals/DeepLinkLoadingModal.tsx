/*
 * Reads one flag from the store and draws a loader on a layer over the whole screen while it is
 * set, and nothing at all otherwise.
 */
import { View } from 'react-native';

import { Loader } from '@/design-system';
import { selectIsLoadingDeeplink } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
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
