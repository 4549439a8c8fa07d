import { STATE } from '../constants';
import type { RewardsHistoryAnswer } from '../records';
import type { ServiceArgs } from '../request/types';
import { get, post } from './entry';

export const tovoRewardsServices = {
  history: ({ params: { activitiesPerPage = 5, ...others } = {} }: ServiceArgs = {}) =>
    get<RewardsHistoryAnswer>('rewards/history')({ params: { activitiesPerPage, ...others } }),
  retroClaim: post('rewards/retroClaim', { statePath: STATE.TOVO.REWARDS.RETRO_CLAIM }),
  transferPoints: post('rewards/transferPoints', { statePath: STATE.TOVO.REWARDS.TRANSFER_POINTS }),
  retroRewardsClaim: post('rewards/retroRewardsClaim'),
  transactionHistory: get('rewards/transactionHistory', {
    statePath: STATE.TOVO.REWARDS.TRANSACTION_HISTORY,
  }),
  redeposit: post('rewards/redeposit'),
};
