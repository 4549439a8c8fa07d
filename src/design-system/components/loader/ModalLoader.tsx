/*
 * Shows the large loader in the platform's own transparent modal. The caller drives it through
 * `visible`, where `LoadingModal` goes by a modal id in the store.
 */
import { Modal, View } from 'react-native';

import { useAppTheme } from '../../theme';
import { Loader } from './Loader';

interface ModalLoaderProps {
  /** Shows the loader over the whole app. */
  visible: boolean;
  onDismiss?: () => void;
}

export function ModalLoader({ visible, onDismiss }: ModalLoaderProps) {
  const { component } = useAppTheme();
  return (
    <Modal transparent visible={visible} onDismiss={onDismiss}>
      <View style={component.modal.root}>
        <View style={component.modal.transparentModal}>
          <Loader loaderSize="large" />
        </View>
      </View>
    </Modal>
  );
}
