import type { PaymentLine } from '@/client-library/records';
import { InfoRow, Separator, Text } from '@/design-system';
import { tx } from '@/localization';
import { KplusRedemptionRateCode } from '@/state/constants/booking';
import { styles } from './styles';

export interface PriceRow {
  left: string;
  right: string;
}

/** A section of what the rental costs. */
export function PriceSection({ title, rows }: { title: string; rows: readonly PriceRow[] }) {
  return (
    <>
      <Text variant="bodyBold" accessibilityRole="header">
        {title}
      </Text>
      {rows.map(({ left, right }, row) => (
        <InfoRow key={row} leftText={left} rightText={right} />
      ))}
    </>
  );
}

interface LineItemSectionProps {
  sectionTitle: string;
  listItems: readonly PaymentLine[];
}

/** A section with the words of the server, except for days that points have paid. A line parts it from what stands above. */
export const LineItemSection = ({ sectionTitle, listItems }: LineItemSectionProps) => (
  <>
    <Separator style={styles.divider} />
    <PriceSection title={sectionTitle} rows={listItems.map(toRow)} />
  </>
);

/** Stands for what there is none of. */
export const noPrice: PriceRow = { left: '-', right: '-' };

export function toRow(line: Partial<PaymentLine>): PriceRow {
  const { rate_quantity = '', rate_amount_view: rate, total_amount_view: total, description = '' } = line;
  if (rate?.symbol !== KplusRedemptionRateCode) return { left: description, right: total?.format ?? '' };

  const points = { duration: String(rate_quantity), points: rate.formatted_amount ?? '' };
  return {
    left: tx('check_in_payment_loyalty_rate', null, points, true),
    right: `${total?.formatted_amount ?? ''} ${total?.symbol ?? ''}†`,
  };
}
