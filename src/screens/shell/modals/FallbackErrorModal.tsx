import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { styles } from './styles';

/** For errors that no screen takes care of. */
export const FallbackErrorModal = () => (
  <DefaultErrorModal modalId={ModalIds.mainFallbackErrorModal} containerStyle={styles.wholeScreen} />
);
