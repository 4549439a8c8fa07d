import { BackHeader } from '@/components/BackHeader';
import { Screen } from '@/design-system';
import { WebView, type WebViewProps } from '@/design-system/components/web-view';
import { ModalIds, WebViewOptions } from '@/foundation/constants';
import { hideModalIfShown } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectMayLeaveLoader, selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

interface PaymentWebViewProps
  extends Pick<WebViewProps, 'uri' | 'onNavigationStateChange' | 'onBeforeUnload'> {
  /** Without one there is no header: the layout of the stack draws it. */
  title?: string;
  /** Also what follows when people close the error of a failed call. */
  goBack?: () => void;
  testID?: string;
}

/** A screen that shows the page for a card. */
export function PaymentWebView({ title, goBack, testID, ...view }: PaymentWebViewProps) {
  const isWaiting = useAppSelector(selectModalVisible) === ModalIds.loadingModal;
  return (
    <Screen
      header={title && <BackHeader title={title} onPressBack={goBack} />}
      scrolls={false}
      onErrorClosed={goBack}
      testID={testID}
    >
      <WebView
        {...view}
        option={WebViewOptions.paymentMethod}
        validateDomains={false}
        // One loader at a time.
        shouldDisplayLoading={!isWaiting}
        onLoadEnd={hideLoaderBetweenPages}
      />
    </Screen>
  );
}

/** It came with `onBeforeUnload`. The one that waits for the server lets nobody leave, and goes by itself. */
function hideLoaderBetweenPages(): void {
  if (selectMayLeaveLoader(globalState())) hideModalIfShown(ModalIds.loadingModal);
}
