/*
 * Shows headers, menu items and icon buttons side by side in fixed states. Nothing here keeps
 * state or handles a press, so the page is for looks only. The long German titles show what
 * happens when a text needs more room than its English counterpart.
 */
import { View } from 'react-native';

import { Header, IconButton, MenuItem } from '@/design-system';
import { Colors } from '@/design-system/theme';

import { Section } from '../Section';

/**
 * The const assertion keeps the icon name a literal type instead of a plain string, so it can be
 * spread into props that accept only known names.
 */
const back = { name: 'back', buttonAccessibilityLabel: 'Back' } as const;
const close = { name: 'x2', buttonAccessibilityLabel: 'Close' } as const;

/**
 * The menu item with onColor needs the green View around it, as it does not get that background
 * from a Section.
 */
export function BarsPage() {
  return (
    <>
      <View style={{ gap: 8 }}>
        <Header title="Driver Details" leftIconProps={back} rightIconProps={close} />
        <Header title="Filter" leftIconProps={close} leftIconLabel="Close" rightIconLabel="Zurücksetzen" />
        <Header title="Fahrzeugrückgabe außerhalb der Öffnungszeiten" leftIconProps={back} />
      </View>
      <View>
        <MenuItem title="My Rentals" leadingIconName="book2" trailingIconName="chevronRight" />
        <MenuItem title="Sign In" leadingIconName="arrow3" highlight description="Rewards and benefits" />
        <MenuItem title="Sprache und Region" itemSize="small" leadingIconName="map" />
        <View style={{ backgroundColor: Colors.primary1 }}>
          <MenuItem title="My Profile" leadingIconName="passenger1" trailingIconName="carotRight" onColor />
        </View>
      </View>
      <Section title="Icon buttons">
        <View style={{ flexDirection: 'row', gap: 24 }}>
          <IconButton {...close} size={24} />
          <IconButton {...close} size={24} color={Colors.primary1} />
          <IconButton {...close} size={24} disabled />
          <IconButton {...close} size={24} disabledWithNoStyle />
        </View>
      </Section>
    </>
  );
}
