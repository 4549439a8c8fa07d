// Filled next.
import type {
  CardSessionAnswer,
  FoundProfileAnswer,
  PaymentMethodsAnswer,
  SessionAnswer,
  WholeSessionAnswer,
} from '../records';
import type { ServiceArgs } from '../request/types';
import { get, plain, post, postQuery } from './entry';
import { pending, pendingWith } from './pending';

/** Sign-in, profile, payment methods, passwords and what a member wants to hear of. */
export const tovoProfileServices = {
  login: post<SessionAnswer>('profile/login'),
  loginWithSolvaneClub: pending<ServiceArgs, SessionAnswer>(),
  loginWithKovaraPlus: pending<ServiceArgs, SessionAnswer>(),
  loginRememberMe: postQuery<SessionAnswer>('profile/login/rememberme'),
  logout: postQuery<SessionAnswer>('profile/logout'),
  getProfile: plain<SessionAnswer>('GET', 'profile'),
  getNLProfile: pending<ServiceArgs<{ individual_id?: string }>, unknown>(),
  createProfile: pending<ServiceArgs<{ loyalty?: string }>, SessionAnswer>(),
  cloneProfile: pending<ServiceArgs<{ loyalty?: string }>, SessionAnswer>(),
  modify: pending<ServiceArgs, WholeSessionAnswer>(),
  updateBasicProfile: pending<ServiceArgs<{ loyalty?: string; individual_id?: string }>, unknown>(),
  searchProfileByDriverLicense: pending<ServiceArgs<{ is_oci?: boolean }>, FoundProfileAnswer>(),
  searchRenterByMembership: pending<ServiceArgs<{ is_oci?: boolean }>, FoundProfileAnswer>(),
  updateProfileForCheckin: post('profile/updateProfile/oci'),
  abortCheckin: post('profile/abort/oci'),
  clearProfile: postQuery('profile/clearProfile/oci'),
  addPayment: post<PaymentMethodsAnswer>('profile/addPayment'),
  removePayment: pending<ServiceArgs<{ payment_id?: string }>, PaymentMethodsAnswer>(),
  cardSubmissionSession: post<CardSessionAnswer>('profile/cardSubmissionSession'),
  getPaymentDetailsByPaymentId: pending<ServiceArgs & { paymentId?: string }, unknown>(),
  resetPasswordStart: post<{ status: string }>('profile/resetPasswordStart'),
  resetPassword: post<SessionAnswer>('profile/resetPassword'),
  updatePassword: post<SessionAnswer>('profile/password'),
  forgotUsername: post('profile/forgotUsername'),
  getNotificationPreferences: get('profile/notification/push/preference'),
  updateNotificationPreferences: post('profile/notification/push/preference'),
  registerForPushNotifications: pending<ServiceArgs<{ rid?: string }>, unknown>(),
  subscriptions: pending<ServiceArgs<{ individual_id?: string }>, unknown>(),
  communicationPreferences: post('profile/communicationPreferences'),
  updateSubscriptions: post('profile/subscriptions'),
  subscriptionsUnsubscribe: plain('POST', 'profile/subscriptions/unsubscribe'),
  subscriptionsManage: plain('POST', 'profile/subscriptions/manage'),
  retrieveSubscription: pendingWith<{ eSubId: string }, unknown>(),
  unsubscribeNonLoyalty: plain('POST', 'profile/subscriptions/nonLoyalty/unsubscribe'),
};
