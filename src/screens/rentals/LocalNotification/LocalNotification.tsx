/*
 * Shows a loader while its hook looks for the destination and then navigates by itself.
 */
import { View } from 'react-native';

import { Loader, Screen, TopSafeAreaView } from '@/design-system';
import { dismissToDashboard } from '@/navigation';
import { useLocalNotification } from './useLocalNotification';

/** Stands there while the page of a pressed notification is being found. */
export function LocalNotification() {
  useLocalNotification();
  // After an API error the hook only shows a modal and does not navigate. Closing that modal has
  // to lead home, or the loader would stay.
  return (
    <Screen
      header={<TopSafeAreaView />}
      scrolls={false}
      contentStyle={centred}
      onErrorClosed={dismissToDashboard}
    >
      <View>
        <Loader loaderSize="medium" />
      </View>
    </Screen>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
