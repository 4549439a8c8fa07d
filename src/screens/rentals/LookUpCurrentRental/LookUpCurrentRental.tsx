/*
 * Draws the form that finds a rental by phone, email or agreement number together with the
 * renter's names. The state sits in useLookUpCurrentRental: the fields show its search, send their
 * changes to handleChange, and the buttons call its handlers. Switching to another way to search
 * swaps the first field and leaves the name fields in place. The error modal is only mounted here
 * and opens when it is shown by its id.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { Button, Screen, Text, TextInput, type TextInputHandle } from '@/design-system';
import { ReCaptchaErrorModal } from '@/design-system/components/error-modals';
import { Colors } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { isUserRegionInUSCA } from '@/foundation/locale';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectContactUs } from '@/state/selectors/support';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { CloseHeader } from '../shared/CloseHeader';
import { LookUpVariants } from './find-rental';
import { IdentifierField } from './IdentifierField';
import { LookUpCurrentRentalTestIDs, styles } from './styles';
import { useLookUpCurrentRental } from './useLookUpCurrentRental';

/** Finds a rental whose car has been picked up: by its number, or by a link that goes to the renter. */
export function LookUpCurrentRental() {
  // Each field passes just its own part, such as { firstName: 'Ann' }, so handleChange has to
  // merge it into the search and not replace it. isMissing gets the value and not the field's
  // name, so it cannot tell one field from another.
  const { search, isMissing, handleChange, ...lookUp } = useLookUpCurrentRental();
  // The consent text needs this region and the phone variant together: a user in the US sees it
  // when searching by phone but not by email.
  const isUSCanada = isUserRegionInUSCA(useAppSelector(selectUserRegion));
  const contactUs = useAppSelector(selectContactUs);
  // The refs carry the focus down the form, from the identifier to the first name and on to the
  // last name. The last field has nowhere to pass it, and its done key does not start the search.
  const firstNameRef = useRef<TextInputHandle>(null);
  const lastNameRef = useRef<TextInputHandle>(null);

  // The variant is the key of the first field, so React mounts a fresh one after a switch and
  // nothing of the phone input's inner state reaches the email input. The buttons at the bottom
  // leave out the current way: with phone chosen, they offer email and agreement number.
  return (
    <Screen
      backgroundColor={Colors.secondary3}
      header={<CloseHeader title={tx('lookup_rental_title')} onClose={lookUp.onBackPressed} />}
      modals={
        <ReCaptchaErrorModal
          id={ModalIds.lookUpCurrentRentalReCaptchaErrorModal}
          description={tx('recaptcha_error_unauth_text')}
          contactUs={contactUs}
          onModalDismissed={() => hideModal()}
        />
      }
    >
      <View style={styles.form}>
        <View style={styles.heading}>
          <Text variant="headingLgBold" accessibilityRole="header">
            {tx('lookup_rental_information_subheading')}
          </Text>
          <Text variant="bodySm">{tx('lookup_rental_required_disclaimer')}</Text>
        </View>
        <IdentifierField
          key={search.variant}
          variant={search.variant}
          value={search.identifier}
          error={isMissing(search.identifier)}
          onChangeText={identifier => handleChange({ identifier })}
          onClear={() => handleChange({ identifier: '' })}
          onSubmitEditing={() => firstNameRef.current?.focus()}
        />
        <TextInput
          ref={firstNameRef}
          label={tx('lookup_rental_first_name')}
          value={search.firstName}
          error={isMissing(search.firstName)}
          onChangeText={firstName => handleChange({ firstName })}
          autoComplete="given-name"
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={() => lastNameRef.current?.focus()}
        />
        <TextInput
          ref={lastNameRef}
          label={tx('lookup_rental_last_name')}
          value={search.lastName}
          error={isMissing(search.lastName)}
          onChangeText={lastName => handleChange({ lastName })}
          autoComplete="family-name"
          returnKeyType="done"
        />
        {isUSCanada && search.variant === LookUpVariants.phone && (
          <Text variant="bodySm" testID={LookUpCurrentRentalTestIDs.phoneDisclaimer}>
            {tx('lookup_rental_consent_disclaimer')}
          </Text>
        )}
        <Button
          label={tx('rentals_lookup_find_button_title')}
          width="100%"
          disabled={!lookUp.isValidFormInput}
          onPress={lookUp.onFindRentalClicked}
          onDisabledPress={lookUp.onDisabledPress}
        />
      </View>
      <View style={styles.others}>
        <Text variant="bodyBold" accessibilityRole="header">
          {tx('lookup_rental_other')}
        </Text>
        {Object.values(LookUpVariants)
          .filter(variant => variant !== search.variant)
          .map(variant => (
            <Button
              key={variant}
              variant="secondary"
              label={tx(otherWays[variant])}
              width="100%"
              onPress={() => lookUp.onVariantClicked(variant)}
            />
          ))}
      </View>
    </Screen>
  );
}

/**
 * Indexed by variant, so the keys have to equal the values of LookUpVariants.
 */
const otherWays = {
  phone: 'lookup_rental_phone_cta',
  email: 'lookup_rental_email_cta',
  rentalAgreementNumber: 'lookup_rental_confirmation_cta',
} as const;
