import { View } from 'react-native';

import { Loader, Screen, TopSafeAreaView } from '@/design-system';
import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { useLocalNotification } from './useLocalNotification';

/** Stands there while the page of a pressed notification is being found. */
export function LocalNotification() {
  const { errorMessage, closeModal } = useLocalNotification();
  return (
    <Screen
      header={<TopSafeAreaView />}
      scrolls={false}
      contentStyle={centred}
      modals={
        <DefaultErrorModal errorMessage={errorMessage} onPressClose={closeModal} onPressButton={closeModal} />
      }
    >
      <View>
        <Loader loaderSize="medium" />
      </View>
    </Screen>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
