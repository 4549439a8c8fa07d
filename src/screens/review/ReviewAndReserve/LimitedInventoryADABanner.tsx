import { LimitedInventoryNotice } from '@/components/LimitedInventoryNotice';
import { useLimitedInventoryADABanner, type LimitedItems } from './useLimitedInventoryADABanner';

/** Says what of the booking the branch still has to confirm, and how. */
export const LimitedInventoryADABanner = (items: LimitedItems) => (
  <LimitedInventoryNotice {...useLimitedInventoryADABanner(items)} />
);
