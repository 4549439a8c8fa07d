/*
 * Shows HTML under a title in a modal that scrolls it in a web view. The icon and the button close
 * it in the same way, and nothing here opens it.
 */
import { StyleSheet } from 'react-native';

import { Modal } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

const ScrollingWebModalTestIds = { webView: 'scrollingWebModalWebView' } as const;

interface ScrollingWebModalProps {
  /** HTML of the server. */
  content?: string;
  title?: string;
  /** "uciTermsModal" when absent. */
  id?: ModalId;
}

/** Long terms to read. */
export function ScrollingWebModal({
  content = '',
  title,
  id = ModalIds.uciTermsModal,
}: ScrollingWebModalProps) {
  // Hides by `id`, so whoever passes another one has to show the modal under that same one.
  const close = () => hideModal(id);
  return (
    <Modal.Root id={id} backgroundColor={Colors.primaryBlackTransparent2}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={title} />
      <Modal.WebView
        content={content}
        webViewStyle={styles.webView}
        testID={ScrollingWebModalTestIds.webView}
      />
      <Modal.Button label={tx('standard_close_button')} onPress={close} />
    </Modal.Root>
  );
}

/**
 * Keeps room for the web view even when `content` is short or empty.
 */
const styles = StyleSheet.create({ webView: { minHeight: 400 } });
