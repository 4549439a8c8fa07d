/*
 * Draws the notification section from what `useAppPreferencesNotification` returns, and keeps no
 * state itself. The first switch is there in any case; the others appear while
 * `areNotificationsAllowed` holds, and the two reminders need a signed-in user as well. Both
 * permission modals stand outside these conditions, so they stay mounted while the lower switches
 * are hidden, for instance when notifications are refused.
 */
import { StyleSheet, View } from 'react-native';

import { BackgroundLocationPermissionModal } from '@/components/NoticeModals';
import { PermissionModal } from '@/components/NoticeModals/PermissionModal';
import { ArrowView } from '@/design-system/components/arrow-view/ArrowView';
import { SectionContainer } from '@/design-system/components/sections';
import { Colors, Strokes } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { AppPreferenceNotificationItem } from './AppPreferenceNotificationItem';
import { useAppPreferencesNotification } from './useAppPreferencesNotification';

/** What the app may tell the user about a trip. */
export function AppPreferencesNotification() {
  // `updateToggleState` is called while rendering and has to return the handler, so the call
  // itself must not change a choice. `notificationSectionExpanded` and `areNotificationsAllowed`
  // are separate fields: the first sets the switch, the second decides on the rows below.
  const section = useAppPreferencesNotification();
  // Both the row's title and the spoken label of its help button.
  const assistance = tx('notification_settings_rental_assistant_title');

  return (
    <SectionContainer
      title={tx('settings_notifications_section_title')}
      titleTextProps={{ variant: 'allCaps' }}
    >
      <AppPreferenceNotificationItem
        title={tx('apppref_allow')}
        toggleStatus={section.notificationSectionExpanded}
        onToggle={section.onNotificationToggle}
        showBottomBorder={!section.areNotificationsAllowed}
      />
      {section.areNotificationsAllowed && (
        <>
          <ArrowView borderColor={Colors.secondary4} backgroundColor={Colors.primaryWhite}>
            <View style={styles.divider} />
          </ArrowView>
          <AppPreferenceNotificationItem
            title={assistance}
            toggleStatus={section.arrivalAssistanceState}
            onToggle={section.onArrivalAssistanceToggle}
            leftIconProps={{
              name: 'help',
              buttonAccessibilityLabel: assistance,
              onPress: section.onToolTipPressed,
            }}
          />
          {section.isLoggedIn && (
            <>
              <AppPreferenceNotificationItem
                title={tx('settings_item_text_pickup_notification')}
                toggleStatus={section.toggleState.pickupReminder}
                onToggle={section.updateToggleState('pickupReminder')}
              />
              <AppPreferenceNotificationItem
                title={tx('settings_item_text_return_notification')}
                toggleStatus={section.toggleState.returnReminder}
                onToggle={section.updateToggleState('returnReminder')}
              />
            </>
          )}
        </>
      )}
      <BackgroundLocationPermissionModal
        id={ModalIds.appPreferenceLocationPermission}
        onContinueClicked={section.requestBackgroundPermission}
        headerAdjustment={false}
      />
      <PermissionModal
        id={ModalIds.notificationPermissionUnavailable}
        title={tx('notifications_disabled')}
        description={tx('notifications_disabled_message')}
        settingsLabel={tx('alert_settings_button')}
        okLabel={tx('standard_ok_text')}
        testIdPrefix="NotificationPermissionUnavailableModalTestIDs"
      />
    </SectionContainer>
  );
}

/**
 * Drawn inside the arrow in place of the first row's border, which is dropped under the same
 * condition that shows the arrow.
 */
const styles = StyleSheet.create({
  divider: { width: '100%', height: Strokes.hairline, backgroundColor: Colors.secondary4 },
});
