import type {
  Extra,
  PaymentLine,
  PaymentLines,
  PriceSummary,
  VehicleClassDetails,
  VehicleExtras,
} from '@/client-library/records';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { ExtraStatus } from '@/state/constants/extras';
import { findRate, findRateOrFirst } from '@/state/formatters/vehicle-class';

/** An extra that the price holds, or has to hold. */
type IncludedExtra = Omit<PaymentLine, keyof Extra> & Extra;

/** What the price of a class consists of. The server can leave out any part of it. */
interface CostLines {
  rates: PaymentLine[];
  savings: PaymentLine[];
  extras: IncludedExtra[];
  /** With the totals; of paying now, where that is offered. */
  summary: Partial<PriceSummary>;
  /** Of paying at the branch, in both currencies. */
  payLater: Partial<PriceSummary>;
}

export function getCostLines(details: Partial<VehicleClassDetails>): CostLines {
  const shown = findRateOrFirst(details, ChargeTypeConsts.PREPAY);
  const summary: Partial<PriceSummary> = shown?.price_summary ?? {};
  const lines: Partial<PaymentLines> = summary.payment_line_items ?? {};
  return {
    rates: lines.VEHICLE_RATE ?? [],
    savings: lines.SAVINGS ?? [],
    extras: joinExtras(lines, shown?.extras ?? {}),
    summary,
    payLater: findRate(details, ChargeTypeConsts.PAYLATER)?.price_summary ?? {},
  };
}

/** Only the extra knows why it is in the price, and only the line that it is. */
function joinExtras(
  { EQUIPMENT = [], COVERAGE = [], FUEL = [] }: Partial<PaymentLines>,
  { equipment = [], fuel = [], insurance = [] }: Partial<VehicleExtras>,
): IncludedExtra[] {
  const candidates = [...equipment, ...fuel, ...insurance].filter(
    ({ status }) => status === ExtraStatus.INCLUDED || status === ExtraStatus.MANDATORY,
  );
  return [...EQUIPMENT, ...COVERAGE, ...FUEL].flatMap(line => {
    const extra = candidates.find(({ code }) => code === line.code);
    return extra ? [{ ...line, ...extra }] : [];
  });
}
