import type { StyleProp, ViewStyle } from 'react-native';

import type { CardSessionAnswer } from '@/client-library/records';
import { WebView, type WebViewProps } from '@/design-system/components/web-view';
import { WebViewOptions } from '@/foundation/constants';
import { useAddPaymentsProcess } from './useAddPaymentsProcess';

export interface AddPaymentMethodsProps
  extends Pick<
    WebViewProps,
    'shouldDisplayLoading' | 'startInLoadingState' | 'onLoadStart' | 'onLoadEnd' | 'scrollEnabled'
  > {
  /** Opens the session for the card. It gets the names of a member who is signed in. */
  startPaymentMethodSession: (firstName?: string, lastName?: string) => Promise<CardSessionAnswer>;
  /** The page can't be opened. */
  onError: (error: unknown) => void;
  /** The card was accepted. The server knows it by this id. */
  onSuccess?: (sessionId: string) => Promise<unknown>;
  /** The card was refused. The page is gone by then. */
  onGoBack?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The page for a new card. It fills a `Screen` that doesn't scroll. */
export function AddPaymentMethods({
  startPaymentMethodSession,
  onError,
  onSuccess,
  onGoBack,
  style,
  ...view
}: AddPaymentMethodsProps) {
  const { uri, handleNavigationStateChange } = useAddPaymentsProcess({
    startPaymentMethodSession,
    onError,
    onSuccess,
    onGoBack,
  });
  return (
    <WebView
      {...view}
      uri={uri}
      option={WebViewOptions.paymentMethod}
      validateDomains={false}
      onNavigationStateChange={handleNavigationStateChange}
      webViewStyle={style}
    />
  );
}
