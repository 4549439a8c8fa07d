/*
 * Shows one trip as a card under a title, with its number as the subtitle and, if check-in is
 * possible, a banner with a button below. A tap on the card or on the number runs the same
 * onCardPress, while a long press on the number copies it. Whether the trip is checked in comes
 * from the store through useTripSummary; everything else comes from the parent.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { AlertBanner } from '@/components/AlertBanner/AlertBanner';
import { Button, PressableCardWithRightIcon, Text } from '@/design-system';
import { SectionContainer } from '@/design-system/components/sections';
import { BorderRadiuses, Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { useTripSummary } from './useTripSummary';

export const tripSummaryTestId = {
  tripSummaryCheckIn: 'tripSummaryCheckIn',
  tripSummaryCheckInButton: 'tripSummaryCheckInButton',
  tripSummarySubtitleButton: 'tripSummarySubtitleButton',
} as const;

interface TripSummaryProps {
  /** The number of the booking or the rental. */
  id: string;
  /** Above the card. */
  title: string;
  locationName: string;
  /**
   * Given to the card and to the number inside it, so both open the same page.
   */
  onCardPress: () => void;
  /**
   * Decides alone whether the banner is drawn; the checked-in mark on the card is read separately
   * from the store.
   */
  isCheckInEligible: boolean;
  onCheckInPress: () => void;
}

/** A rental under way, or a booking. */
export function TripSummary({
  id,
  title,
  locationName,
  onCardPress,
  isCheckInEligible,
  onCheckInPress,
}: TripSummaryProps) {
  // onSubtitlePressAndroid makes a handler: calling it with the id while drawing copies nothing
  // yet, only the function it returns does so on a long press.
  const { checkedIn, onSubtitlePressAndroid } = useTripSummary(id);
  return (
    <SectionContainer title={title} titleTextProps={{ variant: 'allCaps' }}>
      <View style={styles.card}>
        <PressableCardWithRightIcon
          title={locationName}
          subtitleComponent={
            <View style={styles.number}>
              <Text variant="headingMd">#</Text>
              {/* It takes the touch from the card around it, so a short press has to open that too. */}
              <Pressable
                accessible={false}
                focusable={false}
                onPress={onCardPress}
                onLongPress={onSubtitlePressAndroid(id)}
                testID={tripSummaryTestId.tripSummarySubtitleButton}
              >
                <Text selectable variant="headingMd">
                  {id}
                </Text>
              </Pressable>
            </View>
          }
          checkedIn={checkedIn}
          iconProps={{ name: 'chevronRight', color: Colors.primary1, size: IconSize.large }}
          onCardPress={onCardPress}
        />
        {isCheckInEligible && (
          <AlertBanner containerStyle={styles.alertBanner} testID={tripSummaryTestId.tripSummaryCheckIn}>
            <View style={styles.invitation}>
              <Text variant="bodySmBold" flexStyle={styles.message}>
                {tx('my_rentals_check_in_eligible_message')}
              </Text>
              <Button
                label={tx('check_in_cta')}
                size="small"
                borderRadius={BorderRadiuses.pill}
                containerStyle={styles.button}
                onPress={onCheckInPress}
                testID={tripSummaryTestId.tripSummaryCheckInButton}
              />
            </View>
          </AlertBanner>
        )}
      </View>
    </SectionContainer>
  );
}

/**
 * The message asks for a width of 150 and then grows into what is left. If 150, the gap and the
 * button do not fit into the row, the button wraps: in a row of 240 with a button of 100, 150 +
 * 100 is 250 already, so it goes below.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: Colors.primaryWhite },
  number: { flexDirection: 'row' },
  alertBanner: { marginHorizontal: Spacing.xxSmall, marginBottom: Spacing.small },
  invitation: {
    flexDirection: 'row',
    // Large text puts the button below.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.nano,
    padding: Padding.xxxSmall,
  },
  message: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
  button: { width: 'auto' },
});
