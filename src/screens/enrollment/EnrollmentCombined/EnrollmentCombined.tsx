/*
 * Puts the form sections of all three enrolment steps below each other, bound to one form, with a
 * single button that joins. The state comes from useEnrollmentCombined, which runs inside the
 * AfterStep1 wrapper; the page passes its form, handlers and joining state on to the header, the
 * sections and the dialogs. The draft is used here only for the licence's country and authority
 * and for the restricted mode, since its other values reach the fields through the form.
 */
import { Image, View } from 'react-native';

import { Header, Text } from '@/design-system';
import { images } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { AfterStep1 } from '../form/AfterStep1';
import { EnrollmentFormStep1 } from '../form/EnrollmentFormStep1';
import { EnrollmentFormStep2 } from '../form/EnrollmentFormStep2';
import { EnrollmentFormStep3 } from '../form/EnrollmentFormStep3';
import { EnrollmentPage } from '../form/EnrollmentPage';
import { EnrollmentRequiredText } from '../form/EnrollmentRequiredText';
import { EnrollmentSectionHeader } from '../form/EnrollmentSectionHeader';
import { JoinModals } from '../join/JoinModals';
import { RemoveSCAccountModal } from './RemoveSCAccountModal';
import { styles } from './styles';
import { useEnrollmentCombined } from './useEnrollmentCombined';

/** All fields of the three steps on one page, for who was refused at the end of them. */
export const EnrollmentCombined = () => (
  <AfterStep1>
    <LongPage />
  </AfterStep1>
);

/**
 * As a component of its own it calls the hook only when AfterStep1 renders it. Called in
 * EnrollmentCombined, the hook would run whatever the wrapper does.
 */
function LongPage() {
  // `draft` is the copy that the hook holds, so the licence props below don't change when joining
  // empties the stored one.
  const { form, joining, draft, ...page } = useEnrollmentCombined();
  // May be undefined, and then both licence props are, too. For the authority an empty subdivision
  // code falls through to `issuing_authority`, because `||` is used and not `??`.
  const { drivers_license: licence } = draft;
  return (
    <EnrollmentPage
      header={
        <Header
          title={tx('enroll_window_title')}
          rightIconLabel={tx('enroll_exit_action')}
          onPressRightLabel={page.handleExitModal}
        />
      }
      form={form}
      errorToKeyMap={page.errorToKeyMap}
      action={tx('enroll_join_action')}
      onPressAction={page.handleCombinedSubmit}
      modals={
        <>
          <JoinModals
            joining={joining}
            onErrorsRead={page.handleMultipleErrorsCta}
            onErrorsClosed={() => hideModal(ModalIds.multipleErrors)}
          />
          <RemoveSCAccountModal onPressConfirm={page.handleExitEnrollment} />
        </>
      }
    >
      <View style={styles.title}>
        <Image source={images.kovaraPlusBlack} resizeMode="contain" style={styles.logo} />
        <Text variant="headingLg" accessibilityRole="header" flexStyle={styles.heading}>
          {tx('enroll_long_form_title')}
        </Text>
      </View>
      <EnrollmentRequiredText />
      <EnrollmentSectionHeader step={tx('enroll_step1_title')} />
      <EnrollmentFormStep1
        form={form}
        driversCountry={licence?.country_code}
        issuingAuthority={licence?.country_subdivision_code || licence?.issuing_authority}
        restrictedEditMode={Boolean(draft.individual_id)}
      />
      <EnrollmentSectionHeader step={tx('enroll_step2_title')} />
      <EnrollmentFormStep2 form={form} />
      <EnrollmentSectionHeader step={tx('enroll_step3_title')} />
      <EnrollmentFormStep3 form={form} />
    </EnrollmentPage>
  );
}
