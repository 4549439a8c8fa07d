/*
 * Shows the policy for returns after hours in a modal, with the name of the branch below the
 * title. Both the close control and the button run the same handler, which hides the modal by its
 * id.
 */
import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

export const AfterHoursModalTestIDs = {
  gotItCta: 'gotItCta',
} as const;

interface AfterHoursModalProps {
  /** Name of the branch. */
  location: string;
}

/**
 * Has to name the same id as Modal.Root below, or the modal would stay open. It needs nothing from
 * the props, so it stands outside the component.
 */
const close = () => hideModal(ModalIds.afterHoursInformation);

/** Explains returns to a closed branch. Shows as `afterHoursInformation`. */
export function AfterHoursModal({ location }: AfterHoursModalProps) {
  return (
    <Modal.Root id={ModalIds.afterHoursInformation} containerStyle={errorModalStyles.heightCap}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('after_hours_return_policy_title')} />
      <Modal.SubHeader title={location} />
      <Modal.Description title={tx('after_hours_return_modal_details')} />
      <Modal.Button
        label={tx('standard_button_gotit')}
        onPress={close}
        testID={AfterHoursModalTestIDs.gotItCta}
      />
    </Modal.Root>
  );
}
