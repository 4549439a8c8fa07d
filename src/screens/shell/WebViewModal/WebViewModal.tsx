import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header, Modal } from '@/design-system';
import { WebView } from '@/design-system/components/web-view';
import { useAppTheme } from '@/design-system/theme';
import { WebViewOptions } from '@/foundation/constants';
import { useWebViewModal } from './useWebViewModal';

export const WebViewModalTestID = 'WebViewModal';

/** Shows a page or a long text over the present screen. */
export function WebViewModal() {
  const { component } = useAppTheme();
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
  const { container, termsAndConditionsModalContainer } = component.page;
  const isQuestion = option === WebViewOptions.updateTermsAndConditions;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={isQuestion ? termsAndConditionsModalContainer : container}
      testID={WebViewModalTestID}
    >
      <SafeAreaView edges={['bottom']} style={styles.fill}>
        <Header
          title={title}
          leftIconProps={!rightIconName && leftIconName ? { name: leftIconName, ...button } : undefined}
          rightIconProps={rightIconName && { name: rightIconName, ...button }}
        />
        {uri || html ? <WebView uri={uri} html={html} option={option} /> : <View style={styles.fill} />}
        {!!bottomButtonTitle && (
          <Modal.Button
            label={bottomButtonTitle}
            containerStyle={styles.bottomButton}
            onPress={onBottomButtonPress}
          />
        )}
      </SafeAreaView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bottomButton: { marginBottom: 0 },
});
