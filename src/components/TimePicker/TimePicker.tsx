/*
 * Lays out the picker: the wheel and both banners in the body, the continue button in the bottom
 * bar, and the toasts and the policy modal beside them. It keeps no state of its own, as
 * `useTimePicker` supplies the slots, the handlers and the animated styles. The link in the banner
 * for an available return calls `showAfterHourReturnInstruction`, and the button of the modal
 * calls `modalDismissed`.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Modal, Screen } from '@/design-system';
import { Padding, textStyles } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { removeHtmlTag } from '@/foundation/texts';
import { tx } from '@/localization';
import { AfterHourAvailableBanner, AfterHourNotAvailableBanner } from './AfterHourBanners';
import { TimeWheel } from './TimeWheel';
import { TimePickerTestIDs } from './constants';
import { clipped } from './list-motion';
import { getMissingTimeToasts } from './missing-time-toasts';
import { timePickerStyles as styles } from './styles';
import { useTimePicker } from './useTimePicker';

interface TimePickerProps {
  /** Stands above the times, and tells which one is being chosen. */
  header?: ReactNode;
}

/** The screen that chooses the pick-up and the return time of a booking, or the new return time of a rental. */
export function TimePicker({ header }: TimePickerProps) {
  // Both banners stay mounted; the styles from here move them in and out of sight.
  // `afterHourDetails` may be absent, and then the modal gets its description from an undefined
  // text.
  const picker = useTimePicker();
  // Added to the padding inside the button, so its ground reaches the edge of the screen while the
  // text stays clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  const continueText = tx('reservation_calendar_continue');
  // The `Pressable` is not given `disabled`, so a press reaches `onContinueClicked` even while
  // `isContinueButtonDisabled` is true. Refusing a time that can't be chosen is up to that
  // handler, not to this view.
  return (
    <Screen
      scrolls={false}
      header={header}
      contentStyle={clipped}
      bottomBar={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={picker.isContinueButtonDisabled ? 'Continue Button disabled' : continueText}
          testID={TimePickerTestIDs.timePickerContinueButton}
          onPressIn={picker.handlePressIn}
          onPressOut={picker.handlePressOut}
          onPress={picker.onContinueClicked}
        >
          <Animated.View
            // For each of the two times another one, so that a double tap doesn't take both. The button keeps the focus.
            key={String(picker.isReturning)}
            style={[
              styles.continueButton,
              { paddingBottom: bottom + Padding.xxSmall },
              picker.animatedButtonStyle,
            ]}
          >
            <Animated.Text style={[textStyles.bodyLgBold, picker.animatedTextColor]}>
              {continueText}
            </Animated.Text>
          </Animated.View>
        </Pressable>
      }
      toasts={getMissingTimeToasts()}
      modals={
        <Modal.Root id={ModalIds.timePickerAfterHourReturnPolicy} maxHeight="90%">
          <Modal.Title title={tx('after_hours_return_policy_title')} />
          <Modal.Header title={picker.locationName} />
          <Modal.Description
            noFocus
            title={removeHtmlTag(picker.afterHourDetails?.policy_text)}
            testId={TimePickerTestIDs.afterHourReturnPolicyModal}
          />
          <Modal.Button label={tx('standard_button_gotit')} onPress={picker.modalDismissed} />
        </Modal.Root>
      }
    >
      <TimeWheel data={picker.data} isReturning={picker.isReturning} {...picker.wheel} />
      <AfterHourAvailableBanner
        style={picker.bannerReturnAvailable}
        onPress={picker.showAfterHourReturnInstruction}
      />
      <AfterHourNotAvailableBanner style={picker.bannerReturnNotAvailable} />
    </Screen>
  );
}
