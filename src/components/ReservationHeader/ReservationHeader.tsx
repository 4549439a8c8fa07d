/*
 * Draws the bar at the top of the booking screens, together with the dialog that asks before a
 * booking is given up and a loading dialog. The useReservationHeader hook supplies what to show
 * and what the presses do; this component only arranges it. The middle holds either the airline
 * search field or the title, and the step bars come below when the hook asks for them. Presses in
 * the bar pass through one guard, while those in the dialog go straight to their handlers.
 */
import type { ReactNode, Ref } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon, Modal, Text, TextInput } from '@/design-system';
import { LARGEST_IN_ROW, PageTitle } from '@/design-system/components/header';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { LayoutHeader } from '@/design-system/components/modal';
import { Colors, IconSize, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { asArrowBack } from '@/platform/taps';
import { hideModal } from '@/state/app-slices';
import { setAirlineFilter } from '@/state/slices/booking';
import { StepBars } from './StepBars';
import { discardTexts } from './discard-texts';
import { ReservationHeaderInputTestID, ReservationHeaderTestID, RightIconID, styles } from './styles';
import { useReservationHeader } from './useReservationHeader';

/** The one header of all screens on which a car is booked. */
export function ReservationHeader() {
  const { top } = useSafeAreaInsets();
  // Must run before the early return below, because React needs the same hooks in the same order
  // on each render.
  const header = useReservationHeader();
  // The icon and title are taken from the hook's result and not from the screen's entry, so a
  // change to that entry reaches them only through the hook.
  const { info, title, leftIcon, discardModalName } = header;
  // Leaves out the two dialogs as well, so neither can open from here on such a screen.
  if (info.hideHeader) return null;

  // Question and answers change with the mode: a changed return, for instance, has
  // "standard_close_button" as the answer that stays.
  const texts = discardTexts[header.mode];
  const airline = tx('flight_details_airline_title');
  // Undefined without a key. Besides drawing the button, a label caps how far the title's font may
  // grow, since both share the row.
  const rightLabel = info.rightButtonLabelKey && tx(info.rightButtonLabelKey);
  // Wraps a press so that nothing happens while buttons are disabled: with true on the left, "||"
  // never calls the handler. The outer "void" drops its result, so a returned promise is not
  // awaited. The buttons look the same in both states.
  const whenFree = (press: () => unknown) => () => void (header.shouldDisableButtons || press());

  return (
    <>
      <LayoutHeader
        style={[styles.header, { paddingTop: top + Spacing.xxSmall }]}
        testID={ReservationHeaderTestID}
      >
        <View style={styles.row}>
          <View style={styles.side}>
            {leftIcon && (
              <HeaderButton
                ref={leftIcon === 'chevronLeft' ? asArrowBack : undefined}
                label="{Go back}"
                onPress={whenFree(header.handleLeftButtonPress)}
              >
                <Icon name={leftIcon} size={IconSize.medium} color={Colors.primaryWhite} />
              </HeaderButton>
            )}
          </View>
          {header.shouldDisplayInput ? (
            <View style={styles.input}>
              <TextInput
                accessibilityLabel={airline}
                placeholder={airline}
                value={header.airlineFilter}
                onChangeText={setAirlineFilter}
                testID={ReservationHeaderInputTestID}
              />
            </View>
          ) : (
            <PageTitle
              maxFontSizeMultiplier={rightLabel ? LARGEST_IN_ROW : undefined}
              flexStyle={[styles.title, header.isLongTitle && styles.longTitle]}
            >
              {title}
            </PageTitle>
          )}
          <View style={[styles.side, styles.rightSide]}>
            {info.rightIconName && (
              <HeaderButton
                label="{close}"
                onPress={whenFree(header.handleRightButtonPress)}
                testID={RightIconID}
              >
                <Icon name={info.rightIconName} size={IconSize.large} color={Colors.primaryWhite} />
              </HeaderButton>
            )}
            {rightLabel && (
              <HeaderButton label={rightLabel} onPress={whenFree(header.handleRightButtonPress)}>
                <Text variant="bodySmBold" color={Colors.primaryWhite} maxFontSizeMultiplier={LARGEST_IN_ROW}>
                  {rightLabel}
                </Text>
              </HeaderButton>
            )}
          </View>
        </View>
        {header.shouldDisplayAnimationBar && <StepBars progress={header.progress} steps={4} />}
      </LayoutHeader>
      <Modal.Root id={discardModalName}>
        <Modal.Close noTitle onPress={() => hideModal(discardModalName)} />
        <Modal.Description takesFocus title={tx(texts.message)} />
        <Modal.Button label={tx(texts.stay)} onPress={header.closeDiscardModal} />
        <Modal.Button
          variant="secondary"
          label={tx(texts.discard)}
          onPress={() => void header.discardReservation()}
        />
      </Modal.Root>
      <LoadingModal id={ModalIds.headerLoader} />
    </>
  );
}

interface HeaderButtonProps {
  /**
   * Only the left button passes one, and only for "chevronLeft"; other icons there get undefined.
   */
  ref?: Ref<View>;
  /**
   * Read out in place of the content, which may be just an icon.
   */
  label: string;
  onPress: () => void;
  children: ReactNode;
  testID?: string;
}

/**
 * Takes the ref as an ordinary prop and hands it to the touchable, so the caller reaches the
 * native view itself. It has no disabled state; the caller's guard does that work.
 */
function HeaderButton({ ref, label, onPress, children, testID }: HeaderButtonProps) {
  return (
    <TouchableOpacity
      ref={ref}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.button}
      testID={testID}
    >
      {children}
    </TouchableOpacity>
  );
}
