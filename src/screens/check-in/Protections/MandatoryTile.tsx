/*
 * Shows a protection as an ExtraTile with a fixed title where a choice would be, so it needs
 * neither a form nor handlers for accepting and declining. isIncluded changes nothing but that
 * title.
 */
import type { Extra } from '@/client-library/records';
import { tx } from '@/localization';
import { ExtraTile } from '../shared/ExtraTile';
import { useTrackDetails } from './useTrackDetails';

interface MandatoryTileProps {
  protection: Extra;
  /** A part of the rate. */
  isIncluded?: boolean;
}

/** A protection that the renter can't decline. */
export const MandatoryTile = ({ protection, isIncluded = false }: MandatoryTileProps) => (
  <ExtraTile
    name={protection.name}
    rate={protection.rate_amount_view}
    rateType={protection.rate_type}
    total={protection.total_amount_view}
    details={protection.description}
    onDetailsPress={useTrackDetails()}
    fixedTitle={tx(isIncluded ? 'check_in_included_protection' : 'check_in_mandatory_protection')}
    testID={`protection_${protection.code}`}
  />
);
