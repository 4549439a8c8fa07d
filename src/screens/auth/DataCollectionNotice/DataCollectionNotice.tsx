/*
 * Shows the notice about data collection as a screen with a logo, a title, a text and two answers
 * in its footer. It keeps no state of its own: `useDataCollectionNotice` saves the answer and
 * decides where each button leads, and the screen passes its handlers on.
 */
import { Image } from 'react-native';

import { Button, Screen, Text, TextButton, TopSafeAreaView } from '@/design-system';
import { images } from '@/design-system/theme';
import { tx } from '@/localization';
import { DataCollectionNoticeTestIds, styles } from './styles';
import { useDataCollectionNotice } from './useDataCollectionNotice';

export function DataCollectionNotice() {
  // `isSaving` is set by either answer, but only the continue button shows it, so its loader also
  // turns while the way to the settings is being saved.
  const { isSaving, handleContinue, handleChangePrivacySettings } = useDataCollectionNotice();
  return (
    <Screen
      header={<TopSafeAreaView />}
      contentStyle={styles.content}
      footer={
        <>
          <Button
            label={tx('modal_analytics_reminder_continue_button_title')}
            width="100%"
            loading={isSaving}
            onPress={handleContinue}
            testID={DataCollectionNoticeTestIds.continue}
          />
          <TextButton
            underlined
            title={tx('modal_analytics_reminder_change_settings_button')}
            onPress={handleChangePrivacySettings}
            testID={DataCollectionNoticeTestIds.changeSettings}
          />
        </>
      }
    >
      <Image source={images.kovaraLogo} resizeMode="contain" style={styles.logo} />
      <Text variant="headingLgBold" textAlign="center" accessibilityRole="header">
        {tx('modal_analytics_reminder_title')}
      </Text>
      <Text textAlign="center">{tx('modal_analytics_reminder_details')}</Text>
    </Screen>
  );
}
