/*
 * Draws the two questions that a link can raise and, once there is a target, the LinkTarget that
 * leaves for it. The decisions are made in useUniversalHandler: while it gives no href, nothing
 * navigates from here. Presses on the modals go back into that hook, whose changed state can then
 * release the href.
 */
import { DeepLinkCheckinLogoutModal } from '@/components/DeepLinkCheckinLogoutModal';
import { Screen, TopSafeAreaView } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { PostCheckinExitModal } from '@/screens/check-in/shared/ConfirmationModal/PostCheckinExitModal';
import { LinkTarget } from './LinkTarget';
import { useUniversalHandler } from './useUniversalHandler';

/** Links to a trip or an account of the user's own lead to where they can act on it. */
export function UniversalHandler() {
  const { href, onSignOutPress, onEndChangePress, onKeepChangePress, onErrorClosed } = useUniversalHandler();
  return (
    <Screen
      header={<TopSafeAreaView />}
      modals={
        <>
          <DeepLinkCheckinLogoutModal onDismissPress={onSignOutPress} />
          <PostCheckinExitModal
            id={ModalIds.deepLinkEndsChange}
            onClose={onKeepChangePress}
            onAbandonPress={onEndChangePress}
            onResumePress={onKeepChangePress}
          />
        </>
      }
      onErrorClosed={onErrorClosed}
    >
      {href && <LinkTarget {...href} />}
    </Screen>
  );
}
