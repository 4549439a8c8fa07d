/*
 * Supplies the title and actions of the partner prompt. One brand check picks both name and link,
 * so they agree; any code other than the compared one gets the second brand.
 */
import type { BrandCode } from '@/client-library/records';
import { BrandConstants, BrandLinks, type ModalId } from '@/foundation/constants';
import { openExternalLink } from '@/foundation/links';
import { tx } from '@/localization';
import { asyncHideModal, hideModal } from '@/state/app-slices';

export function useOffBrandModal(brandType: BrandCode, modalId: ModalId) {
  const isPellmark = brandType === BrandConstants.pellmark;
  const brand = tx(isPellmark ? 'location_brand_pellmark' : 'location_brand_zorvi');
  return {
    title: tx('reservation_offbrand_alert_title', null, { brand }, true),
    handleContinue: async () => {
      // The link opens once hiding has resolved, and not at all if hiding rejects.
      await asyncHideModal(modalId);
      await openExternalLink(isPellmark ? BrandLinks.pellmark : BrandLinks.zorvi)();
    },
    handleDismiss: () => hideModal(modalId),
  };
}
