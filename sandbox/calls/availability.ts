/*
 * Answers which vehicle classes a country has and which of them can be had on the asked routes.
 * Both answers start from classesIn, which narrows the vehicle list to a country. For
 * availability, the ids of each pair are first resolved to branches, then the rules for certain
 * branches decide whether the route is sold out, and that result is laid over the status that each
 * class has by itself. Nothing is stored, so calls may come in any order.
 */
import type {
  AvailabilityAnswer,
  ClassAvailability,
  VehicleCategoriesAnswer,
} from '../../src/client-library/records';
import { list, optional, read, record, text, time } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import type { BranchFacts } from '../data/branches';
import { knownBranch } from '../data/branches';
import { findCountry } from '../data/countries';
import type { VehicleFacts } from '../data/vehicles';
import { vehicleClasses } from '../data/vehicles';

/** Which vehicles there are, and where. */
export const availabilityCalls: CallTable = {
  'GET vehicles/categories': {
    answer: ({ query }): VehicleCategoriesAnswer => vehicleCategories(read(query, { cor: text }).cor),
  },
  'POST vehicles/availability': { answer: availability },
};

/** A rental from one branch to another; without a branch, any will do. */
interface Route {
  from?: BranchFacts;
  to?: BranchFacts;
}

/** Cars from other branches can't be returned here at all. */
export function isForbidden({ from, to }: Route): boolean {
  // Branches are compared by identity, so this relies on equal ids giving the same object. An open
  // pick-up with a return to 1011 counts as one-way too, as undefined differs from the branch.
  return from !== to && to?.id === '1011';
}

/**
 * A pick-up at 1013 finds no car even for a round trip, while 1012 only lacks cars that would come
 * from elsewhere: 1012 to 1012 passes. Unlike isForbidden, this marks a route as sold out but
 * never refuses the search.
 */
export function hasNoCars({ from, to }: Route): boolean {
  return from?.id === '1013' || (from !== to && to?.id === '1012');
}

const categories: Record<VehicleFacts['category'], { category_code: string; category_name: string }> = {
  CAR: { category_code: '100', category_name: 'Cars' },
  VAN: { category_code: '200', category_name: 'Vans' },
  EXO: { category_code: '300', category_name: 'Exotics' },
};

function vehicleCategories(country: string): VehicleCategoriesAnswer {
  // A country that findCountry doesn't know is used as it was sent, which leaves the classes
  // without onlyIn unless the text equals an onlyIn.
  return {
    vehicles: classesIn(findCountry(country)?.country_code ?? country).map(({ code, name, category }) => ({
      code,
      categories: { ...categories[category], subcategories: [{ subcategory_name: name }] },
    })),
  };
}

/**
 * The times are read from the body but have no influence on the answer; only branches and classes
 * decide.
 */
function availability({ body }: CallContext): AvailabilityAnswer {
  const { car_classes: codes, location_pairs: pairs } = read(body, {
    car_classes: list(text),
    location_pairs: list(record({ pickup_location_id: optional(text), return_location_id: optional(text) })),
    pickup_time: time,
    return_time: time,
  });
  const routes = pairs.map(pair => ({
    from: anyBranch(pair.pickup_location_id),
    to: anyBranch(pair.return_location_id),
  }));
  const oneWay = routes.filter(({ from, to }) => from !== to);
  // The length check is needed because every is true for an empty list, which would refuse
  // searches with round trips only. Round trips don't prevent the refusal: with 1011 to 1011 and
  // 1013 to 1011, the only one-way route is forbidden, so the whole search is refused.
  if (oneWay.length > 0 && oneWay.every(isForbidden)) {
    throw refusal('PRICING_16002', 'Cars of other branches cannot be returned here.');
  }

  const answers = routes.map((route, index): ClassAvailability => {
    const soldOut = isForbidden(route) || hasNoCars(route);
    // The ids go back as they were sent, with any ending, and not as the resolved branch has them.
    // Routes were mapped from pairs, so the index fits both.
    return {
      pickup_location_id: pairs[index]?.pickup_location_id ?? '',
      return_location_id: pairs[index]?.return_location_id ?? '',
      no_vehicles_available: soldOut,
      car_classes: classAvailability(codes, route, soldOut),
    };
  });
  return {
    sold_out_area: answers.every(answer => answer.no_vehicles_available),
    car_class_availability: answers,
  };
}

/** No id stands for any branch. Searches for certain dates give some ids an ending. */
function anyBranch(id: string | undefined): BranchFacts | undefined {
  // The ending is cut before the lookup, so "1013_closed" and "1013" find the same branch and
  // count as a round trip together.
  return id === undefined ? undefined : knownBranch(id.replace(/_(sold_out|closed)$/, ''));
}

/** Of the asked classes, or of all when none is named. */
function classAvailability(
  codes: string[],
  { from }: Route,
  soldOut: boolean,
): ClassAvailability['car_classes'] {
  // Only the country of the pick-up matters; an open pick-up offers the classes of all countries.
  const offered = classesIn(from?.place.country);
  const asked = codes.length > 0 ? codes : vehicleClasses.map(({ code }) => code);
  return asked.map(code => {
    const status = availabilityOf(offered.find(vehicle => vehicle.code === code));
    // A sold-out route turns AVAILABLE and ON_REQUEST into UNAVAILABLE, but a class that the
    // country doesn't have stays NOT_OFFERED.
    return { code, status: soldOut && status !== 'NOT_OFFERED' ? 'UNAVAILABLE' : status };
  });
}

function availabilityOf(
  vehicle: VehicleFacts | undefined,
): ClassAvailability['car_classes'][number]['status'] {
  switch (vehicle?.status) {
    case 'AVAILABLE_AT_RETAIL_RATE':
      return 'AVAILABLE';
    case 'ON_REQUEST':
      return 'ON_REQUEST';
    case 'RESTRICTED_AT_RETAIL_RATE':
    case 'SOLD_OUT':
      return 'UNAVAILABLE';
    // Also reached when no vehicle was found, as for an unknown code or a class of another
    // country.
    default:
      return 'NOT_OFFERED';
  }
}

/** What branches of a country offer, or all that there is. */
export function classesIn(country: string | undefined): VehicleFacts[] {
  // A class without onlyIn is offered everywhere.
  return vehicleClasses.filter(({ onlyIn }) => !onlyIn || !country || onlyIn === country);
}
