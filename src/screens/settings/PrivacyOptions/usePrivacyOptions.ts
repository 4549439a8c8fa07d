/*
 * Gathers everything the privacy options page shows and does. It joins the biometric, consent and
 * locally stored switches into rows of one shape, and adds the clearing buttons, the policy links
 * and the handlers for the dialogs. Clearing takes two steps: a button opens a question, and the
 * handler returned from here runs after a "yes". Rows that don't depend on state are built once,
 * below the hook.
 */
import { useEffect } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants, type ModalId } from '@/foundation/constants';
import { isUserRegionInUS } from '@/foundation/locale';
import { clearRenterDetails } from '@/foundation/preferences';
import { setStorageBoolean } from '@/foundation/storage';
import { tx, type TextKey } from '@/localization';
import { dismissToDashboard, navigateBack, navigateTo, useLocalRouteParams } from '@/navigation';
import { clearSavedReservations } from '@/services/saved-reservations';
import { hideModal, showModal } from '@/state/app-slices';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { privacyPage, testIds } from './styles';
import { useAutoSaveLocallyToggle } from './useAutoSaveLocallyToggle';
import { useBiometricSwitch } from './useBiometricSwitch';
import { useConsentSwitches } from './useConsentSwitches';

/**
 * The shape that lets switches from different hooks be drawn by one component.
 */
export interface SwitchRow {
  title: TextKey;
  status: boolean;
  /**
   * The result is left open because the stored switches return nothing, while the consent switches
   * return what the loader call gives.
   */
  toggle: (isOn: boolean) => unknown;
  /** What the help icon opens. */
  modalId: ModalId;
  /**
   * Stem for the test ids of the row's parts and also its React key, so it must be unique within a
   * list.
   */
  testId: string;
}

interface ClearingRow {
  label: TextKey;
  onPress: () => void;
  modalId: ModalId;
  testId: string;
}

/** What the app may tell, and what it keeps on the phone. */
export function usePrivacyOptions() {
  const { backAction } = useLocalRouteParams<'privacyOptions'>();
  // Decides two things: whether saving reservations starts out switched on, and whether the health
  // data policy is listed.
  const isUS = isUserRegionInUS(useAppSelector(selectUserRegion));
  const biometrics = useBiometricSwitch();
  const { handleConfirmClearAnalyticsAndUsageData, ...consent } = useConsentSwitches();
  const history = useAutoSaveLocallyToggle({ storageKey: 'saveSearchHistory' });
  const contact = useAutoSaveLocallyToggle({ storageKey: 'shouldSaveRenterDetails' });
  // The default counts only while nothing is stored: a US user starts with on, but a stored false
  // stays off. It is read when the switch is first set up, so a later change of region doesn't
  // move a switch already on screen.
  const reservations = useAutoSaveLocallyToggle({
    storageKey: 'hasOptedInSaveReservation',
    defaultStatus: isUS,
  });

  const savesContact = contact.toggleStatus;
  // Runs on mount as well as on a change, so opening the page with the switch off also clears the
  // renter details.
  useEffect(() => {
    if (!savesContact) clearRenterDetails();
  }, [savesContact]);

  // Built on every render, but handed out only when biometrics are offered.
  const securityList: SwitchRow[] = [
    {
      title: biometrics.title,
      status: biometrics.isOn,
      toggle: biometrics.toggle,
      modalId: ModalIds.biometricsInfo,
      testId: `${testIds.ToggleTestID}-biometrics`,
    },
  ];

  const toggleList: SwitchRow[] = [
    {
      title: 'privacy_options_allow_data_collection_toggle',
      status: consent.isDataCollected,
      toggle: consent.toggleEnableDataCollection,
      modalId: ModalIds.dataCollection,
      testId: `${testIds.ToggleTestID}-enableDataCollection`,
    },
    {
      title: 'settings_privacy_row_save_history_title',
      status: history.toggleStatus,
      toggle: isOn => {
        track(isOn ? 'privacyOptionSaveSearchHistoryOn' : 'privacyOptionSaveSearchHistoryOff');
        history.setAutoSaveToggle(isOn);
      },
      modalId: ModalIds.privacySaveHistory,
      testId: `${testIds.ToggleTestID}-saveHistory`,
    },
    {
      title: 'auto_save_contact_modal',
      status: savesContact,
      toggle: isOn => {
        track(isOn ? 'privacyOptionAutoSaveOn' : 'privacyOptionAutoSaveOff');
        contact.setAutoSaveToggle(isOn);
        // Written in both directions, on and off. It records that the user has touched the switch,
        // which the stored status alone can't tell from a default.
        setStorageBoolean('hasInteractedWithPrivacySaveContactInformation', true);
      },
      modalId: ModalIds.autoSaveContactInformation,
      testId: `${testIds.ToggleTestID}-saveContactInformation`,
    },
    {
      title: 'save_locally_privacy_options',
      status: reservations.toggleStatus,
      toggle: isOn => {
        track(isOn ? 'privacyOptionSavedReservationOn' : 'privacyOptionSavedReservationOff');
        reservations.setAutoSaveToggle(isOn);
        setStorageBoolean('hasInteractedWithPrivacySaveReservations', true);
      },
      modalId: ModalIds.privacySaveReservations,
      testId: `${testIds.ToggleTestID}-saveReservation`,
    },
  ];
  // Follows the value shown, not the one saved. Pressing data collection off removes the
  // advertising row at once, and a failed save brings it back.
  if (consent.isDataCollected) {
    toggleList.push({
      title: 'settings_privacy_allow_targeted_advertising_title',
      status: consent.isAdvertisingAllowed,
      toggle: consent.toggleEnableTargetedAdvertising,
      modalId: ModalIds.targetedAdvertising,
      testId: `${testIds.ToggleTestID}-enableTargetedAdvertising`,
    });
  }

  // Biometrics report through their own hook, since their action depends on the kind the phone
  // has. An id found in neither place, such as the one for targeted advertising, opens its dialog
  // without a report.
  const handleTooltipClick = (id: ModalId) => {
    const action = tooltipActions[id];
    if (action) track(action);
    if (id === ModalIds.biometricsInfo) biometrics.trackTooltip();
    showModal(id);
  };

  return {
    securityList: biometrics.isOffered ? securityList : [],
    toggleList,
    buttonList,
    moreInfomationItems: isUS ? [...policies, healthDataPolicy] : policies,
    biometricsTitle: biometrics.title,
    biometricsDescription: biometrics.description,
    handleTooltipClick,
    handleConfirmClearAnalyticsAndUsageData,
    // Runs on the "yes" of the question, and closes it too, because the dialog doesn't do that by
    // itself.
    clearSavedReservation: () => {
      track('privacyOptionClearSavedReservationYes');
      clearSavedReservations();
      hideModal(ModalIds.clearReservationData);
    },
    // Clears the renter details that are there now and leaves the switch for saving them as it is.
    clearPersonalData: () => {
      track('privacyOptionClearPersonalDataYes');
      clearRenterDetails();
      hideModal(ModalIds.clearPersonalData);
    },
    doHandleBack: backAction === RouteConstants.dashboard ? dismissToDashboard : navigateBack,
  };
}

/**
 * Names of actions, not their values, so a misspelt name fails to compile.
 */
type ActionName = keyof typeof AnalyticsAction;

const track = (name: ActionName): void => trackActionForAdobe({ action: AnalyticsAction[name] });

/**
 * Partial on purpose of the lookup: a missing id yields undefined, which handleTooltipClick takes
 * as nothing to report.
 */
const tooltipActions: Partial<Record<ModalId, ActionName>> = {
  [ModalIds.autoSaveContactInformation]: 'privacyOptionAutoSaveTooltip',
  [ModalIds.dataCollection]: 'privacyOptionCollectAnalyticTooltip',
  [ModalIds.privacySaveHistory]: 'privacyOptionSaveSearchHistoryTooltip',
  [ModalIds.privacySaveReservations]: 'privacyOptionSavedReservationTooltip',
};

/** Each only asks. */
const clearingRow = (
  label: TextKey,
  question: ModalId,
  action: ActionName,
  modalId: ModalId,
  testIdEnd: string = question,
): ClearingRow => ({
  label,
  // Opens the question by its own id. The row's modalId belongs to the help icon and opens the
  // explanation instead.
  onPress: () => {
    track(action);
    showModal(question);
  },
  modalId,
  testId: `${testIds.ButtonTestID}-${testIdEnd}`,
});

/**
 * The first two rows take the question's id as their test id ending. The third passes its own,
 * which gives "PrivacyOptionsButton-clearAnalyticsAndUsageData".
 */
const buttonList: ClearingRow[] = [
  clearingRow(
    'clear_saved_res',
    ModalIds.clearReservationData,
    'privacyOptionClearSavedReservation',
    ModalIds.privacyClearSavedReservationsTooltip,
  ),
  clearingRow(
    'settings_privacy_row_clear_data_title',
    ModalIds.clearPersonalData,
    'privacyOptionClearPersonalData',
    ModalIds.privacyClearPersonalData,
  ),
  clearingRow(
    'privacy_options_right_to_be_forgotten_setting_title',
    ModalIds.privacyClearAnalyticsAndUsageData,
    'privacyOptionAppUsageHistoricalData',
    ModalIds.privacyClearAnalyticsAndUsageDataTooltip,
    'clearAnalyticsAndUsageData',
  ),
];

type PolicyRoute =
  | 'privacyWebViewModal'
  | 'globalPrivacyPortalWebViewModal'
  | 'consumerHealthDataWebViewModal';

/**
 * Takes two titles: one for the row, kept as a key and translated when drawn, and one for the
 * header of the page it opens.
 */
const policyRow = (pathname: PolicyRoute, action: ActionName, title: TextKey, pageTitle: TextKey) => ({
  title,
  onPress: () => {
    trackActionForAdobe({ action: AnalyticsAction[action], optionalContext: privacyPage });
    // The page title is translated at the moment of the press, so it fits the language then in use
    // although these rows are built only once. No navigateRoute is passed, so the back button of
    // PolicyPage takes its ordinary way, navigateBack.
    navigateTo({ pathname, params: { title: tx(pageTitle) } });
  },
});

const policies = [
  policyRow(
    RouteConstants.privacyWebViewModal,
    'privacyOptionsPrivacyPolicy',
    'privacy_options_privacy_policy_link',
    'privacy_options_privacy_policy_screen_title',
  ),
  policyRow(
    RouteConstants.globalPrivacyPortalWebViewModal,
    'privacyOptionsGlobalPrivacyPortal',
    'privacy_options_global_privacy_portal_link',
    'privacy_options_global_privacy_portal_screen_title',
  ),
];

/**
 * Kept out of policies because it is appended only for users in the US region.
 */
const healthDataPolicy = policyRow(
  RouteConstants.consumerHealthDataWebViewModal,
  'privacyOptionsConsumerHealthData',
  'privacy_options_consumer_health_data_policy_link',
  'privacy_options_consumer_health_data_policy_screen_title',
);
