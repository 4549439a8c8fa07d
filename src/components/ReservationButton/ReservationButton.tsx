import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader, Text } from '@/design-system';
import { loadingAnimations } from '@/design-system/components/loader';
import { Colors, Padding, Sizes, Spacing, Strokes, useTextSize } from '@/design-system/theme';

export const ReservationButtonTestID = {
  container: 'reservationButton',
  loader: 'reservationButtonLoader',
  total: 'reservationButtonTotal',
} as const;

export interface ReservationButtonProps {
  /** What a press does. */
  buttonLabel: string;
  /** A small line below it. */
  buttonSubtext?: string;
  onPress: () => void;
  disabled?: boolean;
  /** The price as it is shown. */
  reservationTotalAmount?: string;
  /** What the price is, in a few words. */
  totalAmountSubtitle?: string;
  /** Shows a loader in place of the price. */
  isCalculatingTotal?: boolean;
  /** The price is only a word, which needs no subtitle. */
  displayNetRate?: boolean;
}

/** Leads on in a booking, and says what it costs so far. It is the `bottomBar` of its screen. */
export function ReservationButton({
  buttonLabel,
  buttonSubtext,
  onPress,
  disabled = false,
  reservationTotalAmount,
  totalAmountSubtitle,
  isCalculatingTotal = false,
  displayNetRate = false,
}: ReservationButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const { isTextLarge } = useTextSize();
  const subtitle = displayNetRate ? undefined : totalAmountSubtitle;
  const price = isCalculatingTotal ? [] : [reservationTotalAmount, subtitle];
  return (
    <Pressable
      // With another label it is another button, which the second of two taps doesn't press.
      key={buttonLabel}
      accessibilityRole="button"
      accessibilityLabel={[buttonLabel, buttonSubtext, ...price].filter(Boolean).join(', ')}
      accessibilityState={{ disabled, busy: isCalculatingTotal }}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.bar,
        isTextLarge && styles.stacked,
        { paddingBottom: bottom + Padding.xxSmall },
        disabled && styles.disabled,
        pressed && styles.pressed,
      ]}
      testID={ReservationButtonTestID.container}
    >
      <View style={!isTextLarge && styles.label}>
        <Text variant="headingMdBold" color={Colors.primaryWhite}>
          {buttonLabel}
        </Text>
        {Boolean(buttonSubtext) && (
          <Text variant="bodySm" color={Colors.primaryWhite}>
            {buttonSubtext}
          </Text>
        )}
      </View>
      <View style={isTextLarge ? styles.belowLabel : styles.besideLabel}>
        {isCalculatingTotal ? (
          <Loader
            loaderSize="xSmall"
            animation={loadingAnimations.whiteCircle}
            testID={ReservationButtonTestID.loader}
          />
        ) : (
          <>
            {Boolean(reservationTotalAmount) && (
              <Text
                variant="headingMdBold"
                color={Colors.primaryWhite}
                testID={ReservationButtonTestID.total}
              >
                {reservationTotalAmount}
              </Text>
            )}
            {Boolean(subtitle) && (
              <Text variant="bodySm" color={Colors.primaryWhite} opacity={0.6}>
                {subtitle}
              </Text>
            )}
          </>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    paddingTop: Padding.xxSmall,
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.primary1,
  },
  stacked: { flexDirection: 'column', alignItems: 'stretch', gap: Spacing.nano },
  disabled: { backgroundColor: Colors.secondary8 },
  pressed: { opacity: 0.85 },
  label: { flex: 1 },
  // As high and about as wide as a price, so that nothing moves while it is calculated.
  belowLabel: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.nano,
  },
  besideLabel: {
    minHeight: Sizes.xxLarge,
    justifyContent: 'center',
    minWidth: Sizes.giantPlus,
    maxWidth: '50%',
    alignItems: 'center',
    paddingLeft: Padding.xxSmall,
    borderLeftWidth: Strokes.hairline,
    borderLeftColor: Colors.primaryWhite,
  },
});
