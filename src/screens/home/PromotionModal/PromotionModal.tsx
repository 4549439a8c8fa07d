import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { Promotion } from './Promotion';
import { styles } from './styles';

/** An announcement that fills the screen. */
export const PromotionModal = () => (
  <Modal.Root id={ModalIds.promotionModal} fullScreen cardStyle={styles.card} body={<Promotion />} />
);
