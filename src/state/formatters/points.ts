import type { CarClassSelection, VehicleClass, VehicleClassDetails } from '@/client-library/records';
import { pointsBalanceStatus } from '@/foundation/constants/app';

const blocked: readonly string[] = [pointsBalanceStatus.Suspended, pointsBalanceStatus.Inactive];

/** Whether a balance in this state can't be spent. */
export const isBalanceBlocked = (balanceStatus: string): boolean => blocked.includes(balanceStatus);

type RedeemableClass = Partial<Pick<VehicleClass, 'redemption_points' | 'kplus_max_redemption_days'>>;

/** Whether the points pay for a day. Some answers write the points of a day as a text. */
export const coversDay = (points: number, vehicle: RedeemableClass): boolean =>
  points >= Number(vehicle.redemption_points ?? 0);

/** How many days of the class the points pay for. */
export function getFreeDays(points: number, vehicle: RedeemableClass): number {
  const pointsPerDay = Number(vehicle.redemption_points ?? 0);
  const maxDays = vehicle.kplus_max_redemption_days ?? 0;
  return pointsPerDay > 0 ? Math.min(Math.floor(points / pointsPerDay), maxDays) : 0;
}

/** Chooses the class of the booking once more, with another number of days paid with points. */
export const withRedeemedDays = (
  booked: Partial<VehicleClassDetails>,
  redemption_day_count: number,
): CarClassSelection => ({
  code: booked.selected_car_class_code || booked.code,
  name: booked.name,
  bundle_code: booked.bundle_code,
  redemption_day_count,
});
