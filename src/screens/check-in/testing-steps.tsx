/*
 * Walks hooks of the check-in steps through a whole check-in, without screens, as a renter would.
 * Navigation is replaced by mockRouter, a plain array whose last entry is the present step;
 * answerStep looks up that step's answer, which mounts the hook, fills in what Choices asks for
 * and presses until another step is on top. The pressing loops share until, which waits for
 * loaders, closes modals and gives up after repeated failures. At the end, held reads the store
 * back into the same Choices shape, so that wish and outcome can be compared. The steps array, the
 * global store and heard are shared module state, and steps needs an entry before anything else is
 * called.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useController } from 'react-hook-form';

import { httpClient } from '@/client-library/request/http-client';
import type { RouteDestination } from '@/foundation/destinations';
import { wrapper } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import {
  selectAvailablePaymentMethod,
  selectCheckInExtras,
  selectCheckInPickupTime,
  selectCheckInVehicleUpgrade,
} from '@/state/selectors/check-in-session';
import { useCheckInAddPayment } from './AddPayment/useCheckInAddPayment';
import { useConfirmDriverDetails } from './ConfirmDriverDetails/useConfirmDriverDetails';
import { useConfirmReservationDetails } from './ConfirmReservation/useConfirmReservationDetails';
import { useCheckInConfirmExtras } from './Extras/useCheckInConfirmExtras';
import { useHeadStart } from './HeadStart/useHeadStart';
import { useCheckInPaymentDetails } from './PaymentDetails/useCheckInPaymentDetails';
import { useCheckInPaymentMethod } from './PaymentMethod/useCheckInPaymentMethod';
import { useProtections } from './Protections/useProtections';
import { useSearchProfile } from './SearchForProfile/useSearchProfile';
import { useCheckInVehicleUpgrade } from './shared/useCheckInVehicleUpgrade';
import { useCheckInStart } from './Start/useCheckInStart';
import type { StepRoute } from './steps';
import { useCheckinTermsAndConditions } from './Terms/useCheckinTermsAndConditions';

/** The open steps, the present one last. Tests put it in the place of `@/navigation`. */
export const mockRouter = {
  steps: [] as RouteDestination[],
  // This reads the top step at render time and subscribes to nothing. A mounted hook sees new
  // params when it next renders, and by then they may be those of a later step.
  useLocalRouteParams: () => present().params ?? {},
  navigateTo: (step: RouteDestination) => void mockRouter.steps.push(step),
  navigateBack: () => void mockRouter.steps.pop(),
  dismissToScreen: (step: RouteDestination) => {
    // The first open step with the same pathname and everything above it give way to the new
    // entry: with a, b, c open, dismissing to b leaves a and the new b. When no step matches, the
    // index is -1 and splice replaces just the last entry.
    const index = mockRouter.steps.findIndex(({ pathname }) => pathname === step.pathname);
    mockRouter.steps.splice(index, Infinity, step);
  },
};

/**
 * An empty string stands for no modal, so callers can test the result for truth or match it
 * against a pattern.
 */
export const modal = () => selectModalVisible(globalState()) ?? '';
const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** Until no loader shows any more. */
async function settle(): Promise<void> {
  // The pause comes before the first look at the modal, because a loader may appear a moment after
  // the press that causes it. Running it inside act lets the state updates of that time reach the
  // mounted hooks.
  do await act(() => pause(10));
  while (/loading/i.test(modal()));
}

/**
 * The assertion holds while at least one step is open; with an empty array, reading pathname from
 * the result throws.
 */
export const present = () => mockRouter.steps.at(-1)!;
export const isCompleted = () => present().pathname === 'checkInCompleted';

/** What modals have told since the beginning. */
export const heard = new Set<string>();

/** Goes on as people do: reads what is wrong, closes it, and tries again. Each press is a double one. */
async function until(isDone: () => boolean, press: () => unknown, close: () => void = hideModal) {
  // Loaders from mounting the step have to be gone before isDone is asked for the first time. If
  // it already holds, nothing is pressed at all.
  await settle();
  const said: string[] = [];
  while (!isDone() && !isCompleted()) {
    // Each round adds one entry to said, an empty one if no modal came up. After seven rounds
    // without success the eighth throws, and the message lists what the modals said, so a stuck
    // step fails with its reasons instead of hanging.
    if (said.length > 6) throw new Error(`${present().pathname} says ${said.join()}`);
    act(close);
    // Both presses start before either is awaited, so the second reaches the hook while the first
    // is still under way. A handler that acts twice on a double press shows up here, for example
    // as a step pushed twice.
    await act(async () => void (await Promise.all([press(), press()])));
    await settle();
    said.push(modal());
    if (modal()) heard.add(`${present().pathname} ${modal()}`);
  }
  // The loop can end with a modal still showing from the last press; closing it keeps it from
  // leaking into the next step.
  act(close);
}

/**
 * The result object stays the same while its current field changes with each render. Callbacks
 * therefore read step.current when pressed; values taken out of it earlier would be stale.
 */
export const show = <Hook,>(use: () => Hook) => renderHook(use, { wrapper }).result;

/** As a `Screen` does. */
function closeError(onErrorClosed: () => void): void {
  hideModal();
  onErrorClosed();
}

/** Presses until another step shows. */
const leave = (press: () => unknown, close?: () => void) => {
  // Steps are compared by identity, not by pathname, so a new entry for the same screen counts as
  // having left too.
  const step = present();
  return until(() => present() !== step, press, close);
};

/**
 * The same shape serves as the wish given to answerStep and as the outcome given by held.
 * Quantities in extras are keyed by product code, and without a card the payment steps take
 * whatever is on file.
 */
export interface Choices {
  accepted: string[];
  extras: Record<string, number>;
  isLater: boolean;
  isUpgraded: boolean;
  card?: string;
}

/**
 * The type of answers demands one of these for each StepRoute, so a new route there does not
 * compile until it has an answer; other pathnames may have one.
 */
type Answer = (choices: Choices) => Promise<void>;

/** What a renter does on each step. */
const answers: Record<StepRoute, Answer> & Partial<Record<RouteDestination['pathname'], Answer>> = {
  checkInStart: () => {
    const step = show(() => useCheckInStart());
    return leave(() => step.current.handleContinueButton());
  },
  searchForProfile: async () => {
    // The form fields are bound through useController beside the hook under test, because without
    // a screen no input exists that could change them.
    const step = show(() => {
      const search = useSearchProfile();
      const { control } = search;
      const country = useController({ control, name: 'issuingCountry' }).field;
      const number = useController({ control, name: 'driverLicenseNumber' }).field;
      return { ...search, country, number };
    });
    act(() => {
      step.current.country.onChange('GBR');
      step.current.number.onChange('XNL');
    });
    await leave(() => step.current.onContinue());
  },
  confirmDriverDetails: async () => {
    const step = show(() => {
      const details = useConfirmDriverDetails();
      const { control } = details.driver;
      return { ...details, expirationDate: useController({ control, name: 'expirationDate' }).field };
    });
    // Loaders shown on opening have to go before the fields are set. The country is chosen in an
    // act of its own, so that step.current below is read again after the hook has taken it in.
    await settle();
    await act(() => step.current.home.onIssueCountrySelected('GBR'));
    act(() => {
      const { driver, expirationDate, onMaskedStateChange } = step.current;
      expirationDate.onChange({ dd: '10', mm: '06', yyyy: '2032' });
      driver.form.setValue('countryOfResidence', 'GBR');
      driver.form.setValue('nationalPassportIdNumber', 'P1');
      driver.form.setValue('nationalPassportExpirationDate', { dd: '01', mm: '01', yyyy: '2032' });
      driver.form.setValue('nationalPassportCountryOfOrigin', 'GBR');
      driver.setIdType('PASSPORT');
      onMaskedStateChange(true);
    });
    await leave(() => step.current.onContinueSubmit());
  },
  headStart: () => {
    const step = show(() => useHeadStart());
    return leave(() => step.current.handleOnContinuePress());
  },
  confirmReservationDetails: async choices => {
    const step = show(() => ({
      ...useConfirmReservationDetails(),
      upgrade: useCheckInVehicleUpgrade('reservation'),
    }));
    // Upgrade and time are each brought to their end before the continue press, since that press
    // leaves the step.
    if (choices.isUpgraded) {
      await until(
        () => step.current.upgrade.isUpgraded,
        () => step.current.upgrade.handleUpgradePress(),
      );
    }
    if (choices.isLater) {
      // The target is worked out once, before pressing: 2024-05-10T10:00 becomes 2024-05-10T10:30.
      // A pickup at another hour comes out unchanged, so until finds it done and presses nothing.
      const time = step.current.pickupDateTime.replace('T10:00', 'T10:30');
      await until(
        () => step.current.pickupDateTime === time,
        () => step.current.onNewReservationTimePicked(time),
      );
    }
    await leave(() => step.current.handleOnContinuePress());
  },
  protections: async ({ accepted }) => {
    const step = show(() => {
      const { control, ...protections } = useProtections();
      const CDW = useController({ control, name: 'CDW' }).field;
      const PAI = useController({ control, name: 'PAI' }).field;
      return { ...protections, fields: { CDW, PAI } };
    });
    // The two codes are handled one after the other, and one that is not in accepted is actively
    // declined rather than left alone.
    for (const code of ['CDW', 'PAI'] as const) {
      const isAccepted = accepted.includes(code);
      const value = isAccepted ? 'selected' : 'unselected';
      await until(
        () => step.current.fields[code].value.value === value,
        async () => {
          const { onAccept, onDecline, fields } = step.current;
          // The field changes only if the handler resolves to something truthy. After a refusal it
          // keeps its value, and until closes the modal and tries again.
          if (await (isAccepted ? onAccept : onDecline)(code)) fields[code].onChange({ value });
        },
      );
    }
    await leave(() => step.current.handleOnContinuePress());
  },
  checkInConfirmExtras: async ({ extras }) => {
    const step = show(() => useCheckInConfirmExtras());
    for (const [code, quantity] of Object.entries(extras)) {
      // Each act renders before the next comparison, so the loop sees the new quantity. No count
      // of rounds ends it, so the wanted number must be one that addItem reaches exactly.
      while (step.current.extrasQuantity[code] !== quantity) act(() => step.current.addItem(code));
    }
    await leave(() => step.current.onContinuePress());
  },
  checkInPaymentDetails: async choices => {
    const step = show(() => useCheckInPaymentDetails());
    const { isPaymentLanguageOptimizations, savedCard } = step.current;
    // A wanted card that differs from the saved one sends the renter off to add it, with a single
    // press and no waiting for the next step. Once savedCard matches, this branch is skipped and
    // the step is left the usual way.
    if (!isPaymentLanguageOptimizations && choices.card && savedCard?.masked_number !== choices.card) {
      return act(() => step.current.onAddPaymentMethodPress());
    }
    // Leaving can take two kinds of press: the ordinary one, and, if that brings up
    // paymentInfoModal, going on to the terms from within that modal.
    await leave(
      () =>
        modal() === 'paymentInfoModal'
          ? step.current.policyModal.navigateToTermsScreen()
          : step.current.handleOnPress(),
      () => {
        // The loop calls close before each press, so paymentInfoModal has to survive it or the
        // press for the terms would never be chosen. In the other cases onErrorClosed runs as
        // well, even when no modal was showing.
        if (modal() !== 'paymentInfoModal') closeError(step.current.onErrorClosed);
      },
    );
  },
  checkInAddPayment: async ({ card }) => {
    const step = show(() => useCheckInAddPayment());
    // The order matters: starting the session yields both the address to post the card to and the
    // id that onSuccess needs. A card must be chosen here, as its digits complete the number: four
    // of them after the twelve fives make sixteen.
    const { submission_context_data: page } = await step.current.startPaymentMethodSession('Ann', 'Lee');
    await httpClient.post(page.card_submission_url, { button: 'accept', number: `555555555555${card}` });
    await leave(() => step.current.onSuccess(page.session_id));
  },
  checkInTermsAndConditions: () => {
    const step = show(() => useCheckinTermsAndConditions());
    return leave(() => step.current.handleOnContinuePress());
  },
  checkInPaymentMethod: async () => {
    const step = show(() => useCheckInPaymentMethod());
    // With no usable card yet, the step is left for the card page by one press, and completing the
    // check-in waits for a later answer.
    if (step.current.shouldDisplayAddPayment) return act(() => step.current.goToCardPage());
    await leave(
      () => step.current.handleOnCompleteCheckInPress(),
      () => closeError(step.current.onErrorClosed),
    );
  },
};

/**
 * One call answers one step, so a full check-in takes a call for each step until isCompleted
 * holds. A pathname without an entry in answers throws.
 */
export const answerStep = (choices: Choices) => answers[present().pathname]!(choices);

/** All that was chosen, as the server has it. */
export function held(): Choices {
  const state = globalState();
  const { insurance = [], equipment = [], fuel = [] } = selectCheckInExtras(state) ?? {};
  // Products with a quantity of zero or none are dropped: GPS with 2 and SEAT with 0 give extras
  // of GPS 2 alone. Fuel counts among the extras just like equipment.
  const taken = [...equipment, ...fuel].filter(extra => extra.selected_quantity);
  // Accepted codes come in the order of the store's insurance list, not in the order they were
  // chosen. Protections other than CDW and PAI are left out, because the answers never touch them.
  return {
    accepted: insurance
      .filter(({ code, selected_quantity }) => ['CDW', 'PAI'].includes(code) && selected_quantity)
      .map(({ code }) => code),
    extras: Object.fromEntries(taken.map(extra => [extra.code, extra.selected_quantity])),
    isLater: selectCheckInPickupTime(state).split('T')[1] === '10:30',
    isUpgraded: Boolean(selectCheckInVehicleUpgrade(state)?.undo_upgrade_car_class_code),
    card: selectAvailablePaymentMethod(state)?.payment_detail.masked_number,
  };
}
