/*
 * Shows the protections of a check-in and lets the renter go on once they have decided on those
 * that are open to choice. Protections that are fixed appear as tiles without buttons, the others
 * as tiles tied to the form of useProtections. A choice goes from its tile through the hook to the
 * server, and the button at the bottom submits the form.
 */
import { useRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import { AnalyticsAction } from '@/analytics';
import { FormErrors } from '@/design-system/forms';
import { Padding, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { CheckInStep } from '../shared/CheckInStep';
import { isFixed } from '../shared/extra-status';
import { StepHeading } from '../shared/StepHeading';
import { MandatoryTile } from './MandatoryTile';
import { ProtectionsTile } from './ProtectionsTile';
import { useProtections } from './useProtections';

/** The step of a check-in that asks which protections the renter takes along. */
export function Protections() {
  // One call serves the whole page: the tiles and the error banner must share its form, or the
  // banner would miss what the tiles report.
  const { protectionsList, isButtonLoading, ...protections } = useProtections();
  // The first group can't be declined. The second may still hold fixed protections, which are
  // sorted out below by isFixed. An empty list gives two empty groups.
  const [mandatory = [], others = []] = protectionsList;
  // Shared by the step, which owns the scroll view, and the error banner, which needs it as its
  // parent.
  const scrollRef = useRef<ScrollView>(null);
  return (
    <CheckInStep
      title={tx('check_in_search_choose_protections_nav_title')}
      step="protections"
      closeModalId={ModalIds.checkInCloseProtections}
      closeTracking={closeTracking}
      hasDrawer
      buttons={{
        // The button is disabled while a choice is being sent, because the handler works with the
        // quantities of the latest render, and these may not include that choice yet.
        handleOnContinuePress: () => void protections.handleOnContinuePress(),
        isLoading: isButtonLoading,
        disabled: isButtonLoading,
        finePrint:
          protections.eSignatureEligible === 'Digital signature'
            ? tx('check_in_choose_protections_esign_text')
            : undefined,
        analyticsAction: AnalyticsAction.reservationExtraProtections,
      }}
      scrollRef={scrollRef}
      contentStyle={styles.content}
    >
      <FormErrors
        title={tx('check_in_choose_protections_error_banner_title')}
        formStates={protections.formState}
        parentScrollViewRef={scrollRef}
      />
      <StepHeading title={tx('check_in_choose_protections_screen_title')}>
        {tx('check_in_choose_protections_text_paragraph')}
      </StepHeading>
      {mandatory.map(protection => (
        <MandatoryTile key={protection.code} protection={protection} />
      ))}
      {others.map(protection =>
        isFixed(protection) ? (
          <MandatoryTile key={protection.code} protection={protection} isIncluded />
        ) : (
          <ProtectionsTile
            key={protection.code}
            protection={protection}
            control={protections.control}
            onAccept={() => protections.onAccept(protection.code)}
            onDecline={() => protections.onDecline(protection.code)}
            isUpdating={isButtonLoading}
          />
        ),
      )}
    </CheckInStep>
  );
}

/**
 * The component can use this although it stands further down: it reads it on rendering, when the
 * module has run to its end.
 */
const closeTracking = {
  trackAbandonAction: AnalyticsAction.reservationProtectionsExitModalExit,
  trackResumeAction: AnalyticsAction.reservationProtectionsExitModalContinue,
  trackCallUsAction: AnalyticsAction.reservationProtectionsExitModalCallUs,
};

const styles = StyleSheet.create({ content: { gap: Spacing.xxSmall, padding: Padding.xxSmall } });
