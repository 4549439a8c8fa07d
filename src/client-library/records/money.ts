/** An amount as the server sends it: always the whole record, already written for the reader. */
export interface Money {
  /** "£" */
  symbol: string;
  /** Decimal point, no grouping: "1234.50", "-9.50". */
  amount: string;
  /** "GBP" */
  code: string;
  decimal_separator: string;
  /** Grouped, without the symbol: "1,234.50". */
  formatted_amount: string;
  /** Grouped, with the symbol: "£1,234.50". */
  format: string;
}
