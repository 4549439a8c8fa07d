/*
 * Offers a choice about the account found on a profile: start the reservation again with it, or
 * carry on as things are. Restarting first hides the modal and then goes back to an earlier screen
 * with a flag in its route params; carrying on and the close icon merely hide the modal.
 */
import { View } from 'react-native';

import { Modal, Separator } from '@/design-system';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { dismissToScreen } from '@/navigation';
import { asyncHideModal, hideModal } from '@/state/app-slices';
import { AccountOnProfileModalTestIDs, styles } from './styles';

interface AccountOnProfileModalProps {
  /** The account's name. */
  cid: string;
}

/** Prices depend on the account, so it can only be taken from the start. */
export function AccountOnProfileModal({ cid }: AccountOnProfileModalProps) {
  const close = () => hideModal(ModalIds.accountOnProfile);
  const restartReservationWithCID = async () => {
    // Awaited so that the navigation begins only after the hiding has finished, not while the
    // modal still covers the screens being dismissed.
    await asyncHideModal(ModalIds.accountOnProfile);
    // Only a flag travels, as the string 'true' and not a boolean; the cid itself is not passed
    // along.
    dismissToScreen({ pathname: RouteConstants.ldtScreen, params: { shouldToggleOnCid: 'true' } });
  };
  return (
    <Modal.Root id={ModalIds.accountOnProfile}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('account_on_profile_title')} />
      {/* Each button stands below its own text: alone, both would go to the end. */}
      <View>
        <Modal.Description title={tx('account_on_profile_restart_message', null, { CID: cid }, true)} />
        <Modal.Button
          label={tx('account_on_profile_restart')}
          onPress={() => void restartReservationWithCID()}
          testID={AccountOnProfileModalTestIDs.restart}
        />
        <Separator style={styles.modalDivider} />
        <Modal.Description title={tx('account_on_profile_current_rate')} />
        <Modal.Button
          variant="secondary"
          label={tx('account_on_profile_continue')}
          onPress={close}
          testID={AccountOnProfileModalTestIDs.continue}
        />
      </View>
    </Modal.Root>
  );
}
