// Filled next.
import type { ContractDetailsAnswer } from '../records';
import type { ServiceArgsWith } from '../request/types';
import { pendingWith } from './pending';

export const tovoContractServices = {
  details: pendingWith<ServiceArgsWith<{ code: string }>, ContractDetailsAnswer>(),
};
