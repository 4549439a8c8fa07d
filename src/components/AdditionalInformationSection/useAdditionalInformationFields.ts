/*
 * Pairs each question of the account with its answer, as text that can be shown, and tells whether
 * a required one still lacks an answer. The questions come from the contract in the session; the
 * answers come from the commit state or, when that has none, from the session. The hook also
 * returns the press handler, which tracks the action and then opens the page of the questions at
 * its review step.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ContractField } from '@/client-library/records';
import { ContractAdditionalInfoStepRouteParams, RouteConstants } from '@/foundation/constants';
import { formatDateString } from '@/foundation/dates';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { AdditionalInformationInputType } from '@/state/constants/booking';
import { selectCommitAdditionalInformation } from '@/state/selectors/commit-state';
import {
  selectSessionAdditionalInformation,
  selectSessionContractAdditionalInformation,
} from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** A question of the account, as it is shown. */
export interface AdditionalInformationField {
  name: string;
  value: string;
}

export function useAdditionalInformationFields() {
  const questions = useAppSelector(selectSessionContractAdditionalInformation);
  const newAnswers = useAppSelector(selectCommitAdditionalInformation);
  const bookedAnswers = useAppSelector(selectSessionAdditionalInformation);
  // The two lists are not merged: as soon as there is one new answer, the booked ones are no
  // longer looked at.
  const answers = newAnswers.length > 0 ? newAnswers : bookedAnswers;
  const findAnswer = ({ id }: ContractField) => answers.find(answer => answer.id === id)?.value;

  const additionalInformationFields = questions.map(
    (question): AdditionalInformationField => ({
      name: nameQuestion(question),
      value: writeAnswer(question, findAnswer(question)),
    }),
  );

  // A required question with `validate_additional_info` never sets `requiresAdditionalFields`,
  // even without an answer. An empty string counts as no answer, here and in `writeAnswer`.
  return {
    additionalInformationFields,
    fieldsLabel: additionalInformationFields.map(({ name }) => name).join(', '),
    requiresAdditionalFields: questions.some(
      question => question.required && !question.validate_additional_info && !findAnswer(question),
    ),
    onPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.reviewAdditionalInfo });
      navigateTo({
        pathname: RouteConstants.contractAdditionalInformation,
        params: { step: ContractAdditionalInfoStepRouteParams.REVIEW },
      });
    },
  };
}

/** Required ones are marked by what shows them. */
export const nameQuestion = ({ name, required }: ContractField): string =>
  required ? name : `${name} ${tx('additional_info_header_optional')}`;

/**
 * Only dates are rewritten; an answer of another type shows as it is stored.
 */
function writeAnswer({ type }: ContractField, answer?: string): string {
  if (!answer) return tx('additional_info_not_provided');
  return type === AdditionalInformationInputType.DATE ? formatDateString(answer, 'MM/DD/YYYY') : answer;
}
