/*
 * Supplies the texts of the selected extra and keeps two pieces of local state: whether the
 * exclusions are unfolded and which link awaits confirmation.
 */
import { useState } from 'react';

import { ModalIds } from '@/foundation/constants';
import { openServerLink } from '@/foundation/server-links';
import { showModal } from '@/state/app-slices';
import { selectExtraInfo } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

export function useExtraInfo() {
  // The defaults cover fields that are undefined, so the screen can test for an empty text.
  const {
    content = '',
    inconspicuousDisclosure = '',
    exclusionPolicyText = '',
  } = useAppSelector(selectExtraInfo);
  const [isShowingExclusions, setIsShowingExclusions] = useState(false);
  /** Waits for the user's answer. */
  const [externalLink, setExternalLink] = useState('');

  return {
    content,
    inconspicuousDisclosure,
    exclusionPolicyText,
    isShowingExclusions,
    toggleIsShowingExclusions: () => setIsShowingExclusions(!isShowingExclusions),
    // The link has to be stored before the user can confirm, because the modal's handler gets no
    // link of its own.
    askToLeave: (link: string) => {
      setExternalLink(link);
      showModal(ModalIds.aboutToLeaveApp);
    },
    // Setting the link renders again, and the handler from that render is the one that knows it.
    handleExternalLinkNavigation: () => void openServerLink(externalLink),
  };
}
