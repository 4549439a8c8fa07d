import { DefaultErrorModal, type DefaultErrorModalProps } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { styles } from './styles';

type NetworkErrorModalProps = Pick<
  DefaultErrorModalProps,
  'modalId' | 'onPressClose' | 'containerStyle' | 'descriptionStyle'
>;

/** There is no way to the server. The button repeats nothing: the user does what they did again. */
export function NetworkErrorModal({
  modalId = ModalIds.networkErrorModal,
  containerStyle,
  ...props
}: NetworkErrorModalProps) {
  return (
    <DefaultErrorModal
      {...props}
      containerStyle={[styles.wholeScreen, containerStyle]}
      modalId={modalId}
      title={tx('reachability_title')}
      errorMessage={tx('reachability_details')}
      buttonLabel={tx('reachability_retry_button')}
    />
  );
}
