import * as constants from '../constants';

/** A plain copy of all constants, as they stand now. */
export function getNuviConstants(): typeof constants {
  return JSON.parse(JSON.stringify(constants)) as typeof constants;
}
