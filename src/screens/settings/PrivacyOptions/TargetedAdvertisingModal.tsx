/*
 * Explains targeted advertising in a dialog whose text contains a link to the page for data
 * deletion. Following the link leaves the dialog in place, because dismissOnNavigation is off.
 * That makes this component responsible for hiding it when it unmounts, which the hook at the end
 * does.
 */
import { useEffect } from 'react';

import { Modal, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { appSettingsUrls, ModalIds, WebViewOptions } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { navigateToWebView } from '@/navigation';
import { hideModal, hideModalIfShown } from '@/state/app-slices';
import { styles } from './styles';

export const TargetedAdvertisingModalTestIDs = {
  container: 'targetedAdvertisingModalContainer',
  title: 'targetedAdvertisingModalTitle',
  description: 'targetedAdvertisingModalDescription',
  positiveCta: 'targetedAdvertisingModalPositiveCta',
  link: 'targetedAdvertisingModalLink',
  close: 'targetedAdvertisingmodalClose',
} as const;

/**
 * One id for the dialog root, the close handler and the cleanup, which must all mean the same
 * dialog.
 */
const { targetedAdvertising } = ModalIds;

/** Stays open behind the form to which it links. */
export function TargetedAdvertisingModal() {
  const { navigateToDataDeletionPage } = useTargetedAdvertisingModal();
  const close = () => hideModal(targetedAdvertising);
  // Built as an element and handed to txWithComponents under the name "link", so that it stands
  // within the translated sentence and not after it.
  const link = (
    <TextLink
      text={tx('settings_privacy_allow_targeted_advertising_modal_body_link_text')}
      onClick={navigateToDataDeletionPage}
      testID={TargetedAdvertisingModalTestIDs.link}
    />
  );
  return (
    <Modal.Root
      id={targetedAdvertising}
      dismissOnNavigation={false}
      containerTestID={TargetedAdvertisingModalTestIDs.container}
    >
      <Modal.Close onPress={close} testID={TargetedAdvertisingModalTestIDs.close} />
      <Modal.Title
        closeIcon
        title={tx('settings_privacy_allow_targeted_advertising_modal_title')}
        testId={TargetedAdvertisingModalTestIDs.title}
      />
      <Text flexStyle={styles.link} testID={TargetedAdvertisingModalTestIDs.description}>
        {txWithComponents('settings_privacy_allow_targeted_advertising_modal_body', null, { link })}
      </Text>
      <Modal.Button
        label={tx('standard_button_gotit')}
        onPress={close}
        testID={TargetedAdvertisingModalTestIDs.positiveCta}
      />
    </Modal.Root>
  );
}

/**
 * The effect does nothing on mount. Its empty dependency list leaves the cleanup to run when the
 * component unmounts, not on ordinary renders.
 */
function useTargetedAdvertisingModal() {
  // Else it would count as shown on every other screen, and greet whoever comes back to this one.
  useEffect(() => () => void hideModalIfShown(targetedAdvertising), []);
  return {
    navigateToDataDeletionPage: () =>
      navigateToWebView(appSettingsUrls.dataDeletionPolicy, WebViewOptions.privacyPortal),
  };
}
