import { LoadingModal } from '@/design-system/components/loading-modal';
import { ModalIds } from '@/foundation/constants';

/** The loader of all screens that start a booking. */
export function LDTLoaderModal() {
  return <LoadingModal id={ModalIds.ldtScreenLoadingModal} />;
}
