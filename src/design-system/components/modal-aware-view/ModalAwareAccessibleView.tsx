import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import { asPage } from '@/platform/taps';
import { useIsCovered } from './covers';

/** Screen readers pass it over, with all that it holds, while a modal shows. */
export function ModalAwareAccessibleView({ ref = asPage, ...props }: ViewProps & { ref?: Ref<View> }) {
  return <View ref={ref} aria-hidden={useIsCovered()} {...props} />;
}
