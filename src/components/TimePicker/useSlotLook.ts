/*
 * Turns the position of the window into the look of the continue button and of two banners about
 * returns. A reaction on the UI thread finds the row at that position and writes shared values,
 * which the animated styles read. The script thread is called only when the button changes between
 * enabled and disabled, and when the after-hours banner is to be reported.
 */
import { useState } from 'react';
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { useAppTheme } from '@/design-system/theme';
import { BANNER_HEIGHT } from './constants';
import { isSelectable, TimeSlotMode, type TimeSlotItem } from './time-slots';
import { getSlotIndexAt, TURNING_MS } from './useTimeWheel';

const BANNER_MS = 500;
const PRESS_MS = 150;
const PRESSED_OPACITY = 0.2;

interface ChosenSlot {
  slots: readonly TimeSlotItem[];
  isReturning: boolean;
  windowPosition: SharedValue<number>;
}

/** How the button and the banners follow the time in the window, without the script thread. */
export function useSlotLook({ slots, isReturning, windowPosition }: ChosenSlot) {
  const { colors } = useAppTheme();
  const isDisabled = useSharedValue(false);
  const showAvailableBanner = useSharedValue(false);
  const showNotAvailableBanner = useSharedValue(false);
  /** Reported once for each way out of the opening hours. */
  const canSendBannerAnalytics = useSharedValue(false);
  const opacity = useSharedValue(1);
  // What screen readers are told.
  const [isContinueButtonDisabled, setIsContinueButtonDisabled] = useState(false);

  // Reduced to plain values, since the worklet below captures them and needs nothing else of a
  // slot. The array is new at each render, so the reaction goes by the current modes.
  const rows = slots.map(({ mode }) => ({ mode, isDisabled: !isSelectable(mode) }));
  useAnimatedReaction(
    () => rows[getSlotIndexAt(windowPosition.get())],
    row => {
      // A list pulled beyond its ends can give an index without a row, such as -1. The look of the
      // last row then stays.
      if (!row) return;
      const isAfterHours = isReturning && row.mode === TimeSlotMode.AFTER_HOUR_AVAILABLE;
      showAvailableBanner.set(isAfterHours);
      showNotAvailableBanner.set(isReturning && row.mode === TimeSlotMode.CLOSED);
      // Compared first, so that scrolling through rows of the same kind causes no render.
      if (isDisabled.get() !== row.isDisabled) {
        isDisabled.set(row.isDisabled);
        scheduleOnRN(setIsContinueButtonDisabled, row.isDisabled);
      }

      // An open row arms the report and the first after-hours row uses it up: going from 18:00
      // through 18:30 to 19:00 reports once. As it starts unarmed, an after-hours midnight passed
      // at the opening reports nothing.
      if (row.mode === TimeSlotMode.WORKING_TIME) canSendBannerAnalytics.set(true);
      else if (isAfterHours && canSendBannerAnalytics.get()) {
        canSendBannerAnalytics.set(false);
        scheduleOnRN(trackBanner);
      }
    },
    [rows, isReturning],
  );

  const fadeTo = (target: number) => opacity.set(withTiming(target, { duration: PRESS_MS }));
  return {
    isContinueButtonDisabled,
    handlePressIn: () => {
      if (!isContinueButtonDisabled) fadeTo(PRESSED_OPACITY);
    },
    // Fades back without a condition, so a button that was disabled during the press doesn't stay
    // faint.
    handlePressOut: () => fadeTo(1),
    animatedButtonStyle: useAnimatedStyle(() => ({
      backgroundColor: isDisabled.get() ? colors.secondary8 : colors.primary1,
      opacity: opacity.get(),
    })),
    animatedTextColor: useAnimatedStyle(() => ({
      color: isDisabled.get() ? colors.secondary5 : colors.primaryWhite,
    })),
    bannerReturnAvailable: useBannerStyle(showAvailableBanner),
    bannerReturnNotAvailable: useBannerStyle(showNotAvailableBanner),
  };
}

const trackBanner = () => trackActionForAdobe({ action: AnalyticsAction.showAfterHoursCta });

/** Right above the button, or out of sight. None comes for a time that only passes, as midnight does at the opening. */
const useBannerStyle = (isShown: SharedValue<boolean>) =>
  useAnimatedStyle(() => ({
    bottom: isShown.get()
      ? withDelay(TURNING_MS, withTiming(0, { duration: BANNER_MS }))
      : withTiming(BANNER_HEIGHT, { duration: BANNER_MS }),
  }));
