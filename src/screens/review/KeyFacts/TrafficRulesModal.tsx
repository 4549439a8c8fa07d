/*
 * Puts a question between a link and the browser: going on opens the url and hides the modal,
 * while cancelling or closing just hides it.
 */
import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { openUrl } from '@/foundation/links';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

/** Asks before the rules of the road open in the browser. */
export function TrafficRulesModal({ url }: { url: string }) {
  const close = () => hideModal(ModalIds.trafficRules);
  const goOn = () => {
    // Not awaited, so hiding the modal doesn't wait for the page to open.
    void openUrl(url, 'Error opening website');
    close();
  };
  return (
    <Modal.Root id={ModalIds.trafficRules}>
      <Modal.Close noTitle onPress={close} />
      <Modal.Description takesFocus title={tx('alert_open_browser_text')} />
      <Modal.Button label={tx('alert_continue_button_title')} onPress={goOn} />
      <Modal.Button variant="secondary" label={tx('alert_cancel_title')} onPress={close} />
    </Modal.Root>
  );
}
