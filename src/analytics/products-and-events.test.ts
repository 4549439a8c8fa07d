/*
 * Most builders are run on small records and compared as the final texts for products and events,
 * because the places of semicolons, bars and commas matter as much as the values. The confirmation
 * tests share one booking and change a few fields of it. Their clock is fixed, since the lead time
 * among the events counts from now.
 */
import type { Branch, Extra, PriceSummary, VehicleClass } from '@/client-library/records';
import * as builders from './products-and-events';
import type { ProductsAndEvents } from './types';

/**
 * The defaults let a result without products, or no result at all, read as empty texts.
 */
const sent = ({ products, events }: ProductsAndEvents = {}) => ({
  products: builders.productsStringForItems(products),
  events: builders.eventsStringForEvents(events),
});

test('an item keeps the place of what it lacks, and a price has two decimals', () => {
  // A price of 0 is still told as 0.00; just an undefined one leaves its place empty. Spaces
  // around texts are trimmed.
  const texts = [{ product: ' P ', event: 'E' }, { quantity: 2, price: '15' }, { price: 0 }].map(
    fields => builders.createAnalyticsProductItem(fields).stringValue,
  );
  expect(texts).toEqual([';P;;;E;', ';;2;15.00;;', ';;;0.00;;']);
});

test('an action tells its events without a page view', () => {
  expect(builders.eventsStringForActions(['event150', 'event151'])).toBe('event150,event151');
  expect(builders.eventsStringForActions([])).toBe('');
});

test('a search tells which branches are open', () => {
  const branches = [
    { brand: 'KOVARA', id: '101', additional_data: { closed: false } },
    { brand: 'ZORVI', id: 'E12', additional_data: { closed: true } },
  ] as Partial<Branch>[];
  expect(sent(builders.getProductsAndEventsForLocationSearch(branches))).toEqual({
    products: ';Loc-KV:101;;;event309=1;,;Loc-ZORVI:E12;;;event311=1;',
    events: 'prodView,event311,event309',
  });
  // The two events belong to the page and are told even when the search finds no branch.
  expect(sent(builders.getProductsAndEventsForLocationSearch([]))).toEqual({
    products: '',
    events: 'prodView,event311,event309',
  });
});

test('the list of classes tells which have a price, are restricted or on request', () => {
  // An empty charges object is enough for a price, because the builder asks whether charges exist
  // and not what they hold.
  const list = (...classes: [status: string, hasPrice: boolean][]) =>
    sent(
      builders.getProductsAndEventsForVehicleClass(
        classes.map(([status, hasPrice]) => ({
          code: 'X',
          status: status as VehicleClass['status'],
          charges: hasPrice ? {} : undefined,
        })),
      ),
    );
  // The restricted class has a price but tells event96 alone, while the one on request tells both
  // its price and its request. The page names each event once, in a fixed order that does not
  // follow the classes.
  expect(
    list(
      ['RESTRICTED_AT_RETAIL_RATE', true],
      ['ON_REQUEST', true],
      ['ON_REQUEST_AT_CONTRACT_RATE', false],
      ['SOLD_OUT', false],
    ),
  ).toEqual({
    products: [
      ';Class:X;;;event96=1;',
      ';Class:X;;;event95=1|event92=1;',
      ';Class:X;;;event92=1;',
      ';Class:X;;;;',
    ].join(),
    events: 'prodView,event92,event95,event96',
  });
  // With a single priced class, the events for restricted and requested ones are missing from the
  // page as well.
  expect(list(['AVAILABLE_AT_RETAIL_RATE', true]).events).toBe('prodView,event95');
  expect(list()).toEqual({ products: '', events: '' });
});

// The profile changes the name of optional and mandatory extras only. A status without a case of
// its own, such as CHARGED, leaves the bare code.
test.each([
  ['OPTIONAL', 'Extras:X', 'Extras-optProf:X'],
  ['MANDATORY', 'Extras-mand:X', 'Extras-mandProf:X'],
  ['WAIVED', 'Extras-waiv:X', 'Extras-waiv:X'],
  ['INCLUDED', 'Extras-incl:X', 'Extras-incl:X'],
  ['CHARGED', 'X', 'X'],
] as const)('a %s extra is %s, or %s from the profile', (status, plain, fromProfile) => {
  expect(builders.extraIDforExtra({ status, code: 'X' })).toBe(plain);
  expect(builders.extraIDforExtra({ status, code: 'X', set_by_profile_preference: true })).toBe(fromProfile);
});

describe('A confirmed booking', () => {
  const money = (amount: string) => ({ amount });
  const selected = (...extras: object[]) => ({ selected: extras as Extra[] }) as never;
  // The car costs 70.10 + 9.90 = 80.00: "free" is no number and counts as 0, and the SAVINGS line
  // is of another category. Without the taxes the booking is worth 120 - 20 = 100.00.
  const booking: builders.ConfirmationInput = {
    pickupLocation: { brand: 'KOVARA', id: '1' },
    returnLocation: { brand: 'PELLMARK', id: '2' },
    selectedCarCode: 'ECAR',
    priceSummary: {
      estimated_total_payment: money('120.00'),
      estimated_total_taxes_and_fees_payment: money('20.00'),
      payment_line_items: {
        VEHICLE_RATE: [
          { category: 'VEHICLE_RATE', total_amount_payment: money('70.10') },
          { category: 'VEHICLE_RATE', total_amount_payment: money('9.90') },
          { category: 'VEHICLE_RATE', total_amount_payment: money('free') },
          { category: 'SAVINGS', total_amount_payment: money('5.00') },
        ],
      },
    } as unknown as PriceSummary,
    pickupTime: '2025-06-12T10:00',
    returnTime: '2025-06-15T10:00',
    formattedExtras: { equipment: selected(), fuel: selected(), insurance: selected() },
  };
  // The part of the events that does not depend on the booking. The lead time and what follows it
  // are added in each test.
  const events = 'prodView,event312,event313,event314,event315,event3,event44,event29,event1,event20,event2';

  // From nine on 10 June to the pick-up at ten on 12 June are 49 hours, hence event167=2. The void
  // keeps the hooks from returning a value to Jest.
  beforeEach(() => void jest.useFakeTimers({ now: new Date('2025-06-10T09:00') }));
  afterEach(() => void jest.useRealTimers());

  const confirm = (change: Partial<builders.ConfirmationInput> = {}) =>
    sent(builders.getProductsAndEventsForConfirmation({ ...booking, ...change }));

  test('tells branches, car, taxes and extras with what they are worth', () => {
    const extra = (code: string, amount: string, selected_quantity = 1) => ({
      code,
      status: 'OPTIONAL',
      selected_quantity,
      total_amount_payment: money(amount),
    });
    // Three days are added to the pieces of each extra: 2 + 3 = 5 for GPS, 1 + 3 = 4 for FUEL, and
    // 0 + 3 = 3 for CDW, which has no quantity.
    const formattedExtras = {
      equipment: selected(extra('GPS', '12.50', 2)),
      fuel: selected(extra('FUEL', '60.00')),
      insurance: selected({ code: 'CDW', status: 'INCLUDED' }),
    };
    expect(confirm({ formattedExtras })).toEqual({
      products: [
        ';Loc-KV-PU:1;;;event312=1|event314=100.00;',
        ';Loc-PELLMARK-DO:2;;;event313=1|event315=100.00;',
        ';Class:ECAR;1;80.00;event3=3|event44|event29=100.00;',
        ';;;;event1=20;',
        ';Extras:GPS;2;12.50;event20=5|event2=12.5;',
        ';Extras:FUEL;1;60.00;event20=4|event2=60;',
        ';Extras-incl:CDW;0;0.00;event20=3|event2=0;',
      ].join(),
      events: `${events},event167=2`,
    });
  });

  test('lasts at least a day, and tells a request and an upgrade', () => {
    // Eight hours hold no full day, so event3 is 1. The empty price summary turns every amount
    // into zero instead of NaN.
    const { products, events: told } = confirm({
      returnTime: '2025-06-12T18:00',
      priceSummary: {},
      rentalState: 'PENDING_CONFIRMATION',
      shouldAttachUpgrade: true,
      upgradeValue: '9.50',
    });
    expect(products).toContain(';Class:ECAR;1;0.00;event3=1|event44|event29=0.00;,;;;;event1=0;');
    expect(told).toBe(`${events},event167=2,event69,event207=9.50`);
  });

  test('tells only its upgrade when it was modified', () => {
    const upgrade = { shouldAttachUpgrade: true, upgradeValue: '9.50' };
    expect(confirm({ isModify: true, ...upgrade })).toEqual({
      products: '',
      events: 'prodView,event207=9.50',
    });
    // Without an upgrade there is no result at all, which differs from a result with empty lists.
    // The helper that makes the texts would hide this, so the builder is called directly.
    expect(builders.getProductsAndEventsForConfirmation({ ...booking, isModify: true })).toBeUndefined();
  });
});
