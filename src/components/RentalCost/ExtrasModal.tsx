/*
 * Shows a modal with an extra's title and its HTML description, closed by the same handler from
 * the close control and from the button.
 */
import { useWindowDimensions } from 'react-native';

import { Modal } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { Padding, textStyles } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';

/** What an extra is, in the server's words. */
export interface ExtraExplanation {
  title: string;
  /** HTML */
  body: string;
}

/**
 * Works by the same id that is given to the modal root, so the two must change together.
 */
const close = () => hideModalIfShown(ModalIds.reviewAndReserveExtrasModal);

/** Explains an extra that stands among the costs. */
export function ExtrasModal({ title, body }: ExtraExplanation) {
  // The hook renders again when the window size changes, and the HTML width follows: window width
  // less the large padding on both sides.
  const { width } = useWindowDimensions();
  return (
    <Modal.Root id={ModalIds.reviewAndReserveExtrasModal} maxHeight="90%">
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={title} />
      <KWebView
        source={{ html: body }}
        contentWidth={width - 2 * Padding.large}
        baseStyle={textStyles.body}
      />
      <Modal.Button label={tx('modal_default_confirmation_title')} onPress={close} />
    </Modal.Root>
  );
}
