/*
 * Draws one extra as a card: tag, name and price on the left, a mark or a button on the right, and
 * below them the disclosure, the description and a stepper for the quantity. The extra's status
 * decides the right side, since a mandatory or included extra can't be changed and gets a mark
 * without a press handler. The card keeps no state of its own: the quantity comes from the parent,
 * and taps go to the handlers of useExtraVehicleItem, so a change shows once a new quantity comes
 * in.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AddAndRemoveButton } from '@/components/AddAndRemoveButton';
import { Tag } from '@/components/Tag';
import type { Extra } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import {
  BorderRadiuses,
  Colors,
  IconSize,
  Padding,
  Sizes,
  Spacing,
  Strokes,
  useTextSize,
} from '@/design-system/theme';
import { HTMLRenderTagStyles } from '@/foundation/constants';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { ExtrasItemAllocation, ExtraStatus } from '@/state/constants/extras';
import { useExtraVehicleItem, type ExtraOnScreen } from './useExtraVehicleItem';

/**
 * A list has many of these cards, and the ids don't hold the extra's code, so a test has to tell
 * the cards apart in another way.
 */
export const ExtraVehicleItemTestIDs = {
  container: 'extraVehicleItem',
  toggle: 'extraVehicleItemToggle',
  details: 'extraVehicleItemDetails',
  quantity: 'extraVehicleItemQuantity',
} as const;

/**
 * What is inherited from ExtraOnScreen goes on to the hook as a whole; the two fields added here
 * serve the drawing alone.
 */
interface ExtraVehicleItemProps extends ExtraOnScreen {
  /** How many the user has chosen. */
  quantity: number;
  /** The country recommends it. */
  isSuggested: boolean;
}

/** A protection or a piece of equipment, with what it costs and a button that adds or removes it. */
export function ExtraVehicleItem({ quantity, isSuggested, ...extra }: ExtraVehicleItemProps) {
  const { extraItem, disclosures } = extra;
  const row = useExtraVehicleItem(extra);
  // Follows the window, so the disclosure gets a new width when the device is turned.
  const { width } = useWindowDimensions();
  // Any quantity above 0 counts as chosen, which also takes away the mark of a suggestion.
  const isSelected = quantity > 0;
  // For these two statuses the button, the acknowledgement note and the stepper are all left out.
  const isFixed = extraItem.status === ExtraStatus.MANDATORY || extraItem.status === ExtraStatus.INCLUDED;
  // Without a maximum, one piece is assumed, and then no stepper appears. With a maximum of 3, a
  // quantity of 0 shows just the plus, and a quantity of 1 shows the check and a stepper from 1 to
  // 3.
  const mostPieces = extraItem.max_quantity ?? 1;
  // The price line is left out for adaptive equipment, whose tag speaks of the fee instead. The
  // disclosure's width is the window less the card's padding on both sides, so that 2 *
  // Padding.xxSmall has to change along with paddingHorizontal in the card style. The details link
  // adds the extra's name to its label, as otherwise every card would read out the same words.
  return (
    <View style={styles.card} testID={ExtraVehicleItemTestIDs.container}>
      <View style={styles.top}>
        <View style={styles.about}>
          <ExtraTag extraItem={extraItem} />
          {isSuggested && !isSelected && <SuggestedMark />}
          <Text variant="bodyBold">{extraItem.name}</Text>
          {!extraItem.adaptive_equipment && <Text variant="bodySm">{row.priceView}</Text>}
        </View>
        <View style={styles.choice}>
          {isFixed ? (
            <FixedMark status={extraItem.status} />
          ) : (
            <ChoiceButton extraItem={extraItem} isSelected={isSelected} onPress={row.onSelectItem} />
          )}
        </View>
      </View>
      {!isFixed && disclosures.isAcknowledgementRequired && (
        <Text variant="bodyDisclaimer" textAlign="right" flexStyle={styles.acknowledgement}>
          {tx('extras_protections_product_level_disclosure_text')}
        </Text>
      )}
      {Boolean(row.shortDescription) && (
        <View>
          <Text variant="bodySm">{row.shortDescription}</Text>
          {!!disclosures.conspicuous && (
            <KWebView
              source={{ html: disclosures.conspicuous }}
              contentWidth={width - 2 * Padding.xxSmall}
              tagsStyles={disclosureStyles}
            />
          )}
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={`${tx('extras_details_link')}, ${extraItem.name}`}
            onPress={row.handleExtraInfoClicked}
            style={styles.details}
            testID={ExtraVehicleItemTestIDs.details}
          >
            <Text variant="bodySmLink" color={Colors.primary1}>
              {tx('extras_details_link')}
            </Text>
            <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} />
          </Pressable>
        </View>
      )}
      {isSelected && !isFixed && mostPieces > 1 && (
        <Stepper name={extraItem.name} quantity={quantity} most={mostPieces} onStep={row.onItemOption} />
      )}
    </View>
  );
}

/**
 * The paragraph style is taken out so that only its margins are replaced; its other properties and
 * the styles of other tags stay. Being built once outside the component, the object keeps its
 * identity from render to render.
 */
const { p: paragraph, ...others } = HTMLRenderTagStyles.productDisclosure;
const disclosureStyles = { ...others, p: { ...paragraph, marginTop: Spacing.quark, marginBottom: 0 } };

/**
 * Shows one tag at most. Adaptive equipment comes first, so a device that is also on request shows
 * just the tag about its fee.
 */
function ExtraTag({ extraItem: { adaptive_equipment, allocation } }: { extraItem: Extra }) {
  if (adaptive_equipment) {
    return <Tag text={tx('extras_adaptive_equipment_fee_waived')} iconName="caution2" type="dark" />;
  }
  if (allocation !== ExtrasItemAllocation.ON_REQUEST) return null;
  return <Tag text={tx('extras_on_request_equipment_tag')} iconName="caution2" type="warn" />;
}

const SuggestedMark = () => (
  <View style={styles.mark}>
    <Icon name="star1" size={IconSize.small} color={Colors.primary1} />
    <Text variant="bodySmBold" color={Colors.primary1}>
      {tx('LAC_protection_0006')}
    </Text>
  </View>
);

/**
 * The card passes only the included and mandatory statuses. Any status other than included would
 * read as mandatory, so check isFixed before using this for a further one.
 */
const FixedMark = ({ status }: Pick<Extra, 'status'>) => (
  <View style={styles.mark}>
    <Icon name="check2" size={IconSize.medium} color={Colors.primary1} />
    <Text variant="bodySm">
      {tx(status === ExtraStatus.INCLUDED ? 'standard_included_text' : 'standard_mandatory_text')}
    </Text>
  </View>
);

interface ChoiceButtonProps {
  extraItem: Extra;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Looks like a plus or a check, but is announced as a checkbox, with aria-checked telling its
 * state. The same onPress serves both states, so the handler has to work out whether to add or
 * remove.
 */
function ChoiceButton({ extraItem, isSelected, onPress }: ChoiceButtonProps) {
  const { name, adaptive_equipment, price_acknowledgement_required, total_amount_view } = extraItem;
  // Ends in a space because the price is joined on directly. If the translation is "Up to" and the
  // price reads "$12.00", the total is "Up to $12.00".
  const upTo = price_acknowledgement_required ? `${tx('extras_protections_product_upto_text')} ` : '';
  // Empty for adaptive equipment, which drops both the price text and its part of the label,
  // leaving the name alone to be read.
  const total = adaptive_equipment ? '' : upTo + formatPrice(total_amount_view, false);
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={total ? `${name}, ${total}` : name}
      aria-checked={isSelected}
      hitSlop={Spacing.nano}
      onPress={onPress}
      style={styles.button}
      testID={ExtraVehicleItemTestIDs.toggle}
    >
      {Boolean(total) && (
        <Text variant="bodyBold" textAlign="right" flexStyle={styles.total}>
          {total}
        </Text>
      )}
      {isSelected ? (
        <View style={styles.chosen}>
          <Icon name="check2" size={IconSize.medium} color={Colors.primaryWhite} />
        </View>
      ) : (
        <Icon name="plus7" size={IconSize.xLarge} color={Colors.primary1} />
      )}
    </Pressable>
  );
}

/**
 * Goes with a chosen extra that allows more than one piece; the card checks both before drawing
 * it.
 */
interface StepperProps {
  name: string;
  quantity: number;
  most: number;
  /**
   * Tells the direction and not the new number, so the receiver works out the quantity.
   */
  onStep: (option: 'add' | 'sub') => void;
}

/**
 * The lower bound is 1, not 0: removing the extra altogether is left to the checkbox above.
 */
function Stepper({ name, quantity, most, onStep }: StepperProps) {
  // With large text the question and the buttons stand below each other instead of side by side.
  const { isTextLarge } = useTextSize();
  return (
    <View style={[styles.stepper, isTextLarge && styles.stacked]}>
      <Text>{tx('extras_how_many')}</Text>
      <AddAndRemoveButton
        name={name}
        quantity={quantity}
        minQuantity={1}
        maxQuantity={most}
        onLeftPress={() => onStep('sub')}
        onRightPress={() => onStep('add')}
        testID={ExtraVehicleItemTestIDs.quantity}
      />
    </View>
  );
}

/**
 * The chosen circle has the same size as the plus icon it replaces, so the row doesn't shift on a
 * tap. The stacked style overrides direction and alignment of the stepper and so has to follow it
 * in the array. The button and the details link keep a minimum height to stay easy to hit with
 * short text.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.nano,
    paddingTop: Padding.xxSmall,
    paddingHorizontal: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.nano },
  about: { flex: 1, gap: Spacing.quark },
  choice: { maxWidth: '50%' },
  mark: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
  button: {
    minWidth: Sizes.xxLarge,
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacing.nano,
  },
  total: { flexShrink: 1 },
  chosen: {
    width: IconSize.xLarge,
    height: IconSize.xLarge,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadiuses.pill,
    backgroundColor: Colors.primary1,
  },
  acknowledgement: { maxWidth: '60%', alignSelf: 'flex-end' },
  details: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.quark,
  },
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Padding.nano,
    borderTopWidth: Strokes.hairline,
    borderTopColor: Colors.secondary4,
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
});
