import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { fetchCheckin } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import {
  selectCheckInDriverInfo,
  selectCheckInTicketObject,
  selectEstimatedDrawerData,
} from '@/state/selectors/check-in-session';
import { store } from '@/state/store';
import { IsModifyContext } from './steps';

/** For hooks of steps: they read the store, and stand in the stack of a check-in or in that of a change. */
export const inStack = (isModify: boolean) =>
  function Stack({ children }: { children: ReactNode }) {
    return (
      <Provider store={store}>
        <IsModifyContext value={isModify}>{children}</IsModifyContext>
      </Provider>
    );
  };

/** Opens the ticket of one of Ann Lee's bookings. */
export const open = (confirmation_number: string) =>
  fetchCheckin({ confirmation_number, first_name: 'Ann', last_name: 'Lee' });

/** What the renter sees and agrees to, or what the server has. */
export function summary(): string {
  const state = globalState();
  const { extrasProductList, protectionProductsList, estimatedTotalAmount } =
    selectEstimatedDrawerData(state);
  const codes = [...extrasProductList, ...protectionProductsList].map(({ code }) => code).toSorted();
  const { email } = selectCheckInDriverInfo(state)?.contact_profile ?? {};
  const number = selectCheckInTicketObject(state)?.confirmation_number;
  return [number, ...codes, estimatedTotalAmount, email].join(' ');
}
