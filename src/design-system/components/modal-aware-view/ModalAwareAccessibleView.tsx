import { View, type ViewProps } from 'react-native';

import { useIsCovered } from './covers';

/** Screen readers pass it over, with all that it holds, while a modal shows. */
export function ModalAwareAccessibleView(props: ViewProps) {
  return <View aria-hidden={useIsCovered()} {...props} />;
}
