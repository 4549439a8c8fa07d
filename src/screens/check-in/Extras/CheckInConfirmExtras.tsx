/*
 * Lays out the extras step as a heading and one card for each extra, inside the common frame of
 * the check-in steps. The hook owns the quantities and the sending; each card gets its own number
 * and two callbacks bound to its code. A press goes from the card to the hook and comes back as a
 * new quantity.
 */
import { StyleSheet } from 'react-native';

import { AnalyticsAction } from '@/analytics';
import { Padding, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { CheckInStep } from '../shared/CheckInStep';
import { StepHeading } from '../shared/StepHeading';
import { ExtrasCard } from './ExtrasCard';
import { useCheckInConfirmExtras } from './useCheckInConfirmExtras';

/** The step of a check-in for equipment and fuel. */
export function CheckInConfirmExtras() {
  // What remains in step are the handlers: addItem, removeItem and onContinuePress.
  const { extras, extrasQuantity, isLoading, ...step } = useCheckInConfirmExtras();
  return (
    <CheckInStep
      title={tx('check_in_search_choose_extras_nav_title')}
      step="checkInConfirmExtras"
      closeModalId={ModalIds.checkInCloseConfirmExtras}
      closeTracking={closeTracking}
      hasDrawer
      buttons={{
        // isLoading doesn't cover the 500 ms pause between a change and its sending, so continue
        // can be pressed then. The hook settles the waiting list before it submits.
        handleOnContinuePress: () => void step.onContinuePress(),
        isLoading,
        disabled: isLoading,
        analyticsAction: AnalyticsAction.postCheckinExtrasExitWithoutModifying,
      }}
      scrollProps={{ bounces: false, overScrollMode: 'never' }}
      contentStyle={styles.content}
    >
      <StepHeading title={tx('check_in_choose_extras_screen_title')}>
        {tx('check_in_choose_extras_text_paragraph')}
      </StepHeading>
      {extras.map(extra => (
        <ExtrasCard
          key={extra.code}
          extra={extra}
          quantity={extrasQuantity[extra.code] ?? 0}
          onAdd={() => step.addItem(extra.code)}
          onRemove={() => step.removeItem(extra.code)}
        />
      ))}
    </CheckInStep>
  );
}

/**
 * Depends on nothing in the component, so one object serves all renders.
 */
const closeTracking = {
  trackAbandonAction: AnalyticsAction.postCheckInextrasEquipmentExitModalExit,
  trackResumeAction: AnalyticsAction.postCheckInextrasEquipmentExitModalContinue,
  trackCallUsAction: AnalyticsAction.postCheckInextrasEquipmentExitModalCallUs,
};

const styles = StyleSheet.create({ content: { gap: Spacing.xxSmall, padding: Padding.xxSmall } });
