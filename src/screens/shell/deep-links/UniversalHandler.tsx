import { DeepLinkCheckinLogoutModal } from '@/components/DeepLinkCheckinLogoutModal';
import { Screen, TopSafeAreaView } from '@/design-system';
import { LinkTarget } from './LinkTarget';
import { useUniversalHandler } from './useUniversalHandler';

/** Links to a trip or an account of the user's own lead to where they can act on it. */
export function UniversalHandler() {
  const { href, onSignOutPress, onErrorClosed } = useUniversalHandler();
  return (
    <Screen
      header={<TopSafeAreaView />}
      modals={<DeepLinkCheckinLogoutModal onDismissPress={onSignOutPress} />}
      onErrorClosed={onErrorClosed}
    >
      {href && <LinkTarget {...href} />}
    </Screen>
  );
}
