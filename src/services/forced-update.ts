import { openUrl } from '@/foundation/links';
import { tx } from '@/localization';
import { showDialog } from '@/platform/dialogs';
import { getStorePageUrl } from '@/platform/store-review';

/** Tells the user to update the app, again and again. */
export function ForcedUpdateAlert(): void {
  const openStore = () => {
    const storePage = getStorePageUrl();
    if (storePage) void openUrl(storePage);
    setTimeout(ForcedUpdateAlert, 100);
  };
  showDialog({
    title: tx('force_upgrade_modal_title', 'Update Required'),
    message: tx(
      'force_upgrade_modal_body',
      'An app update is required for Kovara to continue working properly',
    ),
    buttons: [{ text: tx('force_upgrade_modal_cta', 'Update'), onPress: openStore }],
    dismissable: false,
  });
}
