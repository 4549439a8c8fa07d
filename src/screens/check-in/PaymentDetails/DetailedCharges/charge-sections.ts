import type {
  Extra,
  LineCategory,
  MileageInfo,
  Money,
  PaymentLine,
  TicketPriceSummary,
} from '@/client-library/records';
import { tx, type TextKey } from '@/localization';
import { KplusRedemptionRateCode, Payers } from '@/state/constants/booking';
import { findRepriced, toDeduction, withAllPaid, withoutPaid } from '@/state/formatters/charges';
import { toRow, type PriceRow } from '../../shared/Footer/PriceLines';
import type { PaymentArrangement } from '../../shared/payment/payment-arrangement';
import {
  toExtraRow,
  toMileageRow,
  toPlainRow,
  toProtectionRows,
  toTimedRow,
  toVehicleRow,
} from './charge-rows';

/** What the ticket of a check-in says about its price. */
export interface TicketCharges {
  price: Partial<TicketPriceSummary> | undefined;
  arrangement: PaymentArrangement;
  protections: Extra[][];
  declinedProtections?: { code: string; name: string }[];
  mileageInfo: MileageInfo | undefined;
  fuel: Extra | undefined;
  /** The step only shows the charges; another one asks for the card. */
  isPaymentLanguageOptimizations: boolean;
}

/** What one payer pays. */
export interface ChargeSection {
  testID: string;
  title?: string;
  subTitle?: string;
  blocks: { title: string; rows: PriceRow[]; testID: string }[];
  totalText: string;
  total: Money | undefined;
  /** The company has agreed on a price of its own. */
  isCustomRate?: boolean;
  billNumber?: string;
  /** Explains the mark on the total. */
  hasDisclosure: boolean;
  /** Explains the mark on the days that are paid with points. */
  hasRedemptionDisclosure?: boolean;
}

type Lines = Partial<Record<LineCategory, PaymentLine[]>>;

/** The charges by who pays them: paid at booking, due from the renter, billed to the company. */
export function getChargeSections(ticket: TicketCharges): ChargeSection[] {
  const { price, arrangement, mileageInfo } = ticket;
  const { isEUPrePay, isCorporatePartialPay, contractName, billTo } = arrangement;
  const isCorporate = arrangement.isCorporateFullPay || isCorporatePartialPay;
  const isBilled = isCorporate && /[1-9]/.test(billTo?.total_currency?.formatted_amount ?? '');

  // Outside the EU what was paid at booking has no section of its own.
  const paidBefore = isEUPrePay ? undefined : price?.prepaid_summary;
  const all = withAllPaid(price?.payment_line_items ?? {}, paidBefore?.prepaid_line_items ?? {});
  const [billed, own] = isCorporate ? splitByPayer(all) : [{}, all];
  const prepaid: Lines = (isEUPrePay && price?.prepaid_summary?.prepaid_line_items) || {};
  const hasPaidVehicle = Boolean(prepaid.VEHICLE_RATE?.length);
  const ofRenter = (isBilled ? own : all).VEHICLE_RATE;
  const blocksOf = (lines: Lines, more: Partial<BlockSettings>) =>
    getBlocks({ lines, fuel: ticket.fuel, vehicle: all.VEHICLE_RATE?.[0], ...more });

  // The price of a protection stands in the lines of its payer.
  const protections = ticket.protections.flat();
  const isIn = (lines: Lines) => (protection: Extra) => findPrice(protection, lines) !== undefined;
  const isPaidElsewhere = (protection: Extra) =>
    (isIn(prepaid)(protection) && !isIn(own)(protection)) || (isBilled && isIn(billed)(protection));

  const account = (key: TextKey) => tx(key, null, { account: contractName }, true);
  const sections: (ChargeSection | false)[] = [
    isEUPrePay && {
      testID: 'euPrepaySection',
      title: tx('check_in_payment_prepay_charge_cell_title'),
      blocks: blocksOf(prepaid, {
        vehicles: hasPaidVehicle ? prepaid.VEHICLE_RATE : all.VEHICLE_RATE,
        mileage: toMileageRow(mileageInfo, !isCorporate),
        protections: protections.filter(isIn(prepaid)),
      }),
      totalText: tx('check_in_payment_prepay_total'),
      total: arrangement.prepaidTotal,
      hasDisclosure: false,
    },
    {
      testID: 'defaultSection',
      ...getRenterTexts(ticket, isCorporate),
      blocks: blocksOf(own, {
        account: isCorporate && !isBilled ? contractName : '',
        // The price still names the rental itself when it is paid.
        vehicles: withoutPaid(ofRenter, prepaid.VEHICLE_RATE),
        deductions: paidBefore
          ? [{ left: tx('check_in_payment_prepay_total'), right: toDeduction(paidBefore.prepaid_total_view) }]
          : findRepriced(prepaid, own).map(toPaidRow),
        mileage: isBilled || isEUPrePay ? undefined : toMileageRow(mileageInfo, isCorporate),
        protections: protections.filter(protection => !isPaidElsewhere(protection)),
        declined: ticket.declinedProtections,
      }),
      total: price?.renter_subtotal_view,
      hasDisclosure: true,
      hasRedemptionDisclosure: arrangement.isRedemptionCustomer,
    },
    isBilled && {
      testID: 'corporateSection',
      title: account('check_in_payment_corp_charge_cell_title'),
      subTitle: account('check_in_payment_corp_charge_cell_text'),
      blocks: blocksOf(billed, {
        vehicles: billed.VEHICLE_RATE,
        mileage: toMileageRow(mileageInfo, true),
        protections: protections.filter(isIn(billed)),
      }),
      totalText: account('check_in_payment_corp_est_total'),
      total: billTo?.total_currency,
      isCustomRate: isCorporatePartialPay,
      billNumber: billTo?.masked_billing_account_number,
      hasDisclosure: true,
    },
  ];
  return sections.filter(section => section !== false);
}

function getRenterTexts(
  { arrangement, isPaymentLanguageOptimizations }: TicketCharges,
  isCorporate: boolean,
): Pick<ChargeSection, 'title' | 'totalText'> {
  if (arrangement.isEUPrePay) {
    return {
      title: tx('check_in_payment_current_charge_cell_title'),
      totalText: tx('check_in_payment_current_est_total'),
    };
  }
  if (isCorporate) {
    return {
      title: tx('check_in_payment_user_charge_cell_title'),
      totalText: tx('check_in_payment_your_est_total'),
    };
  }
  if (isPaymentLanguageOptimizations) {
    return {
      title: tx('check_in_review_estimated_charges_detailed_total_cell_subtitle'),
      totalText: tx('check_in_review_estimated_charges_detailed_est_total'),
    };
  }
  return { totalText: tx('check_in_payment_est_total') };
}

interface BlockSettings {
  lines: Lines;
  fuel: Extra | undefined;
  /** Says for how many days points were paid, where their own line doesn't. */
  vehicle: PaymentLine | undefined;
  /** The account that the price was agreed with. */
  account: string;
  vehicles: PaymentLine[];
  mileage: PriceRow;
  protections: Extra[];
  declined: { name: string }[];
  /** What is paid already of all this. */
  deductions: PriceRow[];
}

/** One for each kind of charge that there is. */
function getBlocks({
  lines,
  fuel,
  vehicle,
  account = '',
  vehicles = [],
  mileage,
  protections = [],
  declined = [],
  deductions = [],
}: Partial<BlockSettings> & { lines: Lines }): ChargeSection['blocks'] {
  const linesOf = (...categories: LineCategory[]) => categories.flatMap(category => lines[category] ?? []);
  const points = linesOf('KPLUS_REDEMPTION_SAVINGS');
  const paidWithPoints = points.find(line => line.rate_amount_view?.symbol === KplusRedemptionRateCode);
  const rate_quantity = paidWithPoints?.rate_quantity ?? vehicle?.rate_quantity;
  const protectionRows = [
    ...declined.map(({ name }) => ({ left: name, right: tx('standard_declined_text') })),
    ...protections.flatMap(protection => toProtectionRows(protection, findPrice(protection, lines))),
  ];
  const extras = linesOf('EQUIPMENT', 'MISCELLANEOUS');
  const blocks = [
    {
      title: tx('check_in_payment_account_name_title'),
      rows: account ? [{ left: account, right: tx('check_in_payment_applied_text') }] : [],
      testID: 'accountLine',
    },
    {
      title: tx('check_in_vehicle_section_title'),
      rows: [...vehicles.map(toVehicleRow), ...(mileage ? [mileage] : [])],
      testID: 'vehicleLine',
    },
    {
      title: tx('check_in_protection_section_title'),
      rows: protectionRows,
      testID: 'coverageLine',
    },
    {
      title: tx('check_in_extras_section_title'),
      rows: extras.map(line => toExtraRow(line, fuel)),
      testID: 'equipmentLine',
    },
    {
      title: tx('check_in_adjustments_section_title'),
      rows: [
        ...(paidWithPoints ? [toRow({ ...paidWithPoints, rate_quantity })] : []),
        ...linesOf('SAVINGS').map(toTimedRow),
        ...deductions,
      ],
      testID: 'savingsLine',
    },
    {
      title: tx('check_in_taxes_fees_section_title'),
      rows: linesOf('TAX', 'FEE').map(toPlainRow),
      testID: 'taxLine',
    },
  ];
  return blocks.filter(({ rows }) => rows.length > 0);
}

/** "Prepaid charges: Time and distance" */
const toPaidRow = ({ description, total_amount_view }: PaymentLine): PriceRow => ({
  left: `${tx('check_in_payment_prepay_charge_cell_title')}: ${description}`,
  right: toDeduction(total_amount_view),
});

/** A line that names no payer is the renter's. */
function splitByPayer(lines: Lines): [billed: Lines, own: Lines] {
  const ofPayer = (isBilled: boolean): Lines =>
    Object.fromEntries(
      Object.entries(lines).map(([category, list]) => [
        category,
        list.filter(({ payer }) => (payer === Payers.billTo) === isBilled),
      ]),
    );
  return [ofPayer(true), ofPayer(false)];
}

/** Protections are listed by themselves, and their line in the price only says for how long. */
const findPrice = ({ code }: Extra, { COVERAGE = [] }: Lines): PaymentLine | undefined =>
  COVERAGE.find(line => line.code === code);
