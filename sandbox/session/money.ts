import type { Money } from '../../src/client-library/records';

/** What one pound is worth, and how an amount is written. */
const currencies: Record<string, { symbol: string; perPound: number }> = {
  GBP: { symbol: '£', perPound: 1 },
  USD: { symbol: '$', perPound: 1.25 },
  CAD: { symbol: '$', perPound: 1.7 },
  EUR: { symbol: '€', perPound: 1.2 },
  MXN: { symbol: '$', perPound: 25 },
  BRL: { symbol: 'R$', perPound: 7 },
  AED: { symbol: 'AED', perPound: 4.6 },
};

/** The record of an amount in minor units: 123450 is 1,234.50. */
export function money(minor: number, code: string): Money {
  const european = code === 'EUR';
  const symbol = currencies[code]?.symbol ?? code;
  const sign = minor < 0 ? '-' : '';
  const [whole = '', cents = ''] = (Math.abs(minor) / 100).toFixed(2).split('.');
  const grouped = `${grouping(whole, european ? '.' : ',')}${european ? ',' : '.'}${cents}`;
  return {
    symbol,
    amount: `${sign}${whole}.${cents}`,
    code,
    decimal_separator: european ? ',' : '.',
    formatted_amount: `${sign}${grouped}`,
    format: `${sign}${symbol}${grouped}`,
  };
}

/** An amount of loyalty points, which prices hold like money. */
export function points(count: number): Money {
  const grouped = grouping(String(count), ',');
  return {
    symbol: 'Pts',
    amount: `${count}.00`,
    code: 'PTS',
    decimal_separator: '.',
    formatted_amount: grouped,
    format: `${grouped} Pts`,
  };
}

export function convert(minor: number, from: string, to: string): number {
  if (from === to) return minor;
  const converted = (Math.abs(minor) / rate(from)) * rate(to);
  // Products such as 10550 x 1.25 must not lose a cent to binary fractions.
  return Math.sign(minor) * Math.round(Number(converted.toFixed(6)));
}

function rate(code: string): number {
  return currencies[code]?.perPound ?? 1;
}

function grouping(digits: string, separator: string): string {
  return digits.replace(/\B(?=(\d{3})+$)/g, separator);
}
