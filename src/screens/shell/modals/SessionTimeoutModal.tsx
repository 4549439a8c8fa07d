/*
 * Lays out the notice with a clock and title in the header, the description in the body and a
 * single button in the footer. The work is done by the hook: the button starts its onModalDismiss
 * and shows isLoading until the calls to the server are through. The same id must go to the root
 * and to the hook, which compares it with the visible modal to know when to hold the back press.
 */
import { Icon, Modal } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { styles } from './styles';
import { useSessionTimeoutModal } from './useSessionTimeoutModal';

/** The booking, check-in or change of a return ran out of time. */
export function SessionTimeoutModal({ id }: { id: ModalId }) {
  const { isLoading, onModalDismiss } = useSessionTimeoutModal(id);
  return (
    <Modal.Root
      id={id}
      backgroundColor={Colors.shadow}
      header={
        <>
          <Icon name="clock" size={IconSize.xxLarge} color={Colors.primary1} style={styles.clock} />
          <Modal.Title title={tx('session_expired')} flexStyle={styles.centeredText} />
        </>
      }
      body={<Modal.Description title={tx('session_expired_description')} />}
      footer={<Modal.Button label={tx('return_dashboard')} loading={isLoading} onPress={onModalDismiss} />}
    />
  );
}
