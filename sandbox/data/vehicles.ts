import type { Extra, LineCategory, VehicleStatus } from '../../src/client-library/records';

/** A vehicle class as the company offers it. Prices are in minor units: 3000 is 30.00. */
export interface VehicleFacts {
  code: string;
  name: string;
  model: string;
  status: VehicleStatus;
  /** Absent where no price is shown. */
  dailyPrice?: number;
  people: number;
  manual?: boolean;
  electric?: boolean;
  /** Unlimited when absent. */
  freeMiles?: number;
  recommended?: boolean;
  /** Can be paid when booking. */
  prepay?: boolean;
  /** Days can be paid with points. */
  points?: boolean;
  /** Has a special rate for companies and promotions. */
  specialRates?: boolean;
  upgradeTo?: string;
  category: 'CAR' | 'VAN' | 'EXO';
  /** Offered only in this country. */
  onlyIn?: string;
  /** Policy that must be accepted first. */
  policy?: string;
  callForAvailability?: string;
  bookedOnWeb?: boolean;
}

const car = { people: 5, category: 'CAR' } as const;

export const vehicleClasses: VehicleFacts[] = [
  {
    ...car,
    code: 'ECAR',
    name: 'Economy',
    model: 'Kovara One',
    status: 'AVAILABLE_AT_RETAIL_RATE',
    dailyPrice: 3000,
    people: 4,
    manual: true,
    freeMiles: 600,
    points: true,
    specialRates: true,
    upgradeTo: 'ICAR',
  },
  {
    ...car,
    code: 'NCAR',
    name: 'Net compact',
    model: 'Kovara Two',
    status: 'AVAILABLE_AT_CONTRACT_RATE',
  },
  {
    ...car,
    code: 'ICAR',
    name: 'Intermediate',
    model: 'Kovara Volt',
    status: 'AVAILABLE_AT_RETAIL_RATE',
    dailyPrice: 3500,
    electric: true,
    recommended: true,
    prepay: true,
    points: true,
    specialRates: true,
  },
  { ...car, code: 'FCAR', name: 'Full size', model: 'Kovara Grand', status: 'ON_REQUEST', dailyPrice: 2000 },
  {
    ...car,
    code: 'LCAR',
    name: 'Luxury',
    model: 'Kovara Regent',
    status: 'RESTRICTED_AT_RETAIL_RATE',
    callForAvailability: '0111',
  },
  {
    ...car,
    code: 'PVAR',
    name: 'Passenger van',
    model: 'Kovara Family',
    status: 'RESTRICTED_AT_RETAIL_RATE',
    category: 'VAN',
    people: 7,
    callForAvailability: '0222',
    bookedOnWeb: true,
  },
  {
    ...car,
    code: 'XCAR',
    name: 'Exotic',
    model: 'Kovara Comet',
    status: 'AVAILABLE_AT_RETAIL_RATE',
    dailyPrice: 9500,
    category: 'EXO',
    people: 2,
    onlyIn: 'GB',
    policy: 'EXO',
  },
  { ...car, code: 'ZCAR', name: 'Sold out', model: 'Kovara Zero', status: 'SOLD_OUT' },
];

export function findVehicle(code: string | undefined): VehicleFacts | undefined {
  return vehicleClasses.find(vehicle => vehicle.code === code);
}

/** Where extras are offered: while booking, or on the ticket of an online check-in. */
export type Offer = 'booking' | 'check-in';

export interface ExtraFacts {
  code: string;
  name: string;
  kind: 'insurance' | 'equipment' | 'fuel';
  /** Where its charge stands in the price. */
  category: LineCategory;
  status: Partial<Record<Offer, Extra['status']>>;
  /** For a day. */
  price: number;
  priceWith?: Record<string, number>;
  /** No limit when absent. */
  max?: number;
  onRequest?: boolean;
  adaptive?: boolean;
  unit?: string;
}

const protection = { kind: 'insurance', category: 'COVERAGE', max: 1 } as const;
const equipment = { kind: 'equipment', category: 'EQUIPMENT' } as const;
const optional = { booking: 'OPTIONAL', 'check-in': 'OPTIONAL' } as const;

export const extras: ExtraFacts[] = [
  {
    ...protection,
    code: 'CDW',
    name: 'Damage waiver',
    status: optional,
    price: 1000,
    priceWith: { ICAR: 1200 },
  },
  { ...protection, code: 'PAI', name: 'Personal accident', status: optional, price: 400 },
  {
    ...protection,
    code: 'TPL',
    name: 'Third party',
    status: { booking: 'INCLUDED', 'check-in': 'INCLUDED' },
    price: 0,
  },
  { ...protection, code: 'THW', name: 'Theft protection', status: { 'check-in': 'MANDATORY' }, price: 200 },
  { ...equipment, code: 'GPS', name: 'Navigation', status: optional, price: 500, max: 1 },
  { ...equipment, code: 'CST', name: 'Child seat', status: optional, price: 800, max: 3, onRequest: true },
  { ...equipment, code: 'WIF', name: 'Wi-Fi box', status: { 'check-in': 'OPTIONAL' }, price: 600 },
  {
    ...equipment,
    code: 'HCL',
    name: 'Hand controls',
    status: { booking: 'OPTIONAL' },
    price: 0,
    max: 1,
    adaptive: true,
  },
  {
    kind: 'fuel',
    // The ticket's charges list fuel among the miscellaneous extras.
    category: 'MISCELLANEOUS',
    code: 'FUEL',
    name: 'Full tank',
    status: { 'check-in': 'OPTIONAL' },
    price: 450,
    max: 1,
    unit: 'gal',
  },
];
