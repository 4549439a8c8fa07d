/*
 * Drives the first step of changing a rental's return. The new date and time live in the store:
 * they are seeded from the ticket, changed through the calendar and time picker pages, and read
 * back by a selector. Continuing has the server price the choice and then opens the summary. The
 * ticket is also kept in local state, so that another rental opened meanwhile does not take over
 * the page.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import type { ClockText } from '@/client-library/records';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { formatTimeString } from '@/foundation/dates';
import { useNextChance } from '@/hooks/useTryAgain';
import { dismissToDashboard, navigateTo } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { fetchMissingQuietly } from '@/services/booking/branch-records';
import {
  fetchLocationDetails,
  fetchLocationHours,
  getCurrentTripTicket,
  modifyReturnInitiate,
} from '@/services/calls/booking';
import type { DateTimeField } from '@/state/app-ui-state';
import { globalState } from '@/state/global-store';
import { selectModifyReturnDateTimeStrings } from '@/state/selectors/app-ui';
import { selectLocationDetails } from '@/state/selectors/content';
import { selectRentalTicket, selectTicketPickupDateTimeStrings } from '@/state/selectors/profile-session';
import { selectContactUs } from '@/state/selectors/support';
import { setIsModifyReturn, setNewReturnDate, setNewReturnTime } from '@/state/slices/account';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { useReturnStep } from '../ModifyReturn/useReturnStep';
import { isOwnRental, selectHeldNumber } from '../shared/named-rental';

const expired = [TOVOErrorCode.PAYMENT_EXPIRATION, TOVOErrorCode.DL_EXPIRATION];

export function useModifyMyReturn() {
  const held = useAppSelector(selectRentalTicket);
  // Set again while drawing, which makes React redraw at once. With A1 on the page, a reloaded A1
  // replaces the old copy, but B2 is ignored.
  const [ticket, setTicket] = useState(held);
  // That of another rental, opened late, is not for this page.
  if (held !== ticket && held?.ticket_number === ticket?.ticket_number) setTicket(held);
  const ticketNumber = ticket?.ticket_number ?? '';
  // Empty while no branch is known, which keeps useBranchOfReturn from fetching.
  const branchId = ticket?.return_location?.id ?? '';
  const pickup = useAppSelector(selectTicketPickupDateTimeStrings);
  const newReturn = useAppSelector(selectModifyReturnDateTimeStrings);
  const submit = useReturnStep(ModalIds.modifyMyReturnErrorContactModal, expired);

  useOpeningChoice(ticket?.return_time);
  useBranchOfReturn(branchId);

  // Below may be a page that only led here.
  useNativeBackHandler(true, () => {
    dismissToDashboard();
    // Marks the press as handled, so the default way back does not run as well.
    return true;
  });

  // The pages opened get no params; what is picked, and for which flow, is told through the store,
  // so both are set before navigating.
  const pick = (option: DateTimeField, pathname: 'calendar' | 'timePickerScreen') => () => {
    setIsModifyReturn(true);
    setSelectedDateTimeOption(option);
    navigateTo({ pathname });
  };

  return {
    returnBranch: useAppSelector(selectLocationDetails(branchId)) ?? ticket?.return_location,
    contactUs: useAppSelector(selectContactUs),
    pickupDate: pickup.formattedDate,
    pickupTime: formatTimeString(pickup.time),
    returnDate: newReturn.formattedDate,
    returnTime: formatTimeString(newReturn.time),
    handleReturnDateClicked: pick('returnDate', RouteConstants.calendar),
    handleReturnTimeClicked: pick('returnTime', RouteConstants.timePickerScreen),
    disableContinue: !newReturn.formattedDate || !newReturn.time,
    onContinueClicked: () =>
      submit(async () => {
        // Reads the store afresh at each call, because the open rental can change while a request
        // is awaited.
        const isOtherOpen = () => {
          // When none is, the session has ended, and the server says so.
          const open = selectHeldNumber(globalState());
          // For a page on A1, an open B2 gives true; A1 or none gives false.
          return Boolean(open) && open !== ticketNumber;
        };
        // The pricing request names a branch and a time but no rental, so this page's rental must
        // be the open one first.
        const price = async () => {
          if (isOtherOpen()) await getCurrentTripTicket(ticketNumber, isOwnRental(ticketNumber), false);
          await modifyReturnInitiate({ return_location: { id: branchId, date_time: newReturn.rawTime } });
        };
        await price();
        // Another rental was opened late, and has been priced in place of this one.
        if (isOtherOpen()) await price();
        // Returned instead of run, so a failed pricing never reaches the summary.
        return () => navigateTo({ pathname: RouteConstants.modifyReturnSummary });
      }),
  };
}

/** The choice begins with the return that holds at the server, before anything else is drawn. */
function useOpeningChoice(returnTime: ClockText | undefined): void {
  // Runs again only when return_time itself changes, so a reload with the same time keeps what was
  // picked.
  useLayoutEffect(() => {
    if (!returnTime) return;
    // '2030-05-01T10:30' gives '2030-05-01' and '10:30'; without a T the time is ''.
    const [date = '', time = ''] = returnTime.split('T');
    setNewReturnDate(date);
    setNewReturnTime(time);
  }, [returnTime]);
}

/** The calendar and the times follow the opening hours and the policies of the branch. */
function useBranchOfReturn(branchId: string): void {
  const isFocused = useIsFocused();
  // The branch last asked for in full; a ref, as changing it needs no redraw.
  const asked = useRef('');
  useEffect(() => {
    if (!isFocused || !branchId) return;
    // Coming back from a picker focuses the page again, and then only what is missing is fetched.
    if (asked.current === branchId) {
      fetchMissingQuietly([branchId]);
      return;
    }
    // Noted before the calls, so a return of focus while they run does not repeat them.
    asked.current = branchId;
    void fetchLocationHours(branchId);
    void fetchLocationDetails(branchId);
  }, [isFocused, branchId]);
  useNextChance(() => branchId && fetchMissingQuietly([branchId]));
}
