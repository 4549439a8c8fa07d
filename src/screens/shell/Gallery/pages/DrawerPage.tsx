import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { Button, InfoRow, PullUpDrawer, Text, type PullUpDrawerHandle } from '@/design-system';
import { Colors, Padding } from '@/design-system/theme';

/** Fills the page, as it would a screen. */
export function DrawerPage() {
  const { height } = useWindowDimensions();
  const drawer = useRef<PullUpDrawerHandle>(null);
  const [presses, setPresses] = useState(0);
  return (
    <GestureHandlerRootView style={{ height: height - 56, overflow: 'hidden' }}>
      <View style={{ padding: Padding.xxSmall }}>
        <Button
          label={`Behind the drawer, pressed: ${presses}`}
          width="100%"
          variant="secondary"
          onPress={() => setPresses(presses + 1)}
        />
        <Button label="Open" width="100%" onPress={() => drawer.current?.expandDrawer()} />
      </View>
      <PullUpDrawer
        ref={drawer}
        maxY={250}
        minY={height - 56 - 60}
        headerContent={
          <Text variant="bodyLgBold" flexStyle={{ padding: Padding.xxSmall, paddingTop: 0 }}>
            Your estimated total: £120.40
          </Text>
        }
        childrenAttachToBottom={
          <View style={{ padding: Padding.xxSmall, backgroundColor: Colors.primaryWhite }}>
            <Button label="Continue" width="100%" />
          </View>
        }
      >
        <View style={{ width: '100%', padding: Padding.xxSmall }}>
          <InfoRow leftText="Kovara Mini, 4 days" rightText="£108.00" />
          <InfoRow leftText="Taxes and fees" rightText="£12.40" />
        </View>
      </PullUpDrawer>
    </GestureHandlerRootView>
  );
}
