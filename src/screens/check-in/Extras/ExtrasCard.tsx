/*
 * Turns one extra into a tile with its rate, limit, total and details, and picks the control that
 * fits it. Extras that leave no choice get a fixed title and no control. For the others
 * QuantityControl offers an add button, a remove button or a stepper, depending on the quantity
 * and the maximum. The quantity comes from the parent, so the card keeps no state.
 */
import { StyleSheet } from 'react-native';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { Extra } from '@/client-library/records';
import { AddAndRemoveButton } from '@/components/AddAndRemoveButton';
import { Button } from '@/design-system';
import { BorderRadiuses, Colors } from '@/design-system/theme';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { VehicleExtrasCode, VehicleExtrasUnitType } from '@/state/constants/booking';
import { ExtraStatus } from '@/state/constants/extras';
import { isFixed } from '../shared/extra-status';
import { ExtraTile } from '../shared/ExtraTile';
import { useIsModify } from '../steps';

interface ExtrasCardProps {
  extra: Extra;
  /**
   * How many are taken now. Zero means the extra is offered but not chosen.
   */
  quantity: number;
  onAdd: () => void;
  onRemove: () => void;
}

/** A piece of equipment or a tank of fuel. */
export function ExtrasCard({ extra, quantity, onAdd, onRemove }: ExtrasCardProps) {
  const isModify = useIsModify();
  const { code, name, status, max_amount_view: most } = extra;
  // Such an extra is never marked as chosen, even with a quantity above zero; its fixed title
  // tells that it is part of the rental.
  const hasNoChoice = isFixed(extra);
  // The amount is text, and "0.00" is a truthy string, so it has to be ruled out by name. A
  // missing amount, an empty one and "0.00" show no limit, while "45.00" does.
  const isLimited = Boolean(most?.amount) && most.amount !== '0.00';
  return (
    <ExtraTile
      name={name}
      rate={extra.rate_amount_view}
      rateType={extra.rate_type}
      unit={extra.unit_type === VehicleExtrasUnitType.gal ? tx('reservation_rate_gallon_unit') : undefined}
      limit={
        isLimited
          ? tx('check_in_line_item_rental_max_rate_title', null, { price: formatPrice(most, false) }, true)
          : undefined
      }
      total={extra.total_amount_view}
      details={extra.detailed_description}
      isOpenAtFirst={code === VehicleExtrasCode.FUEL}
      onDetailsPress={() =>
        trackActionForAdobe({
          action: AnalyticsAction.uciExtraDetails,
          value: isModify
            ? AnalyticsActionValues.postCheckinExtrasEquipmentDetails
            : AnalyticsActionValues.uciConfirmExtrasDetails,
        })
      }
      fixedTitle={
        hasNoChoice
          ? tx(status === ExtraStatus.MANDATORY ? 'check_in_mandatory_extra' : 'check_in_included_extra')
          : undefined
      }
      isChosen={quantity > 0 && !hasNoChoice}
      control={!hasNoChoice && <QuantityControl {...{ extra, quantity, onAdd, onRemove }} />}
      testID={`extra_${code}`}
    />
  );
}

function QuantityControl({ extra: { name, max_quantity }, quantity, onAdd, onRemove }: ExtrasCardProps) {
  // The stepper needs something to count. With a maximum of 4, quantity 0 gives the add button and
  // quantity 1 the stepper; with a maximum of 1, quantity 1 gives the remove button. An absent
  // maximum differs from 1 and so leads to the stepper too.
  if (quantity > 0 && max_quantity !== 1) {
    return (
      <AddAndRemoveButton
        name={name}
        quantity={quantity}
        maxQuantity={max_quantity}
        onLeftPress={onRemove}
        onRightPress={onAdd}
        style={styles.stepper}
      />
    );
  }
  // Shared by the add and the remove button. The const assertion keeps the literal types, so that
  // variant and size aren't widened to plain strings.
  const pill = {
    variant: 'secondary',
    size: 'medium',
    borderRadius: BorderRadiuses.pill,
    containerStyle: styles.button,
  } as const;
  // The visible label is the same on every card, so the accessibility label adds the name of the
  // extra.
  const label = tx(quantity > 0 ? 'standard_remove_cta' : 'standard_add_cta');
  return quantity > 0 ? (
    <Button
      {...pill}
      onColor
      rightIconName="x2"
      label={label}
      accessibilityLabel={`${label}, ${name}`}
      onPress={onRemove}
    />
  ) : (
    <Button
      {...pill}
      leftIconName="plus4"
      label={label}
      accessibilityLabel={`${label}, ${name}`}
      onPress={onAdd}
    />
  );
}

const styles = StyleSheet.create({
  stepper: { borderRadius: BorderRadiuses.pill, backgroundColor: Colors.primaryWhite },
  /** As wide as its label. */
  button: { width: 'auto' },
});
