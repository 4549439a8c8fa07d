import { View } from 'react-native';

import { DeepLinkCheckinLogoutModal } from '@/components/DeepLinkCheckinLogoutModal/DeepLinkCheckinLogoutModal';
import { useAppTheme } from '@/design-system/theme';
import { DeepLinkErrorModal } from './DeepLinkErrorModal';
import { LinkTarget } from './LinkTarget';
import { useUniversalHandler } from './useUniversalHandler';

/** Links to a trip or an account of the user's own lead to where they can act on it. */
export function UniversalHandler() {
  const { component } = useAppTheme();
  const { href, onSignOutPress, onErrorDismiss } = useUniversalHandler();
  return (
    <View style={component.page.container}>
      {href && <LinkTarget {...href} />}
      <DeepLinkErrorModal dismiss={onErrorDismiss} />
      <DeepLinkCheckinLogoutModal onDismissPress={onSignOutPress} />
    </View>
  );
}
