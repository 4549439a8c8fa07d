// Filled next.
import type { AgeOption, Branch, BranchHours, LocationSearchResult, SpatialSearchAnswer } from '../records';
import type { ServiceArgs, ServiceArgsWith } from '../request/types';
import { pending, pendingWith } from './pending';

/** Branches, their hours and the ages of their renters. */
export const solrServices = {
  all: pending<ServiceArgs, unknown[]>(),
  country: pendingWith<ServiceArgsWith<{ country: string }>, Branch[]>(),
  countryState: pendingWith<ServiceArgsWith<{ country: string; state: string }>, Branch[]>(),
  hours: pendingWith<ServiceArgsWith<{ peopleSoftId: string }>, BranchHours>(),
  allHours: pending<ServiceArgs, BranchHours[]>(),
  renterAge: pending<ServiceArgs<{ country?: string }>, AgeOption[]>(),
  renterAgeBranch: pendingWith<ServiceArgsWith<{ branchId: string }>, AgeOption[]>(),
  spatial: pending<ServiceArgs, SpatialSearchAnswer>(),
  text: pendingWith<ServiceArgsWith<{ query: string }>, LocationSearchResult>(),
  branches: pending<ServiceArgs & { methodOfDelivery?: string }, unknown>(),
};
