import { Image, ScrollView, View } from 'react-native';

import { Button, Separator, Text, TextButton, TopSafeAreaView } from '@/design-system';
import { useButton } from '@/design-system/components/button/useButton';
import { images } from '@/design-system/theme';
import { tx } from '@/localization';
import { DataCollectionNoticeTestIds, styles } from './styles';
import { useDataCollectionNotice } from './useDataCollectionNotice';

export function DataCollectionNotice() {
  const { isSaving, handleContinue, handleChangePrivacySettings } = useDataCollectionNotice();
  const { paddingBottom } = useButton();
  return (
    <View style={styles.page}>
      <TopSafeAreaView />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={images.kovaraLogo} resizeMode="contain" style={styles.logo} />
        <Text variant="headingLgBold" textAlign="center" accessibilityRole="header">
          {tx('modal_analytics_reminder_title')}
        </Text>
        <Text textAlign="center">{tx('modal_analytics_reminder_details')}</Text>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom }]}>
        <Button
          label={tx('modal_analytics_reminder_continue_button_title')}
          width="100%"
          loading={isSaving}
          onPress={handleContinue}
          testID={DataCollectionNoticeTestIds.continue}
        />
        <Separator style={styles.spacer} />
        <TextButton
          underlined
          title={tx('modal_analytics_reminder_change_settings_button')}
          onPress={handleChangePrivacySettings}
          testID={DataCollectionNoticeTestIds.changeSettings}
        />
      </View>
    </View>
  );
}
