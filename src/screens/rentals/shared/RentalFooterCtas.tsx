/*
 * Stacks three full-width buttons of the same look at the foot of a rental screen, the last of
 * them with a telephone icon at its left edge. It has no state and decides nothing: labels and
 * handlers come from the caller and go unchanged to the buttons.
 */
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Button } from '@/design-system/components/button';
import { IconSize, Padding, Spacing } from '@/design-system/theme';

export const RentalFooterCtasTestIDs = {
  container: 'RentalFooterCtasContainer',
  firstCta: 'RentalFooterCtasFirstCta',
  secondCta: 'RentalFooterCtasSecondCta',
  thirdCta: 'RentalFooterCtasThirdCta',
} as const;

interface RentalFooterCtasProps {
  firstCtaLabel: string;
  /**
   * Without a handler the button is still drawn, as nothing here hides one of the three.
   */
  onFirstCtaPress?: (event: GestureResponderEvent) => void;
  secondCtaLabel: string;
  onSecondCtaPress?: (event: GestureResponderEvent) => void;
  /** The button with the telephone. */
  thirdCtaLabel: string;
  onThirdCtaPress?: (event: GestureResponderEvent) => void;
  /** "RentalFooterCtasContainer" when absent. */
  testID?: string;
}

export function RentalFooterCtas({
  firstCtaLabel,
  onFirstCtaPress,
  secondCtaLabel,
  onSecondCtaPress,
  thirdCtaLabel,
  onThirdCtaPress,
  testID = RentalFooterCtasTestIDs.container,
}: RentalFooterCtasProps) {
  // The const assertion keeps the values as literal types; otherwise variant and width would widen
  // to string. It is spread first in each button, so a prop written after it wins.
  const look = { variant: 'secondary', onColor: true, width: '100%' } as const;
  return (
    <View testID={testID} style={styles.stack}>
      <Button
        {...look}
        label={firstCtaLabel}
        onPress={onFirstCtaPress}
        testID={RentalFooterCtasTestIDs.firstCta}
      />
      <Button
        {...look}
        label={secondCtaLabel}
        onPress={onSecondCtaPress}
        testID={RentalFooterCtasTestIDs.secondCta}
      />
      <Button
        {...look}
        label={thirdCtaLabel}
        leftIconName="phone1"
        leftIconStyle={styles.pinnedIcon}
        labelStyle={styles.besideIcon}
        onPress={onThirdCtaPress}
        testID={RentalFooterCtasTestIDs.thirdCta}
      />
    </View>
  );
}

/**
 * The absolute position takes the icon out of the row, so it does not push the label aside. The
 * label then has to keep clear of it through its own margin.
 */
const styles = StyleSheet.create({
  stack: { gap: Spacing.xxSmall, marginBottom: Spacing.large },
  pinnedIcon: { position: 'absolute', left: Padding.xSmall },
  // On both sides, so that the label stays in the middle.
  besideIcon: { marginHorizontal: IconSize.large + Spacing.nano },
});
