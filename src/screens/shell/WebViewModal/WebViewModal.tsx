import { Button, Header, Screen } from '@/design-system';
import { WebView } from '@/design-system/components/web-view';
import { useWebViewModal } from './useWebViewModal';

const WebViewModalTestID = 'WebViewModal';

/** Shows a page or a long text over the present screen. */
export function WebViewModal() {
  const {
    uri,
    html,
    option,
    title,
    leftIconName,
    rightIconName,
    bottomButtonTitle,
    handleBackNavigation,
    onBottomButtonPress,
  } = useWebViewModal();

  const button = {
    buttonAccessibilityLabel: 'Go Back Button',
    buttonAccessibilityHint: 'Navigates to the previous screen',
    onPress: handleBackNavigation,
  };
  return (
    <Screen
      scrolls={false}
      header={
        <Header
          title={title}
          leftIconProps={rightIconName ? undefined : { name: leftIconName, ...button }}
          rightIconProps={rightIconName && { name: rightIconName, ...button }}
        />
      }
      footer={
        !!bottomButtonTitle && <Button label={bottomButtonTitle} width="100%" onPress={onBottomButtonPress} />
      }
      testID={WebViewModalTestID}
    >
      {(uri || html) && <WebView uri={uri} html={html} option={option} />}
    </Screen>
  );
}
