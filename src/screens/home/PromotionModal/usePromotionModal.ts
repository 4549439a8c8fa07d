/*
 * Turns the stored promotion into plain texts, colours and two handlers for the screen. Each
 * handler reports its press to analytics and then closes; the positive one opens its address
 * before that.
 */
import { useState } from 'react';

import { AnalyticsAction, BaseContext, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { openUrl } from '@/foundation/links';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import {
  getPromotionalModalDetails,
  getPromotionalModalPageName,
  updateTimestampForModal,
} from '@/services/promotion-modal';
import { hideModalIfShown, setPromotionModalStateStatus } from '@/state/app-slices';
import { textForUser } from './text-for-user';

/** What the promotion says and does. It stays as it was when it opened: that is what the user answers. */
export function usePromotionModal() {
  // The getter itself is handed over, not its result, so React calls it for the first render only.
  // The page name is kept in the same way.
  const [promotion] = useState(getPromotionalModalDetails);
  const [pageName] = useState(getPromotionalModalPageName);
  const { id = '', body, positive_cta, negative_cta } = promotion;
  // Serves twice: as the label of the button and as the name under which its press is reported.
  const positiveText = textForUser(positive_cta?.text);

  const track = (action: string) =>
    trackActionForAdobe({ action, optionalContext: { [BaseContext.screenName]: pageName } });
  // Both answers end here, so that the time is noted under the promotion's id whichever button was
  // pressed.
  const close = () => {
    updateTimestampForModal(id);
    setPromotionModalStateStatus(false);
    hideModalIfShown(ModalIds.promotionModal);
  };

  return {
    backgroundImage: textForUser(promotion.background_image),
    logoImage: textForUser(promotion.logo_image),
    bodyText: textForUser(body?.text),
    bodyColor: body?.color,
    positiveText,
    positiveColor: positive_cta?.color,
    positiveBackground: positive_cta?.background_color,
    hasExternalIcon: positive_cta?.external_icon === true,
    negativeText: textForUser(negative_cta?.text),
    negativeColor: negative_cta?.color,

    onPositivePress: useOneAtATime(async () => {
      const url = textForUser(positive_cta?.url);
      // The promotion stays up until the address has been opened. Without an address the press
      // goes straight on to the report and the closing.
      if (url) await openUrl(url);
      track(positiveText);
      close();
    }),
    onNegativePress: () => {
      track(AnalyticsAction.promotionalModalDismiss);
      close();
    },
  };
}
