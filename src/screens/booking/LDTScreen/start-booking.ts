import { useState } from 'react';

import type { ExchangeType } from '@/client-library/records';
import type { ApiError } from '@/foundation/api-errors';
import { ProfilePhoneType } from '@/foundation/constants/profile-phone-types';
import { getRegionCode } from '@/foundation/locale';
import { kmLogError, LogType } from '@/foundation/log';
import { getRenterDetails } from '@/foundation/preferences';
import { getStorageBoolean } from '@/foundation/storage';
import type { WhileHere } from '@/hooks/useCallUnderLoader';
import { commitAdditionalInfo } from '@/services/booking/commit-state-setters';
import {
  commitDriverPhoneInformation,
  initiateReservation,
  setDriverEmail,
  setDriverFirstName,
  setDriverLastName,
} from '@/services/booking/reservation';
import { clearAfterInitiate } from '@/services/booking/resets';
import { dropChange, getVehicleClassAvailability, selectVehicleAndUpdateRes } from '@/services/calls/booking';
import { sessionExpired } from '@/services/send';
import { renewSession } from '@/services/session';
import { runningCheck } from '@/services/session-check';
import { VehicleClassAvailabilityStatus } from '@/state/constants/booking';
import { globalState } from '@/state/global-store';
import {
  selectCarClassCode,
  selectIsFromAnotherRes,
  selectShouldIncludeAdditionalInfo,
  selectShouldIncludeVehicleClass,
  selectShouldIncludeVehicleFilters,
} from '@/state/selectors/app-ui';
import { selectLdtCarClassFilteredCodes } from '@/state/selectors/content';
import {
  selectDriverProfileInfo,
  selectInitiateAdditionalInfo,
  selectInitiateReservation,
  selectModifyReservation,
  selectVehicleFilterCodes,
} from '@/state/selectors/initiate';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { countSignIns, isStartOpen } from '@/state/session-gate';
import { setReservationFlowStart } from '@/state/slices/booking';

/** Of a change that has ended with its session only the way home is left. */
export const changeEnded: ApiError = { ...sessionExpired };

/** Starts the booking at the server with all that was entered, and hands on what its next pages need. */
export function useStartBooking(): (whileHere: WhileHere) => Promise<void> {
  // As the page was opened: later on an answer can tell of a change that nobody has heard of.
  const [isModifying] = useState(() => (isStartOpen() ? undefined : selectModifyReservation(globalState())));
  return whileHere => startBooking(whileHere, isModifying);
}

async function startBooking(
  whileHere: WhileHere,
  isModifying = selectModifyReservation(globalState()),
): Promise<void> {
  const check = runningCheck();
  if (check) await whileHere(check);
  const state = globalState();
  const isFromAnotherRes = selectIsFromAnotherRes(state);
  const isNew = !isModifying && !isFromAnotherRes;
  const answers = selectInitiateAdditionalInfo(state);

  let isForMember = false;
  const initiate = () => {
    isForMember = tovoLoginStatus(globalState());
    return initiateReservation({
      payload: {
        preferred_car_class_codes: selectVehicleFilterCodes(state),
        additional_information: answers,
      },
      fullyReset: isNew,
      resetOpts: isFromAnotherRes
        ? {
            cleanCarClassState: selectShouldIncludeVehicleClass(state),
            cleanVehicleFilters: selectShouldIncludeVehicleFilters(state),
          }
        : {},
    });
  };
  let isAnew = false;
  /**
   * Without the change that people make, the trip would be booked beside the one that they have. With one of another
   * booking, of which nobody had heard, it would take that one's place.
   */
  const checkChange = async () => {
    const isChangeOpen = selectModifyReservation(globalState());
    if (isChangeOpen === isModifying) return;
    if (isModifying) throw changeEnded;
    await dropChange();
    isAnew = true;
  };
  const signIns = countSignIns();
  let answer = await whileHere(initiate().finally(checkChange));
  const renewal = renewSession();
  if (renewal) await whileHere(renewal);
  // The session of the member had ended, or nobody knew of them: the booking has begun as a guest's, without points.
  const isMember = tovoLoginStatus(globalState());
  if (isAnew || countSignIns() !== signIns || isMember !== isForMember) answer = await whileHere(initiate());
  const { session } = answer;
  setReservationFlowStart(true);

  if (isFromAnotherRes) {
    const earlierCode = selectCarClassCode(state);
    const earlierClass = session?.prax?.reservation?.car_classes?.find(({ code }) => code === earlierCode);
    if (earlierClass) await whileHere(selectVehicleAndUpdateRes(earlierClass).catch(logLostClass));
  }
  if (isNew || (isFromAnotherRes && !selectShouldIncludeAdditionalInfo(state))) clearAfterInitiate(answers);
  else answers?.forEach(commitAdditionalInfo);
  if (!isModifying) fillInDriver();
}

/** The renter can choose a class again. */
const logLostClass = (error: unknown) =>
  kmLogError(LogType.Service, `Error on copying <vehicle_class> ${JSON.stringify(error)}`);

/** Guests who want that find themselves as the driver. What this booking knows already stays. */
function fillInDriver(): void {
  const state = globalState();
  if (!getStorageBoolean('shouldSaveRenterDetails') || tovoLoginStatus(state)) return;
  const saved = getRenterDetails();
  const driver = selectDriverProfileInfo(state);
  if (saved.firstName && !driver.first_name) setDriverFirstName(saved.firstName);
  if (saved.lastName && !driver.last_name) setDriverLastName(saved.lastName);
  if (saved.emailAddress && !driver.email_address) setDriverEmail(saved.emailAddress);
  if (saved.phone && !driver.phone?.phone_number) {
    commitDriverPhoneInformation(
      saved.phone,
      saved.regionCode || getRegionCode(),
      saved.phoneType || ProfilePhoneType.HOME,
    );
  }
}

/** Asks which of the preferred classes there are, when the car comes back to the branch of that side. */
export async function askForClasses(returnSide: ExchangeType) {
  const state = globalState();
  const trip = selectInitiateReservation(state);
  const pickupId = trip.pickup_location_id ?? '';
  const { sold_out_area, car_class_availability } = await getVehicleClassAvailability({
    car_classes: selectLdtCarClassFilteredCodes(state),
    check_if_no_vehicles_available: true,
    location_pairs: [
      { pickup_location_id: pickupId, return_location_id: trip[`${returnSide}_location_id`] ?? '' },
    ],
    pickup_time: trip.pickup_time ?? '',
    return_time: trip.return_time ?? '',
  });
  return {
    isSoldOut: sold_out_area,
    hasNoCars: sold_out_area || !!car_class_availability?.every(pair => pair.no_vehicles_available),
    hasPreferredClass: !!car_class_availability?.[0]?.car_classes?.some(({ status }) =>
      bookable.includes(status),
    ),
  };
}

const bookable: readonly string[] = [
  VehicleClassAvailabilityStatus.Available,
  VehicleClassAvailabilityStatus.OnRequest,
];
