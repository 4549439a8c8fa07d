import { getRegionCode } from '@/foundation/locale';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { fetchLocationDetails, fetchLocationHours, fetchVehiclesList } from '@/services/calls/booking';
import { isApiError } from '@/services/errors';
import { globalState } from '@/state/global-store';
import { selectLocationDetails } from '@/state/selectors/content';

/**
 * Loads the branch, and what the next steps of a booking need of it: its hours for the calendar, the cars of its country
 * for the filter. Gives back what the server said last when it refused one of them.
 */
export async function loadBranch(id: string): Promise<string | undefined> {
  const country = selectLocationDetails(id)(globalState())?.address?.country_code ?? getRegionCode();
  let refusal: string | undefined;
  const orLog = (name: string) => (failure: unknown) => {
    if (!isApiError(failure)) return;
    kmLogError(LogType.Service, name, reasonOf(failure));
    refusal = failure.message;
  };
  await Promise.all([
    fetchLocationDetails(id).catch(orLog('fetchLocationDetails')),
    fetchLocationHours(id).catch(orLog('fetchLocationHours')),
    fetchVehiclesList(country).catch(orLog('fetchVehiclesList')),
  ]);
  return refusal;
}
