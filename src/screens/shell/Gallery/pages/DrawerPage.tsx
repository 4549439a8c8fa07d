/*
 * Tries out the pull-up drawer over a page long enough to scroll. The drawer sits in the bottom
 * bar of the Screen, with its price lines as content and a button attached to the bottom.
 */
import { useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { Button, InfoRow, PullUpDrawer, Screen, Text, type PullUpDrawerHandle } from '@/design-system';
import { Padding, Spacing } from '@/design-system/theme';

export function DrawerPage({ header }: { header: ReactNode }) {
  // The drawer is opened by a call on its handle instead of a prop; until it is mounted the handle
  // is null and the call is skipped.
  const drawer = useRef<PullUpDrawerHandle>(null);
  // Counts presses on the button behind the drawer, which shows whether touches still reach the
  // page.
  const [presses, setPresses] = useState(0);
  return (
    <Screen
      header={header}
      contentStyle={{ gap: Spacing.xxSmall, padding: Padding.xxSmall }}
      bottomBar={
        <PullUpDrawer
          ref={drawer}
          maxY={250}
          headerContent={
            <Text variant="bodyLgBold" flexStyle={{ padding: Padding.xxSmall, paddingTop: 0 }}>
              Your estimated total: £120.40
            </Text>
          }
          childrenAttachToBottom={<Button label="Continue" width="100%" />}
        >
          <View style={{ width: '100%', padding: Padding.xxSmall }}>
            <InfoRow leftText="Kovara Mini, 4 days" rightText="£108.00" />
            <InfoRow leftText="Taxes and fees" rightText="£12.40" />
          </View>
        </PullUpDrawer>
      }
    >
      <Button
        label={`Behind the drawer, pressed: ${presses}`}
        width="100%"
        variant="secondary"
        onPress={() => setPresses(presses + 1)}
      />
      <Button label="Open" width="100%" onPress={() => drawer.current?.expandDrawer()} />
      {Array.from({ length: 20 }, (_, line) => (
        <Text key={line}>{`Line ${line + 1} of 20`}</Text>
      ))}
    </Screen>
  );
}
