/*
 * Wraps cost lines in an accordion with a title and a total, and reports presses to analytics. The
 * screen picks a table of actions, and the title picks the action in it.
 */
import { useState, type ReactNode } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { Accordion } from '@/design-system/components/accordion';
import { Padding } from '@/design-system/theme';
import { RouteConstants } from '@/foundation/constants';
import { footnoteSuffix } from '@/foundation/texts';
import type { RentalCostSource } from './useRentalCost';

interface RentalCostSectionProps {
  title: string;
  screenName: RentalCostSource['screenName'];
  priceTotal: string;
  children: ReactNode;
  /** Marks the total with "*"; on when absent. */
  hasDisclaimer?: boolean;
  /** Starts open, and without its total. */
  expandMode?: boolean;
}

/** A part of the price, whose lines show once it is opened. */
export function RentalCostSection({
  title,
  screenName,
  priceTotal,
  children,
  hasDisclaimer = true,
  expandMode = false,
}: RentalCostSectionProps) {
  // Keeps the value of the first render: a later change of expandMode leaves this as it was,
  // though the price below follows the current value.
  const [startsOpen] = useState(expandMode);
  const track = () => {
    const actions = screenName === RouteConstants.reservationConfirmation ? onConfirmation : onReview;
    // Object.hasOwn keeps inherited names such as toString from passing as actions. A title that
    // is not in the table, as in another language, gives false and sends nothing.
    const action = Object.hasOwn(actions, title) && actions[title];
    if (action) trackActionForAdobe({ action });
  };
  const total = hasDisclaimer ? footnoteSuffix(priceTotal) : priceTotal;
  return (
    <Accordion
      title={title}
      price={expandMode ? '' : total}
      expanded={startsOpen}
      useLayoutAnimation
      onPress={track}
      style={{ paddingRight: Padding.xxSmall }}
    >
      {children}
    </Accordion>
  );
}

/** By the titles in English: only there it is measured. */
const onReview: Record<string, string | undefined> = {
  Rental: AnalyticsAction.rnrRentalCostRental,
  Adjustments: AnalyticsAction.rnrRentalCostAdjustments,
  Extras: AnalyticsAction.rnrRentalCostExtras,
  'Taxes & Fees': AnalyticsAction.rnrRentalCostTaxes,
};

/**
 * Adjustments and Extras keep the actions of the review screen; the later keys replace the other
 * two.
 */
const onConfirmation: typeof onReview = {
  ...onReview,
  Rental: AnalyticsAction.resConfirmRentalCarrot,
  'Taxes & Fees': AnalyticsAction.resConfirmTaxesCarrot,
};
