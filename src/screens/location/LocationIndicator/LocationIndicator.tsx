/*
 * Shows a banner for a branch that is closed at pick-up, at return or at both. The two closed
 * flags decide whether it is drawn and what its headline says; the validity data goes on to
 * `AskedHours`, which writes the lines for the days. As a disclaimer it is a plain box with the
 * hours in view, otherwise its headline is a button that flips one local open state.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { AlertBanner } from '@/components/AlertBanner/AlertBanner';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { AskedHours, type AskedValidity } from './AskedHours';

export const LocationIndicatorTestIds = {
  container: 'LocationIndicatorTestId',
} as const;

export interface LocationIndicatorProps {
  /** What a search for the asked dates and times knows of the branch. */
  location: {
    /**
     * Either may be missing, and its day then gets no line. Neither has a say in whether the
     * banner is drawn.
     */
    additional_data?: { pickup_validity?: AskedValidity; dropoff_validity?: AskedValidity };
    isClosedAtPickup?: boolean;
    isClosedAtReturn?: boolean;
  };
  /** Always open. Otherwise a press opens and closes it. */
  shouldShowAsDisclaimer?: boolean;
  /** How far its arrow stands from the right edge. */
  arrowRightPosition?: number;
}

/** Tells when a branch that is closed at the asked times is open. Draws nothing for any other branch. */
export function LocationIndicator({
  location,
  shouldShowAsDisclaimer = false,
  arrowRightPosition = Spacing.xxSmall,
}: LocationIndicatorProps) {
  const { additional_data, isClosedAtPickup = false, isClosedAtReturn = false } = location;
  // The prop sets just the first state; a later change of it doesn't open or close the hours.
  const [isOpen, setIsOpen] = useState(shouldShowAsDisclaimer);
  // Has to stay below `useState`: React needs the same hooks in the same order on every render,
  // also when the flags change.
  if (!isClosedAtPickup && !isClosedAtReturn) return null;

  // Both flags give 'Pickup & Return'; the return alone gives 'Return', because the `false` of the
  // other is dropped before the join.
  const sides = [isClosedAtPickup && 'Pickup', isClosedAtReturn && 'Return'].filter(Boolean).join(' & ');
  const headline = `${tx('locations_map_closed_your_pickup')} ${sides}`;
  // `false` while closed, which React draws as nothing and which also hides the heading of the
  // hours below.
  const hours = isOpen && (
    <AskedHours pickup={additional_data?.pickup_validity} dropoff={additional_data?.dropoff_validity} />
  );
  const banner = {
    backgroundColor: Colors.secondary8,
    arrowRightPosition,
    testID: LocationIndicatorTestIds.container,
  };

  // Nothing here calls `toggle`, so the hours that were open from the start stay open.
  if (shouldShowAsDisclaimer) {
    return (
      <AlertBanner {...banner} containerStyle={styles.belowPicture}>
        <View style={styles.box}>
          <Text variant="bodySmBold" color={Colors.primaryWhite}>
            {headline}
          </Text>
          {hours}
        </View>
      </AlertBanner>
    );
  }

  // Names what the next press does, not the present state: open hours offer to hide them.
  const action = tx(isOpen ? 'locations_map_hide_hours' : 'locations_map_view_hours');
  // Closing is reported with the same action as opening.
  const toggle = () => {
    trackActionForAdobe({ action: AnalyticsAction.locResultsViewHours });
    setIsOpen(!isOpen);
  };
  // The label joins headline and action into one name, such as 'Closed On Your Pickup - VIEW
  // HOURS', by which screen readers announce the button and the tests find it. Keep it in step
  // with the text drawn below.
  return (
    <AlertBanner {...banner}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${headline} - ${action}`}
        accessibilityState={{ expanded: isOpen }}
        onPress={toggle}
        style={styles.headline}
      >
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={IconSize.small} color={Colors.primaryWhite} />
        <Text variant="bodySmBold" color={Colors.primaryWhite} flexStyle={styles.headlineText}>
          {`${headline} - `}
          <Text variant="bodySmLink" color={Colors.primaryWhite} textDecorationLine="underline">
            {action}
          </Text>
        </Text>
      </Pressable>
      {hours && (
        <View style={[styles.box, styles.boxBelow]}>
          <Text variant="bodySm" color={Colors.primaryWhite}>
            {tx('locations_map_location_hours_operation')}
          </Text>
          {hours}
        </View>
      )}
    </AlertBanner>
  );
}

/**
 * `boxBelow` takes away the upper padding of `box`, as the headline already brings its own. It has
 * to come after `box` in the style list to win.
 */
const styles = StyleSheet.create({
  // Its arrow lies over the picture.
  belowPicture: { marginTop: Spacing.zero },
  headline: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
  },
  headlineText: { flexShrink: 1 },
  box: { gap: Spacing.quark, padding: Padding.xxSmall },
  boxBelow: { paddingTop: Padding.zero },
});
