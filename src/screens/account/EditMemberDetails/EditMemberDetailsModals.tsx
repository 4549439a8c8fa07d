/*
 * Draws one dialog for each entry of `explanations`, alike but for id and text. All are rendered
 * together, and the id tells which one is meant when it is hidden.
 */
import { Modal } from '@/design-system/components/modal';
import { ModalIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { titleCase } from '@/foundation/texts';
import { tx, type TextKey } from '@/localization';
import { hideModal } from '@/state/app-slices';

/** They say why name, number and company account can't be changed here, and offer a call. */
export const EditMemberDetailsModals = ({ contactNumber }: { contactNumber: string }) =>
  explanations.map(({ id, text }) => {
    // The cross and the cancel button share this. The call button only dials and doesn't hide the
    // dialog itself.
    const close = () => hideModal(id);
    return (
      <Modal.Root key={id} id={id}>
        <Modal.Close onPress={close} />
        <Modal.Title closeIcon title={tx('profile_edit_member_info_non_editable_title')} />
        <Modal.Description title={tx(text)} />
        <Modal.Button
          label={titleCase(tx('profile_edit_member_info_non_editable_action_title'))}
          onPress={dialNumber(contactNumber)}
        />
        <Modal.Button variant="secondary" label={tx('standard_cancel_button_title')} onPress={close} />
      </Modal.Root>
    );
  });

/**
 * It can stand below the component because it is read only when that is drawn. A new explanation
 * needs its id in this union as well as an entry in the list.
 */
const explanations: {
  id: 'updateMemberNameModal' | 'updateMemberNumberModal' | 'updateMemberAccountModal';
  text: TextKey;
}[] = [
  { id: ModalIds.updateMemberNameModal, text: 'profile_edit_member_info_non_editable_name_details' },
  { id: ModalIds.updateMemberNumberModal, text: 'profile_edit_member_info_non_editable_member_id_details' },
  { id: ModalIds.updateMemberAccountModal, text: 'profile_edit_member_info_non_editable_corp_account' },
];
