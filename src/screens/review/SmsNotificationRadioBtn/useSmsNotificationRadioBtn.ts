/*
 * Keeps the consent to text messages in the store and derives the radio buttons from it. An answer
 * not yet given is stored as yes after the first render; a press reports the choice and then
 * stores it, and the new value comes back through the selector to redraw the buttons.
 */
import { useEffect } from 'react';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { RadioGroupButton } from '@/design-system/forms';
import { RouteConstants } from '@/foundation/constants';
import { SmsPolicyUrl } from '@/foundation/constants/web-urls';
import { isInSelectedEuropeanRegion } from '@/foundation/locale';
import { tx, type TextKey } from '@/localization';
import { navigateTo } from '@/navigation';
import { setAutoCommsConsent } from '@/services/booking/commit-state-setters';
import { selectAutoCommsConsent } from '@/state/selectors/commit-state';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';

export function useSmsNotificationRadioBtn(isDriverDetails: boolean) {
  const region = useAppSelector(selectUserRegion);
  const consent = useAppSelector(selectAutoCommsConsent);

  // Who says nothing agrees. The booking has to tell the server so.
  useEffect(() => {
    // Only undefined is filled in. A stored no is left alone, also when the component mounts
    // again.
    if (consent === undefined) setAutoCommsConsent(true);
  }, [consent]);
  // Covers the render before the effect has stored the default. With || instead of ??, a no would
  // show as yes.
  const agrees = consent ?? true;

  const choose = (selectedValue: 'yes' | 'no') => (): void => {
    const tracking = isDriverDetails ? onDriverDetails : onReview;
    trackActionForAdobe({
      action: tracking[selectedValue],
      value: { template: tracking.template, params: { selectedValue } },
    });
    setAutoCommsConsent(selectedValue === 'yes');
  };
  // The callers pass agrees and its opposite, so exactly one button is selected.
  const button = (titleKey: TextKey, isSelected: boolean, onPress: () => void): RadioGroupButton => ({
    id: tx(titleKey),
    title: tx(titleKey),
    status: isSelected ? 'selected' : 'unselected',
    onPress,
  });

  return {
    buttons: [
      button('autocomm_sms_radio_button_yes', agrees, choose('yes')),
      button('standard_button_no', !agrees, choose('no')),
    ],
    isCorporateEuropeCor: isInSelectedEuropeanRegion(region),
    navigateToSMSPolicy: () =>
      navigateTo({ pathname: RouteConstants.reservationSMSWebviewModal, params: { uri: SmsPolicyUrl } }),
  };
}

/**
 * Has the same keys as onReview, so that choose can look up either one by the selected value.
 */
const onDriverDetails = {
  yes: AnalyticsAction.driverInfoSmsNotificationYes,
  no: AnalyticsAction.driverInfoSmsNotificationNo,
  template: AnalyticsActionValues.driverInfoSmsNotification,
};
const onReview = {
  yes: AnalyticsAction.rnrSmsNotificationYes,
  no: AnalyticsAction.rnrSmsNotificationNo,
  template: AnalyticsActionValues.rnrSmsNotification,
};
