/*
 * A confirmation with two buttons: the first hides the modal and then opens the home page of the
 * French Canadian site, the second just hides it, as the close control does. The id comes from the
 * caller and has to be the one under which the modal is shown.
 */
import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { ProdWebUrlConstants } from '@/foundation/constants/web-urls';
import { openUrl } from '@/foundation/links';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

export const testIds = {
  translationLinkModal: 'translationLinkModal',
  firstCTA: 'firstCTA',
  secondCTA: 'secondCTA',
} as const;

/** Asks before it leaves the app for the web site in French. */
export function TranslationUrlModal({ id }: { id: ModalId }) {
  const close = () => hideModal(id);
  // Translated by itself and then put into the body; the variable's name has to match the
  // placeholder #{site_name}.
  const site_name = tx('rental_charges_in_french_modal_body_site_name');
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} testID={testIds.translationLinkModal} />
      <Modal.Title closeIcon title={tx('rental_charges_in_french_modal_title')} />
      <Modal.Description
        title={tx('rental_charges_in_french_modal_body', '#{site_name}', { site_name }, true)}
      />
      <Modal.Button
        label={tx('rental_charges_in_french_continue_cta')}
        onPress={() => {
          // Hidden first, so that the question is not still up when people return to the app.
          close();
          // No slash is put between the two parts, so the constant has to end in one.
          void openUrl(`${ProdWebUrlConstants.fr_CA}home.html`, '{Link is not available}');
        }}
        testID={testIds.firstCTA}
      />
      <Modal.Button
        variant="secondary"
        label={tx('rental_charges_in_french_cancel_cta')}
        onPress={close}
        testID={testIds.secondCTA}
      />
    </Modal.Root>
  );
}
