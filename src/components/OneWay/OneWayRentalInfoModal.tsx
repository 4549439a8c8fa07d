/*
 * Explains one-way trips with the branch's own policy if the store has it, and with a general text
 * otherwise. The policy is picked by branch and code through a selector, so an open modal changes
 * from one to the other when the policy arrives. The component doesn't start any loading itself.
 */
import { useWindowDimensions } from 'react-native';

import { Modal } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { Padding, Spacing, textStyles } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { bulletPointPrefix } from '@/foundation/texts';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectLocationPolicy } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * These three mark parts of the general text. They are absent while a policy is shown, and the
 * test tells the two apart by that.
 */
export const OneWayModalTitleTestID = 'OneWayModalTitle';
export const OneWayModalFirstBulletTestID = 'OneWayModalFirstBullet';
export const OneWayModalSecondBulletTestID = 'OneWayModalSecondBullet';

/** Codes of branch policies. */
export const Policies = {
  /** On returns to another branch. */
  ONE_WAY_RENTAL_INFO: 'DROP',
} as const;

interface OneWayRentalInfoModalProps {
  /** "oneWayRentalInfo" when absent. */
  modalId?: ModalId;
  /** The branch whose policy it shows. Without one it explains one-way trips in general. */
  locationId?: string;
  /** Code of that policy. */
  code: string;
}

/** What a branch says about one-way trips. */
export function OneWayRentalInfoModal({
  modalId = ModalIds.oneWayRentalInfo,
  locationId = '',
  code,
}: OneWayRentalInfoModalProps) {
  // The HTML gets a width in numbers: the window's, less Padding.xxSmall on either side. The hook
  // renders the modal again when the window changes, as when the phone is turned.
  const { width } = useWindowDimensions();
  // Only a policy with a text counts. One with an empty policy_text leads to the general text, as
  // a missing one does, so that the modal isn't blank.
  const policy = useAppSelector(selectLocationPolicy(locationId, code));
  const close = () => hideModal(modalId);
  return (
    <Modal.Root id={modalId}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('one_way_modal_title')} />
      {policy?.policy_text ? (
        <KWebView
          source={{ html: policy.policy_text }}
          contentWidth={width - 2 * Padding.xxSmall}
          baseStyle={policyText}
        />
      ) : (
        <>
          <Modal.Description noFocus title={tx('one_way_modal_message')} testId={OneWayModalTitleTestID} />
          <Modal.Description
            noFocus
            title={bulletPointPrefix(tx('one_way_modal_bullet1'))}
            testId={OneWayModalFirstBulletTestID}
          />
          <Modal.Description
            noFocus
            title={bulletPointPrefix(tx('one_way_modal_bullet2'))}
            testId={OneWayModalSecondBulletTestID}
          />
        </>
      )}
      <Modal.Button label={tx('one_way_modal_close_cta')} onPress={close} />
    </Modal.Root>
  );
}

/**
 * Made once, outside the component, so that baseStyle is the same object on each render.
 */
const policyText = { ...textStyles.body, marginBottom: Spacing.small };
