/*
 * Gives the terms step of a check-in its texts, form state and handlers, both for a first check-in
 * and for the change of one that is done. The continue press goes through the form when a digital
 * signature is due and straight on otherwise; it then shows the next step or, on the last step,
 * commits. Committing and loading the full terms share one loader call, and both tasks hand back a
 * function that shows the result instead of showing it themselves. The flag from useIsModify picks
 * the commit, the tracked actions and the modal together, so these have to stay in line.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { dismissToScreen } from '@/navigation';
import { commitChangedCheckIn, commitCheckIn } from '@/services/booking/check-in-commit';
import { getTermsandConditions } from '@/services/calls/check-in';
import { isLostAnswer } from '@/services/lost-answer';
import { showModal } from '@/state/app-slices';
import {
  selectCheckInPickupLocation,
  selectCISAPolicy,
  selectESignatureIsEligible,
  selectLocalAddendum,
  selectOwnerEntityName,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { showChanged, showCheckedIn } from '../shared/show-checked-in';
import { useStepCall } from '../shared/useStepCall';
import { useIsModify, useStep } from '../steps';

/** What the renter ticks. */
interface AcceptedTerms {
  /**
   * Both keys also index the tables of tracked actions below, so a new box needs an entry in each
   * of them.
   */
  localAddendum: boolean;
  termsAndConditions: boolean;
}

export function useCheckinTermsAndConditions() {
  const isModify = useIsModify();
  const { isLast, showNext } = useStep('checkInTermsAndConditions');
  const [fullTerms, setFullTerms] = useState('');
  const underLoader = useStepCall();
  const { control, formState, handleSubmit, getValues } = useForm<AcceptedTerms>({
    defaultValues: { localAddendum: false, termsAndConditions: false },
  });
  // Compared with the exact text: any other value, an absent one included, drops the form check
  // and picks the unsigned label.
  const eSignature = useAppSelector(selectESignatureIsEligible) === 'Digital signature';
  // Takes the first policy; with an empty list it is undefined, and CISATerms falls back to an
  // empty text.
  const [CISAPolicy] = useAppSelector(selectCISAPolicy);
  const actions = isModify ? actionsOfChange : actionsOfCheckIn;
  const fullTermsModal = isModify ? ModalIds.postCheckInTermsDetails : ModalIds.uciTermsModal;

  const complete = () =>
    underLoader(
      async () => {
        if (!isModify) {
          await commitCheckIn();
          return showCheckedIn;
        }
        await commitChangedCheckIn();
        // Stands after the commit, so a commit that throws is not tracked as completed.
        trackActionForAdobe({
          action: eSignature
            ? AnalyticsAction.postCheckinAcceptAndComplete
            : AnalyticsAction.postCheckinComplete,
        });
        return showChanged;
      },
      {
        log: 'Error committing terms and conditions',
        // The move to the completed screen comes before the message, and tell runs in either case:
        // whoever is moved away still learns of the failure.
        onFailure: (failure, tell) => {
          // The server has given the change up, so there is nothing left here to try again.
          if (isModify && isLostAnswer(failure) && failure.outcome === 'not done') {
            dismissToScreen({
              pathname: RouteConstants.checkInCompleted,
              params: { shouldTrackState: 'false', blockGoBack: 'true' },
            });
          }
          tell(failure);
        },
      },
    );

  // Chosen at render, so the same button commits on the last step and moves on before it.
  const goOn = isLast ? complete : showNext;

  return {
    localAddendum: useAppSelector(selectLocalAddendum),
    ownerName: useAppSelector(selectOwnerEntityName),
    pickupLocationName: useAppSelector(selectCheckInPickupLocation)?.name ?? '',
    CISATerms: CISAPolicy?.policy_text ?? '',
    fullTerms,
    fullTermsModal,
    eSignature,
    control,
    formState,
    trackTick: (box: keyof AcceptedTerms) =>
      // The form still has the value from before the press.
      trackActionForAdobe({ action: actions[box][getValues(box) ? 'uncheck' : 'check'] }),
    handleClickTermsLink: () =>
      underLoader(
        async () => {
          trackActionForAdobe({ action: actions.fullTerms });
          // Stored before the function that opens the modal is handed back, so the modal finds its
          // text. If the call fails, the earlier text stays.
          setFullTerms((await getTermsandConditions()).rental_terms_and_conditions);
          return () => showModal(fullTermsModal);
        },
        { log: 'Error loading the rental terms' },
      ),
    handleOnContinuePress: eSignature ? handleSubmit(goOn) : goOn,
    navigationTitle: tx(
      eSignature && !isLast ? 'check_in_rental_contract_esign_title' : 'check_in_rental_contract_nav_title',
    ),
    acceptCtaLabel: tx(labels[isLast ? 'last' : 'beforePayment'][eSignature ? 'signed' : 'unsigned']),
  };
}

/**
 * Looked up by place first and signature second: an unsigned last step gives
 * check_in_rental_contract_continue_cta.
 */
const labels = {
  beforePayment: {
    signed: 'check_in_rental_contract_esign_accept_cta',
    unsigned: 'check_in_rental_contract_non_esign_continue_cta',
  },
  last: {
    signed: 'check_in_rental_contract_esign_continue_cta',
    unsigned: 'check_in_rental_contract_continue_cta',
  },
} as const;

/**
 * Must keep the same shape as actionsOfChange, since one lookup serves both: pressing an empty
 * localAddendum box reads false from the form and tracks uciLocalAddendaCheck.
 */
const actionsOfCheckIn = {
  localAddendum: {
    check: AnalyticsAction.uciLocalAddendaCheck,
    uncheck: AnalyticsAction.uciLocalAddendaUncheck,
  },
  termsAndConditions: {
    check: AnalyticsAction.uciAcknowledgeTermsCheck,
    uncheck: AnalyticsAction.uciAcknowledgeTermsUncheck,
  },
  fullTerms: AnalyticsAction.uciTermsDetails,
};

const actionsOfChange = {
  localAddendum: {
    check: AnalyticsAction.postCheckinLocalAddendaCheck,
    uncheck: AnalyticsAction.postCheckinLocalAddendaUncheck,
  },
  termsAndConditions: {
    check: AnalyticsAction.postCheckinAcknowledgeTermsCheck,
    uncheck: AnalyticsAction.postCheckinAcknowledgeTermsUncheck,
  },
  fullTerms: AnalyticsAction.postCheckinTermsDetails,
};
