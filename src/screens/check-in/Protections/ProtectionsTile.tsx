/*
 * Draws a protection with an accept and a decline button, tied to a field of the step's form. A
 * press goes to the server first and reaches the field after that, so the tile doesn't show a
 * choice that was turned down. The field's rule stops the submit while the renter is undecided,
 * and its invalid state marks the tile.
 */
import { useController, type Control } from 'react-hook-form';

import type { Extra } from '@/client-library/records';
import { FormErrorTypes } from '@/design-system/forms';
import { RadioGroup } from '@/design-system/forms/radio';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';
import { ExtraTile } from '../shared/ExtraTile';
import type { ProtectionChoice, ProtectionsForm } from './useProtections';
import { useTrackDetails } from './useTrackDetails';

interface ProtectionsTileProps {
  /**
   * Its code is the name of the field in the form.
   */
  protection: Extra;
  control: Control<ProtectionsForm>;
  /** Both complete with false when the server has not taken the choice. */
  onAccept: () => Promise<boolean>;
  onDecline: () => Promise<boolean>;
  /** A choice is on its way to the server, of this protection or another. */
  isUpdating: boolean;
}

/** A protection that the renter accepts or declines. */
export function ProtectionsTile({
  protection,
  control,
  onAccept,
  onDecline,
  isUpdating,
}: ProtectionsTileProps) {
  const { code, name, rate_amount_view, total_amount_view, rate_type, description } = protection;
  // The rule is registered by this tile, so a protection shown without one can't hold up the
  // submit.
  const { field, fieldState } = useController({ control, name: code, rules: { validate: isDecided } });
  const { value } = field.value;
  const isAccepted = value === 'selected';
  // Undefined leaves the colour to the radio buttons.
  const color = isAccepted ? Colors.primaryWhite : undefined;

  // With false from send the field is left alone. A renter who had declined and presses accept
  // keeps seeing 'unselected' until send completes with true, and then 'selected'.
  const choose = async (choice: ProtectionChoice, send: () => Promise<boolean>) => {
    if (await send()) field.onChange({ value: choice });
  };
  // While the value is 'none' it matches neither button, so both are unselected.
  const button = (title: string, choice: ProtectionChoice, send: () => Promise<boolean>) => ({
    id: choice,
    title,
    accessibilityLabel: `${title}, ${name}`,
    status: value === choice ? ('selected' as const) : ('unselected' as const),
    textColor: color,
    iconColor: color,
    // The press handler returns nothing, so the promise is dropped on purpose. Failures come back
    // as false, not as a rejection.
    onPress: () => void choose(choice, send),
  });
  return (
    <ExtraTile
      name={name}
      rate={rate_amount_view}
      rateType={rate_type}
      total={total_amount_view}
      details={description}
      onDetailsPress={useTrackDetails()}
      isChosen={isAccepted}
      isInvalid={fieldState.invalid}
      control={
        <RadioGroup
          disableSelections={isUpdating}
          buttons={[
            button(tx('standard_accept_title'), 'selected', onAccept),
            button(tx('standard_decline_title'), 'unselected', onDecline),
          ]}
        />
      }
      testID={`protection_${code}`}
    />
  );
}

/**
 * True lets the field pass. For 'none' the result is an error type instead, which makes the field
 * invalid.
 */
const isDecided = ({ value }: ProtectionsForm[string]) =>
  value !== 'none' || FormErrorTypes.NON_DISPLAY_ERROR;
