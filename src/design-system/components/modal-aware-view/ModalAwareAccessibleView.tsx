// Filled next.
import { View, type ViewProps } from 'react-native';

/** The outermost view of a screen: screen readers pass it over while a modal shows. */
export function ModalAwareAccessibleView(props: ViewProps) {
  return <View {...props} />;
}
