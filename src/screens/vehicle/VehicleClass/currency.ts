import type { VehicleClass } from '@/client-library/records';
import { getRegionCurrencyCode } from '@/foundation/locale';

/** Whether the prices are converted, or not in the currency of the user's region. */
export function isInForeignCurrency(vehicle: VehicleClass | undefined): boolean {
  const { total_price_payment: charged, total_price_view: shown } = vehicle?.charges?.PAYLATER ?? {};
  if (!charged?.code) return false;
  return charged.code !== shown?.code || shown.code !== getRegionCurrencyCode();
}
