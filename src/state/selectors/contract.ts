import type { ContractAnswer, ContractDetails, ContractField } from '@/client-library/records';
import { TravelPurposeConstants } from '../constants/booking';
import type { Selector } from '../selecting';
import { createSelector, key, toPlain, valueAt } from '../selecting';
import { selectCommitAdditionalInformation } from './commit-state';
import {
  selectDeliveryCollectionSession,
  selectSessionContractAdditionalInformation,
  selectSessionContractDetails,
  selectSessionTravelPurpose,
} from './reservation-session';

/** The account or promotion that is being booked. */
export const selectContractNumber = valueAt(key('nuvi.ui.reservations.initiate.contract_number'));

const selectLoadedContracts = valueAt(key('nuvi.tovo.contract.details'));
/** An empty record until they are loaded. */
const selectBookedContract: Selector<Partial<ContractDetails>> = createSelector(
  [state => selectLoadedContracts(state)?.getIn([selectContractNumber(state) ?? '', 'contract_details'])],
  details => toPlain<ContractDetails>(details) ?? {},
);
const selectQuestions: Selector<ContractField[]> = createSelector(
  [selectBookedContract],
  ({ additional_information = [] }) => additional_information,
);

/** A question of the contract, with the renter's answer. */
export interface AnsweredContractField extends ContractField {
  value?: string;
}

const answerQuestions = (questions: ContractField[], answers: ContractAnswer[]): AnsweredContractField[] =>
  answers.length === 0
    ? questions
    : questions.map(question => ({
        ...question,
        value: answers.find(({ id }) => id === question.id)?.value,
      }));

export const selectContractAdditionalInfo: Selector<AnsweredContractField[]> = createSelector(
  [selectQuestions, selectCommitAdditionalInformation],
  answerQuestions,
);
/** The same for the contract of the reservation in the session, which can be another one while a code is changed. */
export const selectSessionContractQuestions: Selector<AnsweredContractField[]> = createSelector(
  [selectSessionContractAdditionalInformation, selectCommitAdditionalInformation],
  answerQuestions,
);

/** Whether the contract of the reservation lacks no answer. An empty one counts too. */
export const selectIsRequiredAdditionalFieldsFilledIn: Selector<boolean> = createSelector(
  [selectSessionContractAdditionalInformation, selectCommitAdditionalInformation],
  (questions, answers) =>
    questions.every(({ id, required }) => !required || answers.some(answer => answer.id === id)),
);

/** Whether the renter may be asked for consent to promotions. */
export const selectContractMarketingMessageIndicator: Selector<boolean> = state =>
  selectBookedContract(state).marketing_message_indicator ?? true;

/** What the payment of a booking needs to know of its contract. */
export interface ContractPaymentInfo {
  hasAdditionalBenefits: boolean;
  acceptsBilling: boolean;
  /** Empty without a contract, as its name. */
  contractNumber: string;
  contractName: string;
  contractType?: ContractDetails['contract_type'];
  contractSubType?: string;
  contractBillingAccount?: string;
}

const selectHasAdditionalBenefits = valueAt(
  key('nuvi.session.prax.reservation.contract_has_additional_benefits'),
  false,
);

export const selectContractInfoForPaymentSection: Selector<ContractPaymentInfo> = createSelector(
  [selectHasAdditionalBenefits, selectSessionContractDetails],
  (hasAdditionalBenefits, contract) => ({
    hasAdditionalBenefits,
    acceptsBilling: contract?.contract_accepts_billing ?? false,
    contractNumber: contract?.contract_number ?? '',
    contractName: contract?.contract_name ?? '',
    contractType: contract?.contract_type,
    contractSubType: contract?.contract_sub_type,
    contractBillingAccount: contract?.contract_billing_account,
  }),
);

/** Whether the company has the car brought to this renter and fetched there: only when they travel for it. */
export const selectOfferedStops: Selector<{ delivery: boolean; collection: boolean }> = createSelector(
  [selectHasAdditionalBenefits, selectSessionTravelPurpose, selectDeliveryCollectionSession],
  (hasBenefits, purpose, { deliveryAllowed, collectionAllowed }) => {
    const isForCompany = hasBenefits && purpose === TravelPurposeConstants.BUSINESS;
    return { delivery: isForCompany && deliveryAllowed, collection: isForCompany && collectionAllowed };
  },
);
