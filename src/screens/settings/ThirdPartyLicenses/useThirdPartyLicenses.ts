/*
 * Keeps the address of the pressed licence while the modal asks about leaving, and opens it only
 * once the reader continues.
 */
import { useState } from 'react';

import { ModalIds } from '@/foundation/constants';
import { openUrl } from '@/foundation/links';
import { showModal } from '@/state/app-slices';

export function useThirdPartyLicenses() {
  const [uri, setUri] = useState('');
  return {
    uri,
    onDependencyPress: (licenseUrl: string) => {
      setUri(licenseUrl);
      showModal(ModalIds.leaveAppModal);
    },
    onContinuePress: async () => {
      if (uri) await openUrl(uri);
    },
  };
}
