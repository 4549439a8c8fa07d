import type { State } from '@/client-library';
import { getRegionCode } from '@/foundation/locale';
import type {
  ConfirmModifyUiState,
  EnrollmentAddress,
  EnrollmentDraft,
  EnrollmentLicense,
  EnrollmentPersonal,
} from '../app-ui-state';
import { createSlice, set, setTo, write } from '../create-slice';
import { initialAppState } from '../initial-app-state';
import { key, toPlain } from '../selecting';

/** The country of the phone-number field. */
const phone = createSlice({
  setSelectedRegionCode: set(key('app.phone.selectedRegionCode')),
  cleanSelectedRegionCode: (state: State) =>
    write(state, key('app.phone.selectedRegionCode'), getRegionCode()),
});

export const { setSelectedRegionCode, cleanSelectedRegionCode } = phone.actions;
export const phoneReducer = phone.reducers;

const checkIn = createSlice({
  setLastStep: set(key('app.checkIn.lastStep')),
  cleanLastStep: setTo(key('app.checkIn.lastStep'), 1),
  setShouldOpenEstimatedTotal: set(key('app.checkIn.shouldOpenEstimatedTotal')),
  setIsYoungRenterFeeAlreadyInReservation: set(key('app.checkIn.isYoungRenterFeeAlreadyInReservation')),
  setCheckInErrorMessage: set(key('app.checkIn.checkInErrorMessage')),
  setPostOrCheckInFlowStart: set(key('app.checkIn.isPostOrCheckInStarted')),
  setInitiatedByDeeplink: set(key('app.checkIn.initiatedByDeeplink')),
  setShouldDismissToDashboard: set(key('app.checkIn.shouldDismissToDashboard')),
  setBlockModifyCancel: set(key('app.checkIn.blockModifyCancel')),
});

export const {
  setLastStep,
  cleanLastStep,
  setShouldOpenEstimatedTotal,
  setIsYoungRenterFeeAlreadyInReservation,
  setCheckInErrorMessage,
  setPostOrCheckInFlowStart,
  setInitiatedByDeeplink,
  setShouldDismissToDashboard,
  setBlockModifyCancel,
} = checkIn.actions;
export const checkInReducer = checkIn.reducers;

const profile = createSlice({
  setTimeoutStamp: set(key('app.profile.backgroundTimeStamp')),
  setRenderConfirmPassword: set(key('app.profile.renderConfirmPassword')),
});

export const { setTimeoutStamp, setRenderConfirmPassword } = profile.actions;
export const profileTimeoutReducer = profile.reducers;

const confirmModify = createSlice({
  setIsModifyReturn: set(key('app.confirmModify.isModifyReturn')),
  setNewReturnDate: set(key('app.confirmModify.newReturnDate')),
  setNewReturnTime: set(key('app.confirmModify.newReturnTime')),
  setAgreedReturn: set<ConfirmModifyUiState['agreedReturn']>(key('app.confirmModify.agreedReturn')),
  setOriginatedByDeeplink: set(key('app.confirmModify.originatedByDeeplink')),
  setDisplayRedemptionCustomerModal: set(key('app.confirmModify.displayRedemptionCustomerModal')),
  setIsReturnModified: set(key('app.confirmModify.isReturnModified')),
  setCMFlowStart: set(key('app.confirmModify.isConfirmModifyStart')),
  /** Also what is still to be told of it. */
  forgetReturnChange: setTo(key('app.confirmModify'), initialAppState.confirmModify),
});

export const {
  setIsModifyReturn,
  setNewReturnDate,
  setNewReturnTime,
  setAgreedReturn,
  setOriginatedByDeeplink,
  setDisplayRedemptionCustomerModal,
  setIsReturnModified,
  setCMFlowStart,
  forgetReturnChange,
} = confirmModify.actions;
export const confirmModifyReducer = confirmModify.reducers;

const localNotification = createSlice({
  setAppOpenFromNotification: set(key('app.notification.isAppOpenFromNotification')),
  setNotificationTripId: set(key('app.notification.tripIdentifier')),
  setNotificationType: set(key('app.notification.notificationType')),
  clearNotificationData: setTo(key('app.notification'), {}),
});

export const {
  setAppOpenFromNotification,
  setNotificationTripId,
  setNotificationType,
  clearNotificationData,
} = localNotification.actions;
export const localNotificationReducer = localNotification.reducers;

const deeplink = createSlice({
  setDeeplinkURL: set(key('app.deeplink.url')),
  setDeeplinkPath: set(key('app.deeplink.path')),
  setDeeplinkToken: set(key('app.deeplink.token')),
  setDeeplinkP1: set(key('app.deeplink.p1')),
  setIsDeeplinkTriggered: set(key('app.deeplink.isDeeplinkTriggered')),
  setIsAppOpenFromCMDeeplink: set(key('app.deeplink.isAppOpenFromCMDeeplink')),
  setDeeplinkLoading: set(key('app.deeplink.loading')),
});

export const {
  setDeeplinkURL,
  setDeeplinkPath,
  setDeeplinkToken,
  setDeeplinkP1,
  setIsDeeplinkTriggered,
  setIsAppOpenFromCMDeeplink,
  setDeeplinkLoading,
} = deeplink.actions;
export const deeplinkReducer = deeplink.reducers;

/** Each step of the enrolment writes and clears its own members. Cleared ones are undefined, so they are not sent. */
const enrollment = createSlice({
  setDLInfo: (state: State, license: EnrollmentLicense) => merge(state, license),
  cleanDLInfo: (state: State) =>
    merge(state, {
      first_name: undefined,
      last_name: undefined,
      date_of_birth: undefined,
      drivers_license: undefined,
    }),
  setAddressInfo: (state: State, address: EnrollmentAddress) => merge(state, address),
  cleanAddressInfo: (state: State) => merge(state, { address: undefined }),
  setPersonalInfo: (state: State, personal: EnrollmentPersonal) => merge(state, personal),
  cleanPersonalInfo: (state: State) =>
    merge(state, {
      email: undefined,
      phones: undefined,
      preferred_language: undefined,
      request_origin_channel: undefined,
      preference: undefined,
      contact: undefined,
      password: undefined,
      terms_and_conditions: undefined,
    }),
  setIndividualId: (state: State, individual_id: string) => merge(state, { individual_id }),
  cleanIndividualId: (state: State) => merge(state, { individual_id: undefined }),
});

export const {
  setDLInfo,
  cleanDLInfo,
  setAddressInfo,
  cleanAddressInfo,
  setPersonalInfo,
  cleanPersonalInfo,
  setIndividualId,
  cleanIndividualId,
} = enrollment.actions;
export const enrollmentReducer = enrollment.reducers;

const joinedKPlusFrom = createSlice({
  setJoinedKPlusFrom: set(key('app.joinedKPlusFrom')),
  clearJoinedKPlusFrom: setTo(key('app.joinedKPlusFrom'), ''),
});

export const { setJoinedKPlusFrom, clearJoinedKPlusFrom } = joinedKPlusFrom.actions;
export const joinedKPlusFromReducer = joinedKPlusFrom.reducers;

const updatedTerms = createSlice({
  setUpdatedTermsAndConditionsAccepted: set(key('app.updatedTermsAndConditionsAccepted')),
});

export const { setUpdatedTermsAndConditionsAccepted } = updatedTerms.actions;
export const updatedTermsAndConditionsAcceptedReducer = updatedTerms.reducers;

function merge(state: State, changes: EnrollmentDraft): State {
  const draft = toPlain<EnrollmentDraft>(state.getIn(key('app.enrollment')));
  return write(state, key('app.enrollment'), { ...draft, ...changes });
}
