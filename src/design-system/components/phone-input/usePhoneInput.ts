import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import type { Country } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { isStringMasked } from '@/foundation/texts';
import { navigateTo } from '@/navigation';
import { selectSelectedRegionCode } from '@/state/selectors/app-ui';
import { selectOrderedContries } from '@/state/selectors/content';
import { setSelectedRegionCode } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import type { PhoneInputProps } from './PhoneInput';
import { getFormattedPhoneInfo, getLocalNumber } from './phone-number';

interface PhoneInputSettings
  extends Pick<
    PhoneInputProps,
    'onStartCountrySelection' | 'countryCode' | 'autoUpdateCountry' | 'onChangeText'
  > {
  initialValue?: string;
}

/** The number and its country. Without settings it tells the country chosen in the country selector. */
export function usePhoneInput({
  onStartCountrySelection,
  countryCode,
  initialValue = '',
  autoUpdateCountry = false,
  onChangeText,
}: PhoneInputSettings = {}) {
  const [displayValue, setDisplayValue] = useState(initialValue);
  const countries = useAppSelector(selectOrderedContries);
  const selectedRegionCode = useAppSelector(selectSelectedRegionCode);

  const currentCountryCode = countryCode || selectedRegionCode;
  /** Undefined until the countries have arrived. */
  const currentCountry: Country | undefined = countries.find(
    ({ country_code }) => country_code === currentCountryCode,
  );

  /** What is typed behind it takes its place. The phone's field can still hold it when a quick second digit comes. */
  const masked = useRef('');
  const setPhoneNumber = (text = '') => {
    if (isStringMasked(displayValue)) masked.current = displayValue;
    const typed = text.replace(masked.current, '');
    const { phoneNumber, detectedCountry } = read(typed, currentCountryCode, autoUpdateCountry);
    setDisplayValue(phoneNumber);
    onChangeText?.(phoneNumber, detectedCountry ?? currentCountryCode);
    if (detectedCountry && detectedCountry !== currentCountryCode) setSelectedRegionCode(detectedCountry);
  };

  // The country can be chosen after the number was typed, with its code.
  const countryBefore = useRef(currentCountryCode);
  const followCountry = useEffectEvent((country: string) => {
    if (country === countryBefore.current) return;
    countryBefore.current = country;
    if (displayValue.startsWith('+')) onChangeText?.(getLocalNumber(displayValue, country), country);
  });
  useEffect(() => followCountry(currentCountryCode), [currentCountryCode]);

  const handleOpenCountrySelector = () => {
    trackActionForAdobe({
      action: AnalyticsAction.lookUpRentalCountryIconTap,
      value: { template: AnalyticsActionValues.lookUpRentalCountryIconTap },
    });
    onStartCountrySelection?.();
    navigateTo({ pathname: RouteConstants.countrySelector, params: { countryCode } });
  };

  return {
    displayValue,
    setPhoneNumber,
    handleOpenCountrySelector,
    currentCountry,
    currentCountryCode,
    updateFormValue: setDisplayValue,
  };
}

function read(
  text: string,
  country: string,
  detectsCountry: boolean,
): { phoneNumber: string; detectedCountry?: string } {
  // A number that the server has masked can't be edited, only replaced.
  if (isStringMasked(text)) return { phoneNumber: '' };
  if (!detectsCountry) return { phoneNumber: getLocalNumber(text, country) };
  const { formattedPhoneNumber, formattedPhoneCountry } = getFormattedPhoneInfo(text);
  return { phoneNumber: formattedPhoneNumber, detectedCountry: formattedPhoneCountry };
}
