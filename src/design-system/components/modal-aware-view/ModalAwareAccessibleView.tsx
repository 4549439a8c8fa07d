import { View, type ViewProps } from 'react-native';

import { asPage } from '@/platform/taps';
import { useIsCovered } from './covers';

/** Screen readers pass it over, with all that it holds, while a modal shows. */
export function ModalAwareAccessibleView(props: ViewProps) {
  return <View ref={asPage} aria-hidden={useIsCovered()} {...props} />;
}
