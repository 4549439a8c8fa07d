/*
 * Lets people choose which parts of an earlier booking go into a new one, and starts it. Continue
 * sends the chosen fields to the server; the answer, or the failure, becomes a Start that either
 * goes straight to `begin` or waits in `afterRefusal` until the button of the error dialog is
 * pressed. `begin` fills the booking through takeOver and then replaces the navigation stack with
 * the screens up to the step that the server named. If takeOver itself meets an API error, the
 * branches are unticked and the dialog leads to another `begin`.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import {
  FirebaseAnalyticsFlowTypes,
  trackAddToCartEvent,
  trackStartReservation,
  updateFlowType,
} from '@/analytics';
import type { NuviSession } from '@/client-library/records';
import { useHeaderButtons } from '@/components/ReservationHeader/useHeaderButtons';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToDashboard, resetStack, useLocalRouteParams } from '@/navigation';
import { ofBooking } from '@/services/booking/own-records';
import { reservationClean } from '@/services/booking/resets';
import { startAnotherReservation } from '@/services/calls/booking';
import { isApiError, type ApiError } from '@/services/errors';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectSession } from '@/state/selectors/reservation-session';
import { setIsFromAnotherRes, setReservationFlowStart } from '@/state/slices/booking';
import { readFields, ROOT_FIELD_ID, toggleField, untick, type FieldId } from './reusable-fields';
import { textOfRefusal } from './refusals';
import { takeOver, type TakeOver } from './take-over';

/** How the new booking begins. */
interface Start extends TakeOver {
  /** The step that the server names. */
  step?: string;
}

export function useStartAnotherReservation() {
  const navigation = useNavigation();
  const { eligibleFields } = useLocalRouteParams<'startAnotherReservation'>();
  const fields = readFields(eligibleFields);
  const [selectedFields, setSelectedFields] = useState<FieldId[]>([]);
  // Once the server was asked, it has the new booking open.
  const [booked] = useState(() => selectSession(globalState()));
  /** How it begins once people have read what can't be taken over. */
  const [afterRefusal, setAfterRefusal] = useState<Start>();
  const underLoader = useCallUnderLoader();

  const tellRefusal = (error: ApiError, start: Start) => {
    kmLogError(LogType.Service, 'Starting another reservation was refused:', reasonOf(error));
    // Kept for the button of the dialog, which begins with exactly this start.
    setAfterRefusal(start);
    showModal(ModalIds.anotherReservationErrorModal, textOfRefusal(error));
  };

  const begin = (start: Start): Promise<void> =>
    underLoader(
      async whileHere => {
        // takeOver resets the reservation first, so `begin` can run again after a failed try.
        await takeOver(start, whileHere);
        // Created only after takeOver has succeeded, so flags, analytics and the new stack never
        // come from a half-filled booking.
        return () => {
          setIsFromAnotherRes(true);
          updateFlowType(FirebaseAnalyticsFlowTypes.startAnotherRes);
          setReservationFlowStart(true);
          const { track, routes } = findStep(start.step);
          track?.();
          resetStack(
            navigation,
            routes.map(pathname => ({ pathname })),
          );
        };
      },
      {
        log: 'Taking over an earlier booking failed',
        onFailure: failure => {
          // Other failures open no refusal dialog, as there is no server error to put into words.
          if (!isApiError(failure)) return;
          // A branch that can't be had would be asked for again and again. The next try does without.
          const chosen = untick(fields, start.chosen, 'pickup_return_location');
          // `isRefused` has to go back to false: if ['pickup_return_location', 'dates_times']
          // shrinks to ['dates_times'], the times would now stand alone and be blamed for a
          // refusal that wasn't theirs. 'START' has no case of its own in findStep and leads to
          // the first screen.
          tellRefusal(failure, { ...start, chosen, isRefused: false, step: 'START' });
        },
      },
    );

  useHeaderButtons({ onArrow: dismissToDashboard });

  const onPressContinue = () => {
    const chosen = selectedFields.filter(id => id !== ROOT_FIELD_ID);
    // With nothing to repeat the server isn't asked at all; people get a cleared reservation and
    // the location search.
    if (chosen.length === 0) {
      reservationClean();
      return resetStack(navigation, [{ pathname: RouteConstants.locationSearch }]);
    }
    return underLoader(
      async whileHere => {
        // The usual network dialog is skipped because `onFailure` below goes on with the phone's
        // own copy.
        const { session, go_to } = await whileHere(
          startAnotherReservation(chosen, { skipShowNetworkErrorModal: true, of: bookingIn(booked) }),
        );
        // A refusal can also come inside a successful answer. Only the first message is shown, and
        // the session that came with it is still used as `started`.
        const [message] = session.tovo.reservation.pre_selected?.reservation?.messages ?? [];
        const start = {
          chosen,
          booked,
          started: session,
          isRefused: Boolean(message),
          step: go_to?.children[0],
        };
        return () => (message ? tellRefusal(message, start) : begin(start));
      },
      {
        // The phone knows the earlier booking, too. Without a network its branch can't be had, and that is told.
        onFailure: failure => {
          // The earlier booking plays both parts, since no new session came back. An API error
          // counts as a refusal, so a field chosen alone is dropped after the dialog; any other
          // failure keeps all fields and begins at once. Without a step the booking opens on the
          // first screen.
          const start = { chosen, booked, started: booked, isRefused: isApiError(failure) };
          return isApiError(failure) ? tellRefusal(failure, start) : begin(start);
        },
      },
    );
  };

  return {
    fields,
    selectedFields,
    // Works on the latest selection, so two quick taps don't overwrite each other.
    onPressCheckbox: (id: FieldId) => setSelectedFields(selected => toggleField(fields, selected, id)),
    onPressContinue,
    onPressErrorModalCTA: () => {
      hideModalIfShown(ModalIds.anotherReservationErrorModal);
      // Does nothing more when no refusal was kept.
      return afterRefusal && begin(afterRefusal);
    },
  };
}

/**
 * Names the earlier booking to the server by confirmation number and driver. Missing parts become
 * empty strings, so the call gets a string for each.
 */
function bookingIn({ prax }: NuviSession) {
  const { confirmation_number: confirmationNumber = '', driver_info: driver } = prax?.reservation ?? {};
  return ofBooking({
    confirmationNumber,
    firstName: driver?.first_name ?? '',
    lastName: driver?.last_name ?? '',
  });
}

const { ldtScreen, vehicleClass, vehicleExtras, reviewAndReserve } = RouteConstants;

/** Where the booking goes on, over all that comes before it. */
function findStep(step?: string) {
  // The last route is the screen people see. 'EXTRAS', for example, opens vehicleExtras with
  // vehicleClass and ldtScreen beneath it, and reports the start of the reservation, which the
  // earlier steps don't.
  switch (step) {
    case 'CAR_SELECT':
      return { routes: [ldtScreen, vehicleClass] };
    case 'EXTRAS':
      return { routes: [ldtScreen, vehicleClass, vehicleExtras], track: trackStartReservation };
    case 'REVIEW':
      return {
        routes: [ldtScreen, vehicleClass, vehicleExtras, reviewAndReserve],
        // Going straight to the review reports both events, the start of the reservation before
        // the cart.
        track: () => {
          trackStartReservation();
          trackAddToCartEvent();
        },
      };
    // Also takes a missing step and names that aren't listed above.
    default:
      return { routes: [ldtScreen] };
  }
}
