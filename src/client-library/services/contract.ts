/*
 * Describes the call for the details of a contract and keeps each answer under its code.
 */
import { STATE } from '../constants';
import type { ContractDetailsAnswer } from '../records';
import type { ServiceArgsWith } from '../request/types';
import { below } from '../store/key-path';
import { get, path } from './entry';

export const tovoContractServices = {
  // The code is encoded in the path alone; the state key keeps it unchanged.
  details: (args: ServiceArgsWith<{ code: string }>) =>
    get<ContractDetailsAnswer>(path`contract/details/${args.endpoint.code}`, {
      statePath: below(STATE.TOVO.CONTRACT.DETAILS, args.endpoint.code),
    })(args),
};
