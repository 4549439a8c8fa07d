// Filled next.
import type {
  AgeOption,
  Branch,
  ClassDetailsAnswer,
  Country,
  CountryRegion,
  DayHours,
  Policy,
  SupportPhoneType,
  VehicleClassDetails,
} from '@/client-library/records';
import type { PhoneTypeName } from '@/foundation/constants';
import type { Selector } from '@/foundation/selecting';
import { createSelector, key, listAt, recordAt, valueAt } from '@/foundation/selecting';
import { unfilled } from '@/foundation/unfilled';
import type { FilterStoreKey } from '../constants/filters';
import type { VehicleCategoryEntry } from '../formatters/vehicle-categories';

export { LocationTypes } from '../constants/location-types';

/** A selector for one argument. Each call makes a new one with a memory of its own, so keep it. */
type SelectorFor<Arguments extends unknown[], Result> = (...args: Arguments) => Selector<Result>;

// Whom to call: numbers of the user's region, empty when there is none

export const selectContactUs: Selector<string> = unfilled();
export const selectCustomerWithDisabilitiesContact: Selector<string> = unfilled();
/** For renters who may not rent. */
export const selectDNR: Selector<string> = unfilled();
export const selectRoadsideAssistance: Selector<string> = unfilled();
export const selectKPlusContact: Selector<string> = unfilled();
export const selectPostCheckInContact: Selector<{
  modifyAndCancelContact: string;
  cancelResContact: string;
  abandonModifyContact: string;
}> = unfilled();

export const selectHasRegionSupportContacts: SelectorFor<[region: string], boolean> = unfilled();
export const selectSupportContactsByRegion: SelectorFor<
  [region: string, phoneType: SupportPhoneType],
  string
> = unfilled();

export interface SupportLink {
  title: string;
  leadingIconName?: 'search1';
  onPress: () => void;
}

export interface SupportPhoneNumber {
  title: string;
  /** The number. */
  description: string;
  leadingIconName: 'phone';
  onPress: () => void;
  priority: number;
}

export interface SupportNumbers {
  supportLinks: SupportLink[];
  supportPhoneNumbers: SupportPhoneNumber[];
  termsOfUseUrl?: string;
  privacyPolicyUrl: string;
}

/** All under the region's code. */
export const selectSupportNumbers: SelectorFor<[region: string], Record<string, SupportNumbers>> = unfilled();

export interface SupportOption {
  type: PhoneTypeName;
  title: string;
  description: string;
  iconName: 'phone1' | 'search1';
  onPress: () => void;
}

export const selectHelpAndCustomerSupport: Selector<{
  phoneNumbers: (SupportOption & { subtitle: string })[];
  moreOptions: SupportOption[];
}> = unfilled();

// Terms and taxes

export const selectKplusTermsAndConditions: Selector<{ kPlusTermsAndConditions?: string }> = unfilled();
export const selectKplusTermsAndConditionsVersion = valueAt(
  key('nuvi.tovo.content.terms.loyalty.terms_and_conditions_version'),
);
export const selectTaxesFeesAndSurcharges: Selector<string> = state =>
  valueAt(key('nuvi.tovo.content.taxes.taxes_fees_and_surcharges'))(state) ?? '';
export const selectPrepayPolicies = valueAt(
  key('nuvi.tovo.content.terms.prepay.prepay_terms_and_conditions'),
);

export const TovoContentSelectors = {
  nuvi: {
    tovo: {
      content: {
        termsLoyalty: selectKplusTermsAndConditions,
        support: { contact: selectSupportNumbers },
      },
    },
  },
};

// Countries

export const selectCountries: Selector<Country[]> = listAt(key('nuvi.tovo.location.countries.countries'));
export const getCountryByCountryCode: SelectorFor<[countryCode: string], Country | undefined> = code =>
  createSelector([selectCountries], countries => countries.find(({ country_code }) => country_code === code));
/** By name. */
export const selectOrderedContries: Selector<Country[]> = createSelector([selectCountries], countries => {
  const names = new Map(countries.map(country => [country, country.country_name.toLowerCase()]));
  const ordered = Array.from(countries);
  ordered.sort((a, b) => {
    const [first = '', second = ''] = [names.get(a), names.get(b)];
    return first < second ? -1 : Number(first > second);
  });
  return ordered;
});
export const selectStatesOrProvinces: SelectorFor<[countryCode?: string], CountryRegion[]> = unfilled();

export type CountryContract = Country['contracts'][number];

/** Only of the region's first contract. */
export const selectHasWeekendDeals: Selector<boolean> = unfilled();
export const selectWeekendDeals: Selector<CountryContract | undefined> = unfilled();

// Branches and ages of renters

export const selectLocationDetails: SelectorFor<[locationId: string], Branch | undefined> = unfilled();
export const selectLocationName: SelectorFor<[locationId: string], string> = unfilled();
export const selectLocationTimezoneID: SelectorFor<[locationId: string], string | undefined> = unfilled();
export const selectLocationPolicy: SelectorFor<[locationId: string, code: string], Policy | undefined> =
  unfilled();

type HoursOfDay = { STANDARD?: DayHours; DROP?: DayHours; AFTER?: DayHours };

/** By date, "YYYY-MM-DD". */
export const selectLocationHours: SelectorFor<[locationId: string], Record<string, HoursOfDay>> = unfilled();
export const filterLocationHoursByDate: SelectorFor<
  [locationId: string, date: string],
  HoursOfDay | undefined
> = unfilled();

/** For a country or a branch. */
export const selectRenterAgeRange: SelectorFor<[countryOrBranch: string], AgeOption[]> = unfilled();
export const selectBranchAgeRange = selectRenterAgeRange;
export const selectRenterAge: Selector<number | string> = valueAt(
  key('nuvi.ui.reservations.initiate.renter_age'),
  30,
);

// Kinds of vehicles, and their filters

export const getCarClassCategories: Selector<VehicleCategoryEntry[]> = unfilled();
export const getCarClassCategoriesWithCountry: SelectorFor<[countryCode: string], VehicleCategoryEntry[]> =
  unfilled();
export const selectAllCarClasses = listAt(key('nuvi.session.prax.reservation.car_classes'));
/** What the filters of the vehicle list leave. */
export const selectFilteredVehicleList: typeof selectAllCarClasses = unfilled();

// Sub-categories that are chosen, and those that the user is trying out; codes of the classes that are left
export const selectLdtActiveCarClassFilters: Selector<string[]> = unfilled();
export const selectLdtPreviewCarClassFilters: Selector<string[]> = unfilled();
export const selectLdtCarClassFilteredCodes: Selector<string[]> = unfilled();
export const selectLocationActiveCarClassFilters: Selector<string[]> = unfilled();
export const selectLocationPreviewCarClassFilters: Selector<string[]> = unfilled();
export const selectLocationCarClassFilteredCodes: Selector<string[]> = unfilled();
export const selectCheckIfFilterExists: SelectorFor<[store: FilterStoreKey], boolean> = unfilled();

// The booking

/** Of a class by its code; an empty record until it is loaded. */
export const selectVehicleClassDetails: SelectorFor<
  [code?: string],
  Partial<VehicleClassDetails>
> = unfilled();
/** Whether the class has a net rate, whose price is not shown. */
export const selectVehicleRateAmount: SelectorFor<[code: string], boolean> = unfilled();
export const selectRedemptionDayCount: SelectorFor<
  [code: string, days: number],
  Partial<ClassDetailsAnswer>
> = unfilled();
export const selectRentalTermsConditions = recordAt(key('nuvi.tovo.reservation.rental_terms'));
export const selectReservationPolicies = listAt(key('nuvi.session.prax.reservation.policies'));
export const selectReservationPolicy: SelectorFor<[code: string], Policy | undefined> = code =>
  createSelector([selectReservationPolicies], policies => policies.find(policy => policy.code === code));
export const selectLocalAddendumPolicy = listAt(
  key('nuvi.session.prax.reservation.pickup_location.branch_local_addenda'),
);
