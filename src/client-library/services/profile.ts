import type {
  CardSessionAnswer,
  FoundProfileAnswer,
  PaymentMethodsAnswer,
  SessionAnswer,
  WholeSessionAnswer,
} from '../records';
import type { ServiceArgs, ServiceDescriptor } from '../request/types';
import { get, path, plain, post, postBody, postQuery, segment } from './entry';

/** Sign-in, profile, payment methods, passwords and what a member wants to hear of. */
export const tovoProfileServices = {
  login: post<SessionAnswer>('profile/login'),
  loginWithSolvaneClub: programLogin('profile/login/SC'),
  loginWithKovaraPlus: programLogin('profile/login/KP'),
  loginRememberMe: postQuery<SessionAnswer>('profile/login/rememberme'),
  logout: postQuery<SessionAnswer>('profile/logout'),
  getProfile: plain<SessionAnswer>('GET', 'profile'),
  /** A known customer without a membership. */
  getNLProfile: (args: ServiceArgs<{ individual_id?: string }> = {}) =>
    get(`profile/getNLProfile${segment(args.endpoint?.individual_id)}`)(args),
  createProfile: (args: ServiceArgs<{ loyalty?: string }> = {}) =>
    post<SessionAnswer>(`profile/createProfile${segment(args.endpoint?.loyalty)}`)(args),
  cloneProfile: (args: ServiceArgs<{ loyalty?: string }> = {}) =>
    post<SessionAnswer>(`profile/clone${segment(args.endpoint?.loyalty)}`)(args),
  modify,
  updateBasicProfile: (args: ServiceArgs<{ loyalty?: string; individual_id?: string }> = {}) => {
    const { loyalty, individual_id } = args.endpoint ?? {};
    return post(`profile/updateBasicProfile${segment(loyalty)}${segment(individual_id)}`)(args);
  },
  searchProfileByDriverLicense: searchPerson('profile/searchProfileByDriverLicense'),
  searchRenterByMembership: searchPerson('profile/searchRenterByMembership'),
  updateProfileForCheckin: post('profile/updateProfile/oci'),
  abortCheckin: post('profile/abort/oci'),
  clearProfile: postQuery('profile/clearProfile/oci'),
  addPayment: post<PaymentMethodsAnswer>('profile/addPayment'),
  removePayment: (args: ServiceArgs<{ payment_id?: string }> = {}) =>
    postQuery<PaymentMethodsAnswer>(`profile/removePayment${segment(args.endpoint?.payment_id)}`)(args),
  cardSubmissionSession: post<CardSessionAnswer>('profile/cardSubmissionSession'),
  getPaymentDetailsByPaymentId: (args: ServiceArgs & { paymentId?: string } = {}) =>
    get(`profile/payment${segment(args.paymentId)}`)(args),
  resetPasswordStart: post<{ status: string }>('profile/resetPasswordStart'),
  resetPassword: post<SessionAnswer>('profile/resetPassword'),
  updatePassword: post<SessionAnswer>('profile/password'),
  forgotUsername: post('profile/forgotUsername'),
  getNotificationPreferences: get('profile/notification/push/preference'),
  updateNotificationPreferences: post('profile/notification/push/preference'),
  registerForPushNotifications: (args: ServiceArgs<{ rid?: string }> = {}) => ({
    ...post(path`profile/notification/push/registerDevice/${args.endpoint?.rid}`)(args),
    method: 'PUT' as const,
  }),
  subscriptions: (args: ServiceArgs<{ individual_id?: string }> = {}) =>
    get(path`profile/subscriptions/retrieve/${args.endpoint?.individual_id}`)(args),
  communicationPreferences: post('profile/communicationPreferences'),
  updateSubscriptions: post('profile/subscriptions'),
  subscriptionsUnsubscribe: plain('POST', 'profile/subscriptions/unsubscribe'),
  subscriptionsManage: plain('POST', 'profile/subscriptions/manage'),
  retrieveSubscription: ({ eSubId }: { eSubId: string }) =>
    plain('GET', path`profile/subscriptions/retrieve/nonLoyalty/${eSubId}`)(),
  unsubscribeNonLoyalty: plain('POST', 'profile/subscriptions/nonLoyalty/unsubscribe'),
};

/** The online check-in has searches of its own. */
function searchPerson(endpoint: string) {
  return (args: ServiceArgs<{ is_oci?: boolean }> = {}) =>
    post<FoundProfileAnswer>(args.endpoint?.is_oci ? `${endpoint}/oci` : endpoint)(args);
}

/** These two take the credentials from the query and send them as the body. */
function programLogin(endpoint: string) {
  return ({ params }: ServiceArgs = {}) => postBody<SessionAnswer>(endpoint)(params);
}

/** The server wants `additional_info` in every change, and in it what kind of change it is. */
function modify({
  params,
  payload = {},
  opts,
}: ServiceArgs & { payload?: object } = {}): ServiceDescriptor<WholeSessionAnswer> {
  const given: { additional_info?: Record<string, unknown> | null } = payload;
  const additional_info = { ...given.additional_info };
  if (additional_info.update_profile_mode === undefined && opts?.modes?.update === true) {
    additional_info.update_profile_mode = 'UPDATE';
  }
  return post<WholeSessionAnswer>('profile/modify')({ params, payload: { ...payload, additional_info } });
}
