/*
 * Draws a form of three fields and a button that looks the booking up. Values and handlers come
 * from useLookUpUpcomingRental: each field sends just its own key through handleChange, and the
 * button follows shouldBeDisabled and isLoading. The keyboard's next key walks from the number to
 * the first name and then to the last. Two modals are mounted from the start and opened by id from
 * the hook: help with a forgotten number, and an offer to call after certain failures.
 */
import { useRef } from 'react';

import { Button, Screen, Text, TextInput, type TextInputHandle } from '@/design-system';
import { CallAboutErrorModal, ContactUsModal } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { CloseHeader } from '../shared/CloseHeader';
import { LookUpUpcomingRentalTestIDs, styles } from './styles';
import { useLookUpUpcomingRental } from './useLookUpUpcomingRental';

/** Finds a booking by its number and the driver's name. */
export function LookUpUpcomingRental() {
  // The fields share search and handleChange, so these are taken out by name; the rest stays
  // together under lookUp.
  const { search, handleChange, ...lookUp } = useLookUpUpcomingRental();
  // Serves both modals, and is also filled into the first one's description as phone_number.
  const contactUs = useAppSelector(selectContactUs);
  // Target of the next key on the confirmation number. That field sets blurOnSubmit to false, so
  // the keyboard stays up while the focus moves.
  const firstNameRef = useRef<TextInputHandle>(null);
  // The last stop of the walk. Its field has no submit handler, so the done key does not start the
  // search; the button does.
  const lastNameRef = useRef<TextInputHandle>(null);

  return (
    <Screen
      testID={LookUpUpcomingRentalTestIDs.container}
      header={<CloseHeader title={tx('lookup_rental_title')} onClose={lookUp.handlePressCloseIcon} />}
      contentStyle={styles.content}
      modals={
        <>
          <ContactUsModal
            modalId={ModalIds.cantFindConfirmationNumber}
            contactUs={contactUs}
            modalTitle={tx('rentals_lookup_forgot_confirmation_text')}
            description={tx(
              'info_modal_forgot_confirmation_details',
              null,
              { phone_number: contactUs },
              true,
            )}
            callUsTitle={tx('info_modal_continue_button')}
            closeTitle={tx('alert_cancel_title')}
          />
          <CallAboutErrorModal modalId={ModalIds.lookupUpcomingCallUsError} contactUs={contactUs} />
        </>
      }
    >
      <Text variant="bodySm">{tx('gdpr_look_up_rental')}</Text>
      <TextInput
        {...asTyped}
        label={tx('rentals_lookup_confirmation_number_title')}
        helperLabel={tx('rentals_lookup_cantfind')}
        onPressHelperLabel={lookUp.handlePressCantFindNumber}
        value={search.confirmationNumber}
        onChangeText={confirmationNumber => handleChange({ confirmationNumber })}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => firstNameRef.current?.focus()}
        testID={LookUpUpcomingRentalTestIDs.confirmationNumberInput}
      />
      <TextInput
        {...asTyped}
        ref={firstNameRef}
        label={tx('rentals_lookup_first_name_title')}
        value={search.firstName}
        onChangeText={firstName => handleChange({ firstName })}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => lastNameRef.current?.focus()}
        testID={LookUpUpcomingRentalTestIDs.firstNameInput}
      />
      <TextInput
        {...asTyped}
        ref={lastNameRef}
        label={tx('rentals_lookup_last_name_title')}
        value={search.lastName}
        onChangeText={lastName => handleChange({ lastName })}
        returnKeyType="done"
        testID={LookUpUpcomingRentalTestIDs.lastNameInput}
      />
      <Button
        label={tx('lookup_rental_find_rental_cta')}
        width="100%"
        disabled={lookUp.shouldBeDisabled}
        loading={lookUp.isLoading}
        onPress={lookUp.handleFindRental}
      />
    </Screen>
  );
}

/**
 * Keeps the keyboard from capitalising, completing or correcting a number or a name, so that what
 * is typed is what is searched for. It is spread first in each field, so a prop set after it would
 * win.
 */
const asTyped = { autoCapitalize: 'none', autoComplete: 'off', autoCorrect: false } as const;
