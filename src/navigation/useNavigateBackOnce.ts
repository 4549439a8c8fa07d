import { useNavigation } from 'expo-router';

import { navigateBack } from './routes';

/** Goes back from this screen alone: while it slides away, a second press still reaches it. */
export function useNavigateBackOnce(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigateBack();
  };
}
