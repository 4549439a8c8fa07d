/*
 * Asks for a driver's licence, typed or scanned, and offers sign-in as another way. The fields,
 * the scanner and the buttons all work on the state of one useSearchProfile call: a scan fills the
 * same form that the fields edit and the continue button submits. Errors of that form appear in
 * the banner at the top, and the modals for a refusal and for scanning are handed to the step.
 */
import { useRef } from 'react';
import { View, type ScrollView } from 'react-native';

import { DriversLicenseScannerModal, ScanDLButton } from '@/components/LicenceScanner';
import { Icon, Text } from '@/design-system';
import { FirstLine } from '@/design-system/components/text';
import { TextLink } from '@/design-system/components/text-link';
import { FormErrors, isAlphaNumeric } from '@/design-system/forms';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';
import { CheckInStep } from '../shared/CheckInStep';
import { LicenceFields } from '../shared/driver/LicenceFields';
import { DnrModal } from '../shared/modals/DnrModal';
import { StepHeading } from '../shared/StepHeading';
import { styles } from './styles';
import { useSearchProfile } from './useSearchProfile';

/** Finds a driver by their licence. Members can sign in instead. */
export function SearchForProfile() {
  // Call this once for the page. A second call would make a second form, and the fields would no
  // longer feed the one that is submitted.
  const search = useSearchProfile();
  // Goes to the refusal modal.
  const contactUs = useAppSelector(selectContactUs);
  // The step attaches its scroll view to this, and the error banner gets the same ref as its
  // parent.
  const scrollRef = useRef<ScrollView>(null);
  return (
    <CheckInStep
      title={tx('check_in_search_for_a_profile_nav_title')}
      step="headStart"
      closeModalId={ModalIds.checkInCloseSearchForProfile}
      scrollRef={scrollRef}
      buttons={{ handleOnContinuePress: search.onContinue }}
      modals={
        <>
          <DnrModal contactUs={contactUs} />
          <DriversLicenseScannerModal {...search.scannerModalControl} />
        </>
      }
    >
      <FormErrors
        title={tx('check_in_search_error_banner_title')}
        formStates={search.formState}
        parentScrollViewRef={scrollRef}
      />
      <View style={styles.content}>
        <StepHeading title={tx('check_in_search_for_a_profile_screen_title')}>
          {tx('check_in_search_for_a_profile_text_paragraph')} <SignInLink onPress={search.onSignInPress} />
        </StepHeading>
        <ScanDLButton onPress={search.onScanButtonPressed} />
        <Text variant="bodySm">{tx('standard_required_title')}</Text>
        <LicenceFields control={search.control} licence={search.licence} returnKeyType="done" />
        <View accessible style={styles.security}>
          <FirstLine variant="bodySm">
            <Icon name="protection" size={IconSize.medium} color={Colors.primary1} />
          </FirstLine>
          <Text variant="bodySm" flexStyle={styles.securityText}>
            {tx('check_in_data_security_callout1', null, { text: '' })}
            <Text variant="bodySmBold">{tx('check_in_data_security_callout2')}</Text>
          </Text>
        </View>
      </View>
    </CheckInStep>
  );
}

/** A full stop at its end is no part of the link. */
function SignInLink({ onPress }: { onPress: () => void }) {
  // The translation holds the link and its punctuation in one string, so the two are separated
  // here.
  const text = tx('check_in_search_for_a_profile_text_paragraph_sign_in_cta');
  // Looks at the last character alone. 'Sign in.' gives '.' and the link 'Sign in'; 'Sign in'
  // gives '' and the link keeps the full text. The link is cut by length because slice(0, -0)
  // would return an empty string when there is nothing to cut off. An empty translation leaves
  // both parts empty.
  const end = isAlphaNumeric(text.slice(-1)) ? '' : text.slice(-1);
  return (
    <>
      <TextLink text={text.slice(0, text.length - end.length)} onClick={onPress} />
      {end}
    </>
  );
}
