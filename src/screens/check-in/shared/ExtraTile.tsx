/*
 * Draws a tile with a name, up to two prices, a slot for the caller's control, and details that
 * fold open. Only the open state lives here; whether the tile is chosen or invalid comes in as
 * props, so the caller owns the choice. Prices are translated around a marker and cut there, which
 * lets the main amount be set larger than its sentence. The HTML of the details becomes plain text
 * while they are open: scripts and styles go with their content, and breaks and closing block tags
 * turn into line breaks before the remaining tags are stripped, as paragraphs would otherwise run
 * together.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ColorValue } from 'react-native';

import type { Money, RateType } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { ChevronIcon } from '@/design-system/components/accordion';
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
import { removeHtmlTag, splitOnFirstOccurrence, splitPrice } from '@/foundation/texts';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { tx } from '@/localization';
import { getTimeUnitKey } from '@/state/formatters/time-unit-key';

interface ExtraTileProps {
  name: string;
  /**
   * Without it the whole line is left out, and `unit` and `limit` disappear with it.
   */
  rate?: Money;
  /** What the rate is for; the time that `rateType` tells when absent. */
  unit?: string;
  /**
   * Serves just to find the default of `unit`. Once a unit is passed, even an empty one, this has
   * no effect.
   */
  rateType?: RateType;
  /** Behind the rate. */
  limit?: string;
  /**
   * Shown as given, never worked out from the rate. Its line is left out when absent.
   */
  total?: Money;
  /** HTML */
  details?: string;
  /** The details stand open from the start. */
  isOpenAtFirst?: boolean;
  /** Runs each time the details open or close. */
  onDetailsPress: () => void;
  /** On top of a tile that leaves no choice: "MANDATORY PROTECTION". */
  fixedTitle?: string;
  /** What the renter chooses with. */
  control?: ReactNode;
  /** The renter has taken it. */
  isChosen?: boolean;
  /** The renter has yet to decide. */
  isInvalid?: boolean;
  testID?: string;
}

/** A protection or another extra of a check-in, with its price. */
export function ExtraTile({
  name,
  rate,
  rateType,
  unit = timeUnitOf(rateType),
  limit = '',
  total,
  details,
  isOpenAtFirst = false,
  onDetailsPress,
  fixedTitle,
  control,
  isChosen = false,
  isInvalid = false,
  testID,
}: ExtraTileProps) {
  // `isOpenAtFirst` is read at mount only; changing it later neither opens nor closes a tile that
  // is already shown.
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  const { isTextLarge } = useTextSize();
  // A chosen tile has a coloured background, so its texts turn white to stay readable.
  const color = isChosen ? Colors.primaryWhite : Colors.primaryBlack;
  const toggleDetails = () => {
    onDetailsPress();
    setIsOpen(!isOpen);
  };
  // The order of the tile's styles matters, as later entries win: a tile that is both invalid and
  // chosen gets the border of `chosen`, not the error colour.
  return (
    <View style={[styles.tile, isInvalid && styles.invalid, isChosen && styles.chosen]} testID={testID}>
      {fixedTitle !== undefined && (
        <View style={styles.strip}>
          <Icon name="protection" size={IconSize.small} color={Colors.primaryWhite} />
          <Text variant="allCaps" color={Colors.primaryWhite} flexStyle={styles.stripTitle}>
            {fixedTitle}
          </Text>
        </View>
      )}
      <View style={styles.content}>
        <Text variant="bodyLgBold" color={color}>
          {name}
        </Text>
        <View style={[styles.choice, isTextLarge && styles.stacked]}>
          <View style={!isTextLarge && styles.prices}>
            <PriceText price={rate} line="check_in_line_item_rental_rate_title" unit={unit} color={color}>
              {limit && ` ${limit}`}
            </PriceText>
            <PriceText price={total} line="check_in_line_item_rental_total_title" color={color} />
          </View>
          {control}
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${tx('standard_details_title')}, ${name}`}
          accessibilityHint="Toggle extra information"
          accessibilityState={{ expanded: isOpen }}
          onPress={withLayoutAnimation(toggleDetails)}
          style={styles.detailsLink}
        >
          <Text variant="bodySmLink" color={isChosen ? color : Colors.primary1}>
            {tx('standard_details_title')}
          </Text>
          <ChevronIcon isExpanded={isOpen} color={isChosen ? color : undefined} />
        </Pressable>
        {isOpen && (
          <View style={[styles.details, isChosen && styles.detailsOnColor]}>
            <Text variant="bodySm" color={color}>
              {readDetails(details)}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/** The words of the server's HTML. Scripts have none, and paragraphs stay apart. */
const readDetails = (html = ''): string =>
  removeHtmlTag(
    html.replaceAll(/<(script|style)\b.*?<\/\1>/gis, '').replaceAll(/<br\b[^>]*>|<\/(p|div|li|h\d)>/gi, '\n'),
  ).trim();

/**
 * Asks for the key with a count of 1, as a rate is for one unit of time. An empty key is returned
 * as it is, so `tx` is never asked for a text without a key.
 */
function timeUnitOf(rateType: RateType | undefined): string {
  const unit = getTimeUnitKey(1, rateType);
  return unit && tx(unit);
}

interface PriceTextProps {
  price: Money | undefined;
  /**
   * Both sentences are looked up with a price and a unit; for the total the unit is left at its
   * empty default.
   */
  line: 'check_in_line_item_rental_rate_title' | 'check_in_line_item_rental_total_title';
  unit?: string;
  color: ColorValue;
  /** Follows the price. */
  children?: ReactNode;
}

/** A price in a sentence. All but its whole part is written small. */
function PriceText({ price: money, line, unit = '', color, children }: PriceTextProps) {
  // No price means no sentence at all, and the children are dropped too.
  if (!money) return null;
  // `before` is set large together with `whole`, while `cents` and `after` join the small text
  // that follows.
  const { before, whole, cents, after } = splitPrice(money);
  const [start, end] = splitOnFirstOccurrence(tx(line, null, { price: PRICE, unit }, true), PRICE);
  return (
    <Text variant="bodySm" color={color}>
      {start}
      <Text variant="headingMdBold" color={color}>
        {before + whole}
      </Text>
      {cents + after + end}
      {children}
    </Text>
  );
}

/** Stands for the price while its sentence is looked up. */
const PRICE = '@@SPLIT@@';

/**
 * `overflow` clips the black strip to the rounded corners of the tile. `invalid` and `chosen`
 * change colours but not the border's width, so the tile keeps its size when its state changes.
 * `stacked` has to follow `choice` in the style array to override its direction.
 */
const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
    borderRadius: BorderRadiuses.medium,
    backgroundColor: Colors.primaryWhite,
  },
  invalid: { borderColor: Colors.utilityError },
  chosen: { borderColor: Colors.primary2, backgroundColor: Colors.primary2 },
  strip: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.quark,
    backgroundColor: Colors.primaryBlack,
  },
  stripTitle: { flexShrink: 1 },
  content: { gap: Spacing.quark, paddingHorizontal: Padding.xxSmall, paddingTop: Padding.xxSmall },
  choice: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: Spacing.nano,
  },
  stacked: { flexDirection: 'column' },
  prices: { flexShrink: 1 },
  detailsLink: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.quark,
  },
  details: {
    minHeight: 100,
    marginBottom: Spacing.xxSmall,
    padding: Padding.xxxSmall,
    borderRadius: BorderRadiuses.small,
    backgroundColor: Colors.secondary3,
  },
  detailsOnColor: { backgroundColor: Colors.primaryBlackTransparent3 },
});
