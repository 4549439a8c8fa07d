import { View, type ViewProps } from 'react-native';

import { selectModalIsActive } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

/** Holds a screen: screen readers pass it over, with all that it holds, while a modal shows. So modals stand beside it. */
export function ModalAwareAccessibleView(props: ViewProps) {
  const isModalActive = useAppSelector(selectModalIsActive);
  return <View importantForAccessibility={isModalActive ? 'no-hide-descendants' : 'yes'} {...props} />;
}
