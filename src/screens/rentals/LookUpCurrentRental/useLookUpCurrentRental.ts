/*
 * Holds the state of a form that finds a rental by phone, email or agreement number, and runs the
 * search. The names and one identifier share a single search object: typing merges into it, and a
 * switch of variant clears the identifier but keeps the names. Pressing find hands that object to
 * findRental under the loader, which gets back a function that opens the page found.
 */
import { useState } from 'react';

import { AnalyticsAction, AnalyticsState, trackActionForAdobe, trackStateForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useCountries } from '@/hooks/useCountries';
import { withLayoutAnimation } from '@/hooks/withLayoutAnimation';
import { navigateBack, navigateTo } from '@/navigation';
import { useOnGoBack } from '@/navigation/useOnGoBack';
import { cleanSelectedRegionCode } from '@/state/slices/account';
import { readMemberName } from '../shared/member-name';
import { tellUnprotected } from '../shared/tell-unprotected';
import { findRental, LookUpVariants, type LookUpVariant, type RentalSearch } from './find-rental';

export function useLookUpCurrentRental() {
  const [search, setSearch] = useState<RentalSearch>(() => ({
    variant: LookUpVariants.phone,
    identifier: '',
    ...readMemberName(),
  }));
  /** From the first try to send an incomplete form on. */
  const [showInvalidField, setShowInvalidField] = useState(false);
  const underLoader = useCallUnderLoader();
  // The country of the phone number is sent along.
  useCountries();
  useOnGoBack(cleanSelectedRegionCode);

  const { variant, identifier, firstName, lastName } = search;
  return {
    search,
    isValidFormInput: identifier !== '' && firstName !== '' && lastName !== '',
    // Stays false until the disabled button is pressed, so a form just opened marks no field.
    isMissing: (text: string) => showInvalidField && text === '',
    onBackPressed: navigateBack,
    onDisabledPress: () => setShowInvalidField(true),
    // Merges into the latest state, so quick changes to two fields both survive. The variant is
    // barred by type, because changing it must also clear the identifier.
    handleChange: (change: Partial<Omit<RentalSearch, 'variant'>>) =>
      setSearch(last => ({ ...last, ...change })),

    onVariantClicked: withLayoutAnimation((next: LookUpVariant) => {
      setSearch({ ...search, variant: next, identifier: '' });
      setShowInvalidField(false);
      // Here variant is still the one last drawn, as setSearch does not alter it, so the action
      // tells old from new.
      trackActionForAdobe({ action: switchAction(variant, next) });
      trackStateForAdobe({ state: pages[next] });
    }),

    onFindRentalClicked: () => {
      trackActionForAdobe({ action: findActions[variant] });
      void underLoader(
        async () => {
          const page = await findRental(search);
          return () => navigateTo(page);
        },
        {
          log: `The rental was not found by ${variant}`,
          // tellUnprotected has the first go at the failure, and the general tell runs only if it
          // declines.
          onFailure: (failure, tell) => {
            if (!tellUnprotected(failure, ModalIds.lookUpCurrentRentalReCaptchaErrorModal)) tell(failure);
          },
        },
      );
    },
  };
}

const pages = {
  phone: AnalyticsState.lookUpCurrentRental,
  email: AnalyticsState.lookUpCurrentRentalEmail,
  rentalAgreementNumber: AnalyticsState.lookUpCurrentRentalConfirmation,
} as const;

const findActions = {
  phone: AnalyticsAction.lookUpRentalPhoneFindTap,
  email: AnalyticsAction.lookUpRentalEmailFindTap,
  rentalAgreementNumber: AnalyticsAction.lookUpRentalConfirmationFindTap,
} as const;

/**
 * From phone to email this gives 'rentals:lookup rentals phone:by email'; from email to the
 * agreement number, 'rentals:rentals email:by agreement number', with another prefix.
 */
function switchAction(from: LookUpVariant, to: LookUpVariant): string {
  const left = from === LookUpVariants.rentalAgreementNumber ? 'confirmation' : from;
  return to === LookUpVariants.rentalAgreementNumber
    ? `rentals:rentals ${left}:by agreement number`
    : `rentals:lookup rentals ${left}:by ${to}`;
}
