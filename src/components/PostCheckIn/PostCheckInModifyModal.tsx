/*
 * Shows the question before a change under a modal id and hands the yes to the caller. Until then
 * the icon and the second button both go through `close`; after it, `isBusy` locks them and keeps
 * the spinner on the first button.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Modal, Text } from '@/design-system';
import { Spacing } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { postCheckInModifyStartStatus } from '@/state/selectors/fetching-status';
import { useAppSelector } from '@/state/use-app-selector';

interface PostCheckInModifyModalProps {
  /** "postCheckInModify" when absent. */
  id?: ModalId;
  /** From the press on: the ticket may have to be opened first. */
  isBusy: boolean;
  /**
   * The modal stays open after this call, so whoever handles it has to hide it.
   */
  onCheckInModify: () => void;
}

/** Says what can still be changed after a check-in, and begins the change. */
export function PostCheckInModifyModal({
  id = ModalIds.postCheckInModify,
  isBusy,
  onCheckInModify,
}: PostCheckInModifyModalProps) {
  // Keeps the spinner on while the store says that the change is starting, but does not lock the
  // ways out as `isBusy` does.
  const isStarting = useAppSelector(postCheckInModifyStartStatus);
  // Who has said yes no longer stays.
  const close = () => !isBusy && hideModalIfShown(id);
  // The variable's name is also the key under which `txWithComponents` gets the element, so
  // renaming it changes that key.
  const BoldContent = <Text variant="bodyBold">{tx('post_checkin_modify_modal_content_bold')}</Text>;
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('post_checkin_modify_modal_title')} />
      <Text flexStyle={{ marginBottom: Spacing.small }}>
        {txWithComponents('post_checkin_modify_modal_content', null, { BoldContent })}
      </Text>
      <Modal.Button
        label={tx('post_checkin_modify_modal_cta1')}
        loading={isBusy || isStarting}
        onPress={onCheckInModify}
      />
      <Modal.Button
        variant="secondary"
        label={tx('post_checkin_modify_modal_cta2')}
        disabled={isBusy}
        onPress={() => {
          // Only this button is measured. The close icon calls `close` directly and leaves no
          // trace in analytics, unlike in the cancel modal.
          trackActionForAdobe({ action: AnalyticsAction.confirmationModifyModalDiscard });
          close();
        }}
      />
    </Modal.Root>
  );
}
