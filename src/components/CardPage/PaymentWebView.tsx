import { BackHeader } from '@/components/BackHeader/BackHeader';
import { Screen } from '@/design-system';
import { ServiceModal } from '@/design-system/components/error-modals';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { WebView, type WebViewProps } from '@/design-system/components/web-view';
import { ModalIds, WebViewOptions } from '@/foundation/constants';
import { hideModalIfShown } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectMayLeaveLoader, selectModalVisible } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

export interface PaymentWebViewProps
  extends Pick<WebViewProps, 'uri' | 'onNavigationStateChange' | 'onBeforeUnload'> {
  /** Without one there is no header: the layout of the stack draws it. */
  title?: string;
  goBack?: () => void;
  /** Of the modal "editPaymentMethodError", for a screen that shows it. */
  errorMessage?: string;
  onDismissErrorModal?: () => void;
  testID?: string;
}

/** A screen that shows the page for a card, with a modal for errors and the loader "editPaymentMethodLoading". */
export function PaymentWebView({
  title,
  goBack,
  errorMessage = '',
  onDismissErrorModal,
  testID,
  ...view
}: PaymentWebViewProps) {
  const isWaiting = useAppSelector(selectModalVisible) === ModalIds.editPaymentMethodLoading;
  return (
    <Screen
      header={title && <BackHeader title={title} onPressBack={goBack} />}
      scrolls={false}
      modals={
        <>
          {onDismissErrorModal && (
            <ServiceModal
              id={ModalIds.editPaymentMethodError}
              serviceMessage={errorMessage}
              onModalDismissed={onDismissErrorModal}
            />
          )}
          <LoadingModal id={ModalIds.editPaymentMethodLoading} />
        </>
      }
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
  if (selectMayLeaveLoader(globalState())) hideModalIfShown(ModalIds.editPaymentMethodLoading);
}
