/*
 * Turns a past trip and its invoice into the texts that the receipt shows. readReceipt does this
 * in one pass without touching the store, so it can run again on each render and be tested by
 * itself. The invoice is read as if any field could be absent, and gaps become '', 0 or an empty
 * list, which the components take as a sign to leave something out. readLine does the same for a
 * single line of charges.
 */
import type { ClockText, Invoice, PaymentLine } from '@/client-library/records';
import { formatUpcomingResDate } from '@/foundation/dates';
import { formatPrice } from '@/foundation/texts';
import type { PastTripListItem } from '@/state/selectors/trips';

/** What is charged, with its amounts as they are shown. */
export interface ChargeLine {
  description: string;
  /**
   * Formatted by formatPrice; getDisplayValue may show something else in its place.
   */
  amount: string;
  rateAmount: string;
  /**
   * 0 when the invoice has none, which getRateText takes to mean that there is no rate to write.
   */
  quantity: number;
  /** The unit of the rate. */
  quantityType: string;
  /**
   * 'INCLUDED' and 'HIDDEN' take the place of the amount for rates and fees; protections show
   * whatever stands here, and '' leaves them without a row.
   */
  status: string;
}

/**
 * Derived from the function, so a field added to its result is in these types at once.
 */
type ReceiptView = ReturnType<typeof readReceipt>;
export type CustomerDetails = ReceiptView['customerDetails'];
export type VehicleDetails = ReceiptView['vehicleDetails'];

/** The texts of a receipt. Until its invoice has come, most are empty. */
export function readReceipt(trip: PastTripListItem | undefined, invoice: Sparse<Invoice> = {}) {
  // Just the first payment is read. The defaults stand in for undefined, so without an invoice
  // card is undefined too, and cardInfo comes out as a single space. The last name and agreement
  // number are taken from the trip: with "Lee" and no invoice yet, the customer name is "Lee",
  // trimmed of the space before it.
  const {
    customer_address: address,
    vehicle_details: vehicle,
    price_summary: prices,
    payment_details: [card] = [],
  } = invoice;
  // Undefined without a price summary; each of the four lists then falls back to an empty one.
  const lines = prices?.payment_line_items;
  return {
    customerDetails: {
      customerName: `${invoice.customer_first_name ?? ''} ${trip?.lastName ?? ''}`.trim(),
      membershipNumber: invoice.membership_number ?? '',
      contractName: invoice.contract_name ?? '',
      address: {
        street: (address?.street_addresses ?? []).filter(Boolean),
        city: address?.city ?? '',
        postal: address?.postal ?? '',
      },
      rentalDate: formatUpcomingResDate(invoice.pickup_time ?? trip?.pickUpDate ?? '').date,
      agreementNumber: trip?.rentalAgreementNumber ?? '',
    },
    vehicleDetails: {
      classDriven: vehicle?.vehicle_class_driven ?? '',
      classCharged: vehicle?.vehicle_class_charged ?? '',
      makeModel: `${vehicle?.make ?? ''} ${vehicle?.model ?? ''}`,
      licensePlate: vehicle?.license_plate ?? '',
      startOdometer: vehicle?.starting_odometer ?? '',
      endOdometer: vehicle?.ending_odometer ?? '',
      distanceTraveled: vehicle?.distance_traveled ?? '',
      distanceUnit: vehicle?.distance_unit ?? '',
    },
    formattedAmount: formatPrice(prices?.estimated_total_view, false),
    miscTotal: formatPrice(prices?.estimated_total_savings_view, false),
    driverPayment: formatPrice(prices?.estimated_driver_payment, false),
    billTo: formatPrice(prices?.estimated_bill_to_payment, false),
    cardInfo: `${card?.payment_method ?? ''} ${card?.masked_credit_card_number ?? ''}`,
    currencyCode: prices?.currency_code ?? '',
    vehicleRateItems: (lines?.VEHICLE_RATE ?? []).map(readLine),
    equipmentItems: (lines?.EQUIPMENT ?? []).map(readLine),
    feeItems: (lines?.FEE ?? []).map(readLine),
    extraItems: (lines?.COVERAGE ?? []).map(readLine),
  };
}

/**
 * Prices of lines are formatted without the false that the totals pass, and the two look
 * different: the tests expect "$120.00*" for a line and "$150.00" for a total.
 */
const readLine = (line: Sparse<PaymentLine>): ChargeLine => ({
  description: line.description ?? '',
  amount: formatPrice(line.total_amount_view),
  rateAmount: formatPrice(line.rate_amount_view),
  quantity: line.rate_quantity ?? 0,
  quantityType: line.rate_type ?? '',
  status: line.status ?? '',
});

/** Old invoices lack this and that. */
type Sparse<Value> = Value extends readonly (infer Item)[]
  ? Sparse<Item>[]
  : Value extends ClockText
    ? Value
    : Value extends object
      ? { [Name in keyof Value]?: Sparse<Value[Name]> }
      : Value;
