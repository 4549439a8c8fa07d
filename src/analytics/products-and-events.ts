/*
 * Builds the product and event texts that tell a web-analytics service about branches, car classes
 * and confirmed bookings. A page function makes a list of items, each with its finished text, and
 * a list of events; the string functions then join them with commas. Within an item semicolons
 * part the fields and bars part the events, and nothing is escaped, so the values must not contain
 * these signs. A confirmed booking works out its net total and its days once and shares them among
 * its items.
 */
import type { Branch, Extra, PriceSummary, VehicleClass } from '@/client-library/records';
import type { FormattedExtras } from '@/client-library/utils/reservation-extras';
import { BrandConstants } from '@/foundation/constants/app';
import { readClock, type DateInput } from '@/foundation/dates';
import { DetailCharges, RentalStateValues, VehicleClassStatus } from '@/state/constants/booking';
import { AnalyticsEvent, type AnalyticsEventId } from './events';
import { calculateLeadTime } from './helpers';
import type { AnalyticsEventEntry, AnalyticsProductItem, ProductsAndEvents } from './types';

/**
 * What is known when a booking is confirmed. With isModify set, just the two upgrade fields are
 * read; the branches, times and prices then have no effect.
 */
export interface ConfirmationInput {
  pickupLocation: Partial<Branch>;
  returnLocation: Partial<Branch>;
  selectedCarCode: string;
  priceSummary: Partial<PriceSummary>;
  pickupTime: DateInput;
  returnTime: DateInput;
  formattedExtras: FormattedExtras;
  rentalState?: string;
  shouldAttachUpgrade?: boolean;
  /** The difference in price. A comma in it would end the event. */
  upgradeValue?: string;
  isModify?: boolean;
}

// Texts in the syntax of the web-analytics service

export function createAnalyticsProductItem(
  fields: Omit<AnalyticsProductItem, 'stringValue'>,
): AnalyticsProductItem {
  const { category, product, quantity, price, event, customVariable } = fields;
  // The place of a part gives it its meaning, so a missing one leaves an empty text between the
  // semicolons: a product P with an event E reads ";P;;;E;". Quantity 0 and price 0 are kept.
  const parts = [
    category?.trim(),
    product?.trim(),
    quantity,
    price === undefined ? undefined : Number(price).toFixed(2),
    event?.trim(),
    customVariable?.trim(),
  ];
  return { ...fields, stringValue: parts.map(part => part ?? '').join(';') };
}

/**
 * Joins the texts made when the items were created. Changing a field of an item afterwards does
 * not change what is told.
 */
export const productsStringForItems = (items: readonly AnalyticsProductItem[] = []): string =>
  items.map(({ stringValue }) => stringValue).join(',');

/** For a page. */
export const eventsStringForEvents = (events: readonly AnalyticsEventEntry[] = []): string =>
  events.length > 0 ? `prodView,${eventsStringForActions(events)}` : '';

/** For an action. */
export const eventsStringForActions = (events: readonly AnalyticsEventEntry[] = []): string =>
  events.map(entry => (typeof entry === 'string' ? entry : `${entry.event}=${entry.value}`)).join(',');

/**
 * For events inside a product, where each one counts once. A value that the entry carries is not
 * used: event207 with "9.50" would read "event207=1".
 */
export const buildEventString = (entry: AnalyticsEventEntry): string =>
  `${typeof entry === 'string' ? entry : entry.event}=1`;

// Names of products

export function productsStringForLocation(
  { brand, id }: Partial<Pick<Branch, 'brand' | 'id'>>,
  isDropOff = false,
  isPickUp = false,
): string {
  // One brand goes by its abbreviation, the others by their full code, so KOVARA with id 101 gives
  // "Loc-KV:101".
  const code = brand === BrandConstants.kovara ? BrandConstants.abbreviatedKovara : brand;
  // The return side is tested first and wins if both flags are set. A branch in a search has
  // neither and gets no suffix.
  const side = isDropOff ? '-DO' : isPickUp ? '-PU' : '';
  return `Loc-${code ?? ''}${side}:${id ?? ''}`;
}

export function extraIDforExtra({
  code = '',
  status,
  set_by_profile_preference: isFromProfile,
}: Partial<Extra> & { set_by_profile_preference?: boolean }): string {
  // The profile matters for the first two cases only. An unlisted or missing status falls through
  // to the bare code, without the "Extras" prefix.
  switch (status) {
    case 'OPTIONAL':
      return `Extras${isFromProfile ? '-optProf' : ''}:${code}`;
    case 'MANDATORY':
      return `Extras-mand${isFromProfile ? 'Prof' : ''}:${code}`;
    case 'WAIVED':
      return `Extras-waiv:${code}`;
    case 'INCLUDED':
      return `Extras-incl:${code}`;
    default:
      return code;
  }
}

const classProduct = (code = ''): string => `Class:${code}`;

/**
 * The order of the groups is the order in which the extras appear among the products of a booking.
 */
export const combineFormattedExtras = ({ equipment, fuel, insurance }: FormattedExtras): Extra[] => [
  ...equipment.selected,
  ...fuel.selected,
  ...insurance.selected,
];

// What pages tell

export const getProductsAndEventsForLocationSearch = (
  locations: readonly Partial<Branch>[],
): ProductsAndEvents => ({
  products: locations.map(location =>
    createAnalyticsProductItem({
      product: productsStringForLocation(location),
      event: buildEventString(
        location.additional_data?.closed ? AnalyticsEvent.event311 : AnalyticsEvent.event309,
      ),
    }),
  ),
  events: [AnalyticsEvent.event311, AnalyticsEvent.event309],
});

/**
 * The element type admits undefined, so a class without a status can be looked up and is simply
 * not found.
 */
const restricted: ReadonlySet<string | undefined> = new Set([
  VehicleClassStatus.RESTRICTED_AT_RETAIL_RATE,
  VehicleClassStatus.RESTRICTED_AT_PROMOTIONAL_RATE,
  VehicleClassStatus.RESTRICTED_AT_CONTRACT_RATE,
]);
const onRequest: ReadonlySet<string | undefined> = new Set([
  VehicleClassStatus.ON_REQUEST,
  VehicleClassStatus.ON_REQUEST_AT_CONTRACT_RATE,
  VehicleClassStatus.ON_REQUEST_AT_PROMOTIONAL_RATE,
]);

export function getProductsAndEventsForVehicleClass(
  classes: readonly Partial<VehicleClass>[],
): ProductsAndEvents {
  const { event92, event95, event96 } = AnalyticsEvent;
  // The events are gathered per class first, because they are needed twice: in the product of the
  // class and in the list for the page.
  const found = classes.map(({ code, status, charges }) => {
    const events: AnalyticsEventId[] = [];
    // A restricted class does not tell its price, even if it has charges.
    if (restricted.has(status)) events.push(event96);
    else if (charges) events.push(event95);
    // Stands apart from the choice above, so a class on request with a price tells
    // "event95=1|event92=1".
    if (onRequest.has(status)) events.push(event92);
    return { code, events };
  });
  // The page lists an event when at least one class has it, each once and in the order of this
  // table. Without classes both lists are empty.
  return {
    products: found.map(({ code, events }) =>
      createAnalyticsProductItem({
        product: classProduct(code),
        event: events.map(buildEventString).join('|'),
      }),
    ),
    events: [event92, event95, event96].filter(event => found.some(({ events }) => events.includes(event))),
  };
}

/** A modified booking tells only its upgrade, and nothing without one. */
export function getProductsAndEventsForConfirmation(
  confirmation: ConfirmationInput,
): ProductsAndEvents | undefined {
  const { isModify, shouldAttachUpgrade, upgradeValue = '', rentalState, pickupTime } = confirmation;
  // A list rather than a single entry, so that no upgrade adds nothing when it is spread at the
  // end.
  const upgrade: AnalyticsEventEntry[] = shouldAttachUpgrade
    ? [{ event: AnalyticsEvent.event207, value: upgradeValue }]
    : [];
  // Leaves before the products are built, so a modification does not tell the booking's car,
  // branches and amounts a second time.
  if (isModify) return shouldAttachUpgrade ? { events: upgrade } : undefined;
  // The first ten events are those that the products below carry. They are listed even if the
  // booking has no extras, so an event added to a product has to be added here as well.
  return {
    products: getBookedProducts(confirmation),
    events: [
      AnalyticsEvent.event312,
      AnalyticsEvent.event313,
      AnalyticsEvent.event314,
      AnalyticsEvent.event315,
      AnalyticsEvent.event3,
      AnalyticsEvent.event44,
      AnalyticsEvent.event29,
      AnalyticsEvent.event1,
      AnalyticsEvent.event20,
      AnalyticsEvent.event2,
      { event: AnalyticsEvent.event167, value: calculateLeadTime(pickupTime) },
      ...(rentalState === RentalStateValues.PENDING_CONFIRMATION ? [AnalyticsEvent.event69] : []),
      ...upgrade,
    ],
  };
}

/** The two branches, the car, the taxes and each extra, with what they are worth. */
function getBookedProducts(confirmation: ConfirmationInput): AnalyticsProductItem[] {
  const { pickupLocation, returnLocation, selectedCarCode, priceSummary, formattedExtras } = confirmation;
  // The taxes are taken as they are, without the savings that getReservationTaxes in the helpers
  // takes off. The two can therefore differ for the same booking.
  const taxes = amountOf(priceSummary.estimated_total_taxes_and_fees_payment);
  // With a total of 120.00 and taxes of 20.00 this is "100.00". Both branches and the car carry
  // the same amount, each under its own event.
  const netTotal = (amountOf(priceSummary.estimated_total_payment) - taxes).toFixed(2);
  // Counted once, so that the car and the extras are told with the same length.
  const days = getRentalDays(confirmation);
  return [
    createAnalyticsProductItem({
      product: productsStringForLocation(pickupLocation, false, true),
      event: `event312=1|event314=${netTotal}`,
    }),
    createAnalyticsProductItem({
      product: productsStringForLocation(returnLocation, true),
      event: `event313=1|event315=${netTotal}`,
    }),
    createAnalyticsProductItem({
      product: classProduct(selectedCarCode),
      quantity: 1,
      price: getVehiclePrice(priceSummary),
      event: `event3=${days}|event44|event29=${netTotal}`,
    }),
    createAnalyticsProductItem({ event: `event1=${inCents(taxes)}` }),
    ...combineFormattedExtras(formattedExtras).map(extra => getProductItemForExtra(extra, days)),
  ];
}

function getProductItemForExtra(extra: Extra, days: number): AnalyticsProductItem {
  // Without a quantity an extra counts as no pieces, and its event20 is then the number of days
  // alone.
  const quantity = extra.selected_quantity ?? 0;
  // Told twice in two forms: 12.50 reads "12.50" as the price of the item and 12.5 in its event.
  const price = amountOf(extra.total_amount_payment);
  return createAnalyticsProductItem({
    product: extraIDforExtra(extra),
    quantity,
    price,
    // The reports expect the sum of pieces and days.
    event: `event20=${quantity + days}|event2=${inCents(price)}`,
  });
}

/**
 * Lines of another category within the list are left out of the sum. A missing list gives 0, and
 * so does an amount that is no number, which keeps one bad line from spoiling the whole price.
 */
const getVehiclePrice = ({ payment_line_items: lines }: Partial<PriceSummary>): number =>
  (lines?.VEHICLE_RATE ?? [])
    .filter(({ category }) => category === DetailCharges.vehicleRate)
    .reduce((sum, line) => sum + amountOf(line.total_amount_payment), 0);

/** Full days, at least one. */
const getRentalDays = ({ pickupTime, returnTime }: ConfirmationInput): number =>
  readClock(returnTime).diff(readClock(pickupTime), 'day') || 1;

/** 0 for what is missing or no number. */
const amountOf = (money: { amount?: string } | undefined): number => Number(money?.amount) || 0;

/** To the cent, without zeros at the end. */
const inCents = (amount: number): number => Number(amount.toFixed(2));
