import { useSupportContactData } from '@/hooks/useSupportContactData';
import { navigateBack } from '@/navigation';

export function useTermsOfUseWebViewModal() {
  return { termsOfUseUrl: useSupportContactData()?.termsOfUseUrl, onPressDismiss: navigateBack };
}
