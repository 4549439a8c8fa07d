import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ModalIds, type ModalId } from '@/foundation/constants';

import { Loader } from '../loader';
import { Modal } from '../modal';
import { loadingModalStyles } from './styles';

export interface LoadingModalProps {
  /** "loadingModal" when absent. */
  id?: ModalId;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Covers the screen while a call runs. */
export function LoadingModal({ id = ModalIds.loadingModal, containerStyle }: LoadingModalProps) {
  return (
    <Modal.Root id={id} containerStyle={containerStyle} cardStyle={loadingModalStyles.loader}>
      {/* Without it a screen reader would find nothing on the screen. */}
      <View accessible accessibilityRole="progressbar">
        <Loader loaderSize="large" />
      </View>
    </Modal.Root>
  );
}
